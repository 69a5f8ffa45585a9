using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>What travelers do in the Flower meadow. Whoever comes from the camp hops over the clouds between them.</summary>
internal static class MeadowLife
{
    private const int Group = 2, Place = 2, Camp = 1;

    /// <summary>From one cloud to the next: so many hops.</summary>
    private const int Hops = 5;

    /// <summary>Who comes and who goes do not meet.</summary>
    private static readonly Vector3 Aside = new(0, 0, -1.6f);

    private static readonly Vector3 There = new Vector3(8.4f, 0, -1) - PlaceMap.Center(Place);

    private static Vector3 Here => Ground(-6.9f, -0.9f);

    public static SceneObject Build()
    {
        // The broad ring is higher than the lawn, so spots there take the height of the stair.
        Vector3 second = Ground(-5.5f, -1.9f), third = Terrace(212), high = Terrace(330);
        return new SceneObject("Life").Add(
            Strolls.Over(FlowerMeadow.Model, Group, Place, 1, 0, -5.6f, 6.5f, 1.3f, new Vector2(4.3f, -4.1f)),
            AroundTheBud(),
            Spots.In(
                Group,
                Spots.Stand(second, Spots.Facing(second, Middle), Likes.Flowers, Spots.Do(Watering, 9), Spots.Do(Smelling, 4)).Finds(Find.Petal, Find.Mint),
                Spots.FlowerCrown(third, 195).Finds(Find.Petal, Find.Honey),
                Spots.LookOut(high, 150),
                Spots.Around(Ground(-2.7f, -7.1f), 282, 1.65f, Likes.Work, Spots.Do(Shoveling, 6), Spots.Do(Planting, 5), Spots.Do(Watering, 5)).Finds(Find.Moss, Find.Petal, Find.Berry),
                Spots.Hunt(Ground(1.2f, -6.9f), 150, 2.6f).Finds(),
                Spots.Bench(Ground(6.3f, -2.2f), 232),
                Spots.QuietPlace(Ground(-0.7f, -8.2f), 175),
                Spots.Around(Ground(-5.3f, -5.0f), 40, 1.5f, Likes.Water, Spots.Do(SplashingHand, 5), Spots.Do(Drinking, 6)),
                Spots.Call(Ground(0, -6.5f), 20, Camp, 3)),
            Crossings.Queue(SteppingClouds.Between(Group, Camp, Hops, (Here, There), (Here + Aside, There + Aside)), 160));
    }

    /// <summary>Places on the broad ring, where one sits among flowers.</summary>
    private static SceneObject AroundTheBud()
    {
        var points = new List<WanderingPoint>();
        for (var degrees = 180; degrees <= 360; degrees += 30)
        {
            points.Add(new WanderingPoint(Place, 2, points.Count, Terrace(degrees) - Middle));
        }

        return new SceneObject("Stroll 2", new WanderingArea { groupIndex = Group, placeId = Place, areaId = 2, range = FlowerMeadow.StairRadius, wanderingPoints = points }) { LocalPosition = Middle };
    }

    private static Vector3 Middle => new(0, 0, FlowerMeadow.StairZ);

    private static Vector3 Terrace(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var reach = FlowerMeadow.Bed(FlowerMeadow.BroadRing).Inner - 0.65f;
        return Ground(cos * reach, FlowerMeadow.StairZ + sin * reach);
    }

    private static Vector3 Ground(float x, float z) => FlowerMeadow.Model.At(x, z);
}
