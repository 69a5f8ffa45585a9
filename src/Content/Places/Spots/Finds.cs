using Brambleworks.Interaction;

namespace Tindra.Content.Places;

/// <summary>What can be found, by the numbers of its table.</summary>
internal static class Find
{
    public const int Twig = 10002, Moss = 10003, Petal = 10004, Shell = 10005, Reed = 10006, Cork = 10007, Wool = 10008, Wax = 10009, Glass = 10010, Frost = 10011, Spark = 10012,
        Berry = 10013, Bun = 10014, Mint = 10015, Honey = 10016, Plum = 10017, Cocoa = 10018;
}

/// <summary>Little chests that travelers turn up.</summary>
internal static partial class Spots
{
    /// <summary>Seconds of play that a chest waits: whoever has the window open beside work looks now and then.</summary>
    internal const float Waits = 600;

    /// <summary>
    /// Whoever has done something there may have turned up a little chest: <c>Spots.Bench(..).Finds(Find.Twig, Find.Cork)</c>. Without names it may hold anything.
    /// </summary>
    public static T Finds<T>(this T spot, params ReadOnlySpan<int> things) where T : BaseSpot
    {
        IEnumerable<BaseSpot> seats = spot is DynamicSpotController table ? table.spots : [spot];
        foreach (var seat in seats)
        {
            // Beside the feet and nearer to the player, whichever way the traveler looks.
            var turn = seat.Object.LocalEuler.Y;
            var side = MathF.Sin(turn * MathF.PI / 180) > 0 ? -1 : 1;
            var place = new SceneObject("Find") { LocalPosition = Vector3.Transform(new Vector3(side * 1.1f, 0, -0.7f), Turn.Euler(0, -turn, 0)), LocalEuler = new Vector3(0, 180 + side * 18 - turn, 0) };
            seat.Object.Add(place);
            seat.Object.Attach(new TreasureFindEventBehavior { isRandom = things.IsEmpty, materialdList = [.. things], treasurePosTr = place, treasureLifeTime = Waits });
        }

        return spot;
    }
}
