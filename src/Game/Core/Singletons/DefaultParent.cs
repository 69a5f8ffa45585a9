/*
 * Hangs a parentless object below the first one found with the tag, or warns and leaves it without
 * a parent.
 */
namespace Brambleworks;

/// <summary>Managers without a parent stand below the object tagged "GameController".</summary>
internal static class DefaultParent
{
    private const string Tag = "GameController";

    public static void Give(SceneObject one)
    {
        // The tagged object itself ends here, or it could become its own child.
        if (one.Parent is not null || one.Tag == Tag)
        {
            return;
        }

        var found = new List<SceneObject>();
        Host.Current.Stage.FindAllTagged(Tag, found);
        if (found.Count == 0)
        {
            Log.Warn("Can't find GameController");
            return;
        }

        one.SetParent(found[0], keepWorld: true);
    }
}
