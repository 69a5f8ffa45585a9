using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>What travelers do in the Lamp camp. Points and turns are those with which its things were put.</summary>
internal static class CampLife
{
    private const int Group = 1, Place = 1;

    /// <summary>From the middle of the camp.</summary>
    internal static readonly Vector3 Fire = Ground(0, 2);

    /// <summary>The skill with which Pluvo calls it.</summary>
    private const int Rainbow = 25;

    private static readonly Vector3 Pond = Ground(-4.9f, -6.2f);

    /// <summary>All of it, in the space of the place.</summary>
    /// <param name="bell">Calls the conductor.</param>
    public static SceneObject Build(AnimatedObject bell)
    {
        // Somebody helps the lamp when dusk begins.
        var lamp = Spots.Lamp(Ground(-2.9f, 5.9f), 200);
        return new SceneObject("Life", new NightSwitch { targetObject = lamp.Object, nightThreshold = 0.7f }).Add(
            Strolls.Over(LampCamp.Model, Group, Place, 1, 0, -6, 8.5f, 2.6f),
            Strolls.Over(LampCamp.Model, Group, Place, 2, 0, 6, 8, 2.6f),
            Spots.In(
                Group,
                Spots.CampFire(Fire, Ground(-2.3f, 2.3f), Ground(2.1f, 2.7f), Ground(0.3f, 4.3f)).Finds(Find.Twig, Find.Berry, Find.Wax),
                Spots.Kettle(Fire, 224),
                Spots.Bench(Ground(7.0f, 5.0f), 200).Finds(),
                Spots.Swing(Ground(6.6f, 8.4f), 200),
                Spots.Hammock(Ground(6.5f, 1.0f), 206).Finds(Find.Cork, Find.Wool, Find.Moss),
                Spots.Telescope(Ground(-4.6f, 9.0f), 24),
                Spots.FlowerBed(Ground(5.1f, -5.4f), 352),
                Spots.EndOfFlowerBed(Ground(4.7f, -8.3f), 258),
                // Behind the pond, so that a close look finds a face and not a back behind the signpost.
                Spots.Shore(Ground(-6.9f, -3.5f), Pond).Finds(Find.Reed, Find.Shell, Find.Cork),
                Spots.Splash(Ground(-2.0f, -5.0f), Pond),
                Jetty(),
                // In front of the signpost, or its boards could not be read.
                Spots.Around(Ground(-1.3f, -11f), 142, 1.5f, Likes.Company, Spots.Do(UpperBodyAction.Greeting), Spots.Do(UpperBodyAction.Observing, 6)),
                lamp,
                Spots.LookOut(Ground(1.9f, -11.4f), 180),
                Spots.Dance(Ground(1.4f, -3.6f), 230),
                Spots.Music(Ground(4.4f, 4.0f), 220),
                Spots.Sweep(Ground(0.4f, -8.2f), 20),
                Spots.Call(Ground(1.5f, -2.5f), 85, 3, 2)),
            CampRounds.Build(bell),
            Dancers(),
            CloudWatcher());
    }

    /// <summary>When a rainbow was called everybody comes to dance, until some time after it.</summary>
    private static SceneObject Dancers()
    {
        var floor = Spots.Together(Ground(0.2f, -4.2f), Likes.Music, Dancer(-0.5f, -3.0f, 130), Dancer(0.9f, -5.6f, 350), Dancer(-0.7f, -5.0f, 60));
        floor.coolTime = 2;
        return Spots.When(new SpotConditionActivator { condition = ActivateCondition.SkillActivating, targetSkillId = Rainbow, duration = 600 }, Group, floor, Spots.Call(Ground(0.2f, -4.2f), 25, 2, 3, 4));

        static ActionSpot Dancer(float x, float z, float turn) =>
            Spots.Stand(Ground(x, z), turn, Likes.Music, Spots.Do(UpperBodyAction.Dancing, 40), Spots.Do(UpperBodyAction.Cheering), Spots.Do(UpperBodyAction.Dancing, 30));
    }

    /// <summary>One watches clouds when everything else is done.</summary>
    private static SceneObject CloudWatcher()
    {
        var spot = Spots.Stand(Ground(-2.3f, -3.0f), 200, Likes.Quiet, Spots.Do(UpperBodyAction.Observing, 26), Spots.Do(UpperBodyAction.Greeting), Spots.Do(UpperBodyAction.Observing, 14));
        spot.state = LowerBodyState.Lying;
        return Spots.When(new SpotConditionActivator { condition = ActivateCondition.Delay, delay = 150 }, Group, spot);
    }

    /// <summary>At the end of the boards, with the feet in the water.</summary>
    private static ActionSpot Jetty()
    {
        var spot = Spots.Stand(Ground(-4.5f, -5.9f), 186, Likes.Water, Spots.Do(UpperBodyAction.SplashingFoot, 14));
        spot.state = LowerBodyState.SittingChair;
        return spot;
    }

    private static Vector3 Ground(float x, float z) => LampCamp.Model.At(x, z);
}
