using Brambleworks.Interaction;
using Tindra.Content;
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Tests;

/// <summary>Every finished place keeps to the map: its neighbors, the player's view and the ways of travelers rely on it.</summary>
public sealed class PlaceTests : IDisposable
{
    private readonly Host _host = new(new HostOptions { Seed = 1, Content = [typeof(Root).Assembly], Clock = new ManualClock(DateTime.UnixEpoch) });

    private readonly List<string> _faults = [];

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Places_have_the_size_of_the_map_and_air_around_them()
    {
        var outlines = WorldGround.Models.Select(place => (place.Place, Edge: place.Model.Land.Outline(96).Select(point => point + PlaceMap.Center(place.Place)).ToArray())).ToArray();
        foreach (var (place, edge) in outlines)
        {
            var (width, depth, _) = PlaceMap.Size(place);
            Assert.InRange(edge.Max(point => point.X) - edge.Min(point => point.X), width * 0.9f, width * 1.1f);
            Assert.InRange(edge.Max(point => point.Z) - edge.Min(point => point.Z), depth * 0.9f, depth * 1.1f);
            foreach (var (other, far) in outlines.Where(other => other.Place > place))
            {
                var air = edge.Min(point => far.Min(next => new Vector2(point.X - next.X, point.Z - next.Z).Length()));
                Assert.True(air >= 4.5f, $"Only {air:F1} between {place} and {other}");
            }
        }
    }

    /// <summary>When a place is in the middle of the picture, those before it leave its ground free.</summary>
    [Fact]
    public void No_place_covers_the_ground_of_another()
    {
        foreach (var (place, model) in WorldGround.Models)
        {
            var (center, eye) = (PlaceMap.Center(place), PlaceMap.Preview(place).pos);
            foreach (var (other, before) in WorldGround.Models.Where(other => PlaceMap.Center(other.Place).Z < center.Z))
            {
                var points = before.Meshes.SelectMany(static mesh => mesh.Vertices.Select(static vertex => vertex.Position))
                    .Concat(before.Parts.Values.SelectMany(static part => part.Mesh.Vertices.Select(vertex => vertex.Position + part.Place)));
                var covered = points.Count(point => Covers(point + PlaceMap.Center(other)));
                Assert.True(covered == 0, $"{covered} corners of place {other} stand before the ground of place {place}");
            }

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
        for (var open = 1; open < 6; open++)
        {
            var (offer, home) = (PlaceMap.Offer(open + 1), PlaceCameras.Home.baseInfo.pos);
            // Bounds grow by the degrees that are left to the widest view, and count along the camera's level direction.
            var range = (PlaceCameras.Of(open).camPosRange + new Vector4(40 - 33)) * MathF.Cos(PlaceCameras.Down.X * MathF.PI / 180);
            var eye = new Vector3(Math.Clamp(offer.X, home.X - range.X, home.X + range.Z), 0, Math.Clamp(offer.Z - 55, home.Z - range.Y, home.Z + range.W));
            Assert.True(Math.Abs(offer.X - eye.X) < 8 && offer.Z - eye.Z < 67, $"Place {open + 1} is offered at {offer}, and the camera stops at {eye}");
        }
    }

    [Fact]
    public void Travelers_find_ground_under_all_that_they_do()
    {
        Walk.Replace(WorldGround.Data);
        foreach (var (id, model) in WorldGround.Models)
        {
            var row = CSVDataManager.Instance.GetTravelPlaceData(id)!;
            var place = Assets.Load<SceneObject>($"{row.assets_bundle}/{row.prefab}")!;
            Assert.NotNull(Assets.Load<TravelAreaPreview>($"{row.assets_bundle}/Preview/{row.prefab}_Preview"));
            place.LocalPosition = PlaceMap.Center(id);

            var strolls = place.AllBelow<WanderingArea>();
            var points = strolls.Sum(static area => area.wanderingPoints.Count);
            if (points < 10)
            {
                _faults.Add($"Place {id} has only {points} points to stop at");
            }

            foreach (var area in strolls)
            {
                Assert.Equal((id, id), (area.groupIndex, area.placeId));
                foreach (var point in area.wanderingPoints)
                {
                    CheckGround($"stroll {point.pointId} of place {id}", area.Object.Position + point.position);
                }
            }

            foreach (var spot in place.AllBelow<ActionSpot>().Where(static spot => spot.Object.Parent?.Get<GateSpotController>() is null || spot.Object.Name == "Leaving"))
            {
                CheckGround(spot.Object.Path, spot.Object.Position);
            }
        }

        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    [Fact]
    public void Whoever_sits_down_sits_on_something()
    {
        const float above = 0.5f, thickest = 0.85f;
        foreach (var (id, model) in WorldGround.Models)
        {
            var row = CSVDataManager.Instance.GetTravelPlaceData(id)!;
            foreach (var seat in Assets.Load<SceneObject>($"{row.assets_bundle}/{row.prefab}")!.AllBelow<SeatBehavior>())
            {
                var from = seat.seat!.Position + new Vector3(0, above, 0);
                var down = model.Meshes.Min(mesh => TriangleTree.Of(mesh).Hit(from, -Vector3.UnitY));
                if (down > thickest)
                {
                    _faults.Add($"{seat.Object.Path}: {down - above:F2} of air below");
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
        var rides = station.AllBelow<GateSpotController>().Where(static gate => gate.navGroupId + gate.destNavGroupId == 4).Select(static gate => gate.Object.GetBelow<BezierSpline>()!).ToArray();
        Assert.Equal(2, rides.Length);
        foreach (var ride in rides)
        {
            var nearest = float.PositiveInfinity;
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

            Assert.InRange(nearest, halfTrain + halfRider, 3);
        }
    }

    private void CheckGround(string what, Vector3 point)
    {
        var ground = Walk.Nearest(point);
        if (Vector3.Distance(point, ground) > 0.4f)
        {
            _faults.Add($"{what}: {point} is {Vector3.Distance(point, ground):F2} off the ground");
        }
    }
}
