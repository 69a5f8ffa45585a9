using Brambleworks;
using Brambleworks.Sound;

/// <summary>From afar music, close up the world: it measures all places and small sounds against the camera.</summary>
public partial class AmbientSoundController : Component
{
    internal float minBGMVolume = 0.2f;
    internal float minAmbientVolume = 0.1f;
    internal float maxNormalAmbientVolume = 0.8f;
    internal float maxTargetViewAmbientVolume = 1;

    /// <summary>At this field of view the world begins to be heard, in degrees.</summary>
    internal float maxAmbientFov = 45;

    /// <summary>At this one it is heard best.</summary>
    internal float minAmbientFov = 10;

    /// <summary>So many fields of view to the side nothing is heard.</summary>
    internal float angleAttenuattionRange = 0.65f;

    private readonly List<AmbientSoundArea> _ambientSoundGroups = [];
    private readonly List<AmbientSoundSource> _playingAmbients = [];

    private static VolumeController Volume => SoundManager.Instance.volumeController;

    public void AddEnvironmentalSoundGroup(AmbientSoundArea area) => _ambientSoundGroups.AddOnce(area);

    public void RemoveEnvironmentalSoundGroup(AmbientSoundArea area) => _ambientSoundGroups.Remove(area);

    /// <summary>Forgets everybody, after all sounds have been released.</summary>
    public void ReleaseAll()
    {
        _ambientSoundGroups.Clear();
        _playingAmbients.Clear();
    }

    public void LoadAmbientSound(AudioEvent? template) => SoundManager.Instance.LoadEvent(template);

    public void PlayAmbientSound(AudioEvent template, SceneObject source) => _playingAmbients.Add(new AmbientSoundSource(template, source));

    public void RemoveAmbientSound(AudioEvent template, SceneObject source)
    {
        for (var i = 0; i < _playingAmbients.Count; i++)
        {
            if (_playingAmbients[i].TargetEvent == template && _playingAmbients[i].SourceTrasnform == source)
            {
                _playingAmbients[i].Stop();
                _playingAmbients.RemoveAt(i);
                return;
            }
        }
    }

    /// <summary>The camera has moved: places near it are heard.</summary>
    /// <param name="cameraData">Whoever moves the camera.</param>
    /// <param name="updateVolume">The field of view decides between music and place.</param>
    /// <param name="isTargetView">Something is looked at closely.</param>
    public void UpdateAmbientSoundGroups(CameraMoveBase cameraData, bool updateVolume, bool isTargetView)
    {
        var fov = cameraData.mainCamera.FieldOfView;
        var reach = fov * angleAttenuattionRange;
        if (isTargetView)
        {
            if (updateVolume)
            {
                Volume.AmbientVolume = GetAmbientVolumeByFov(true, fov);
            }

            MeasureTargetView(CameraManager.Instance.targetViewController.TargetPosition, cameraData.mainCamera.Object.Forward, reach);
            return;
        }

        if (updateVolume)
        {
            (Volume.BGMVolumeRatio, var ambient) = GetAmbientBgmVolumeByFov(fov);
            Volume.AmbientVolume = Math.Clamp(ambient, 0, maxNormalAmbientVolume);
        }

        if (fov > maxAmbientFov)
        {
            return;
        }

        foreach (var area in _ambientSoundGroups)
        {
            if (area.UpdateViewCamera(cameraData.Object, reach))
            {
                area.Play();
            }
        }
    }

    /// <summary>How loud the place is at a field of view.</summary>
    public float GetAmbientVolumeByFov(bool isTargetView, float fov) => fov > maxAmbientFov
        ? minAmbientVolume
        : Math.Clamp((1 - Distance(fov)) * Volume.BGMVolume, minAmbientVolume, isTargetView ? maxTargetViewAmbientVolume : maxNormalAmbientVolume);

    /// <summary>The most music and the least of the place at a field of view.</summary>
    public (float MaxBgm, float MinAmbient) GetAmbientBgmVolumeByFov(float fov) =>
        fov > maxAmbientFov ? (1, 0) : (Math.Max(minBGMVolume, Distance(fov)), (1 - Distance(fov)) * Volume.BGMVolume);

    /// <summary>Part of the way from music to the place.</summary>
    public void UpdateAmbientVolume(float ratio, float maxBgmVolumeRatio, float minAmbientVolume, float maxAmbientVolume)
    {
        Volume.BGMVolumeRatio = Between(float.Lerp(1, minBGMVolume, ratio), minBGMVolume, maxBgmVolumeRatio);
        Volume.AmbientVolume = Between(float.Lerp(0, Volume.BGMVolume, ratio), minAmbientVolume, maxAmbientVolume);
    }

    /// <summary>0 close up, 1 from afar.</summary>
    private float Distance(float fov) => Math.Clamp((fov - minAmbientFov) / (maxAmbientFov - minAmbientFov), 0, 1);

    /// <summary>The limits come from the camera and may have changed places.</summary>
    private static float Between(float value, float least, float most) => value < least ? least : value > most ? most : value;

    private void MeasureTargetView(Vector3 position, Vector3 direction, float reach)
    {
        foreach (var area in _ambientSoundGroups)
        {
            if (area.UpdateTargetCamera(position, direction, reach))
            {
                area.Play();
            }
        }

        foreach (var source in _playingAmbients)
        {
            source.Update(position, direction, reach);
        }
    }
}
