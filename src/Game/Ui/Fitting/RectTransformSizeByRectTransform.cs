/// <summary>Follows the size of another part.</summary>
public class RectTransformSizeByRectTransform : LateUpdatePart
{
    internal Rect? targetRectTr;

    /// <summary>Goes on following; otherwise it fits once.</summary>
    internal bool checkUpdate;

    /// <summary>Multiplies the size; otherwise the offset is added.</summary>
    internal bool isScaleSize;
    internal Vector2 sizeScale = Vector2.One;
    internal Vector2 sizeOffset;
    internal bool inverseXY;
    internal bool fixedWidth;
    internal bool fixedHeight;
    internal Vector2 fixedSize;

    /// <summary>
    /// The target's size at the last fit. Execute compares only this, so a changed offset, scale or
    /// fixed size takes effect at the target's next change or when CheckFixedSize is called.
    /// </summary>
    private Vector2 _prevSize;

    protected override bool Follows => checkUpdate;

    public override void Execute(float fElapsed)
    {
        if (checkUpdate && targetRectTr is { } target && target.Size != _prevSize)
        {
            CheckFixedSize();
        }
    }

    public void CheckFixedSize()
    {
        if (targetRectTr is not { } target)
        {
            return;
        }

        _prevSize = target.Size;
        var size = isScaleSize ? _prevSize * sizeScale : _prevSize + sizeOffset;
        // Fixed axes replace the computed ones before the swap below. A target of 100 by 40 with
        // offset (10, 0) and a fixed height of 20 gives 110 by 20, and with inverseXY 20 by 110.
        size = new Vector2(fixedWidth ? fixedSize.X : size.X, fixedHeight ? fixedSize.Y : size.Y);
        var own = Object.Rect!;
        own.Size = inverseXY ? new Vector2(size.Y, size.X) : size;
        own.LayOutNow();
    }

    protected override void OnStarted() => CheckFixedSize();
}
