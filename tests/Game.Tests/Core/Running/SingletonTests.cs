/*
 * Shows how the two kinds of singleton come and go. Singleton makes an object when it is first
 * asked for, unless one is there, and belongs to the stage that is current; Singleton_Manual
 * exists only between CreateInstance and DestroyInstance. The small nested classes serve as
 * examples, and House supplies the scene that brings a Keeper of its own.
 */
using Brambleworks;

namespace Tindra.Tests;

public sealed class SingletonTests : IDisposable
{
    private readonly EmptyStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void One_is_made_when_no_scene_brought_it_and_gives_way_to_one_that_comes_later()
    {
        Assert.False(Keeper.CheckInstance);
        var makeshift = Keeper.Instance;
        Assert.Equal("Keeper(Singleton)", makeshift.Object.Name);
        Assert.Same(makeshift, Keeper.Instance);
        Assert.Single(_stage.Host.Journal.Lines);

        _stage.Host.Scenes.Load("Keeper's house");
        _stage.Step(3);
        // IsPlaced is set only by the scene's Keeper, so it tells which of the two answers. The
        // earlier one is gone a frame later.
        Assert.True(Keeper.Instance.IsPlaced);
        _stage.Step();
        Assert.False(makeshift.Alive());
    }

    [Fact]
    public void Each_run_has_its_own()
    {
        var here = _stage.Add(new Keeper());
        Assert.Same(here, Keeper.Instance);
        using (var other = new EmptyStage())
        {
            Assert.NotSame(here, Keeper.Instance);
        }

        // The other stage had become the current one. Entering this host again brings back its
        // Keeper, which was kept all the while.
        _stage.Host.Enter();
        Assert.Same(here, Keeper.Instance);
    }

    [Fact]
    public void Nothing_is_made_while_the_program_quits()
    {
        var asker = _stage.Add(new LateAsker());
        _stage.Host.Quit();
        _stage.Step();
        // Asked proves that OnDestroyed ran; without it, the null in Got could also mean that
        // nobody asked.
        Assert.True(asker.Asked);
        Assert.Null(asker.Got);
    }

    [Fact]
    public void One_that_is_made_by_hand_lives_until_it_is_taken_away()
    {
        var house = _stage.Host.Scenes.Add(new SceneObject("house") { Tag = "GameController" });
        Assert.Null(Guest.Instance);
        var guest = Guest.CreateInstance(null);
        // A second call gives back the guest that exists, whatever parent it names.
        Assert.Same(guest, Guest.CreateInstance(house));
        Assert.Equal("house/Guest(singleton m)", guest.Object.Path);
        Guest.DestroyInstance();
        Assert.Null(Guest.Instance);
    }

    [SceneFunction("Keeper's house")]
    private static SceneObject[] House() => [new SceneObject("keeper", new Keeper { IsPlaced = true })];

    private sealed class Keeper : Singleton<Keeper>
    {
        public bool IsPlaced { get; init; }
    }

    private sealed class Guest : Singleton_Manual<Guest>;

    private sealed class LateAsker : Component
    {
        public bool Asked { get; private set; }

        public Keeper? Got { get; private set; }

        protected override void OnDestroyed() => (Asked, Got) = (true, Keeper.Instance);
    }
}
