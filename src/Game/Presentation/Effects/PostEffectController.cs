/// <summary>Stands beside a camera and keeps its effects as the player wants them. All cameras share one set of effects.</summary>
public class PostEffectController : Component
{
    private PostVolume? _volume;

    public Camera? TargetCamera => Get<Camera>();

    public PostVolume? volume
    {
        get
        {
            // Looked up on first use and kept. While no PostVolume is found the field stays null,
            // so each reading searches again. The shared profile is assigned only at the moment of
            // finding.
            if (_volume is null && Get<PostVolume>() is { } found)
            {
                _volume = found;
                found.Profile = CameraManager.Instance.volumeProfile;
            }

            return _volume;
        }
    }

    /// <summary>
    /// Reading this, or one of the effects below, adds the effect to the shared profile if it is
    /// missing there. It is null only without a volume or profile.
    /// </summary>
    public Bloom? bloom => Effect<Bloom>();

    public Vignette? vignette => Effect<Vignette>();

    public Tonemapping? tonemapping => Effect<Tonemapping>();

    public WhiteBalance? whiteBalance => Effect<WhiteBalance>();

    public ColorAdjustments? colorAdjustments => Effect<ColorAdjustments>();

    public FilmGrain? filmGrain => Effect<FilmGrain>();

    public void InfoInit()
    {
        // Since the profile is shared, these switches act on the picture of every camera that uses
        // it. Bloom is left as it is.
        UpdatePostEffectSetting();
        Switch(filmGrain, false);
        Switch(colorAdjustments, false);
    }

    /// <summary>The quality has changed.</summary>
    public void UpdatePostEffectSetting()
    {
        Switch(vignette, false);
        Switch(tonemapping, GraphicManager.Instance.GraphicOption.HasGraphicOption(GraphicOptionFlag.Tonemapping));
        Switch(whiteBalance, false);
    }

    public void UpdateSpecialEffects() => Switch(bloom, GraphicManager.Instance.GraphicOption.IsSpecialEffect);

    /// <summary>
    /// Only searches: unlike the properties above, it gives null for a missing effect and adds
    /// nothing.
    /// </summary>
    public T? GetPostEffect<T>() where T : PostEffect => volume?.Profile?.Find<T>();

    /// <summary>Takes all effects out of the shared set.</summary>
    public void RemovePostEffects()
    {
        if (volume?.Profile is not { } profile)
        {
            return;
        }

        // A later reading of one of the properties puts a new effect back, so nobody should touch
        // them after this if the set is to stay empty.
        profile.RemoveEffect<Bloom>();
        profile.RemoveEffect<Vignette>();
        profile.RemoveEffect<Tonemapping>();
        profile.RemoveEffect<WhiteBalance>();
        profile.RemoveEffect<ColorAdjustments>();
        profile.RemoveEffect<FilmGrain>();
    }

    protected override void OnEnabled()
    {
        var cameras = CameraManager.Instance;
        cameras.AddPostEffectController(this);
        if (Get<CameraSettings>() is { } settings)
        {
            // A film's camera was not there when the player chose.
            settings.AntiAliasing = GraphicManager.Instance.GraphicOption.AntiAliasing;
            cameras.AddCameraRenderSettings(settings);
        }
    }

    protected override void OnDisabled()
    {
        // Without a manager there is no list to leave, and Instance is not touched.
        if (!CameraManager.CheckInstance)
        {
            return;
        }

        CameraManager.Instance.RemovePostEffectController(this);
        if (Get<CameraSettings>() is { } settings)
        {
            CameraManager.Instance.RemoveCameraRenderSettings(settings);
        }
    }

    private static void Switch(PostEffect? effect, bool on)
    {
        if (effect is not null)
        {
            effect.Active = on;
        }
    }

    /// <summary>
    /// Find comes first, so that controllers with the same profile get the same effect and not a
    /// second one.
    /// </summary>
    private T? Effect<T>() where T : PostEffect, new() => volume?.Profile is { } profile ? profile.Find<T>() ?? profile.AddEffect<T>() : null;
}
