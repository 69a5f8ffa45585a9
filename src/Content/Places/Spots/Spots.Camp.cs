using Brambleworks.Actor;
using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Spots for the things that stand in places. They take the point and the turn with which the thing was put.</summary>
internal static partial class Spots
{
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Bench(Vector3 place, float turn) =>
        Sit(place + Along(turn, 0, 0.66f, 0.02f), turn, 1.2f, place.Y, Likes.Company, Do(Drinking, 8), Do(NidNod, 7));

    /// <summary>A stool, looking at something near: a fire, a stage.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Stool(Vector3 place, float turn, params ActionCommand[] deeds) =>
        Sit(place + new Vector3(0, 0.5f, 0), turn, 0.75f, place.Y, Likes.Company, deeds);

    /// <summary>Seats around a fire, each with a point of its own. Everybody there warms up.</summary>
    public static DynamicSpotController CampFire(Vector3 fire, params ReadOnlySpan<Vector3> stools)
    {
        var seats = new ActionSpot[stools.Length];
        for (var i = 0; i < seats.Length; i++)
        {
            var food = i % 2 == 0 ? Do(Eating, 12) : Do(Drinking, 14);
            seats[i] = Stool(stools[i], Facing(stools[i], fire), Do(WarmingUp, 20), food, Do(WarmingUp, 22), Do(Clapping));
        }

        return Together(fire, Likes.Company, seats);
    }

    /// <summary>Somebody stirs the soup.</summary>
    public static ActionSpot Kettle(Vector3 fire, float from) => Around(fire, from, 1.7f, Likes.Food, Do(Cooking, 12), Do(Eating, 4));

    /// <summary>Places on the ground around a low table.</summary>
    /// <param name="place">The middle.</param>
    /// <param name="seats">How many, evenly around.</param>
    /// <param name="turn">Where the first one sits.</param>
    public static DynamicSpotController TeaTable(Vector3 place, int seats = 3, float turn = 60)
    {
        var all = new ActionSpot[seats];
        for (var i = 0; i < seats; i++)
        {
            all[i] = Around(place, turn + i * 360f / seats, 1.65f, Likes.Food, Do(Teatime, 26), Do(Eating, 12), Do(Teatime, 24));
            all[i].state = LowerBodyState.SittingGround;
        }

        return Together(place, Likes.Food, all);
    }

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot FlowerBed(Vector3 place, float turn) => Around(place, turn, 1.5f, Likes.Flowers, Do(Smelling, 5), Do(Watering, 7), Do(Smelling, 4));

    /// <summary>At its narrow side.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot EndOfFlowerBed(Vector3 place, float turn) => Around(place, turn, 1.95f, Likes.Flowers, Do(Smelling, 5), Do(Watering, 7), Do(Smelling, 4));

    /// <summary>On the shore, looking at the water.</summary>
    /// <param name="shore">Where the feet are.</param>
    /// <param name="water">What is looked at.</param>
    public static ActionSpot Shore(Vector3 shore, Vector3 water) => Stand(shore, Facing(shore, water), Likes.Water, Do(Fishing, 22));

    /// <summary>With the hands in the water.</summary>
    /// <inheritdoc cref="Shore"/>
    public static ActionSpot Splash(Vector3 shore, Vector3 water) => Stand(shore, Facing(shore, water), Likes.Water, Do(SplashingHand, 6), Do(Cheering));

    /// <summary>Looks far away along its turn.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot LookOut(Vector3 place, float turn) => Holding("Lens", Observing, Stand(place, turn, Likes.Heights, Do(Observing, 9), Do(Cheering)));

    /// <summary>Looks for somebody over there, and waves.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Wave(Vector3 place, float turn) => Holding("Lens", Observing, Stand(place, turn, Likes.Heights, Do(Observing, 6), Do(Greeting), Do(Welcoming)));

    /// <summary>Behind the eyepiece.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Telescope(Vector3 place, float turn) => Stand(place + Along(turn, 0, 0, -1.1f), turn, Likes.Night, Do(Observing, 10), Do(Surprise));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Swing(Vector3 place, float turn) =>
        Sit(place + Along(turn, 0, 0.87f, 0.32f), turn, 0.85f, place.Y, Likes.Games, Do(Whealing, 16));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Hammock(Vector3 place, float turn)
    {
        // One steps up to its side and lies along it.
        var spot = Stand(place + Along(turn, 0, 0, 1.0f), turn + 90, Likes.Quiet, Do(Lounge, 26));
        spot.state = LowerBodyState.SittingChair;
        return Upon(spot, place + Along(turn, 0.62f, 0.82f, 0));
    }

    /// <summary>Makes music; whoever is near may dance beside.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Music(Vector3 place, float turn) => Holding("Guitar", Playing, Stand(place, turn, Likes.Music, Do(Playing, 14), Do(Welcoming)));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Dance(Vector3 place, float turn) => Stand(place, turn, Likes.Music, Do(Dancing, 9), Do(Clapping));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Sweep(Vector3 place, float turn) => Stand(place, turn, Likes.Work, Do(Cleaning, 9));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Dig(Vector3 place, float turn)
    {
        var spot = Holding("Seedling", Planting, Stand(place, turn, Likes.Work, Do(Shoveling, 8), Do(Planting, 5)));
        spot.Object.Attach(new DetachActionPartBehavior { targetAction = Planting, type = AttachPivotType.RightHand, delay = 4 });
        return spot;
    }

    /// <summary>Makes something of the flowers there, and wears it for a minute.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot FlowerCrown(Vector3 place, float turn) =>
        Holding("Flower crown", Cheering, Stand(place, turn, Likes.Flowers, Do(Smelling, 4), Do(Planting, 7), Do(Cheering)));

    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Lamp(Vector3 place, float turn) => Around(place, turn, 0.9f, Likes.Night, Do(Lighting, 5));

    /// <summary>Sits on the ground and thinks of nothing.</summary>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot QuietPlace(Vector3 place, float turn)
    {
        var spot = Stand(place, turn, Likes.Quiet, Do(Meditating, 18));
        spot.state = LowerBodyState.SittingGround;
        return spot;
    }

    /// <summary>Beside a thing and looking at it.</summary>
    /// <param name="place">The middle of the thing.</param>
    /// <param name="from">The side on which the traveler stands, in degrees: 180 is the player's side.</param>
    /// <param name="away">From the middle to the feet.</param>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Around(Vector3 place, float from, float away, TendencyTag likes, params ActionCommand[] deeds) =>
        Stand(place + Along(from, 0, 0, away), from + 180, likes, deeds);

    /// <summary>The turn with which somebody at a point looks at another one.</summary>
    public static float Facing(Vector3 from, Vector3 to) => MathF.Atan2(to.X - from.X, to.Z - from.Z) * 180 / MathF.PI;

    /// <summary>A way in the frame of something turned: to its right, up and ahead.</summary>
    private static Vector3 Along(float turn, float right, float up, float ahead) => Vector3.Transform(new Vector3(right, up, ahead), Turn.Euler(0, turn, 0));
}
