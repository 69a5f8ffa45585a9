namespace Tindra.Content;

/// <summary>Cards in the middle: what was found, and what is offered.</summary>
public static partial class Kit
{
    /// <summary>"It is yours": tiles that hop out one after the other, and one button.</summary>
    /// <param name="things">Four across. What the game puts in hops by itself.</param>
    /// <param name="button">The only way on.</param>
    public static Image FoundCard(Image face, Label title, Label? note, GridGroup things, ButtonEX button)
    {
        (title.Wraps, title.MinSize) = (true, 24);
        things.With(new HopsOut());
        return Popup(face, title, note, things, Space(height: 2), button.Sized(300, 80)).Named("Found");
    }

    /// <summary>Room for what a card holds: four tiles across, in the middle.</summary>
    public static GridGroup FoundThings()
    {
        var things = Grid(0, ThingWidth, ThingHeight, 10);
        things.Align = Align.UpperCenter;
        return things;
    }

    /// <summary>One thing that is offered: who or what, what comes along, and one price.</summary>
    /// <param name="view">A traveler who turns under the pointer, or a picture.</param>
    /// <param name="gains">Made of <see cref="GainRow"/>.</param>
    /// <param name="small">What has to be said before: how long, and what ends then.</param>
    public static Image OfferCard(Graphic view, Label title, Label note, LineGroup gains, Label? small, ButtonEX leave, Component price)
    {
        (title.Wraps, title.MinSize) = (true, 24);
        small?.Wraps = true;
        var sky = Element(new Image { Sprite = new SkyPaper() }, view.Filling()).Named("View").Sized(0, 300).With(new ClipArea());
        var card = StitchedCard(600, sky, title, note, gains, small, Space(height: 2), Row(20, leave, price)).Named("Offer");
        card.Object.Get<LineGroup>()!.Padding = new Edges(30, 30, 30, 32);
        return card;
    }

    private sealed record SkyPaper : Drawing
    {
        public override void Paint(Pen pen, float width, float height) =>
            pen.Glide(0, 0, width, height, 22, Theme.Blue.Lighter(0.35f), Color.Lerp(Theme.Blue.Lighter(0.7f), Theme.Paper, 0.5f));
    }
}

/// <summary>What is in it comes one after the other whenever it is shown.</summary>
internal sealed class HopsOut : Component
{
    // Seconds.
    private const double Step = 0.05;
    private const double Length = 0.3;

    protected override void OnEnabled() => Run(Hop());

    private IEnumerable<Wait> Hop()
    {
        // The game fills the card while it opens.
        yield return Next.Frame;
        var place = 0;
        foreach (var thing in Object.Children)
        {
            if (thing.Active)
            {
                thing.LocalScale = new Vector3(0);
                this.Sequence().Interval(Step * place++).Append(thing.ScaleTo(Vector3.One, Length, Ease.OutBack));
            }
        }
    }
}
