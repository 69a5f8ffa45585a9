/*
 * Holds the finished places against the map that arranges them: size, distance, view, ground,
 * ways, seats and the train's clearance. Models and templates are built around their own origin,
 * so tests that compare places first move them by the map's Center, while tests within one place
 * leave them there. Walking needs the ground set by Walk.Replace, and ways are answered only while
 * the host steps. Tests over many spots collect their findings in _faults and assert once at the
 * end, so one run shows them all.
 */
using Brambleworks.Interaction;
using Tindra.Content;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Every finished place keeps to the map: its neighbors, the player's view and the ways of travelers rely on it.</summary>
public sealed class PlaceTests : IDisposable
{
    /// <summary>
    /// The templates and tables that the tests load statically come from this host, so it must live
    /// as long as the test.
    /// </summary>
    private readonly Host _host = new(new HostOptions { Seed = 1, Content = [typeof(Root).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });

    private readonly List<string> _faults = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Places_have_the_size_of_the_map_and_air_around_them()
    {
        // Edges are computed once and moved to the map, as each is compared with many others
        // below.
        var outlines = PlaceMap.All.Select(static place => (Place: place, Edge: place.Model().Edge(96).Select(point => point + place.Center).ToArray())).ToArray();
        foreach (var (place, edge) in outlines)
        {
            Assert.InRange(edge.Max(point => point.X) - edge.Min(point => point.X), place.Width * 0.9f, place.Width * 1.1f);
            Assert.InRange(edge.Max(point => point.Z) - edge.Min(point => point.Z), place.Depth * 0.9f, place.Depth * 1.1f);
            // Only places with a higher id, so each pair is measured once and no place against
            // itself.
            foreach (var (other, far) in outlines.Where(other => other.Place.Id > place.Id))
            {
                // Distance between the nearest two outline points, seen from above; height plays
                // no part.
                var air = edge.Min(point => far.Min(next => new Vector2(point.X - next.X, point.Z - next.Z).Length()));
                Assert.True(air >= 4.5f, $"Only {air:F1} between {place.Name} and {other.Name}");
            }
        }
    }

    /// <summary>When a place is in the middle of the picture, those before it leave its ground free.</summary>
    [Fact]
    public void No_place_covers_the_ground_of_another()
    {
        foreach (var place in PlaceMap.All)
        {
            // The eye stands where the preview of this place puts the camera.
            var (model, center, eye) = (place.Model(), place.Center, PlaceMap.Preview(place.Id).pos);
            // The camera looks toward growing Z, so only places with a smaller Z can stand before
            // this one.
            foreach (var other in PlaceMap.All.Where(other => other.Center.Z < center.Z))
            {
                var before = other.Model();
                var points = before.Meshes.SelectMany(static mesh => mesh.Vertices.Select(static vertex => vertex.Position))
                    .Concat(before.Parts.Values.SelectMany(static part => part.Mesh.Vertices.Select(vertex => vertex.Position + part.Place)));
                var covered = points.Count(point => Covers(point + other.Center));
                Assert.True(covered == 0, $"{covered} corners of {other.Name} stand before the ground of {place.Name}");
            }

            // Follows the line from the eye through the point down to the ground's height. From 20
            // above the ground, a point 5 high gives 20 / 15, so far is 1.33 and the ground lies
            // behind the point; a point on the ground gives 1 and covers nothing. Level or rising
            // lines are ruled out by way.Y, after a float division that cannot throw. Part below
            // 0.9 means well within the land.
            bool Covers(Vector3 point)
            {
                var way = point - eye;
                var far = (center.Y - eye.Y) / way.Y;
                var seen = eye + way * far - center;
                return way.Y < 0 && far > 1 && model.Land.Part(seen.X, seen.Z) < 0.9f;
            }
        }
    }

    /// <summary>Who cannot pan to the price sees no way to go on.</summary>
    [Fact]
    public void The_price_of_the_next_place_comes_well_into_the_picture()
    {
        // The first place is open from the start, so nothing before it has to show its price.
        foreach (var next in PlaceMap.All.Skip(1))
        {
            var (offer, home) = (next.Offer, PlaceCameras.Home.baseInfo.pos);
            // Bounds grow by the degrees that are left to the widest view, and count along the camera's level direction.
            var range = (PlaceMap.Of(next.Id - 1).CameraReach + new Vector4(40 - 33)) * MathF.Cos(PlaceCameras.Down.X * MathF.PI / 180);
            // The best spot is 55 before the offer, moved only as far as the bounds of the place
            // before it allow. X and Z of range reach left and right, Y and W back and forward.
            var eye = new Vector3(Math.Clamp(offer.X, home.X - range.X, home.X + range.Z), 0, Math.Clamp(offer.Z - 55, home.Z - range.Y, home.Z + range.W));
            // 67 is 55 and 12 more: the eye may stop up to 12 short of its best spot and up to 8
            // to the side.
            Assert.True(Math.Abs(offer.X - eye.X) < 8 && offer.Z - eye.Z < 67, $"{next.Name} is offered at {offer}, and the camera stops at {eye}: the place before it needs a larger CameraReach");
        }
    }

    [Fact]
    public void Travelers_find_ground_under_all_that_they_do()
    {
        // Opens the ground of all places at once; CheckGround and CheckWays measure against it.
        Walk.Replace(WorldGround.UpTo(PlaceMap.Count));
        var stops = new List<(int Group, string What, Vector3 Place)>();
        foreach (var facts in PlaceMap.All)
        {
            var id = facts.Id;
            var row = CSVDataManager.Instance.GetTravelPlaceData(id)!;
            var place = Assets.Load<SceneObject>($"{row.assets_bundle}/{row.prefab}")!;
            Assert.NotNull(Assets.Load<TravelAreaPreview>($"{row.assets_bundle}/Preview/{row.prefab}_Preview"));
            // Positions read below are then those on the map, where the walking ground is too.
            place.LocalPosition = facts.Center;

            var strolls = place.AllBelow<WanderingArea>();
            var points = strolls.Sum(static area => area.wanderingPoints.Count);
            if (points < 10)
            {
                _faults.Add($"Place {id} has only {points} points to stop at");
            }

            foreach (var area in strolls)
            {
                // Copying an area from another place without changing its ids would send travelers
                // to the wrong one.
                Assert.Equal((id, id), (area.groupIndex, area.placeId));
                foreach (var point in area.wanderingPoints)
                {
                    CheckGround($"stroll {point.pointId} of place {id}", area.Object.Position + point.position);
                }
            }

            // Where the balloon is, its seats are.
            var spots = place.AllBelow<ActionSpot>().Where(static spot => spot.Object.GetAbove<MovableSpotCarrier>() is null).ToArray();
            foreach (var spot in spots)
            {
                CheckGround(spot.Object.Path, spot.Object.Position);
            }

            // A spot at a gate belongs to the gate's group, which can differ from the place whose
            // template holds it; any other spot belongs to the nearest place.
            stops.AddRange(spots.Select(spot => (spot.Object.Parent?.Get<GateSpotController>()?.navGroupId ?? GroupAt(spot.Object.Position), spot.Object.Path, spot.Object.Position)));
            stops.AddRange(strolls.SelectMany(area => area.wanderingPoints.Select(point => (id, $"stroll {point.pointId} of place {id}", area.Object.Position + point.position))));
        }

        // Only after the loop, since one place's template can add stops to the group of another.
        CheckWays(stops);

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    [Fact]
    public void Whoever_sits_down_sits_on_something()
    {
        // The ray starts 0.5 above the seat, so that a surface slightly higher than the seat is
        // still met. With 0.85 as the limit, at most 0.35 of air may lie below.
        const float above = 0.5f, thickest = 0.85f;
        foreach (var place in PlaceMap.All)
        {
            var model = place.Model();
            foreach (var seat in Assets.Load<SceneObject>($"Prefabs/TravelPlace/{place.Template}")!.AllBelow<SeatBehavior>())
            {
                var down = Meets(model, seat.seat!.Position + new Vector3(0, above, 0), -Vector3.UnitY);
                if (down > thickest)
                {
                    _faults.Add($"{seat.Object.Path}: {down - above:F2} of air below");
                }
            }
        }

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    [Fact]
    public void Nobody_rests_inside_a_thing()
    {
        // Height above the feet, and how far the body reaches there with its arms at ease.
        (float Height, float Reach)[] body = [(0.7f, 0.24f), (1.25f, 0.42f), (1.6f, 0.36f)];
        foreach (var place in PlaceMap.All)
        {
            var model = place.Model();
            foreach (var area in Assets.Load<SceneObject>($"Prefabs/TravelPlace/{place.Template}")!.AllBelow<WanderingArea>())
            {
                foreach (var feet in area.wanderingPoints.Select(point => area.Object.Position + point.position))
                {
                    // Looks from the body's axis in eight directions, 45 degrees apart, at each of
                    // three heights. Something 0.4 away is too near at the arms, which reach 0.42,
                    // but not at the legs, which reach 0.24.
                    if (Array.Exists(body, part => Enumerable.Range(0, 8).Any(step => Meets(model, feet + new Vector3(0, part.Height, 0), Vector3.Transform(Vector3.UnitX, Turn.Euler(0, step * 45, 0))) < part.Reach)))
                    {
                        _faults.Add($"{place.Name}: something reaches into whoever stops at {feet}");
                    }
                }
            }
        }

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    [Fact]
    public void Who_rides_beside_the_rails_never_meets_the_train()
    {
        const float halfTrain = 0.75f, halfRider = 0.45f;
        var station = Assets.Load<SceneObject>("Prefabs/TravelPlace/Place_03_Station")!;
        // The sum finds the ride in both directions, 1 to 3 and 3 to 1; the next line makes sure
        // that there are just these two.
        var rides = station.AllBelow<GateSpotController>().Where(static gate => gate.navGroupId + gate.destNavGroupId == 4).Select(static gate => gate.Object.GetBelow<BezierSpline>()!).ToArray();
        Assert.Equal(2, rides.Length);
        foreach (var ride in rides)
        {
            var nearest = float.PositiveInfinity;
            // Compares about a hundred points of the ride with the whole line, regardless of when
            // the train is where, so no timetable can bring them together.
            for (var share = 0f; share <= 1; share += 0.01f)
            {
                Assert.True(ride.GetGroupIndexProgress(ride.GetTotalDistance() * share, out var piece, out var progress));
                var rider = ride.GetSplineGroupPosition(piece, progress);
                for (var way = 0.8f; way < RailLine.Length; way += 0.2f)
                {
                    var away = RailLine.At(way) - rider;
                    nearest = MathF.Min(nearest, new Vector2(away.X, away.Z).Length());
                }
            }

            // 0.75 and 0.45 make the least distance 1.2. The upper limit makes sure that the ride
            // really runs beside the rails.
            Assert.InRange(nearest, halfTrain + halfRider, 3);
        }
    }

    /// <summary>How far it is from a point to the next thing in this direction.</summary>
    private static float Meets(PlaceModel model, Vector3 from, Vector3 way) => MathF.Min(
        model.Meshes.Min(mesh => TriangleTree.Of(mesh).Hit(from, way)),
        model.Parts.Values.Min(part => TriangleTree.Of(part.Mesh).Hit(Vector3.Transform(from - part.Place, Turn.Euler(0, -part.Turn, 0)), Vector3.Transform(way, Turn.Euler(0, -part.Turn, 0)))));

    /// <summary>The train is boarded at both ends.</summary>
    private static int GroupAt(Vector3 place) => PlaceMap.All.MinBy(one => Vector3.Distance(one.Center, place))!.Id;

    /// <summary>Ground alone is not enough: whoever finds no way to the next place is lost.</summary>
    private void CheckWays(List<(int Group, string What, Vector3 Place)> stops)
    {
        // Ways asked for and not yet answered.
        var asked = 0;
        foreach (var group in stops.ToLookup(static stop => stop.Group))
        {
            // Without a match FirstOrDefault gives a tuple whose What is null, which the pattern
            // turns away; past this block gate is set.
            if (group.FirstOrDefault(static stop => stop.What.EndsWith("Leaving", StringComparison.Ordinal)) is not { What: not null, Place: var gate })
            {
                _faults.Add($"Nobody gets away from place {group.Key}: it has no crossing to another one");
                continue;
            }

            foreach (var (_, what, from) in group)
            {
                // Counted before asking, so the number is right even if the answer comes within
                // the call.
                asked++;
                Walk.Find(from, gate, way =>
                {
                    asked--;
                    // Failed is asked first, so the corners are read only of a way that was found.
                    // A way that ends more than 1 from the gate counts as none.
                    if (way.Failed || Vector3.Distance(way.Corners[^1], gate) > 1)
                    {
                        _faults.Add($"{what}: no way from {from} to the gate at {gate}");
                    }
                });
            }
        }

        // Steps the host until all answers are in, for at most 2000 steps of 0.01, so an answer
        // that never comes ends in the assertion below and not in an endless loop.
        for (var frame = 0; frame < 2000 && asked > 0; frame++)
        {
            _host.Step(0.01);
        }

        Assert.Equal(0, asked);
    }

    private void CheckGround(string what, Vector3 point)
    {
        var ground = Walk.Nearest(point);
        // Distance in all three directions: floating above the ground counts as much as standing
        // beside it.
        if (Vector3.Distance(point, ground) > 0.4f)
        {
            _faults.Add($"{what}: {point} is {Vector3.Distance(point, ground):F2} off the ground");
        }
    }
}
