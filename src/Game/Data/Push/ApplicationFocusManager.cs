/// <summary>Tells the reminders when the player looks away and when the player is back.</summary>
public class ApplicationFocusManager : Component
{
    protected override void OnFocused(bool focused) => PushNotiManager.Instance?.PushMessageManagerApplicationFocus(focused);

    protected override void OnPaused(bool paused) => PushNotiManager.Instance?.PushMessageManagerApplicationPause(paused);
}
