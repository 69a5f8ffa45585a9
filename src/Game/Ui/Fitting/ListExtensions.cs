/// <summary>Lists that open where something waits.</summary>
internal static class ListExtensions
{
    /// <summary>Parts stand where they belong only after the layout; then this one lies at the upper edge, or as near to it as the list reaches.</summary>
    /// <param name="list">That is open.</param>
    /// <param name="part">Of its content.</param>
    /// <param name="above">Units that stay free above it.</param>
    public static IEnumerable<Wait> BringUp(this ScrollView list, Rect part, float above)
    {
        var content = list.Content!;
        content.LayOutNow();
        yield return Next.Frame;
        var unit = Host.Current.Device.View.Y / UIManager.Instance.WindowSize.Y;
        var below = (content.ToScreen(content.High).Y - part.ToScreen(part.High).Y) / unit;
        content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Clamp(below - above, 0, Math.Max(0, content.Height - list.Object.Rect!.Height)) };
    }
}
