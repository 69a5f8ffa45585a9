/// <summary>Black that stays for a moment at least, however soon somebody wants it to go.</summary>
public partial class BlackScreenUI
{
    private Routine? _fadeInOut;

    /// <summary>Real seconds when the screen turned black.</summary>
    private double _startTime;

    public void ShowUI(bool show, Action? endCallback)
    {
        if (!Change(show, endCallback))
        {
            return;
        }

        if (show)
        {
            _startTime = Time.Real;
            _fadeInOut = Run(FadeInOut(0, 1, 0));
        }
        else
        {
            // Added behind the caller's callback, which therefore runs before the layer goes off.
            _endCallback += SwitchOff;
            // Black since 10.0 with 0.2 to keep: a call at 10.05 waits 0.15 more, one at 11 gets a
            // negative hold and fades at once. The time counts from the start of the fade to
            // black.
            _fadeInOut = Run(FadeInOut(1, 0, _startTime + keepingTime - Time.Real));
        }
    }

    public void ShowUIImmediately(bool show, Action? endCallback)
    {
        if (Change(show, endCallback))
        {
            blackCanvas.Alpha = show ? 1 : 0;
            _endCallback += show ? null : SwitchOff;
            End();
        }
    }

    /// <returns>False when the screen is in that state already, or on its way.</returns>
    private bool Change(bool show, Action? endCallback)
    {
        var fades = _fadeInOut is { Ended: false };
        if (_show == show)
        {
            if (fades)
            {
                // The same state is already on its way, so this callback waits for the running
                // fade along with the others.
                _endCallback += endCallback;
            }
            else
            {
                endCallback?.Invoke();
            }

            return false;
        }

        if (fades)
        {
            _fadeInOut!.Stop();
            // A fade cut short still owes its callbacks. They run before the new state is set; for
            // a fade from black they include SwitchOff, which is why both objects are switched on
            // again below.
            End();
        }

        _show = show;
        _endCallback = endCallback;
        backBg.Active = true;
        Object.Active = true;
        return true;
    }

    private IEnumerable<Wait> FadeInOut(float from, float to, double hold)
    {
        blackCanvas.Alpha = from;
        if (hold > 0)
        {
            yield return Next.RealSeconds(hold);
        }

        for (var passed = 0f; blackCanvas.Alpha != to;)
        {
            yield return Next.Frame;
            passed += TimeManager.Instance.deltaTime;
            // The clamp makes the last step land exactly on the goal, which ends the loop: at 0.15
            // seconds a fade, 0.05 passed gives a third, 0.16 gives the whole.
            blackCanvas.Alpha = from + (to - from) * Math.Clamp(passed / fadeInOutTime, 0, 1);
        }

        End();
    }
}
