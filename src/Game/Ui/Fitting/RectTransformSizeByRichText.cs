/// <summary>Follows the size that a text asks for.</summary>
public class RectTransformSizeByRichText : LateUpdatePart
{
    internal Label? targetRichText;
    internal Vector2 sizeOffset;

    /// <inheritdoc cref="RectTransformSizeByRectTransform.checkUpdate"/>
    internal bool checkUpdate;
    internal bool fixedWidth;
    internal bool fixedHeight;
    internal Vector2 fixedSize;

    private Vector2 _prevTextSize;

    /// <summary>
    /// Read when the part is enabled: setting checkUpdate later does not register it until it is
    /// enabled again.
    /// </summary>
    protected override bool Follows => checkUpdate;

    public override void Execute(float fElapsed)
    {
        if (checkUpdate && targetRichText is { } text && new Vector2(text.PreferredWidth, text.PreferredHeight) != _prevTextSize)
        {
            CheckFixedSize();
        }
    }

    public void CheckFixedSize()
    {
        if (targetRichText is not { } text)
        {
            return;
        }

        _prevTextSize = new Vector2(text.PreferredWidth, text.PreferredHeight);
        // The offset counts only on axes that are not fixed: a text of 90 by 24 with offset (8, 6)
        // and a fixed width of 200 gives 200 by 30.
        var size = _prevTextSize + sizeOffset;
        Object.Rect!.Size = new Vector2(fixedWidth ? fixedSize.X : size.X, fixedHeight ? fixedSize.Y : size.Y);
    }

    protected override void OnStarted() => CheckFixedSize();
}
