/// <summary>Where owners stand close together, their buttons make room for each other.</summary>
public partial class SkillStatusUI
{
    // Units between two buttons.
    private const float Gap = 4;

    // Shares of the way in a second: of what overlaps, and of the way home.
    private const float PushSpeed = 9;
    private const float HomeSpeed = 2;

    /// <summary>What else floats over the camp and does not give way.</summary>
    internal Image[] _fixed = [];

    /// <summary>Holds the buttons over travelers with a trade, which do not either.</summary>
    internal SceneObject? _trades;

    /// <summary>A button keeps its side while its owner walks past, so nothing jumps.</summary>
    private void KeepApart(float fElapsed)
    {
        var push = Math.Min(1, fElapsed * PushSpeed);
        for (var i = 0; i < _listActiveSlot.Count; i++)
        {
            var button = _listActiveSlot[i];
            if (!button.Object.IsLive)
            {
                button.Aside = default;
                continue;
            }

            button.Aside *= 1 - Math.Min(1, fElapsed * HomeSpeed);
            foreach (var other in _fixed)
            {
                if (other.IsRunning)
                {
                    button.Aside += push * Overlap(button, other);
                }
            }

            for (var k = 0; k < _trades?.Children.Count; k++)
            {
                if (_trades.Children[k].GetBelow<Image>() is { IsRunning: true } paper)
                {
                    button.Aside += push * Overlap(button, paper);
                }
            }

            for (var k = 0; k < i; k++)
            {
                var other = _listActiveSlot[k];
                if (other.Object.IsLive)
                {
                    var way = push / 2 * Overlap(button, other._paper);
                    (button.Aside, other.Aside) = (button.Aside + way, other.Aside - way);
                }
            }
        }
    }

    /// <returns>The way out, none when there is room between them.</returns>
    private static Vector2 Overlap(SkillStatusUI_ActiveSlot button, Image other)
    {
        var (mine, others) = (button._paper.Object.World, other.Object.World);
        var between = new Vector2(mine.M41 - others.M41, mine.M42 - others.M42);
        var room = (button._paper.Rect.Width * mine.M11 + other.Rect.Width * others.M11) / 2 + Gap;
        var distance = between.Length();
        return distance >= room ? default
            : distance < 0.01f ? new Vector2(room, 0)
            : between * ((room - distance) / distance);
    }
}
