/*
 * Drives a model view inside a running game. The constructor puts the view and its pivot into the
 * scene, fills it from a maker and hides the UI. The tests then drag with the pointer through Turn
 * and read the angle or the name of the model below the pivot.
 */
namespace Tindra.Tests;

public sealed class ModelViewTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();
    private readonly ModelView _view = new() { pivot = new SceneObject("Pivot"), modelCamera = new Camera() };

    public ModelViewTests()
    {
        _game.Host.Scenes.Add(new SceneObject("View", _view).Add(_view.pivot));
        _view.Init(7, Maker.Of(static () => new SceneObject("Model").Add(new SceneObject("Hat"))));
        // The screen of play would take the touches.
        UIManager.Instance.VisibleUI(false);
    }

    /// <summary>
    /// Looked up anew at each use, so it follows a second Init. Single throws unless the pivot has
    /// exactly one child, so a model left over from before would fail the test.
    /// </summary>
    private SceneObject Model => _view.pivot.Children.Single();

    [Fact]
    public void Dragging_turns_the_model_and_the_next_drag_goes_on_from_there()
    {
        Assert.All((SceneObject[])[Model, Model.Children[0]], static part => Assert.Equal(Layers.ModelView, part.Layer));
        Turn(200);
        // 200 units x 0.01 x speed 10: to the right is a negative turn.
        Assert.Equal(340, (Model.LocalEuler.Y + 360) % 360, 0.5);
        // The second drag goes from 340 to 320. Had it begun again from zero, it would end at 340
        // once more.
        Turn(200);
        Assert.Equal(320, (Model.LocalEuler.Y + 360) % 360, 0.5);
    }

    [Fact]
    public void The_world_is_given_back_when_the_view_closes()
    {
        var weather = WeatherController.Instance;
        var hour = new Hour();
        weather.AddDayTimeUpdater(hour);
        CameraManager.Instance.ToggleBokeh(true, -1);
        _view.Init(8, Maker.Of(static () => new SceneObject("Other")));
        _game.Step();
        Assert.Equal("Other", Model.Name);

        _view.Object.Active = false;
        // One call in all is expected, counted from the moment the updater was added.
        Assert.Equal(1, hour.Calls);
        Turn(100);
        Assert.Equal(0, Model.LocalEuler.Y, 0.01);
    }

    public void Dispose() => _game.Dispose();

    private void Turn(float way)
    {
        _game.Drag(new Vector2(300, 600), new Vector2(300 + way, 600));
        _game.Wait(1);
    }

    private sealed class Hour : IDayTimeUpdater
    {
        public int Calls { get; private set; }

        public void UpdateDayTime(float time) => Calls++;
    }
}
