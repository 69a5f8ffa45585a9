/*
 * Does the steps of a script at their seconds, in the order in which they are written, not sorted
 * by time. Attach turns the window's own input off and hangs two handlers on its events, which
 * share one queue: Act does what is due before a frame, TakePictures saves what has just been
 * drawn.
 */
using Tindra.Engine;

namespace Tindra;

/// <summary>Plays the game by itself, for pictures and for tests of the real program.</summary>
internal sealed class PlayScript
{
    private readonly Queue<PlayStep> _steps;
    private readonly Host _host;
    private readonly GameWindow _window;

    private PlayScript(PlayStep[] steps, Host host, GameWindow window) => (_steps, _host, _window) = (new Queue<PlayStep>(steps), host, window);

    public static void Attach(PlayStep[] steps, Host host, GameWindow window)
    {
        var play = new PlayScript(steps, host, window);
        window.TakesInput = false;
        window.BeforeFrame += play.Act;
        window.AfterDrawing += play.TakePictures;
    }

    private void Act()
    {
        // A picture at the head of the queue stops the loop even when later steps are due. They
        // wait for the next frame, so the picture shows what came before it and nothing after.
        while (_steps.TryPeek(out var step) && _host.Time >= step.Second && step.Word != PlayStep.Picture)
        {
            _steps.Dequeue();
            Do(step);
        }
    }

    private void Do(PlayStep step)
    {
        var pointer = _host.Pointer;
        // Leaves early, because a size has two numbers as well and would move the pointer below.
        if (step.Word == PlayStep.Size)
        {
            _window.Resize((int)step.Numbers[0], (int)step.Numbers[1]);
            return;
        }

        if (step.Numbers is [var x, var y])
        {
            // Scripts count Y from the top, the pointer from the bottom: in a view 1280 high, 100
            // becomes 1180.
            pointer.Move(x, _host.Device.View.Y - y);
        }

        switch (step.Word)
        {
            case "tap":
                pointer.Press();
                pointer.Release();
                break;
            case "press":
                pointer.Press();
                break;
            case "release":
                pointer.Release();
                break;
            case "wheel":
                pointer.Turn(step.Numbers[0]);
                break;
            case "escape":
                pointer.PressBack();
                break;
            case "quit":
                _host.Quit();
                break;
        }
    }

    private void TakePictures()
    {
        while (_steps.TryPeek(out var step) && _host.Time >= step.Second && step.Word == PlayStep.Picture)
        {
            _steps.Dequeue();
            _window.Save(step.File);
        }
    }
}
