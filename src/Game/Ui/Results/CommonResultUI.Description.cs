/// <summary>The words of a result; long ones scroll.</summary>
public partial class CommonResultUI
{
    internal SceneObject _descArrowObj = null!;
    internal SceneObject _descTopShadowObj = null!;
    internal SceneObject _descBottomShadowObj = null!;

    /// <summary>The window onto the text.</summary>
    internal Rect _descriptionScrollRt = null!;
    internal ScrollView _descriptionScroll = null!;

    /// <summary>Whenever the text has moved.</summary>
    public void OnClickBtnScroll()
    {
        var (height, window, at) = (_descriptionText.Rect.Height, _descriptionScrollRt.Height, _descriptionScroll.Content!.AnchoredPosition.Y - 0.01f);
        if (height < window)
        {
            return;
        }

        var isAtEnd = height <= at;
        Mark(top: isAtEnd || window < at, bottom: !isAtEnd);
    }

    private void ShowDescription()
    {
        // Its width comes from everything around it.
        Object.Rect!.LayOutNow();
        // Short words stand in the middle of the window.
        var spare = MathF.Max(0, _descriptionScrollRt.Height - _descriptionText.Rect.Height);
        _descriptionScroll.Content!.Object.Get<LineGroup>()!.Padding = new Edges(0, spare / 2, 0, 0);
        _descriptionScroll.VerticalPosition = 1;
        Mark(top: false, bottom: _descriptionText.Rect.Height >= _descriptionScrollRt.Height);
    }

    private void Mark(bool top, bool bottom)
    {
        _descTopShadowObj.Active = top;
        _descBottomShadowObj.Active = bottom;
        _descArrowObj.Active = bottom;
    }
}
