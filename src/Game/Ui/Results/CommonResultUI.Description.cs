/// <summary>The words of a result; long ones scroll.</summary>
public partial class CommonResultUI
{
    // Units. A text that comes to rest at one of its ends may miss it by less.
    private const float Near = 0.5f;

    internal SceneObject _descArrowObj = null!;
    internal SceneObject _descTopShadowObj = null!;
    internal SceneObject _descBottomShadowObj = null!;

    /// <summary>The window onto the text.</summary>
    internal Rect _descriptionScrollRt = null!;
    internal ScrollView _descriptionScroll = null!;

    /// <summary>Whenever the text has moved.</summary>
    public void OnClickBtnScroll()
    {
        var (height, window, above) = (_descriptionText.Rect.Height, _descriptionScrollRt.Height, _descriptionScroll.Content!.AnchoredPosition.Y);
        if (height >= window)
        {
            Mark(top: above > Near, bottom: above + window < height - Near);
        }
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
