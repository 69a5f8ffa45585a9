/// <summary>Writes a text letter by letter.</summary>
public class SmoothPrintText : Component
{
    /// <summary>Whole texts in a second.</summary>
    internal float printSpeed = 1;

    private Label? _text;
    private Routine? _print;
    private bool _isAlreadyPrinted;

    /// <summary>Shows the text whole, at once; an empty one means the text that is there.</summary>
    public void DoPrintOnce(string text)
    {
        if (Object.IsLive && Prepare(text) is { } whole)
        {
            _text!.Text = whole;
        }
    }

    public void DoPrintManually(string text)
    {
        if (Object.IsLive && Prepare(text) is { } whole)
        {
            _isAlreadyPrinted = true;
            _print = Run(Print(_text!, whole));
        }
    }

    public void StopPrint() => _print?.Stop();

    protected override void OnStarted()
    {
        if (!_isAlreadyPrinted)
        {
            DoPrintOnce("");
        }
    }

    private string? Prepare(string text)
    {
        StopPrint();
        _text ??= Get<Label>();
        return text.Length > 0 ? text : _text?.Text;
    }

    private IEnumerable<Wait> Print(Label label, string whole)
    {
        for (var passed = 0f; passed < 1; passed += printSpeed * TimeManager.Instance.deltaTime)
        {
            label.Text = whole[..(int)(whole.Length * passed)];
            yield return Next.Frame;
        }

        label.Text = whole;
    }
}
