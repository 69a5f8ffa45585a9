using Brambleworks.Interaction;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>Spots from which one gets cold ears.</summary>
internal static partial class Spots
{
    /// <summary>Jumps into deep snow, lies there, and shakes it off.</summary>
    /// <param name="place">Where the feet are.</param>
    /// <param name="snow">The top of it.</param>
    public static ActionSpot DeepSnow(Vector3 place, Vector3 snow)
    {
        var spot = Stand(place, Facing(place, snow), Likes.Games, Do(Jumping, 1.1f), Do(Sleeping, 6), Do(FlyingEnd, HopOut), Do(Shaking));
        Jump(spot, snow, Facing(snow, place));
        Out(spot);
        return spot;
    }

    /// <summary>Up with a long jump, down on a sledge, which comes back by itself.</summary>
    /// <param name="place">Beside the run.</param>
    /// <param name="run">From the top down.</param>
    /// <param name="foot">Where the sledge stops.</param>
    /// <param name="sledge">In traveler heights; the rider sits at its ground.</param>
    public static ActionSpot Toboggan(Vector3 place, Vector3[] run, Vector3 foot, Action<MeshBuilder> sledge)
    {
        const float seat = 0.12f;
        var spot = Stand(place, Facing(place, run[0]), Likes.Games, Do(Jumping, 1.7f), Do(Sliding, 3), Do(FlyingEnd, HopOut), Do(Cheering));
        var way = Array.ConvertAll(run, static point => point + new Vector3(0, seat, 0));
        Jump(spot, way[0], Facing(way[0], way[2]));
        Along(spot, Sliding, way);
        Land(spot, foot);
        Vehicle.Waits(spot, Sliding, sledge, FromSpot(spot, way[1]), Facing(way[1], way[3]) - spot.Object.LocalEuler.Y);
        return spot;
    }
}
