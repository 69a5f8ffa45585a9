/// <summary>What has been found, with its number. It rises where it was found and fades.</summary>
public class TreasureFlyIcon : Component, IPoolObject
{
    internal Image materialImg = null!;
    internal Label countTxt = null!;

    /// <summary>How far it rises, in units.</summary>
    internal float height = 30;

    /// <summary>Seconds.</summary>
    internal float scaleAniDelay, scaleAniTime = 0.2f, moveAniDelay, moveAniTime = 1, fadeAniDelay, fadeAniTime = 1;
    internal Ease scaleAniEase = Ease.InBack, moveAniEase = Ease.OutCirc, fadeAniEase = Ease.OutCirc;

    /// <summary>
    /// The motions of the current flight, kept so that the next start can stop them.
    /// </summary>
    private readonly List<Sequence> _motions = [];
    private Group? _group;

    public void StartAni(Vector2 startPos, Sprite? icon, int count, Action<IPoolObject> endCall)
    {
        countTxt.Text = $"x {count}";
        Rise(startPos, icon, endCall);
    }

    public void Execute(float fElapsed) { }

    public void Remove() => Object.DestroyNow();

    public void ReturnObject(SceneObject parent)
    {
        Object.SetParent(parent);
        Object.Active = false;
    }

    protected void Rise(Vector2 startPos, Sprite? icon, Action<IPoolObject> endCall)
    {
        materialImg.Sprite = icon;
        // A pooled icon can start again while old motions run. Left alive, they would pull at its
        // place, size and strength, and the old endCall would still come.
        _motions.ForEach(static motion => motion.Kill());
        _motions.Clear();
        Object.Position = new Vector3(startPos, 0);
        (Object.LocalScale, (_group ??= Get<Group>()!).Alpha) = (Vector3.Zero, 1);
        // The end of the slowest motion, delay included. The defaults give 1 second; a fade delay
        // of 0.5 would make it 1.5.
        var longest = Math.Max(moveAniDelay + moveAniTime, Math.Max(scaleAniDelay + scaleAniTime, fadeAniDelay + fadeAniTime));
        // The target is reckoned from where the icon is now, so its position must be set before
        // this.
        _motions.Add(this.Sequence().Interval(moveAniDelay).Append(Object.SlideTo(Object.Rect!.AnchoredPosition + new Vector2(0, height), moveAniTime, moveAniEase)));
        _motions.Add(this.Sequence().Interval(scaleAniDelay).Append(Object.ScaleTo(1, scaleAniTime, scaleAniEase)));
        _motions.Add(this.Sequence().Interval(fadeAniDelay).Append(_group.FadeTo(0, fadeAniTime, fadeAniEase)));
        // A timer of its own hands the icon back once, after all three motions have ended.
        _motions.Add(this.Sequence().Interval(longest).Call(() => endCall(this)));
    }
}
