namespace Tindra.Content;

/// <summary>Who answers the main quest.</summary>
public static class Serving
{
    /// <summary>A golden ring lies around it while the main quest asks for one of these.</summary>
    /// <param name="part">A button, or whatever can be done something with.</param>
    /// <param name="radius">Of its corners.</param>
    /// <param name="kinds">The kinds of quests that it serves.</param>
    public static T Serves<T>(this T part, float radius, params ReadOnlySpan<E_QuestTermType> kinds) where T : Component
    {
        foreach (var kind in kinds)
        {
            part.Object.Add(Mark(kind, radius));
        }

        return part;
    }

    /// <summary>The same for a button that stands for one place or ground. The game tells which.</summary>
    public static T Serves<T>(this T part, float radius, E_QuestTermType kind, out QuestHighlightComponent mark) where T : Component
    {
        part.Object.Add(mark = Mark(kind, radius));
        return part;
    }

    private static QuestHighlightComponent Mark(E_QuestTermType kind, float radius)
    {
        // None around a button that cannot be used.
        var ring = Kit.QuestRing(radius + 4).With(new ButtonState { disabledState = new ButtonStateInfo { color = Color.Clear } }).Hidden();
        return Kit.Element(new QuestHighlightComponent { _questTermType = kind, _mark = ring.Object }, ring).Named("Quest mark").Filling().Apart();
    }
}
