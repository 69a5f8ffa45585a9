using Brambleworks;

/// <summary>What happens to the whole picture, and the cameras of films that take over for a while.</summary>
public partial class CameraManager
{
    internal Outline outlineFeature = null!;
    internal Blur blurFeature = null!;
    internal Bokeh bokehFeature = null!;

    private readonly List<PostEffectController> _postEffectControllers = [];
    private readonly List<CameraSettings> _cameraRenderSettings = [];
    private PostProfile? _volumeProfile;

    public IReadOnlyList<PostEffectController> postEffectControllers => _postEffectControllers;

    public IReadOnlyList<CameraSettings> cameraRenderSettings => _cameraRenderSettings;

    /// <summary>The effects that all cameras share.</summary>
    public PostProfile volumeProfile => _volumeProfile ??= Assets.Load<PostProfile>("VolumeProfile/MainProfile") ?? new PostProfile();

    /// <summary>Weak devices cannot draw depth of field.</summary>
    public bool PossibleBokeh { get; private set; } = true;

    private CustomBokeh? CustomBokeh => bokehFeature as CustomBokeh;

    public void SetPossibleBokeh(bool possible) => PossibleBokeh = possible;

    public void ToggleOutline(bool enable) => Toggle(outlineFeature, enable);

    /// <summary>Turns the world into a soft backdrop.</summary>
    public void ToggleBlur(bool enable) => Toggle(blurFeature, enable);

    /// <summary>The world is a soft backdrop.</summary>
    public bool IsBlurred => blurFeature is { Active: true };

    /// <summary>Depth of field is on.</summary>
    public bool IsBokeh => bokehFeature is { Active: true };

    /// <param name="enable">Blurs what is not at the distance.</param>
    /// <param name="distance">-1 leaves it as it is.</param>
    public void ToggleBokeh(bool enable, float distance)
    {
        Toggle(bokehFeature, enable && PossibleBokeh);
        if (PossibleBokeh && distance != -1 && CustomBokeh is { } bokeh)
        {
            bokeh.settings.focusDistance = distance;
        }
    }

    public float GetBokehDistance() => CustomBokeh?.settings.focusDistance ?? 0;

    public float GetBokehFocalLength() => CustomBokeh?.settings.focalLength ?? 0;

    public void SetBokehDistance(float distance)
    {
        if (PossibleBokeh && CustomBokeh is { } bokeh)
        {
            bokeh.settings.focusDistance = distance;
            bokeh.UpdateParameters();
        }
    }

    /// <param name="length">Millimeters: the more, the softer.</param>
    public void SetBokehFocalLength(float length)
    {
        if (PossibleBokeh && CustomBokeh is { } bokeh)
        {
            bokeh.settings.focalLength = length;
            bokeh.UpdateParameters();
        }
    }

    public void AddPostEffectController(PostEffectController controller) => _postEffectControllers.AddOnce(controller);

    public void RemovePostEffectController(PostEffectController controller) => _postEffectControllers.Remove(controller);

    public void AddCameraRenderSettings(CameraSettings settings) => _cameraRenderSettings.AddOnce(settings);

    public void RemoveCameraRenderSettings(CameraSettings settings) => _cameraRenderSettings.Remove(settings);

    /// <summary>The quality has changed.</summary>
    public void UpdateGraphicOption()
    {
        foreach (var controller in _postEffectControllers)
        {
            controller.UpdatePostEffectSetting();
        }
    }

    /// <summary>Special effects have been switched.</summary>
    public void UpdateSpecialEffects()
    {
        foreach (var controller in _postEffectControllers)
        {
            controller.UpdateSpecialEffects();
        }
    }

    /// <summary>A film's camera shows the world instead of ours, or gives it back. Meanwhile nothing can be touched.</summary>
    public void DoOnOffVirtualCamera(bool on, Camera? cineCam)
    {
        if (on && cineCam?.Get<PostVolume>() is { } volume && mainCamera?.Get<PostVolume>() is { } ours)
        {
            volume.CopyFrom(ours);
        }

        if (mainCamera is { } main)
        {
            main.Object.Active = !on;
        }

        Host.Current.Scenery.Quality.IsFilm = on;
        TouchManager.Instance.SetTouchOnOffByCutSceneCamera(on);
    }

    private static void Toggle(ScreenPass? pass, bool enable)
    {
        if (pass is not null)
        {
            pass.Active = enable;
        }
    }
}
