/*
 * Pins down how GamePlayManager calls the parts registered with it: Init and SyncData once in
 * scene order, Execute in each frame of play, and delayed calls. The parts write their names into
 * the shared list _calls, so a test reads the order of calls from it. A small stage with a
 * TimeManager is enough, and frames pass only when a test steps.
 */
namespace Tindra.Tests;

public sealed class MainLoopTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly GamePlayManager _play;
    private readonly List<string> _calls = [];

    public MainLoopTests()
    {
        _stage.Add(new TimeManager());
        _play = _stage.Add(new GamePlayManager());
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Controllers_are_called_in_the_order_in_which_they_stand()
    {
        var parent = new SceneObject("controllers");
        _stage.Host.Scenes.Add(parent);
        var parts = new[] { "first", "second", "third" }.Select(name => new Part(name, _calls)).ToArray();
        foreach (var part in parts)
        {
            parent.Add(new SceneObject(part.Name, part));
        }

        // Registered as third, first, second on purpose: the result must follow the order under
        // the parent. Init must also have reached all of them before the first SyncData.
        _play.AddRegistRoutine(parts[2]);
        _play.AddRegistRoutine(parts[0]);
        _play.AddRegistRoutine(parts[1]);
        _play.Init();
        _play.SyncGameData();
        Assert.Equal(["first Init", "second Init", "third Init", "first SyncData", "second SyncData", "third SyncData"], _calls);
    }

    [Fact]
    public void Parts_run_only_in_play_and_one_that_leaves_costs_the_next_its_frame()
    {
        var parts = new[] { "a", "b", "c" }.Select(name => new Part(name, _calls)).ToArray();
        foreach (var part in parts)
        {
            _play.AddRegistRoutine(part);
        }

        // Registered parts wait until StartGame, so this frame leaves the list empty.
        _stage.Step();
        Assert.Empty(_calls);

        // When "a" leaves during its own call, "b" moves up into its place and the walk goes on
        // with "c". So "b" misses this frame and is back in the next.
        parts[0].OnExecute = () => _play.RemoveRegistRoutine(parts[0]);
        _play.StartGame();
        _stage.Step();
        Assert.Equal(["a", "c"], _calls);
        _stage.Step();
        Assert.Equal(["a", "c", "b", "c"], _calls);
        _play.EndGame();
        _stage.Step();
        Assert.Equal(4, _calls.Count);
    }

    [Fact]
    public void A_part_that_fails_takes_nobody_along()
    {
        foreach (var part in (Part[])[new("a", _calls) { OnExecute = static () => throw new InvalidOperationException("torn") }, new("b", _calls)])
        {
            _play.AddRegistRoutine(part);
        }

        _play.StartGame();
        _stage.Step(2);
        // The failing part is not thrown out: it is called again in the second frame, and "b"
        // still gets its turn both times. The error goes to the journal.
        Assert.Equal(["a", "b", "a", "b"], _calls);
        Assert.Contains(_stage.Host.Journal.Lines, static line => line.Kind == LogKind.Error && line.Text.Contains("torn"));
    }

    [Fact]
    public void Delayed_calls_come_a_frame_after_their_time()
    {
        _play.CallAfterFrame(() => _calls.Add("frame"));
        // Half a second is 30 frames. After 1 + 1 + 28 of them the call is still missing, and it
        // comes with the 31st.
        _play.CallAfterDelay(0.5f, () => _calls.Add("delay"));
        Assert.Empty(_calls);
        _stage.Step();
        Assert.Empty(_calls);
        _stage.Step();
        Assert.Equal(["frame"], _calls);
        _stage.Step(28);
        Assert.Single(_calls);
        _stage.Step();
        Assert.Equal(["frame", "delay"], _calls);
    }

    private sealed class Part(string name, List<string> calls) : Component, IGameController, IGameRoutineUpdate
    {
        public string Name => name;

        public Action? OnExecute { get; set; }

        public void Init() => calls.Add($"{name} Init");

        public void SyncData() => calls.Add($"{name} SyncData");

        public void Release() { }

        public SceneObject GetGameObject() => Object;

        public void Execute(float fElapsed)
        {
            // The name is noted before the action runs, so a call that throws is on the list as
            // well.
            calls.Add(name);
            OnExecute?.Invoke();
        }
    }
}
