/*
 * Checks the static helpers of Util: fitting the layout to a screen, decibels, enumerators that
 * follow the frame time, the search for children, shuffling and emptying the cache. Each test that
 * needs a game makes its own host or stage and disposes it at its end, so no state passes from one
 * to the next.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class UtilTests
{
    /// <summary>
    /// The numbers fit a layout of 720 by 1280. For 1080 by 2340 the scale is (2340 / 1280) / (1080
    /// / 720) = 1.21875, and half of what 1280 gains by it is 140. A notch of 80 pixels takes about
    /// 53 of these.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 0, 1, 0, 0, 0)]
    [InlineData(1080, 2340, 0, 1.21875f, 78.75f, 140, 0)]
    [InlineData(1080, 2340, 80, 1.21875f, 78.75f, 140, 140 - 80 / 2340f * 1280 * 1.21875f)]
    [InlineData(960, 1280, 80, 0.75f, 0, 0, 0)]
    public void Fits_the_layout_to_the_screen(int width, int height, float notch, float scale, float besides, float beyond, float safe)
    {
        using var host = new Host(new HostOptions { Width = width, Height = height });
        host.Device.SafeArea = new ScreenArea(0, 0, width, height - notch);
        Util.SetSafeArea(false);
        Assert.Equal(scale, Util.ScreenScale, 1e-4f);
        Assert.Equal(safe > 0, Util.isNotch);
        Assert.Equal(besides, Util.fullScreenAdj.X, 1e-2f);
        Assert.Equal(beyond, Util.fullScreenAdj.Y, 1e-2f);
        Assert.Equal(0, Util.safeAreaAdj.X);
        Assert.Equal(safe, Util.safeAreaAdj.Y, 1e-2f);
    }

    [Fact]
    public void Old_systems_count_all_that_is_longer_than_the_layout_as_covered()
    {
        using var host = new Host(new HostOptions { Width = 1080, Height = 2340 });
        host.Device.SystemLevel = 27;
        Util.SetSafeArea(false);
        Assert.True(Util.isNotch);
        Assert.Equal(0, Util.safeAreaAdj.Y, 1e-2f);
    }

    /// <summary>
    /// This is 20 times the logarithm to base 10, held between -80 and 0: silence has no logarithm,
    /// and 2 would give about 6.
    /// </summary>
    [Theory]
    [InlineData(0, -80)]
    [InlineData(0.1f, -20)]
    [InlineData(2, 0)]
    public void Volume_becomes_decibels(float volume, float decibel) => Assert.Equal(decibel, Util.GetDecibel(volume), 1e-4f);

    [Fact]
    public void Values_come_one_a_frame_until_the_time_has_passed()
    {
        using var stage = new EmptyStage();
        var shares = new List<float>();
        foreach (var share in Util.TimeEnumerator(2))
        {
            shares.Add(share);
            // Sixteenths of a second add up without rounding, so the shares can be compared
            // exactly: 32 steps make two seconds, and the first value comes before any of them.
            stage.Step(seconds: 1 / 16.0);
        }

        Assert.Equal(33, shares.Count);
        Assert.Equal(0, shares[0]);
        Assert.Equal(0.5f, shares[16]);
        Assert.Equal(1, shares[^1]);
    }

    [Theory]
    [InlineData(Util.RepeatType.Pingpong, new[] { 0.5f, 1, 0.5f, 0 })]
    [InlineData(Util.RepeatType.Repeat, new[] { 0.5f, 0, 0.5f, 0 })]
    public void Cycles_end_where_they_began(Util.RepeatType type, float[] values)
    {
        using var stage = new EmptyStage();
        // Gives the frame a length of 1/16 second. No frame is stepped while the values are drawn,
        // so each moves on by the same length and four fill the 0.25 seconds.
        stage.Step(seconds: 1 / 16.0);
        Assert.Equal(values, Util.RepeatEnumerator(1, 0.25f, type));
    }

    [Fact]
    public void Finds_children_before_their_neighbors()
    {
        using var stage = new EmptyStage();
        var deep = new SceneObject("leaf");
        var root = new SceneObject("root").Add(new SceneObject("branch").Add(deep), new SceneObject("leaf"));
        Assert.Same(deep, Util.FindRecursive(root, "leaf"));
        // The root itself is not among what is searched.
        Assert.Null(Util.FindRecursive(root, "root"));
    }

    [Fact]
    public void Shuffles_keep_every_element()
    {
        using var stage = new EmptyStage();
        var list = Enumerable.Range(0, 50).ToList();
        list.Shuffle();
        Assert.NotEqual(Enumerable.Range(0, 50), list);
        Assert.Equal(Enumerable.Range(0, 50), list.Order());
        new List<int>().Shuffle();
    }

    [Fact]
    public void The_cache_is_emptied_with_all_its_folders()
    {
        var data = Directory.CreateTempSubdirectory();
        using (new Host(new HostOptions { DataFolder = data.FullName }))
        {
            // The data folder is new here, so the first call has to cope with a cache that holds
            // nothing yet.
            Util.DeleteCache();
            Directory.CreateDirectory(Path.Combine(Cache.Folder!, "inner"));
            File.WriteAllText(Path.Combine(Cache.Folder!, "inner", "picture"), "");
            File.WriteAllText(Path.Combine(Cache.Folder!, "picture"), "");
            Util.DeleteCache();
            // Listing a missing folder throws, so the cache folder itself has to outlive its
            // contents.
            Assert.Empty(Directory.GetFileSystemEntries(Cache.Folder!));
        }

        data.Delete(recursive: true);
    }
}
