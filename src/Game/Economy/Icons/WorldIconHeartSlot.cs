/*
 * Runs the icon of one heart, from _InitInfo until it is returned. Execute plays the beat and
 * collects hearts marked as automatic once their time is up, while OnClickIcon collects the
 * others. Both ways acquire the heart first and then return the icon; if the target goes, the icon
 * is returned without a gain.
 */
using static WorldIcon;

/// <summary>A heart that somebody left lying. A touch picks it up; some come by themselves.</summary>
public class WorldIconHeartSlot : WorldIconSlot
{
    // Frames for which one picture of the beat stands.
    private const int FramesForEach = 20;

    // Seconds.
    private const float CollectsAfter = 0.5f;
    private const float NormalSize = 0.7f;

    // Above a traveler's head.
    private static readonly Vector3 TouchHeight = new(0, 2.5f, 0);

    /// <summary>How normal and big hearts beat.</summary>
    internal List<Sprite> _spriteHeart01 = [], _spriteHeart02 = [];

    private List<Sprite> _currentSequences = [];
    /// <summary>
    /// Counts frames, not pictures; _sequnce is the place in the list.
    /// </summary>
    private int _index;
    private int _sequnce;
    private bool _autoCollect;
    private float _fAutoCollectTimer;

    /// <summary>
    /// -1 while the slot holds no heart.
    /// </summary>
    public int ProductId => Heart?.productId ?? -1;

    private HeartIconInfo? Heart => _iconInfo as HeartIconInfo;

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        // Looked at after the base step, so an icon switched off during it collects nothing.
        if (Heart is not { } heart || !Object.Active)
        {
            return;
        }

        // Frame 20 shows picture 1 and frame 40 picture 2; after the last picture it returns to 0.
        if (++_index % FramesForEach == 0)
        {
            _sequnce = (_sequnce + 1) % _currentSequences.Count;
            _icon.Sprite = _currentSequences[_sequnce];
        }

        _fAutoCollectTimer += fElapsed;
        if (_autoCollect && _fAutoCollectTimer >= CollectsAfter)
        {
            MoneyDataController.Instance.AcquireHeart(heart.productId, heart.Target, heart.scale);
            OnReturnIconUI();
        }
    }

    public override void OnClickIcon()
    {
        // A heart that comes by itself ignores touches, so it is acquired by one way only.
        if (Heart is not { } heart || _autoCollect)
        {
            return;
        }

        // Read before the heart is acquired and the icon goes back.
        var place = heart.Target.Position + TouchHeight;
        MoneyDataController.Instance.AcquireHeart(heart.productId, heart.Target, heart.scale);
        MessageSender.Instance.HeartTouchEffect(place, heart.scale);
        OnReturnIconUI();
    }

    protected override void OnTargetGone() => OnReturnIconUI();

    protected override void _InitInfo()
    {
        var heart = Heart!;
        var big = heart.scale > 1;
        _currentSequences = big ? _spriteHeart02 : _spriteHeart01;
        (_index, _sequnce, _fAutoCollectTimer) = (0, 0, 0);
        // The tutor can overrule the flag, and the heart then waits for a touch.
        _autoCollect = heart.autoCollect && !Tutor.AreHeartsLeftLying;
        // Both picture lists need at least one entry, here and for the remainder in Execute.
        _icon.Sprite = _currentSequences[0];
        _icon.Object.LocalScale = new Vector3(big ? 1 : NormalSize);
    }
}
