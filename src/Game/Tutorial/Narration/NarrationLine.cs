/// <summary>Shows one line of a narration: films tell it breath by breath.</summary>
public class NarrationLine : Component
{
    internal int narrationId;

    /// <summary>0 is the first.</summary>
    internal int line;

    protected override void OnStarted()
    {
        if (Get<Label>() is { } label && CSVDataManager.Instance.GetNarrationData(narrationId) is { } row)
        {
            var lines = Localization.Instance.GetLocalText(row.local_key).Split('\n');
            label.Text = line < lines.Length ? lines[line] : "";
        }
    }
}
