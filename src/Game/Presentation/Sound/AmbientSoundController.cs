/// <summary>Sounds of the places that the camera sees.</summary>
public partial class AmbientSoundController : Component
{
    public void ReleaseAll() { }

    /// <summary>The camera has moved: places near it are heard.</summary>
    /// <param name="cameraData">Whoever moves the camera.</param>
    /// <param name="updateVolume">The field of view decides between music and place.</param>
    /// <param name="isTargetView">Something is looked at closely.</param>
    public void UpdateAmbientSoundGroups(CameraMoveBase cameraData, bool updateVolume, bool isTargetView) { }

    /// <summary>How loud the place is at a field of view.</summary>
    public float GetAmbientVolumeByFov(bool isTargetView, float fov) => 0;

    /// <summary>The most music and the least of the place at a field of view.</summary>
    public (float MaxBgm, float MinAmbient) GetAmbientBgmVolumeByFov(float fov) => (1, 0);

    /// <summary>Part of the way from music to the place.</summary>
    public void UpdateAmbientVolume(float ratio, float maxBgmVolumeRatio, float minAmbientVolume, float maxAmbientVolume) { }
}
