/*
 * Checks that the film of an arriving guest has a clear view. Two friends are put where they would
 * be in the way, a guest is invited, and the test follows the film to the card: who is hidden or
 * moved aside, who is back, and whether the guest stands in the picture and faces the camera.
 */
using Brambleworks.Interaction;
using Tindra.Content.Films;
using Tindra.Content.Places;

namespace Tindra.Tests;

public sealed class ArrivalFilmTests
{
    /// <summary>One friend stands where it is filmed from, another where the guest steps out.</summary>
    [Fact]
    public void Nobody_is_in_the_way_of_who_arrives()
    {
        using var game = new TestGame(Player.AfterFirstChapter).Play();
        game.Wait(2);
        var travelers = TravelerController.Instance;
        var station = PlaceMap.Center(3);
        var friends = travelers.travelerDic.Values.ToArray();
        // Zip stops at the shorter list, so only the first two friends are moved; the places are
        // offsets from the centre of place 3.
        foreach (var (friend, place) in friends.Zip([new Vector3(-0.8f, ArrivalFilm.Door.Y, -5.6f), ArrivalFilm.Door]))
        {
            friend.Reset();
            InteractiveObjectManager.Instance.ArrivedNavGroupActor(friend, 3);
            friend.Object.Place(station + place, Quaternion.Identity);
            // A long idle, so that the friends do not walk off before the film begins.
            friend.Idle(20, true);
        }

        travelers.InviteVipTravler(CSVDataManager.Instance.TravelerData.First(row => !travelers.IsHaveTraveler(row.id)), false, isFree: true);
        game.Wait(2);
        var guest = travelers.GetLastInvitedActor()!;
        Assert.True(TestGame.IsShown(guest.Object));
        Assert.False(TestGame.IsShown(friends[0].Object));
        // The friend at the door stays visible but has to make room, by at least 1.
        Assert.InRange(Vector3.Distance(friends[1].Object.Position, guest.Object.Position), 1, 100);

        game.Until(static () => UIManager.Instance.IsActivated(E_UIType.CommonResultUI), "the card");
        Assert.True(TestGame.IsShown(friends[0].Object));
        game.Wait(1);
        var eye = CameraManager.Instance.mainCamera!;
        Assert.InRange(eye.WorldToScreen(guest.Object.Position + guest.targetViewOffset).X, 200, 520);
        game.Wait(2);
        // The camera's direction is turned round and laid flat, so the angle is 0 when the guest
        // looks straight towards the camera.
        Assert.InRange(MathF.Abs(Maths.SignedAngle(guest.Object.Forward, -eye.Object.Forward with { Y = 0 }, Vector3.UnitY)), 0, 45);
    }
}
