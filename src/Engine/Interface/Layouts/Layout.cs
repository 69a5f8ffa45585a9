namespace Tindra.Engine;

/// <summary>Lays out what changed, once a frame, and knows the canvases.</summary>
internal sealed class Layout
{
    private readonly List<Rect> _changed = [];
    private readonly List<Canvas> _canvases = [];
    private long _turn;

    /// <summary>From the lowest to the topmost.</summary>
    internal List<Canvas> Canvases => _canvases;

    internal void Later(Rect rect) => _changed.Add(rect);

    internal void Run()
    {
        // A size that changes while laying out may ask for another round; two that pull at each other must not hold the frame up.
        for (var round = 0; round < 4 && _changed.Count > 0; round++)
        {
            _turn++;
            var count = _changed.Count;
            for (var i = 0; i < count; i++)
            {
                _changed[i].LayOutChanged(_turn);
            }

            _changed.RemoveRange(0, count);
        }
    }

    internal void Open(Canvas canvas)
    {
        var at = _canvases.Count;
        while (at > 0 && _canvases[at - 1].Order > canvas.Order)
        {
            at--;
        }

        _canvases.Insert(at, canvas);
    }

    internal void Close(Canvas canvas) => _canvases.Remove(canvas);
}
