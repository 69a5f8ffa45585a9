/*
 * Checks how the camera height is read from columns, which stand at an x and hold points of z and
 * height. Column builds one from pairs, and HeightAt asks the manager for the height at a
 * position.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class ColumnTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly CameraManager _cameras;

    public ColumnTests() => _cameras = _stage.Add(new CameraManager());

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(-3, 10)]
    [InlineData(0, 10)]
    [InlineData(5, 15)]
    [InlineData(10, 20)]
    [InlineData(12, 20)]
    public void A_column_rises_from_point_to_point(float z, float expected)
    {
        // Halfway from z 0 to 10 the height is halfway from 10 to 20, so 5 gives 15. Beyond either
        // end the end's height holds.
        Column(0, (0, 10), (10, 20)).GetParam(z, out _, out var height);
        Assert.Equal(expected, height, 3);
    }

    [Fact]
    public void Between_columns_the_height_glides_and_outside_the_last_one_counts()
    {
        Assert.Equal(10, HeightAt(3, 0));
        // The columns come in unsorted. At x 2.5, a quarter of the way from 10 to 30 gives 15.
        _cameras.AddPlaceCameraData([Column(10, (0, 30)), Column(0, (0, 10))]);
        Assert.Equal([10, 15, 30], new[] { HeightAt(-4, 0), HeightAt(2.5f, 0), HeightAt(12, 0) });
    }

    [Fact]
    public void A_new_place_takes_over_a_column_from_its_own_ground_on()
    {
        var first = Column(5, (0, 1), (10, 2), (25, 9));
        _cameras.AddCameraColumnParam(first);
        // The newcomer starts at z 20, so the old point at 25 goes while 0 and 10 stay.
        _cameras.AddCameraColumnParam(Column(5, (30, 4), (20, 3)));
        _cameras.AddCameraColumnParam(first);
        Assert.Equal([0, 10, 20, 30], first.points.Select(point => point.z));
        Assert.Equal(3, HeightAt(5, 20));
    }

    private static CameraColumnParam Column(float x, params (float Z, float Height)[] points) =>
        new() { positionX = x, points = [.. points.Select(point => new CameraColumInfo(new Vector3(31, 0, 0), point.Height, point.Z))] };

    private float HeightAt(float x, float z)
    {
        _cameras.UpdateCameraParam(new Vector3(x, 99, z), EaseType.Linear, out var height, out _);
        return height;
    }
}
