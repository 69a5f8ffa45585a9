/*
 * Runs the game of Player.WithEverything for 720 simulated minutes and watches where its guests
 * go. Every second minute the camera jumps to another place, and somebody has to be there one
 * second later. After each minute the test notes where each friend is and in what pose, to find
 * who stands still or never reaches some place. Faults are collected in one list and judged
 * together at the end, so a single run shows them all.
 */
using Brambleworks.Actor;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Half a day in which the view wanders over all places. Who is not seen rests, and is somewhere else when the view comes back.</summary>
public sealed class LongDayTests : IDisposable
{
    private const int Minutes = 720;

    private readonly TestGame _game = new(Player.WithEverything) { Frame = 0.1 };

    private readonly List<string> _faults = [];

    public void Dispose() => _game.Dispose();

    [LongFact]
    public void Everybody_gets_about_and_no_place_stands_empty()
    {
        _game.Play();
        _game.Wait(1);
        // Special guests stay in the camp, and whoever is invited to the island stays there.
        var friends = TravelerController.Instance.travelerDic.Values.Where(static actor => actor is not VIPActor && actor.CurNavGroupId != ConstantValue.DECO_ISLAND_GROUP_ID).ToArray();
        var seen = friends.ToDictionary(static actor => actor, static _ => new SortedSet<int>());
        var last = friends.ToDictionary(static actor => actor, static _ => (Place: default(Vector3), Pose: default(LowerBodyState), Since: 0));
        var home = PlaceCameras.Home.baseInfo;
        for (var minute = 0; minute < Minutes; minute++)
        {
            // Minute 0 gives place 1 and minute 2 gives 1 * 5 % Count + 1, which is 6 with more
            // than five places. All places get their turn as long as their number is no multiple
            // of 5.
            if (minute % 2 == 0)
            {
                // Not always the next one, but all equally often.
                var place = minute / 2 * 5 % PlaceMap.Count + 1;
                CameraManager.Instance.AllStopCameraMove();
                CameraManager.Instance.ChangeCamera(CameraStateType.OnlyShow, new CameraMoveData(PlaceMap.Center(place) + home.pos, home.rot, home.fov));
                CameraManager.Instance.UpdateCameraView();
                _game.Wait(1);
                if (!TravelerController.Instance.travelerDic.Values.Any(actor => actor.CurNavGroupId == place))
                {
                    _faults.Add($"minute {minute}: nobody in {PlaceMap.Of(place).Name}: {string.Join(" ", friends.GroupBy(static friend => friend.CurNavGroupId).OrderBy(static group => group.Key).Select(static group => $"{group.Key}:{group.Count()}"))}");
                }
            }

            _game.Wait(60);
            foreach (var friend in friends)
            {
                seen[friend].Add(friend.CurNavGroupId);
                // The old Since is copied in, so the comparison below can differ by position or
                // pose alone.
                var now = (friend.Object.Position, friend.CurLowerState, last[friend].Since);
                last[friend] = friend.IsPausing || now != last[friend] ? (friend.Object.Position, friend.CurLowerState, minute) : last[friend];
                // Someone unchanged since minute 10 passes at 13 and is a fault at 14, and again
                // each minute until he moves, changes his pose or pauses.
                if (minute - last[friend].Since > 3)
                {
                    _faults.Add($"minute {minute}: {friend.Object.Name} stands still at {friend.Object.Position}");
                }
            }
        }

        foreach (var (friend, groups) in seen)
        {
            var missing = PlaceMap.All.Select(static place => place.Id).Except(groups).ToArray();
            if (missing.Length > 0)
            {
                _faults.Add($"{friend.Object.Name} has never been in {string.Join(", ", missing)}");
            }
        }

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }
}
