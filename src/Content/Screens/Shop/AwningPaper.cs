/*
 * Paints nine striped flaps over a shadow, in proportion to the size it is given.
 */
namespace Tindra.Content.Screens.Shop;

/// <summary>Cloth in stripes over the stall, cut in round flaps.</summary>
internal sealed record AwningPaper : Drawing
{
    private const int Flaps = 9;
    private static readonly Color Coral = Color.Hex("F08E78"), Cream = Color.Hex("FFF6E6");

    public override float Margin => 14;

    public override void Paint(Pen pen, float width, float height)
    {
        // Half a flap's width is kept for the round ends: at 736 by 78 a flap is about 81.8 wide
        // and the straight cloth ends near 37.1.
        var (flap, straight) = (width / Flaps, height - width / Flaps / 2);
        pen.Shadow(0, 0, width, height - 6, 20, 6, 8);
        for (var i = 0; i < Flaps; i++)
        {
            var (left, color) = (i * flap, i % 2 == 0 ? Coral : Cream);
            // Reaches 20 above the straight edge, so no gap shows between the pieces.
            pen.Fill(left, straight - 20, left + flap, height, flap / 2, color);
            pen.Fill(left, 12, left + flap, straight + 2, 0, color);
            pen.Fill(left, 0, left + flap, 24, i is 0 or Flaps - 1 ? 12 : 0, color);
        }

        pen.Glide(0, 12, width, straight + 2, 0, Color.White.WithAlpha(0.16f), Color.White.WithAlpha(0));
    }
}
