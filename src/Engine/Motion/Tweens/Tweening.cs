using System.Numerics;

namespace Tindra.Engine;

/// <summary>Starts motions from code: <c>body.ScaleTo(1.1, 0.3, Ease.OutBack).Then(done)</c>.</summary>
public static partial class Tweening
{
    /// <summary>To a place relative to the parent.</summary>
    public static Tween MoveTo(this SceneObject one, Vector3 place, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(one, Channel.LocalPosition, new Vector4(place, 0), seconds, ease);

    public static Tween MoveWorldTo(this SceneObject one, Vector3 place, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(one, Channel.WorldPosition, new Vector4(place, 0), seconds, ease);

    /// <summary>To angles relative to the parent, the short way round.</summary>
    public static Tween TurnTo(this SceneObject one, Vector3 euler, double seconds, Ease ease = Ease.OutQuad) =>
        new TurnTween(one, Channel.LocalEuler, new Vector4(euler, 0), seconds, ease);

    /// <summary>By so many degrees, whole turns too.</summary>
    public static Tween TurnBy(this SceneObject one, Vector3 euler, double seconds, Ease ease = Ease.OutQuad) =>
        new OffsetTween(one, Channel.LocalEuler, new Vector4(euler, 0), seconds, ease);

    public static Tween ScaleTo(this SceneObject one, double scale, double seconds, Ease ease = Ease.OutQuad) =>
        one.ScaleTo(new Vector3((float)scale), seconds, ease);

    public static Tween ScaleTo(this SceneObject one, Vector3 scale, double seconds, Ease ease = Ease.OutQuad) =>
        new ValueTween(one, Channel.LocalScale, new Vector4(scale, 0), seconds, ease);

    /// <summary>Swells and swings back. Quick repeats never add up.</summary>
    public static Tween Punch(this SceneObject one, double amount = 0.15, double seconds = 0.35) =>
        new WobbleTween(one, Channel.LocalScale, new Vector4(new Vector3((float)amount), 0), 2, false, seconds);

    public static Tween Shake(this SceneObject one, Vector3 reach, double seconds = 0.4) =>
        new WobbleTween(one, Channel.LocalPosition, new Vector4(reach, 0), 6, true, seconds);

    /// <summary>Any number, handed over in every frame.</summary>
    public static Tween Glide(this Component owner, double from, double to, double seconds, Action<float> set, Ease ease = Ease.OutQuad)
    {
        var channel = Channel.Of<Component>(static _ => default, (_, value) => set(value.X));
        return new ValueTween(owner, channel, new Vector4((float)to), seconds, ease).StartAt(new Vector4((float)from));
    }

    /// <summary>An empty sequence: append, join, interval, call.</summary>
    public static Sequence Sequence(this Component owner) => new(owner);

    /// <summary>Ends all motions of one target, without their calls. An object includes its components.</summary>
    public static void KillTweens(this SceneObject target) => Host.Current.Tweens.KillOn(target);
}
