/*
 * Lays out the spots where the special guests stop in the camp and what they do there. Build puts
 * the plain stops into one group and adds three parts with logic of their own: seats before the
 * cloud, a bell that calls Alrik, and the maker's bench. The first two work through events: a
 * SendSpotEventBehavior on one spot names an action there and the spot or controller it acts on.
 * Places are given as x and z in the camp, and Ground finds them on its model.
 */
using Brambleworks.Interaction;
using Tindra.Content.Models;
using Tindra.Content.Travelers;
using static UpperBodyAction;

namespace Tindra.Content.Places;

/// <summary>The rounds of the special guests. One knows them by what they do.</summary>
internal static class CampRounds
{
    private const int Group = 1;

    public static SceneObject Build(AnimatedObject bell)
    {
        // Lies on the floor strip that LampCamp.Water lays around (-4.36, -4.6), so this point has
        // to move along with the jetty.
        var jetty = Ground(-4.4f, -4.3f);
        // Kaldo's own cloud snows there, and one may look.
        var cloud = Spots.Stop(SpecialGuests.Kaldo, Ground(-1.9f, -8.2f), 190, Spots.Do(Meditating, 50), Spots.Do(Shaking));
        // Where a stop uses Spots.Facing, its coordinates stand there twice and must be changed
        // together, or the guest looks past the fire.
        return Spots.In(
            Group,
            // Mends what is not broken yet.
            Unfolding.At(
                Spots.Stop(SpecialGuests.Tibor, Ground(4.3f, -1.7f), 200, Spots.Do(Cleaning, 34), Spots.Do(Clapping), Spots.Do(Cleaning, 26)),
                MakersBench.Thing()),
            Spots.Stop(SpecialGuests.Tibor, Ground(5.1f, 6.0f), 290, Spots.Do(Observing, 5), Spots.Do(Cleaning, 16), Spots.Do(Clapping)),
            Spots.Stop(SpecialGuests.Tibor, Ground(-4.2f, -2.5f), 186, Spots.Do(Cleaning, 18), Spots.Do(Clapping)),
            Spots.Stop(SpecialGuests.Alrik, Ground(0.1f, -10.6f), 176, Spots.Do(Welcoming), Spots.Do(Giving), Spots.Do(Observing, 8), Spots.Do(Giving)),
            Spots.Stop(SpecialGuests.Alrik, Ground(3.4f, 9.2f), 190, Spots.Do(Observing, 9), Spots.Do(Welcoming)),
            cloud,
            Spots.Stop(SpecialGuests.Kaldo, Ground(2.9f, 7.2f), 200, Spots.Do(Greeting), Spots.Do(Smelling, 12), Spots.Do(Shaking)),
            // Behind whoever sits at the fire.
            Spots.Stop(SpecialGuests.Zelma, Ground(3.1f, 3.0f), Spots.Facing(Ground(3.1f, 3.0f), CampLife.Fire), Spots.Do(Cleaning, 20), Spots.Do(Clapping)),
            Spots.Stop(SpecialGuests.Zelma, Ground(3.2f, -6.3f), 200, Spots.Do(Cleaning, 12), Spots.Do(Greeting), Spots.Do(Cleaning, 6)),
            // From door to door, and back to the box.
            Spots.Stop(SpecialGuests.Corri, Ground(2.2f, -3.9f), 10, Spots.Do(Planting, 4)),
            Spots.Stop(SpecialGuests.Corri, Ground(-3.5f, 0.7f), 308, Spots.Do(Giving)),
            Spots.Stop(SpecialGuests.Corri, Ground(0.3f, 6.6f), 4, Spots.Do(Giving), Spots.Do(Greeting)),
            Spots.Stop(SpecialGuests.Pluvo, jetty, 240, Spots.Do(Fishing, 40), Spots.Do(Observing, 6), Spots.Do(Fishing, 25)),
            Spots.Stop(SpecialGuests.Pluvo, Ground(-0.6f, -7.6f), 190, Spots.Do(Umbrella, 16), Spots.Do(Observing, 7)),
            Spots.Stop(SpecialGuests.Dusko, Ground(1.1f, 0.7f), Spots.Facing(Ground(1.1f, 0.7f), CampLife.Fire), Spots.Do(Cooking, 22), Spots.Do(Eating, 6)),
            Perch()).Add(Audience(cloud), Conductor(bell), MakersBench.Build(Group));
    }

    /// <summary>Two may sit down in front of the cloud as long as it stays.</summary>
    private static SceneObject Audience(ActionSpot cloud)
    {
        // Serves both as the middle of the group and as the point the seats look at. Each seat is
        // a little under 2 away from it, one to either side.
        var middle = cloud.Object.LocalPosition;
        var seats = Spots.Together(middle, Likes.Quiet, Seat(-2.9f, -9.8f), Seat(-0.9f, -9.9f));
        (seats.coolTime, seats.Object.Active) = (1, false);
        // Meditating opens the seats and Shaking closes them. They start inactive, so if the
        // cloud's stop in Build loses one of these actions, the seats stay shut or stay open.
        cloud.Object.Attach(new SendSpotEventBehavior { targetAction = Meditating, targetSpot = seats, spotEvent = SpotEventType.Enable });
        cloud.Object.Attach(new SendSpotEventBehavior { targetAction = Shaking, targetSpot = seats, spotEvent = SpotEventType.Disable });
        return Spots.In(Group, seats);

        // Makes a standing spot and then changes only its lower body to sitting, since the actions
        // are for the upper body.
        ActionSpot Seat(float x, float z)
        {
            var seat = Spots.Stand(Ground(x, z), Spots.Facing(Ground(x, z), middle), Likes.Quiet, Spots.Do(Observing, 14), Spots.Do(Clapping), Spots.Do(WarmingUp, 20));
            seat.state = LowerBodyState.SittingGround;
            return seat;
        }
    }

    /// <summary>Once Alrik is here, friends ring the bell for him, and he comes and looks at their tickets.</summary>
    private static SceneObject Conductor(AnimatedObject bell)
    {
        var here = new ActionSpot { commands = [Spots.Do(Welcoming), Spots.Do(Giving), Spots.Do(Observing, 4)], waitingRange = 0 };
        var comes = new VIPSpotController { targetActorId = SpecialGuests.Alrik, spots = [here] };
        // Nobody keeps the new object, but making it gives the controller its Object, which the
        // next line needs. The spot below it takes over its place and turn.
        _ = new SceneObject("Conductor", comes) { LocalPosition = Ground(0.7f, -9.4f), LocalEuler = new Vector3(0, 150, 0) };
        comes.Object.Add(new SceneObject("Here", here));
        var rings = Spots.Stand(Ground(2.0f, -9.9f), 140, Likes.Company, Spots.Do(Greeting), Spots.Do(Observing, 9), Spots.Do(Welcoming));
        Ringing.By(rings, bell);
        // Greeting is the first action at the bell. It makes the controller call Alrik, with a
        // delay of 1.
        rings.Object.Attach(new SendSpotEventBehavior { targetAction = Greeting, targetSpot = comes, spotEvent = SpotEventType.CallActors, delay = 1 });
        // Only the bell's spot depends on Alrik being here. The controller that calls him is added
        // beside it, outside the condition.
        return Spots.When(new SpotConditionActivator { targetId = SpecialGuests.Alrik }, Group, rings).Add(Spots.In(Group, comes));
    }

    /// <summary>The beam of the swing has room for one more, by the feet.</summary>
    private static VIPWanderingSpot Perch()
    {
        // The turn and the point of the swing repeat those of the swing frame in LampCamp.Rest. If
        // they differ, the perch leaves the beam.
        const float turn = 200, aside = 0.95f;
        var swing = Ground(6.6f, 8.4f);
        var spot = Spots.Stop(SpecialGuests.Dusko, Ground(5.3f, 7.4f), turn, Spots.Do(Sleeping, 45), Spots.Do(Clapping));
        // The offset is turned with the swing: the cosine of 200 degrees is about -0.94, so 0.95
        // aside becomes about 0.89 towards lower x, the side where the stop on the ground lies.
        Spots.Upon(spot, swing + Vector3.Transform(new Vector3(aside, Play.SwingBeam * PlaceBuilder.ModelScale, 0), Turn.Euler(0, turn, 0)));
        return spot;
    }

    private static Vector3 Ground(float x, float z) => LampCamp.Model.At(x, z);
}
