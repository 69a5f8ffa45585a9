/// <summary>The line on the ground around the piece in the hand. Its color says whether it fits.</summary>
public class FootprintMarker : Component
{
    // Above grass and rugs.
    private const float Lift = 0.1f;

    /// <summary>Draws a line around a footprint.</summary>
    internal Func<Footprint, Mesh>? draw;

    internal MeshModel? line;

    private Footprint? _shown;

    public void Show(in Stand stand, Color color)
    {
        if (line is null || draw is null)
        {
            return;
        }

        if (_shown != stand.Shape.Base)
        {
            _shown = stand.Shape.Base;
            line.Mesh = draw(_shown);
        }

        Object.Active = true;
        Object.Place(stand.Place + new Vector3(0, Lift, 0), Turn.Euler(0, stand.Turn, 0));
        line.Material.Set(Material.Tint, color);
    }

    public void Hide() => Object.Active = false;
}
