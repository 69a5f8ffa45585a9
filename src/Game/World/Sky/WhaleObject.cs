/// <summary>The whale while it is here. It takes shape out of the clouds, larger with each level of its landmark.</summary>
public class WhaleObject : Component
{
    // The landmark that calls it.
    private const int Bell = 2;

    internal Vector3 startPosition, startAngle;

    /// <summary>All that has the color of its skin.</summary>
    internal MeshModel[] _whaleRenderer = [];

    /// <summary>One for each skin.</summary>
    internal Material[] _materials = [];

    /// <summary>What only one skin has, by the same number.</summary>
    internal SceneObject?[] _extras = [];

    // Seconds.
    internal float _blendDelayTime;
    internal float _blendTime = 0.5f;
    internal float _scaleTime = 0.5f;
    internal float _liveTime = 15;

    internal float _initSize = 0.1f;
    internal float _minSize = 0.6f;

    private Sequence? _seq;

    public float CurrentSize { get; private set; } = 0.6f;

    /// <summary>It has something to pay out.</summary>
    public bool BringsGold { get; internal set; }

    public void AppearObject()
    {
        CurrentSize = _minSize;
        if (LandmarkController.Instance?.GetLandmarkElement(Bell) is { IsAcquire: true } bell)
        {
            CurrentSize += CSVDataManager.Instance.constantData.gold_box_resource_scale_by_talent_level * bell.level;
        }

        (Object.LocalPosition, Object.LocalEuler, Object.LocalScale) = (startPosition, startAngle, new Vector3(_initSize));
        Object.Active = true;
        SetMaterial();
        SetBlendObject(1);
        _seq?.Kill();
        _seq = this.Sequence().Append(Object.ScaleTo(CurrentSize, _scaleTime)).Interval(Math.Max(0, _blendDelayTime - _scaleTime))
            .Append(this.Glide(1, 0, _blendTime, SetBlendObject));
        Run(Live());
    }

    public void DisappearObject()
    {
        StopAll();
        _seq?.Kill();
        Object.Active = false;
    }

    /// <summary>The skin that the player has.</summary>
    public void SetMaterial()
    {
        var skin = Math.Min(LocalUserInfo.Instance.Shop.whale, _materials.Length - 1);
        foreach (var model in _whaleRenderer)
        {
            model.Material = _materials[skin];
        }

        for (var i = 0; i < _extras.Length; i++)
        {
            DefsFunc.SetObjectActive(_extras[i], i == skin);
        }
    }

    /// <param name="fValue">0 whole, 1 a cloud.</param>
    public void SetBlendObject(float fValue)
    {
        foreach (var material in _materials)
        {
            material.Set(Material.BlendPower, fValue);
        }
    }

    private IEnumerable<Wait> Live()
    {
        yield return Next.Seconds(_liveTime);
        DisappearObject();
    }
}
