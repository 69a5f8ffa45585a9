namespace Tindra.Content;

/// <summary>White or ink, whichever stands out from the color that the game gives to the paper below.</summary>
internal sealed class DyedLetters(Image paper, Label[] letters) : Component
{
    private Color _shown;

    protected override void OnAfterUpdate()
    {
        if (paper.Color != _shown)
        {
            Fit();
        }
    }

    public void Fit()
    {
        _shown = paper.Color;
        var color = Theme.LettersOn(Kit.Undyed.Times(_shown));
        foreach (var text in letters)
        {
            text.Color = color.WithAlpha(text.Color.A);
        }
    }
}
