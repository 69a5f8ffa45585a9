namespace Tindra.Content;

public static partial class Kit
{
    /// <summary>A picture below a short list: no half page of empty paper. It goes when the list needs its room.</summary>
    /// <param name="list">Made by <see cref="LongList"/> or one of the layouts.</param>
    /// <param name="picture">Stands on the page's foot.</param>
    /// <param name="side">Units of the list on both sides of it.</param>
    public static Group OverPicture(this Group list, ScrollView view, Drawing picture, float height, float side = 0)
    {
        var image = Element(new Image { Sprite = picture }).Named("Picture").Untouched();
        image.Rect.Anchor(default, new Vector2(1, 0));
        image.Rect.Pivot = new Vector2(0.5f, 0);
        image.Rect.SizeDelta = new Vector2(-2 * side, height);
        image.Object.Attach(new RoomBelow(image, view));
        list.Add(image);
        image.Object.SiblingIndex = 0;
        return list;
    }
}

/// <summary>Shows a picture while a list leaves room for it.</summary>
internal sealed class RoomBelow(Image picture, ScrollView list) : Component
{
    // Units between the last row and the picture.
    private const float Gap = 10;

    // Of a second.
    private const float FadeTime = 0.2f;

    /// <summary>A sheet that may lie over it. The picture is away meanwhile.</summary>
    public SceneObject? Cover { get; set; }

    protected override void OnAfterUpdate()
    {
        var alpha = Cover is not { Active: true } && list.Content!.Height + picture.Rect.Height + Gap <= list.Object.Rect!.Height ? 1 : 0;
        if (picture.Alpha != alpha)
        {
            var step = (float)Host.Current.DeltaTime / FadeTime;
            picture.Alpha += Math.Clamp(alpha - picture.Alpha, -step, step);
        }
    }
}
