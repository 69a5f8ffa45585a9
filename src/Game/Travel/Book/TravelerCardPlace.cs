/// <summary>A little place on a card for something that the traveler wishes for or wears.</summary>
public class TravelerCardPlace : Component
{
    internal Group group = null!;

    /// <summary>Shown when there is something in it, or could be.</summary>
    internal SceneObject background = null!;
    internal Image icon = null!;

    /// <summary>Holds the marks of the main quest.</summary>
    internal SceneObject? _asked;

    /// <summary>On the gift that waits in the bag.</summary>
    internal SceneObject? _gift;

    public void Show(Sprite? picture, bool isFull, float alpha)
    {
        icon.Sprite = picture;
        background.Active = isFull;
        group.Alpha = alpha;
        Object.Active = true;
    }
}
