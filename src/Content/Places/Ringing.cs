using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Sounds;
using static Tindra.Engine.MachineWords;

namespace Tindra.Content.Places;

/// <summary>A bell that somebody strikes.</summary>
internal static class Ringing
{
    private const string Strike = "Ring";

    /// <param name="frame">Holds the bell and what swings with it.</param>
    /// <param name="bell">The name of what swings, around the point where it hangs.</param>
    public static AnimatedObject Bell(SceneObject frame, string bell)
    {
        var swing = new NodeClip(3.4).Move(bell, Channel.LocalEuler, (0, 0), (0.2, (0f, 0f, 13f)), (0.9, (0f, 0f, -10f)), (1.6, (0f, 0f, 7f)), (2.3, (0f, 0f, -4f)), (3, (0f, 0f, 2f)), (3.4, 0));
        var animator = new Animator(() => new Machine(Layer("Bell", State("Still"), State("Rings", swing).FromAny(Strike, blend: 0).With(new PlayAudioEventBehavior { audioEventTemplate = Heard.As(Strike), exitStop = false }).AtEnd("Still", blend: 0))));
        var rings = new AnimatedObject { animationController = animator };
        frame.Attach(animator);
        frame.Attach(rings);
        return rings;
    }

    /// <summary>With a mallet that lies there otherwise.</summary>
    public static void With(ActionSpot spot, SceneObject mallet)
    {
        Spots.Holding("Mallet", UpperBodyAction.Greeting, spot);
        spot.Object.Attach(new Borrowed { targetAction = UpperBodyAction.Greeting, Thing = mallet });
    }

    /// <summary>Whoever greets on a spot strikes the bell.</summary>
    public static void By(ActionSpot spot, AnimatedObject bell) =>
        spot.Object.Attach(new SendTriggerBehavior { targetAction = UpperBodyAction.Greeting, targetAnimatedObject = bell, trigger = Strike, delay = 0.5f });

    private sealed class Borrowed : TargetActionBehavior
    {
        internal required SceneObject Thing;

        protected override void OnStart(BaseActor target, float duration) => Thing.Active = false;

        protected override void OnEnd(BaseActor target) => Thing.Active = true;
    }
}
