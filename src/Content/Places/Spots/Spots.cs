using Brambleworks.Actor;
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Travelers;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>
/// Places where travelers do something, one line each. Points are on the ground of the place that they are added to; a thing and its spot take the same point and turn.
/// <code>place.Add(Spots.In(group: 1, Spots.Bench(land.At(7, 5), 200), Spots.FlowerBed(land.At(5, -5), 172)));</code>
/// </summary>
internal static partial class Spots
{
    /// <summary>Travelers notice spots from so far, beside their own range.</summary>
    private const float Noticed = 1;

    /// <summary>Seconds until somebody comes again. Shorter, and travelers run from spot to spot.</summary>
    private const float Again = 280;

    /// <summary>Files spots under a group of connected ground.</summary>
    public static SceneObject In(int group, params ReadOnlySpan<BaseSpot> spots)
    {
        var all = new SceneObject($"Spots {group}");
        foreach (var spot in spots)
        {
            spot.navGroupId = group;
            all.Add(spot.Object);
        }

        return all;
    }

    /// <summary>The same for spots that are there only under a condition.</summary>
    public static SceneObject When(SpotConditionActivator condition, int group, params BaseSpot[] spots)
    {
        condition.targetSpots = spots;
        return In(group, spots).Add(new SceneObject($"{condition.condition}", condition));
    }

    /// <summary>Something to do, for so many seconds. What ends by itself needs none.</summary>
    public static ActionCommand Do(UpperBodyAction action, float seconds = -1)
    {
        if (action is FlyingStart or FlyingEnd && seconds > Deeds.Leap)
        {
            throw new ArgumentException($"{action} is over after {Deeds.Leap} s: whoever is still on the way would jump");
        }

        var ends = action is Jumping or FlyingStart or FlyingEnd || TravelerMachine.EndsByItself(action.ToString());
        return new ActionCommand(action, ends ? seconds : seconds > 0 ? seconds : throw new ArgumentException($"{action} would never end"));
    }

    /// <summary>Stands on a point, looks along it and does one thing after another.</summary>
    /// <param name="place">Where the feet are.</param>
    /// <param name="turn">Degrees; 0 looks away from the player, 180 towards the player.</param>
    /// <param name="likes">Who likes it comes back sooner.</param>
    /// <param name="deeds">In their order.</param>
    public static ActionSpot Stand(Vector3 place, float turn, TendencyTag likes, params ActionCommand[] deeds)
    {
        var spot = new ActionSpot { favoriteTag = likes, commands = [.. deeds], interactionRange = Noticed, interactionInterval = Again };
        _ = new SceneObject(deeds[0].action.ToString(), spot) { LocalPosition = place, LocalEuler = new Vector3(0, turn, 0) };
        return spot;
    }

    /// <summary>A stop on the round of one special guest.</summary>
    /// <param name="guest">The traveler's id.</param>
    /// <inheritdoc cref="Stand"/>
    public static VIPWanderingSpot Stop(int guest, Vector3 place, float turn, params ActionCommand[] deeds)
    {
        var spot = new VIPWanderingSpot { targetVipID = guest, commands = [.. deeds] };
        _ = new SceneObject($"{Cast.All[guest].Name} {deeds[0].action}", spot) { LocalPosition = place, LocalEuler = new Vector3(0, turn, 0) };
        return spot;
    }

    /// <summary>Gives a thing into the traveler's hand for an action that may be done without one elsewhere.</summary>
    /// <param name="tool">A name from <see cref="Tools"/>.</param>
    public static ActionSpot Holding(string tool, UpperBodyAction action, ActionSpot spot)
    {
        if (Tools.Find(tool) is { } thing)
        {
            // A moment later: the end of what was done before empties the hand.
            spot.Object.Attach(new AttachPartBehavior { targetAction = action, partPrefabs = [thing], delay = 0.15f });
        }

        return spot;
    }

    /// <summary>Steps in front of a seat and hops onto it.</summary>
    /// <param name="seat">Whoever sits there rests on this point.</param>
    /// <param name="turn">Where the traveler looks.</param>
    /// <param name="reach">From the middle of the seat to the feet.</param>
    /// <param name="ground">Height of the ground in front of the seat.</param>
    /// <inheritdoc cref="Stand"/>
    public static ActionSpot Sit(Vector3 seat, float turn, float reach, float ground, TendencyTag likes, params ActionCommand[] deeds)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, Turn.Euler(0, turn, 0)) * reach;
        var spot = Stand((seat + ahead) with { Y = ground }, turn, likes, deeds);
        spot.state = LowerBodyState.SittingChair;
        return Upon(spot, seat);
    }

    /// <summary>Whoever comes to the spot hops onto a point beside it.</summary>
    public static ActionSpot Upon(ActionSpot spot, Vector3 seat)
    {
        var place = new SceneObject("Seat") { LocalPosition = FromSpot(spot, seat) };
        spot.Object.Attach(new SeatBehavior { seat = place });
        spot.Object.Add(place);
        return spot;
    }

    /// <summary>Brings somebody over from other groups from time to time.</summary>
    /// <param name="place">Around this point they arrive.</param>
    /// <param name="every">Seconds between two calls. Places at the end of the way call more often than those that everybody passes.</param>
    /// <param name="from">The groups.</param>
    public static AttractiveSpot Call(Vector3 place, float every, params int[] from)
    {
        var call = new AttractiveSpot { targetNavGroupIds = [.. from], cooltime = every };
        _ = new SceneObject("Call", call) { LocalPosition = place };
        return call;
    }

    /// <summary>
    /// Several places of which nobody comes by itself: from time to time travelers around are called to them. They stay for a minute, and the next are called while the first
    /// are still there: who sits at a table shall have company.
    /// </summary>
    /// <param name="place">The middle.</param>
    /// <param name="likes">Of the whole.</param>
    /// <param name="seats">Placed like all spots, not from the middle.</param>
    public static DynamicSpotController Together(Vector3 place, TendencyTag likes, params ReadOnlySpan<ActionSpot> seats) => Together(new DynamicSpotController(), place, likes, seats);

    /// <param name="table">Calls them.</param>
    /// <inheritdoc cref="Together(Vector3, TendencyTag, ReadOnlySpan{ActionSpot})"/>
    public static T Together<T>(T table, Vector3 place, TendencyTag likes, params ReadOnlySpan<ActionSpot> seats) where T : DynamicSpotController
    {
        (table.favoriteTag, table.coolTime, table.interactionRange, table.interactionInterval, table.spots) = (likes, 10, 15, 45, [.. seats]);
        var one = new SceneObject("Together", table) { LocalPosition = place };
        foreach (var seat in seats)
        {
            seat.Object.LocalPosition -= place;
            one.Add(seat.Object);
        }

        return table;
    }
}
