/*
 * Keeps landmarks as data and as scene objects, and turns those not owned into owned ones. Init
 * reads the save first and fills up from the table, so an id ends up in either the acquired or the
 * unacquired dictionary. GatchaLandmark draws an id from the pool, _CreateLandMarkObject moves its
 * element over and saves it, and _CreateLandmarkObject builds the object and starts its film.
 * LandMarkRandomLevelUp only picks and shows a candidate; its caller raises the level. The pool is
 * rebuilt after a draw and when a travel area opens, and Execute hands the elapsed time to
 * BringOwed.
 */
using Brambleworks;
using UI;

/// <summary>All landmarks: those that stand, and those that a level of the camp may bring.</summary>
public partial class LandmarkController : SingletonMB<LandmarkController>, IGameController, IGameRoutineUpdate
{
    // World units from which the camera looks at one.
    private const float ViewDistance = 25;

    // Seconds in which nobody presses anything before a result.
    private const float Hold = 0.1f;

    /// <summary>
    /// Keyed by the id of the table row. An element leaves for _dicAcquireLandmark when the player
    /// gets it, and the same instance is kept.
    /// </summary>
    private readonly Dictionary<int, LandmarkElement> _dicUnacquireLandmark = [];
    private readonly Dictionary<int, LandmarkElement> _dicAcquireLandmark = [];
    /// <summary>
    /// May lack an owned landmark, namely when its prefab could not be loaded, so readers have to
    /// expect null.
    /// </summary>
    private readonly Dictionary<int, LandmarkObject> _dicLandmarkObject = [];

    /// <summary>What the next level of the camp may bring.</summary>
    private readonly List<int> _listGatchaPool = [];

    public IEnumerable<LandmarkElement> GetAcquireLandmark => _dicAcquireLandmark.Values;

    public IEnumerable<LandmarkElement> GetUnacquireLandmark => _dicUnacquireLandmark.Values;

    public bool IsAbleGatchaPool => _listGatchaPool.Count > 0;

    /// <summary>Owned or not.</summary>
    public LandmarkElement? GetLandmarkElement(int id) => _dicAcquireLandmark.GetValueOrDefault(id) ?? _dicUnacquireLandmark.GetValueOrDefault(id);

    public LandmarkObject? GetLandmarkObject(int landmarkId) => _dicLandmarkObject.GetValueOrDefault(landmarkId);

    /// <summary>
    /// Goes by the scene object and not by ownership.
    /// </summary>
    public bool IsHaveLandmark(int nId) => _dicLandmarkObject.ContainsKey(nId);

    public void Init()
    {
        var (save, tables) = (LocalUserInfo.Instance.Landmark, CSVDataManager.Instance);
        // Owned ones come first, because the second loop takes every row not yet acquired as not
        // owned. A saved id without a table row is left out.
        foreach (var owned in save.LandmarkInventory)
        {
            if (tables.GetLandmarkData(owned.link) is { } row)
            {
                Add(row, owned.lv, owned.time);
            }
        }

        foreach (var row in tables.LandmarkDatas)
        {
            if (!_dicAcquireLandmark.ContainsKey(row.id))
            {
                // Level 0 makes IsAcquire false, so Add files the element as not owned and builds
                // no object.
                Add(row, 0, 0);
            }
        }

        // Needs the acquired dictionary filled, or owned landmarks would get into the pool.
        _CreateGatchPoolList();
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelOpen, _OnTravelOpen);
    }

    public void SyncData() => UpdateLandmarkAlarm();

    public void Execute(float fElapsed) => BringOwed(fElapsed);

    public void Release()
    {
        // Unsubscribed before the lists are cleared, so a travel message cannot fill the pool
        // again afterwards.
        MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelOpen, _OnTravelOpen);
        _dicUnacquireLandmark.Clear();
        _dicAcquireLandmark.Clear();
        _dicLandmarkObject.Clear();
        _listGatchaPool.Clear();
    }

    public SceneObject GetGameObject() => Object;

    /// <summary>A present from the shop or the mail.</summary>
    public void AddLandmark(int id, int level)
    {
        // Gives null and changes nothing for an id that is unknown or already owned; the screens
        // close either way.
        _CreateLandMarkObject(id, level);
        UIManager.Instance.Close(E_UIType.ShopUI);
        UIManager.Instance.HideTopUI();
    }

    /// <summary>One that nobody has yet, with its film.</summary>
    public LandmarkElement? GatchaLandmark()
    {
        // The null tells BringOne to let an owned landmark grow instead.
        if (!IsAbleGatchaPool)
        {
            return null;
        }

        var landmark = _CreateLandMarkObject(_listGatchaPool[Chance.Range(0, _listGatchaPool.Count)], 1);
        // The drawn id must leave the pool: from 4 and 7, a draw of 7 leaves 4 for the next time.
        _CreateGatchPoolList();
        ClearView(keepsMenu: false);
        return landmark;
    }

    /// <summary>Shows one that can still grow. Whoever asks raises it.</summary>
    public LandmarkElement? LandMarkRandomLevelUp()
    {
        var growing = _dicAcquireLandmark.Values.Where(static landmark => !landmark.IsMaxLevel).ToArray();
        if (growing.Length == 0)
        {
            return null;
        }

        var landmark = growing[Chance.Range(0, growing.Length)];
        // Without an object there is nothing to show, but the landmark is still returned and can
        // be raised.
        if (GetLandmarkObject(landmark.tableData.id) is { } shown)
        {
            // Blocked until the callback has opened the result. Every path that blocks it has to
            // release it again.
            UIManager.Instance.SetBlockBackButton(true);
            ClearView(keepsMenu: true);
            CameraManager.Instance.SetCameraViewType(CameraViewType.Normal);
            // The result flies there. A flight that began before it would be where the camera comes back to.
            UIManager.Instance.blackScreenUI!.DoTransparentBlock(Hold, () =>
            {
                // The hold gives the caller time to raise the level, since BringOne calls LevelUp
                // as soon as this method has returned.
                ShowResult(landmark, shown, isLevelUp: true);
                UIManager.Instance.SetBlockBackButton(false);
            });
        }

        return landmark;
    }

    /// <summary>Leads the camera there. In a narrow window the page would cover it and goes; the player can move on from there.</summary>
    public void LookAt(LandmarkObject shown)
    {
        var camera = CameraManager.Instance.cameraMoveController;
        // Both must hold, a narrow window and an existing menu; otherwise the camera flies there
        // with a fixed rotation and field of view.
        if (UIManager.Instance is { IsWide: false, menuUI: { } menu } screens)
        {
            menu.OnClickCloseMainMenu(false);
            screens.ShowHome();
            camera.LookAt(shown.landmarkCenter.Position);
            return;
        }

        camera.MoveCameraByZoomDistance(new CameraMoveData(shown.landmarkCenter.Position, camera.landMarkMoveRot, camera.landMarkMoveFov), CameraViewType.Normal, ViewDistance);
    }

    public void UpdateLandmarkAlarm() =>
        GamePlayManager.Instance.GameAlarmController?.UpdateAlarm(E_AlarmType.Landmark, _dicAcquireLandmark.Values.Count(static landmark => landmark.IsLevelUpAble()));

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    protected override void OnDestroyed()
    {
        // The manager may already be gone when the scene is torn down, and then there is nothing
        // to sign off from.
        if (GamePlayManager.CheckInstance)
        {
            GamePlayManager.Instance.RemoveRegistRoutine(this);
        }

        base.OnDestroyed();
    }

    private static void ClearView(bool keepsMenu)
    {
        var screens = UIManager.Instance;
        screens.menuUI?.OnClickCloseMainMenu(keepsMenu);
        screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, false);
        screens.HideTopUI();
    }

    private static void ShowResult(LandmarkElement landmark, LandmarkObject shown, bool isLevelUp) => UIManager.Instance.Show(
        E_UIType.CommonResultUI,
        new UIParamCommonResultLandmarkLevelUp(
            TargetViewTargetType.LandMark, shown.targetViewPivot, default, landmark, Localization.Instance.GetLocalText(landmark.tableData.local_description), isLevelUp, null));

    private void Add(LandmarkData row, int level, double lastUse)
    {
        var landmark = new LandmarkElement(row, level, lastUse);
        if (landmark.IsAcquire)
        {
            _dicAcquireLandmark.TryAdd(row.id, landmark);
            // The level goes to the object separately, as the element got its own in the
            // constructor. No object, no call.
            _CreateLandmarkObject(landmark, bFirst: false)?.SetLevel(level);
        }
        else
        {
            _dicUnacquireLandmark.TryAdd(row.id, landmark);
        }
    }

    /// <summary>The player owns it from now on.</summary>
    private LandmarkElement? _CreateLandMarkObject(int id, int level)
    {
        // Removing is test and claim in one step: a second call for the same id finds nothing and
        // returns null, so nothing is saved or announced twice.
        if (!_dicUnacquireLandmark.Remove(id, out var landmark))
        {
            return null;
        }

        _dicAcquireLandmark.Add(id, landmark);
        // Comes before the quick button and the save, so the skill already carries the values of
        // this level.
        landmark.SetLevel(level);
        (landmark.skillElement as SkillElement_Active)?.UpdateQuickButton();
        // Saved before anything is shown: who closes the game during the film has it all the same.
        LocalUserInfo.Instance.OpenLandMark(id, level);
        _CreateLandmarkObject(landmark, bFirst: true)?.SetLevel(level);
        MessageSender.Instance.LandMarkOpen(id, landmark.SkillEffectType);
        return landmark;
    }

    /// <param name="landmark">Whose object is made.</param>
    /// <param name="bFirst">With its film, and the result after it.</param>
    private LandmarkObject? _CreateLandmarkObject(LandmarkElement landmark, bool bFirst)
    {
        var row = landmark.tableData;
        // There is one object for each id. An existing one is handed back without a film or a
        // result.
        if (GetLandmarkObject(row.id) is { } there)
        {
            return there;
        }

        // Both the prefab and its LandmarkObject component are needed. On failure the null makes
        // callers skip the object's level, while the landmark stays owned.
        if (ResourceManager.Instance.LoadAsset(row.assets_bundle, row.landmark_prefab)?.Copy(Object) is not { } made || made.Get<LandmarkObject>() is not { } shown)
        {
            Log.Error($"Landmark {row.id} has no object: {row.assets_bundle}/{row.landmark_prefab}");
            return null;
        }

        made.Active = true;
        // Entered before Init and the film, so GetLandmarkObject finds it while they run.
        _dicLandmarkObject.Add(row.id, shown);
        shown.Init(row.id);
        // A landmark from the save stands at once, so its ground is updated now. A new one updates
        // it in the callback of its opening, just before the result.
        if (!bFirst)
        {
            UpdateGround(shown, row);
            return shown;
        }

        shown.DoStartAni(false, () =>
        {
            UpdateGround(shown, row);
            ShowResult(landmark, shown, isLevelUp: false);
        });
        shown.wanderingExceptionObject?.RemoveAbutmentWanderingPoints();
        return shown;
    }

    private static void UpdateGround(LandmarkObject shown, LandmarkData row)
    {
        // The walking graph changes only for a walkable landmark whose area is in the table.
        if (shown.isWalkable && CSVDataManager.Instance.GetTravelAreaDataDontCheckShowing(row.unlock_condition_area_id) is { } area)
        {
            TravelAreaController.Instance.GetTravelPlace(area.place_id)?.UpdateGraphData();
        }
    }

    private void _CreateGatchPoolList()
    {
        // Built anew from the rows for the last opened area, not added to. Of three rows, one
        // owned, one without is_gatcha and one with it, only the last gets in.
        _listGatchaPool.Clear();
        foreach (var row in CSVDataManager.Instance.GetLandmarkDataConditionArea(TravelAreaController.Instance.LastOpenId))
        {
            if (row.is_gatcha && !_dicAcquireLandmark.ContainsKey(row.id))
            {
                _listGatchaPool.Add(row.id);
            }
        }
    }

    private void _OnTravelOpen(IMessage message) => _CreateGatchPoolList();
}
