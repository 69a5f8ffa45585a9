using Brambleworks;

/// <summary>How loud everything is, 0 to 1. What the player chose is kept.</summary>
public partial class VolumeController : Component
{
    internal Mixer masterMixer = null!;

    private float _BGMVolumeRatio = 1;
    private float _BGMVolume = 1;
    private float _ambientVolume;
    private float _SFXVolume = 1;

    public float MasterVolume { set => masterMixer.Set("MasterVolume", Util.GetDecibel(value)); }

    /// <summary>What the sounds of a place leave of the music.</summary>
    public float BGMVolumeRatio
    {
        get => _BGMVolumeRatio;
        set
        {
            _BGMVolumeRatio = value;
            TurnMusic();
        }
    }

    public float BGMVolume
    {
        get => _BGMVolume;
        set
        {
            _BGMVolume = value;
            TurnMusic();
            Host.Current.Stores.Plain.Set(nameof(BGMVolume), value);
            if (CameraManager.CheckInstance)
            {
                // How loud places are depends on it.
                CameraManager.Instance.UpdateCameraView();
            }
        }
    }

    public float AmbientVolume
    {
        get => _ambientVolume;
        set
        {
            _ambientVolume = value;
            masterMixer.Set(nameof(AmbientVolume), Util.GetDecibel(value));
        }
    }

    public float SFXVolume
    {
        get => _SFXVolume;
        set
        {
            _SFXVolume = value;
            masterMixer.Set(nameof(SFXVolume), Util.GetDecibel(value));
            Host.Current.Stores.Plain.Set(nameof(SFXVolume), value);
        }
    }

    /// <summary>Nothing when the mixer has none: then the sound plays past it.</summary>
    public MixerGroup? GetAudioMixerGroup(MixerGroupType type) => masterMixer.Find(type switch
    {
        MixerGroupType.BGM => nameof(MixerGroupType.BGM),
        MixerGroupType.SFX => nameof(MixerGroupType.SFX),
        MixerGroupType.DuckBGM => nameof(MixerGroupType.DuckBGM),
        MixerGroupType.Ambient => nameof(MixerGroupType.Ambient),
        _ => nameof(MixerGroupType.None),
    });

    /// <summary>Takes over what the player chose in an earlier run.</summary>
    public void Init()
    {
        var store = Host.Current.Stores.Plain;
        if (store.Has(nameof(BGMVolume)))
        {
            BGMVolume = store.Get(nameof(BGMVolume), 1f);
        }

        if (store.Has(nameof(SFXVolume)))
        {
            SFXVolume = store.Get(nameof(SFXVolume), 1f);
        }
    }

    protected override void OnCreated() => Host.Current.Voices.Add(masterMixer);

    protected override void OnDestroyed() => Host.Current.Voices.Remove(masterMixer);

    private void TurnMusic() => masterMixer.Set(nameof(BGMVolume), Util.GetDecibel(_BGMVolume * _BGMVolumeRatio));
}
