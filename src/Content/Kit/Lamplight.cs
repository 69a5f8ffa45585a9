namespace Tindra.Content;

/// <summary>As the lamps come on, paper beside the world takes their color: at night the camp is the brightest thing in the window.</summary>
internal sealed class Lamplight : Component
{
    // Times of day between which all lamps have come on.
    private const float Dusk = 0.52f;
    private const float Night = 0.68f;

    private static readonly Color Warm = Color.Hex("F2E3D1");

    private float _shown = -1;
    private Group _group = null!;

    protected override void OnCreated()
    {
        _group = Get<Group>() ?? Object.Attach(new Group());
        // Paper on paper is lit once.
        Enabled = Object.Parent?.GetAbove<Lamplight>() is null;
    }

    protected override void OnUpdate()
    {
        var time = Scenery.Current.Sky.Float("_DayTime");
        if (time != _shown)
        {
            _shown = time;
            var share = Math.Clamp((time - Dusk) / (Night - Dusk), 0, 1);
            _group.Tint = Color.Lerp(Color.White, Warm, share * share * (3 - 2 * share));
        }
    }
}
