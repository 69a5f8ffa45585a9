/// <summary>Tiles that drift across an area for ever.</summary>
public class LoopImageScroll : Component
{
    /// <summary>The area to cover.</summary>
    internal Rect markerTr = null!;

    /// <summary>The tile that is copied.</summary>
    internal SceneObject originImgTr = null!;
    internal Vector2 imgSize;
    internal bool moveX;
    internal bool moveY;

    /// <summary>Units in a frame.</summary>
    internal Vector2 scrollSpeed = new(1, 0);

    private readonly List<Rect> _childList = [];
    private Vector2 _rangeMin;
    private Vector2 _rangeMax;
    /// <summary>
    /// The settings the present tiles were laid with; OnUpdate compares them in each frame to
    /// notice a change.
    /// </summary>
    private (Vector2 Size, bool X, bool Y, Vector2 Speed) _built;

    protected override void OnStarted() => _SetScrollImgs();

    protected override void OnDestroyed() => _RemoveChild();

    protected override void OnUpdate()
    {
        // The tiles stand still while there is no manager or no play is going on.
        if (GamePlayManager.Instance is not { IsGamePlay: true })
        {
            return;
        }

        if (_built != (imgSize, moveX, moveY, scrollSpeed))
        {
            _SetScrollImgs();
            return;
        }

        foreach (var tile in _childList)
        {
            var at = tile.AnchoredPosition;
            // With a speed of -1 and a range from -100 to 300, a tile at 50 goes to 49, and one at
            // -100 jumps to 300 and on to 299.
            at.X = moveX ? Move(at.X, scrollSpeed.X, _rangeMin.X, _rangeMax.X) : at.X;
            at.Y = moveY ? Move(at.Y, scrollSpeed.Y, _rangeMin.Y, _rangeMax.Y) : at.Y;
            tile.AnchoredPosition = at;
        }
    }

    /// <summary>Whoever has left on one side comes in again on the other.</summary>
    private static float Move(float at, float speed, float min, float max) =>
        (speed < 0 && at <= min ? max : speed > 0 && at >= max ? min : at) + speed;

    private void _SetScrollImgs()
    {
        // The old tiles must go first, or each change of the settings would lay another set over
        // them.
        _RemoveChild();
        _built = (imgSize, moveX, moveY, scrollSpeed);
        originImgTr.Active = false;
        // The loops include their end, so there is one tile more than covers the area, to fill the
        // gap that opens while they drift. A width of 250 with tiles of 100 gives 3 columns and
        // tiles at 0, 100, 200 and 300. An axis that does not move gets 0 and thus a single tile.
        // imgSize must be above 0 on a moving axis, since it divides here.
        var columns = moveX ? (int)MathF.Ceiling(markerTr.Width / imgSize.X) : 0;
        var rows = moveY ? (int)MathF.Ceiling(markerTr.Height / imgSize.Y) : 0;
        for (var i = 0; i <= columns; i++)
        {
            for (var j = 0; j <= rows; j++)
            {
                var tile = originImgTr.Copy(originImgTr.Parent);
                tile.Active = true;
                var rect = tile.Rect!;
                rect.Anchor(default, default);
                rect.Pivot = default;
                rect.Size = imgSize;
                rect.AnchoredPosition = imgSize * new Vector2(i, j);
                _childList.Add(rect);
            }
        }

        // The range is as long as the whole row: 3 columns of 100 give -100 to 300, which is 400
        // for four tiles. A tile that reaches -100 therefore comes in again right behind the one
        // at 200.
        _rangeMin = -imgSize;
        _rangeMax = imgSize * new Vector2(columns, rows);
    }

    private void _RemoveChild()
    {
        foreach (var tile in _childList)
        {
            tile.Object.Destroy();
        }

        // OnUpdate walks this list, so destroyed tiles must not stay in it.
        _childList.Clear();
    }
}
