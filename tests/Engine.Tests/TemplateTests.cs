/*
 * Checks how a host finds templates and scenes through the attributes on methods of this class,
 * and how it builds, copies and reloads them. Assets.Load gives a shared template that is not
 * live, and Copy makes a live object with parts of its own from it. Loading and unloading a scene
 * are only requested by the call and happen in later steps of the host.
 */
namespace Tindra.Tests;

public sealed class TemplateTests : IDisposable
{
    /// <summary>
    /// This assembly is named as content so that the attributed methods below are found.
    /// </summary>
    private readonly Host _host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(TemplateTests).Assembly] });

    public void Dispose() => _host.Dispose();

    [Template("Test/Box")]
    private static SceneObject MakeBox()
    {
        var box = new Box();
        var row = Maker.Of(MakeRow);
        row.Object.Active = false;
        box.Row = row;
        return new SceneObject("box", box).Add(new SceneObject("inner", box.Inner = new Box()), row);
    }

    [Templates("Test/Many/")]
    private static IEnumerable<(string, Func<SceneObject>)> MakeSome() => [("One", static () => new SceneObject("one", new Box())), ("Two", static () => new SceneObject("two"))];

    /// <summary>
    /// Spelled unlike the list above, yet both fill one folder, since case does not count in paths.
    /// </summary>
    [Templates("test/many/")]
    private static IEnumerable<(string, Func<SceneObject>)> MakeMore() => [("Three", static () => new SceneObject("three"))];

    private static Box MakeRow() => new SceneObject("row", new Box()).Get<Box>()!;

    [SceneFunction("Test")]
    private static SceneObject[] MakeScene() => [new SceneObject("one", new Box()), new SceneObject("two", new Box())];

    [Fact]
    public void Copies_have_parts_of_their_own()
    {
        var template = Assets.Load<Box>("test/BOX")!;
        Assert.Same(template, Assets.Load<Box>("Test/Box"));
        Assert.False(template.Object.IsLive);
        Assert.Null(Assets.Load<SceneObject>("test/none"));

        var copy = template.Copy();
        Assert.True(copy.Object.IsLive);
        Assert.NotSame(template.List, copy.List);
        Assert.Same(copy.Object, copy.Inner!.Object.Parent);
        // Two checks in one: the first child is the copy's own Inner, and a nested part copied
        // alone has a parent that has no parent itself. If the second does not hold, null is
        // compared and the assertion fails.
        Assert.Same(copy.Object.Children[0], template.Inner!.Copy().Object.Parent!.Parent is null ? copy.Inner.Object : null);

        var row = copy.Row!.Copy(copy.Object);
        // The new row joins inner and the nested row as the third child and is inactive like its
        // template.
        Assert.Equal((false, 3), (row.Object.Active, copy.Object.Children.Count));
        Assert.Throws<InvalidOperationException>(() => new SceneObject("loose").Copy());
    }

    [Fact]
    public void Lists_of_one_folder_lie_together()
    {
        Assert.Equal(["Test/Many/One", "Test/Many/Three", "Test/Many/Two"], _host.Assets.TemplatePaths.Where(static path => path.StartsWith("Test/Many/", StringComparison.OrdinalIgnoreCase)), StringComparer.OrdinalIgnoreCase);
        Assert.Equal("one", Assets.Load<Box>("test/many/ONE")!.Copy().Object.Name);
        Assert.Equal("three", Assets.Load<SceneObject>("Test/Many/Three")!.Name);
        Assert.False(Assets.Exists("Test/Many/Four"));
    }

    [Fact]
    public void Edited_code_is_built_anew()
    {
        var old = Assets.Load<Box>("test/box");
        var told = 0;
        _host.ContentChanged += () => told++;
        LiveReload.UpdateApplication(null);
        _host.Step(0.016);
        _host.Step(0.016);
        // Two steps bring one message, so a reload is handled once.
        Assert.Equal(1, told);
        Assert.NotSame(old, Assets.Load<Box>("test/box"));
    }

    [Fact]
    public void Scenes_come_and_go_one_after_another()
    {
        var load = _host.Scenes.Load("Test");
        // Asked for at once, but it waits until the load has finished, two steps later.
        var unload = _host.Scenes.Unload("Test");
        _host.Step(0.016);
        Assert.Equal(0.5f, load.Progress);
        _host.Step(0.016);
        Assert.True(load.Done);
        Assert.Equal(["one", "two"], _host.Scenes.Find("test")!.Roots.Select(root => root.Name));
        _host.Scenes.Active = _host.Scenes.Find("test")!;
        // Add puts the object into the active scene, so it dies with Test, while Keep below takes
        // kept out of the scene in time.
        var visitor = _host.Scenes.Add(new SceneObject("visitor"));
        var kept = _host.Scenes.Find("test")!.Roots[0];
        _host.Scenes.Keep(kept);
        _host.Step(0.016);
        _host.Step(0.016);
        Assert.True(unload.Done);
        Assert.Equal((false, true, _host.Scenes.Start), (visitor.Alive(), kept.Alive(), _host.Scenes.Active));
    }

    private sealed class Box : Component
    {
        public List<int> List { get; } = [];

        public Box? Inner { get; set; }

        public Box? Row { get; set; }
    }
}
