using Brambleworks;

/// <summary>Tells what has grown: some lines that go together, a moment after the last one came. It is no screen of its own and lies above them.</summary>
public class PowerUpUI : Component
{
    internal Rect _rectTrans = null!;
    internal List<PowerUpSlot> _listSlot = [];

    /// <summary>From the middle of the screen.</summary>
    internal Vector3 _position = new(0, 400, 0);

    /// <summary>Seconds from the last line to the end.</summary>
    internal float _waitTime = 1;
    internal UIMotion? _tweenGroup;

    private Routine? _coUpdate;
    private bool _isShow;
    private double _delayTime;

    public bool IsFirstSlotOpen => _listSlot[0].IsOpen;

    public void Init()
    {
        foreach (var part in Object.AllBelow<SafeAreaPositionController>())
        {
            part.Init(Util.isNotch, Util.ScreenScale);
        }

        foreach (var slot in _listSlot)
        {
            slot.Object.Active = false;
        }
    }

    public void UpdatePosition() => _rectTrans.AnchoredPosition = new Vector2(_position.X, _position.Y);

    /// <param name="bForce">Takes the place of the first line. Otherwise, with every line in use, the text is dropped.</param>
    public void UpdatePowerValue(string icon_path, string desc, string value, bool bForce) => UpdatePowerValue(new PowerInfoData(icon_path, desc, value), bForce);

    public void UpdatePowerValue(PowerInfoData infoData, bool bForce)
    {
        Object.Active = true;
        _delayTime = 0;
        if (!_isShow)
        {
            _isShow = true;
            StopAll();
            _tweenGroup?.Show(null);
            _coUpdate = Run(Countdown());
        }

        if ((bForce ? _listSlot[0] : GetSlot()) is { } slot)
        {
            slot.SetWaitTime(_waitTime);
            slot.UpdatePowerValue(infoData.icon_path, infoData.desc, infoData.value);
        }
    }

    /// <summary>Takes up to two lines from the front of the list.</summary>
    public void UpdatePowerValue(List<PowerInfoData> listInfoData)
    {
        for (var i = 0; i < 2 && listInfoData.Count > 0; i++)
        {
            var next = listInfoData[0];
            listInfoData.RemoveAt(0);
            UpdatePowerValue(next, false);
        }
    }

    /// <summary>The first line that is free.</summary>
    public PowerUpSlot? GetSlot() => _listSlot.Find(static slot => !slot.IsOpen);

    public void ClosePowerUp()
    {
        if (_coUpdate is null)
        {
            return;
        }

        _delayTime = _waitTime;
        foreach (var slot in _listSlot)
        {
            slot.ClosePowerUp();
        }
    }

    protected override void OnDisabled() => _coUpdate?.Stop();

    private IEnumerable<Wait> Countdown()
    {
        for (; _delayTime < _waitTime; _delayTime += Time.Delta)
        {
            yield return Next.Frame;
        }

        _tweenGroup?.Hide(null);
        _isShow = false;
        while (_tweenGroup?.IsHidePlaying() == true)
        {
            yield return Next.Frame;
        }

        foreach (var slot in _listSlot)
        {
            slot.Release();
        }

        _coUpdate = null;
        Object.Active = false;
    }
}
