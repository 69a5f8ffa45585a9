using Brambleworks.Sound;

/// <summary>The music: a list of pieces that goes on only when somebody asks for it.</summary>
public partial class BGMController : Component
{
    // Until then a step back leads to the piece before; later it begins the same one again.
    private const float Beginning = 0.1f;

    private readonly List<BGMPlayInfo> _BGMInfoList = [];

    /// <summary>Runs past both ends of the list and is wrapped when it is used.</summary>
    private int _playingIndex;
    private float _playingPosition;
    private AudioSample? _targetSample;
    private AudioLayer? _targetLayer;
    private Routine? _playBGM;
    private float _duration;
    private string _bgmName = "";

    /// <summary>0 to 1.</summary>
    public float PlayingPosition => _playingPosition;

    /// <summary>Seconds.</summary>
    public float CurrentBGMDuration => _duration;

    public string BGMName => _bgmName;

    public void StartBGM()
    {
        _BGMInfoList.Clear();
        foreach (var data in CSVDataManager.Instance.BGMDatas)
        {
            _BGMInfoList.Add(new BGMPlayInfo(data, ResourceManager.Instance.LoadAsset<AudioEvent>(data.assets_bundle, data.prefab)));
        }

        _PlayBGM();
    }

    public void OnNext()
    {
        _playingIndex++;
        _PlayBGM();
    }

    public void OnPrev()
    {
        if (_playingPosition <= Beginning)
        {
            _playingIndex--;
        }

        _PlayBGM();
    }

    private void _PlayBGM()
    {
        // Whoever went back to the pool may be playing something else by now.
        if (IsTargetPlaying)
        {
            _targetSample!.Despawn();
        }

        _playBGM?.Stop();
        (_targetSample, _playingPosition) = (null, 0);
        if (_BGMInfoList.Count == 0)
        {
            return;
        }

        var count = _BGMInfoList.Count;
        var info = _BGMInfoList[(_playingIndex % count + count) % count];
        _bgmName = info.data.name;
        _duration = (float)(info.eventTemplate?.layers.FirstOrDefault()?.clip?.Seconds ?? 0);
        _playBGM = Run(Steps(info));
    }

    private bool IsTargetPlaying => _targetSample is not null && _targetLayer is not null && _targetSample.PlayedLayer == _targetLayer && SoundManager.Instance.GetTargetSample(_targetLayer) == _targetSample;

    private IEnumerable<Wait> Steps(BGMPlayInfo info)
    {
        if (SoundManager.Instance.PlayEvent(info.eventTemplate) is not { audioInstance.layers: [var layer, ..] })
        {
            yield break;
        }

        _targetLayer = layer;
        while (true)
        {
            _targetSample ??= SoundManager.Instance.GetTargetSample(layer);
            if (IsTargetPlaying)
            {
                var source = _targetSample!.audioSource;
                _playingPosition = Math.Clamp((float)(source.Position / source.Clip!.Seconds), 0, 1);
            }

            yield return Next.Frame;
        }
    }

    private sealed record BGMPlayInfo(BGMData data, AudioEvent? eventTemplate);
}
