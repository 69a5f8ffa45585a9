/// <summary>The lamp that the player's first touch lights. Until then no lamp burns anywhere.</summary>
public class FirstLamp : Component, IGameStartPlay
{
    /// <summary>What shines in the lamp, and what burns with it.</summary>
    internal SceneObject[] flames = [];

    /// <summary>What the fire throws on the ground. It comes with the flames.</summary>
    internal SceneObject? glow;

    /// <summary>Flies up when it comes on.</summary>
    internal Particles? sparks;

    // Seconds.
    private const double LightingTime = 0.8;

    // Nothing may be quite without size: light needs to know which way a surface looks.
    private const float Out = 0.002f;
    private const string LampsOut = "_LampsOut";

    private bool _waits;

    public void StartPlay()
    {
        foreach (var flame in flames)
        {
            flame.ScaleTo(1, LightingTime, Ease.OutBack);
        }

        Glows(true);
        this.Glide(1, 0, LightingTime, static share => Scenery.Current.Values.Set(LampsOut, share), Ease.OutSine);
        sparks?.Restart();
    }

    protected override void OnStarted()
    {
        if (GamePlayManager.Instance is { IsGamePlay: false } play)
        {
            _waits = true;
            foreach (var flame in flames)
            {
                flame.LocalScale = new Vector3(Out);
            }

            Glows(false);
            Scenery.Current.Values.Set(LampsOut, 1f);
            play.AddRegistRoutine(this);
        }
    }

    protected override void OnDestroyed()
    {
        if (_waits && GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        Scenery.Current.Values.Set(LampsOut, 0f);
    }

    private void Glows(bool isLit)
    {
        if (glow is not null)
        {
            glow.Active = isLit;
        }
    }
}
