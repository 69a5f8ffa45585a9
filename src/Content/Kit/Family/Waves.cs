namespace Tindra.Content;

/// <summary>While it comes, a page pushes a wave ahead that sinks back behind its edge.</summary>
public static partial class Kit
{
    /// <summary>Stands behind a <see cref="Page"/> with the same room above it. The game shows it while the page comes.</summary>
    public static Group PageWaves(float top) => Element(new Group(), Wave(46, 70, 0.55f), Wave(30, -60, 0.9f)).Named("Waves").ByWidth(
        narrow: waves => waves.InColumn(new Edges(0, top, 0, 0)),
        wide: waves => waves.InColumn(new Edges(0, Math.Min(top, UIManager.TopRow), 0, 0))).SlidesUp().With(new Rolls(), new Lamplight());

    // So a wave that drifts by 70 stays before its page.
    private const float Inset = 80;

    internal static Image Wave(float height, float drift, float strength)
    {
        var wave = Element(new Image { Sprite = new WavePaper(Theme.Paper.WithAlpha(strength)) }).Untouched();
        var rect = wave.Rect;
        rect.Anchor(new Vector2(0, 1), new Vector2(1, 1));
        (rect.OffsetMin, rect.OffsetMax) = (new Vector2(Inset, -60), new Vector2(-Inset, height));
        return wave.With(new TweenPart("Open", TweenKind.Move) { From = (drift, 0), To = (-drift, -height - 10), Duration = 0.8, Ease = Ease.InOutSine });
    }

    private sealed record WavePaper(Color Color) : Drawing
    {
        private const int Crests = 5;

        public override void Paint(Pen pen, float width, float height)
        {
            // Both ends sink behind the page: beside it, in a wide window, they are seen.
            var step = width / Crests;
            var line = new System.Text.StringBuilder().Append(System.Globalization.CultureInfo.InvariantCulture, $"M0 {height} Q{step * 0.35f} {height} {step * 0.6f} 40 Q{step * 0.8f} 14 {step} 22");
            for (var i = 1; i < Crests - 1; i++)
            {
                line.Append(System.Globalization.CultureInfo.InvariantCulture, $" Q{(i + 0.25f) * step} -4 {(i + 0.5f) * step} 18 Q{(i + 0.75f) * step} 40 {(i + 1) * step} 22");
            }

            pen.Cut(line.Append(System.Globalization.CultureInfo.InvariantCulture, $" Q{width - step * 0.8f} 4 {width - step * 0.6f} 30 Q{width - step * 0.35f} {height} {width} {height}Z").ToString(), Color, 0, 0);
        }
    }
}

/// <summary>The waves begin anew whenever they are shown.</summary>
internal sealed class Rolls : Component
{
    private TweenPart[]? _waves;

    protected override void OnEnabled() => (_waves ??= Object.FindTweens("Open")).Restart();
}
