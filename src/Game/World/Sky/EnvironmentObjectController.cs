using Brambleworks;

/// <summary>Where the whale is. There is only one.</summary>
public enum WhalePlace
{
    /// <summary>Far below everything.</summary>
    Deep,

    /// <summary>Its chin rests on the Whale shore.</summary>
    Shore,

    /// <summary>Over the camp, because a box was opened.</summary>
    Camp,
}

/// <summary>The whale and its calf, and the light over a landmark that grows. Everything is made when it is first needed.</summary>
public class EnvironmentObjectController : SingletonMB<EnvironmentObjectController>, IGameController
{
    // Icons that fly to the counter.
    private const int Icons = 5;

    // Seconds.
    private const float BurstTime = 10, LevelUpTime = 2;

    /// <summary>Seconds from the calf's last laugh until the gold flies to the counter: it is there before the whale, so that nobody misses it.</summary>
    internal float _goldBoxEffectTimer = 1;

    private WhaleMiniObject? _miniWhale;
    private WhaleObject? _bigWhale;
    private SceneObject? _explodeEffect, _landmarkLevelEffect;

    /// <summary>For whoever shows a whale of its own: only the one of this place may be seen.</summary>
    public WhalePlace Whale => _bigWhale is { Object.IsLive: true } ? WhalePlace.Camp : RestsAtShore ? WhalePlace.Shore : WhalePlace.Deep;

    /// <summary>The shore says when it would have the whale.</summary>
    public bool RestsAtShore { get; set; }

    public void Init() { }

    public void SyncData() { }

    public void Release()
    {
        _miniWhale?.Object.DestroyNow();
        _miniWhale = null;
        DestroyBigWhale();
    }

    public SceneObject GetGameObject() => Object;

    /// <returns>The calf that carries the box.</returns>
    public WhaleMiniObject? AppearMiniWhale()
    {
        Calf()?.AppearObject();
        return _miniWhale;
    }

    public void DisappearMiniWhale() => _miniWhale?.DisappearObject();

    public WhaleMiniObject? GetMiniWhale() => _miniWhale;

    /// <summary>The gold flies to the counter, and then the whale comes and lets some more glitter rain. It is in the wallet at once, whatever happens meanwhile.</summary>
    /// <param name="gold">Nothing when it only shows its new skin.</param>
    public void AppearBigWhale(BigInteger gold)
    {
        if (gold > 0)
        {
            MoneyDataController.Instance.AddGold(gold, false);
            this.Sequence().Interval(_goldBoxEffectTimer).Call(() => LetFly(gold));
        }

        _bigWhale ??= Make(DefsPath.environment_object_path, DefsPath.whale_big_object)?.GetBelow<WhaleObject>();
        AppeearExplodeEffect();
        if (_bigWhale is { } whale)
        {
            whale.BringsGold = gold > 0;
            whale.AppearObject();
        }
    }

    public void DisappearBigWhale() => _bigWhale?.DisappearObject();

    public void DestroyBigWhale()
    {
        _bigWhale?.Object.DestroyNow();
        _bigWhale = null;
    }

    /// <summary>The calf laughs itself to pieces.</summary>
    public void AppeearExplodeEffect()
    {
        if (_explodeEffect is null && Calf() is { } calf && Make(DefsPath.environment_object_path, DefsPath.whale_cloud_explode) is { } made)
        {
            _explodeEffect = made;
            made.Position = calf.startPosition;
        }

        Flash(_explodeEffect, BurstTime);
    }

    public void LandMarkLevelUpEffect(Vector3 position)
    {
        _landmarkLevelEffect ??= Make(DefsPath.travel_area_effect_path, DefsPath.landmark_level_up);
        if (_landmarkLevelEffect is { } light)
        {
            light.Position = position;
            Flash(light, LevelUpTime);
        }
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private WhaleMiniObject? Calf()
    {
        if (_miniWhale is null && Make(DefsPath.environment_object_path, DefsPath.whale_cloud_object) is { } made)
        {
            made.Active = false;
            _miniWhale = made.Get<WhaleMiniObject>();
        }

        return _miniWhale;
    }

    /// <summary>Unless the counter has been sent there meanwhile.</summary>
    private static void LetFly(BigInteger gold)
    {
        var wallet = MoneyDataController.Instance;
        MessageSender.Instance.MoneyAcquireIconEffect(E_MoneyType.Gold, BigInteger.Min(gold, wallet.GetTotalLocalGold() - wallet.GetTotalGold()), default, Icons, true, false, false);
    }

    private SceneObject? Make(string folder, string name) => ResourceManager.Instance.LoadAsset(folder, name)?.Copy(Object);

    private void Flash(SceneObject? effect, float seconds)
    {
        if (effect is not null)
        {
            effect.Active = true;
            this.Sequence().Interval(seconds).Call(() => DefsFunc.SetObjectActive(effect, false));
        }
    }
}
