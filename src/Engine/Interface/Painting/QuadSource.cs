using System.Numerics;

namespace Tindra.Engine;

/// <summary>How the pixels of a picture lie on the element that shows it. Areas are left, top, right, bottom in those pixels, y down.</summary>
/// <param name="Whole">All that may be seen of the picture.</param>
/// <param name="Inner">What covers the element itself, without the shadow around it.</param>
/// <param name="Density">Pixels to a unit of the element.</param>
internal readonly record struct QuadSource(Vector4 Whole, Vector4 Inner, Vector2 Density)
{
    // Of a flat picture only the inner half is shown, so that nothing from beyond its edges mixes in.
    private const float FlatInner = Picture.FlatSide / 2f, FlatEdge = Picture.FlatSide / 4f;

    public static QuadSource Of(Picture picture, Rect rect)
    {
        if (picture.IsFlat)
        {
            var inner = new Vector4(FlatEdge, FlatEdge, FlatEdge + FlatInner, FlatEdge + FlatInner);
            return new QuadSource(inner, inner, new Vector2(FlatInner) / rect.Size);
        }

        var density = picture.Key.Scale;
        var margin = picture.Margin * density;
        return new QuadSource(
            new Vector4(0, 0, picture.Width, picture.Height),
            new Vector4(margin, margin, margin + rect.Width * density, margin + rect.Height * density),
            new Vector2(density));
    }

    public static QuadSource Of(CameraPicture live, Rect rect)
    {
        var all = new Vector4(0, 0, live.Width, live.Height);
        return new QuadSource(all, all, new Vector2(live.Width, live.Height) / rect.Size);
    }

    /// <param name="shown">Shares of the element. Where it shows up to its edge, the shadow beyond shows, too.</param>
    public Vector4 Part(Vector4 shown)
    {
        var (width, height) = (Inner.Z - Inner.X, Inner.W - Inner.Y);
        return new Vector4(
            shown.X > 0 ? Inner.X + width * shown.X : Whole.X,
            shown.Y > 0 ? Inner.Y + height * shown.Y : Whole.Y,
            shown.Z < 1 ? Inner.X + width * shown.Z : Whole.Z,
            shown.W < 1 ? Inner.Y + height * shown.W : Whole.W);
    }
}
