/// <summary>Pages side by side in a sideways list: let go, it glides to one of them.</summary>
public class MainMenuScroll : Component, IBeginDrag, IEndDrag
{
    private const int LastPage = 3;

    // Units that a drag must have gone to turn the page; also how far the ends can be pulled.
    private const float Enough = 100;

    // So many times the way that is left, in a second.
    private const float GlideSpeed = 15;

    internal CustomScrollRect _scrollRect = null!;

    private float _width = ConstantValue.DEFAULT_WIDTH;
    private float _start = -ConstantValue.DEFAULT_WIDTH / 2f;
    private float _spacing = 20;
    private float _grabbed;
    private int _page;

    /// <summary>Takes the measures of the screen and of the row of pages.</summary>
    public void Init()
    {
        _width = UIManager.Instance.CanvasSize.X;
        _start = -_width / 2;
        _spacing = _scrollRect.Content?.Object.Get<LineGroup>()?.Spacing.X ?? _spacing;
    }

    public void OnBeginDrag(PointerData data) => _grabbed = Local(data);

    public void OnEndDrag(PointerData data)
    {
        var moved = Local(data) - _grabbed;
        var step = moved > Enough ? -1 : moved < -Enough ? 1 : 0;
        _page = Math.Clamp(_page + step, 0, LastPage);
    }

    protected override void OnAfterUpdate()
    {
        if (_scrollRect.Content is not { } content)
        {
            return;
        }

        var x = content.AnchoredPosition.X;
        if (_scrollRect.Dragging)
        {
            x = Math.Clamp(x, PlaceOf(LastPage) - Enough, _start + Enough);
        }
        else
        {
            // It must not run on by itself as well.
            _scrollRect.Stop();
            x = float.Lerp(x, PlaceOf(_page), Math.Min(1, GlideSpeed * TimeManager.Instance.deltaTime));
        }

        content.AnchoredPosition = content.AnchoredPosition with { X = x };
    }

    private float PlaceOf(int page) => _start - page * (_width + _spacing);

    private float Local(PointerData data) => Object.Rect!.FromScreen(data.Position).X;
}
