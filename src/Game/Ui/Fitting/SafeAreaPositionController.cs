using Brambleworks;

/// <summary>Fits a part of a screen to the device: its width, its height, and what a notch covers.</summary>
public class SafeAreaPositionController : Component
{
    internal bool setToSafeAreaRect;
    internal bool setToFullSize;
    internal bool _isFullWidth;
    internal bool _isFullHeight;

    /// <param name="isSafeAreaOn">Something covers an edge of the screen.</param>
    /// <param name="scale">How much longer than the layout the screen is.</param>
    public void Init(bool isSafeAreaOn, float scale)
    {
        var rect = Object.Rect!;
        rect.Anchor(new Vector2(0.5f), new Vector2(0.5f));
        rect.Pivot = new Vector2(0.5f);
        var (full, safe) = (Util.fullScreenAdj, Util.safeAreaAdj);
        var side = full == default ? (1 / scale - 1) * ConstantValue.DEFAULT_WIDTH / 2 : 0;
        var size = new Vector2(ConstantValue.DEFAULT_WIDTH + 2 * side, ConstantValue.DEFAULT_HEIGHT + 2 * full.Y);
        if (setToSafeAreaRect)
        {
            rect.AnchoredPosition = default;
            (_isFullWidth, _isFullHeight) = (false, false);
            if (isSafeAreaOn)
            {
                var notch = full.Y - safe.Y;
                ToMiddle();
                rect.AnchoredPosition -= new Vector2(0, notch / 4);
                size.Y -= notch * 1.5f;
            }

            rect.Size = size;
            return;
        }

        if (setToFullSize)
        {
            (_isFullWidth, _isFullHeight) = (true, true);
            if (isSafeAreaOn)
            {
                ToMiddle();
            }
        }

        rect.Size = new Vector2(_isFullWidth ? size.X : rect.Width, _isFullHeight ? size.Y : rect.Height);

        void ToMiddle() => Object.Position = new Vector3(App.Device.Screen / 2, Object.Position.Z);
    }
}
