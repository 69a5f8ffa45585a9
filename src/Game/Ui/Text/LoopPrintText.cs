/// <summary>Writes a text letter by letter, again and again: "..." while something goes on.</summary>
public class LoopPrintText : Component
{
    internal float printSpeed = 1;

    private Label? _normalText;
    private string _originTextStr = "";
    private Routine? _updateText;

    protected override void OnEnabled() => _updateText = Run(Print());

    protected override void OnDisabled() => _updateText?.Stop();

    private IEnumerable<Wait> Print()
    {
        yield return Next.Frame;
        // Read only once: afterwards the label holds a part of the text, which would pass for the
        // whole after the next enabling.
        if (_normalText is null)
        {
            _normalText = Get<Label>();
            _originTextStr = _normalText?.Text ?? "";
        }

        // For "..." the lengths run 1, 2, 3, 1 and so on; without a label or text the routine
        // ends.
        for (var length = 1; _normalText is not null && _originTextStr.Length > 0; length = length < _originTextStr.Length ? length + 1 : 1)
        {
            _normalText.Text = _originTextStr[..length];
            // Keeps the division below from a speed of zero or less.
            printSpeed = printSpeed <= 0 ? 1 : printSpeed;
            yield return new WaitForIngameSecond(TimeManager.Instance.deltaTime / (printSpeed * 0.1f));
        }
    }
}
