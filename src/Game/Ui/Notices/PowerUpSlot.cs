/// <summary>One line of <see cref="PowerUpUI"/>. All lines end together.</summary>
public class PowerUpSlot : Component
{
    internal Image _icon = null!;

    /// <summary>Fits the line to its text.</summary>
    internal TextSizer? _textSizer;
    internal Label _desc = null!;
    internal Label _value = null!;
    internal UIMotion? _tweenGroup;

    private TweenPart[]? _tweens;
    private float _waitTime = 1;
    private float _delayTime;

    /// <summary>In use.</summary>
    public bool IsOpen { get; private set; }

    public void SetWaitTime(float waitTime) => _waitTime = waitTime;

    public void ClosePowerUp() => _delayTime = _waitTime;

    public void UpdatePowerValue(string icon_path, string desc, string value)
    {
        Object.Active = true;
        _tweens ??= Object.FindTweens("Play");
        _delayTime = 0;
        // Only a free line plays its entrance. A line in use, as when a text is forced into the
        // first one, just changes its content and restarts its "Play" motions.
        if (!IsOpen)
        {
            StopAll();
            // The motion may still hold the state Show from its last use, and UIShowTween would
            // then ignore the next Show as a repetition.
            _tweenGroup?.SetNoneState();
            _tweenGroup?.Show(null);
            IsOpen = true;
        }

        _desc.Text = desc;
        _value.Text = value;
        _value.Object.Active = value.Length > 0;
        _tweens.Restart();

        _icon.Object.Active = icon_path.Length > 0;
        if (icon_path.Length > 0)
        {
            _icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(DefsPath.lobby_atlas, icon_path);
        }

        // Comes last, when the new text is in place, because the size depends on it.
        _textSizer?.UpdateTextSize();
    }

    /// <summary>Free for another text.</summary>
    public void Release()
    {
        // PowerUpUI calls this for its lines after their common exit, and GetSlot can then hand
        // them out again.
        IsOpen = false;
        Object.Active = false;
    }
}
