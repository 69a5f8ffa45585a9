/*
 * Each call wraps its goal in a Vector4 and hands it to a ValueTween with the Channel that reads
 * and writes the value. The start is read from the target when the motion first shows, not at the
 * call.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <summary>Motions of screens.</summary>
public static partial class Tweening
{
    /// <summary>To an anchored position.</summary>
    public static Tween SlideTo(this SceneObject one, Vector2 place, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(one, Channel.AnchoredPosition, new Vector4(place, 0, 0), seconds, ease);

    public static Tween SizeTo(this SceneObject one, Vector2 size, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(one, Channel.Size, new Vector4(size, 0, 0), seconds, ease);

    /// <summary>
    /// The single number fills all four components of the vector.
    /// </summary>
    public static Tween FadeTo(this Group group, double alpha, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(group, Channel.GroupAlpha, new Vector4((float)alpha), seconds, ease);

    public static Tween FadeTo(this Graphic graphic, double alpha, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(graphic, Channel.GraphicAlpha, new Vector4((float)alpha), seconds, ease);

    /// <summary>
    /// The color converts implicitly to a Vector4, so its components blend together by the same
    /// eased share.
    /// </summary>
    public static Tween ColorTo(this Graphic graphic, Color color, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(graphic, Channel.GraphicColor, color, seconds, ease);

    /// <summary>
    /// From 0.2 to 1, an eased share of 0.5 writes 0.2 + 0.8 * 0.5 = 0.6.
    /// </summary>
    public static Tween FillTo(this Image image, double fill, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(image, Channel.Fill, new Vector4((float)fill), seconds, ease);

    public static Tween ValueTo(this Slider slider, double value, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(slider, Channel.SliderValue, new Vector4((float)value), seconds, ease);
}
