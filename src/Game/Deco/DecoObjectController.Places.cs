/// <summary>The island grows part by part.</summary>
public partial class DecoObjectController
{
    /// <summary>Parts that are not there yet: nobody walks into the air. By their level from 1 on.</summary>
    internal SceneObject[] closedGround = [];

    /// <summary>
    /// Open parts by level, walked from the lowest up. A key in here also marks its level as open,
    /// so that the build and invite limits of a part are added only once.
    /// </summary>
    private readonly SortedDictionary<int, DecoPlaceObject> _dicDecoPlaceObject = [];
    private DecoPlacePreview? _previewPlace;

    /// <summary>The walkable ground of the whole island, open or not.</summary>
    internal WalkData? graphData { get; set; }

    /// <summary>
    /// A destroyed preview reads as null here although the field still refers to it;
    /// _CreatePreivewPlace counts on that after DestroyNow.
    /// </summary>
    public DecoPlacePreview? PreviewPlace => _previewPlace.Alive() ? _previewPlace : null;

    public DecoPlaceData? GetNextPlaceData() => CSVDataManager.Instance.GetDecoPlaceData(_placeLevel + 1);

    /// <summary>Opens a part of the island for good.</summary>
    public void DecoPlaceLevelUp(int nLevel)
    {
        // Only a level below the saved one is refused. With 3 saved, 2 returns here, 4 opens, and
        // 3 passes but adds nothing to the limits if that part is open already.
        if (nLevel < Save.DecoObjectInventory.level)
        {
            return;
        }

        _OpenDecoPlaceObject(nLevel, true);
        // Set before the preview is made, which works from _placeLevel + 1.
        _placeLevel = nLevel;
        _CreatePreivewPlace();
        Save.DecoObjectInventory.level = nLevel;
        Save.SaveDecoObjectData();
        RefreshGround();
        MessageSender.Instance.OpenCustomizePlace();
    }

    /// <summary>Shows the next part and what it costs.</summary>
    public void ShowPreviewNextPlace()
    {
        if (GetNextPlaceData() is null || !IsCustomOpen)
        {
            return;
        }

        ShowPreview(true);
        UIManager.Instance.Show(E_UIType.CustomizePlaceExpandUI);
    }

    public void ClosePreviewNextPlace()
    {
        ShowPreview(false);
        UIManager.Instance.Close(E_UIType.CustomizePlaceExpandUI, false, true);
    }

    /// <summary>Pays for the next part and opens it. Nothing happens when the hearts do not reach.</summary>
    public void BuyNextPlace()
    {
        // The row is read before DecoPlaceLevelUp moves _placeLevel on, so it stays that of the
        // part being paid for. The preview closes even when the purchase then falls through.
        var (next, wallet) = (GetNextPlaceData(), MoneyDataController.Instance);
        ClosePreviewNextPlace();
        if (next is null || wallet.GetTotalHeart() < new BigInteger(next.open_fee))
        {
            return;
        }

        DefsFunc.GetRewardList(next.ListRewardInfo, false, true);
        wallet.UseHeart(new BigInteger(next.open_fee), true);
        GamePlayManager.Instance.SetPlayMode(GamePlayMode.Normal);
        var screens = UIManager.Instance;
        // The menu goes away for the opening animation; the callback given to DoStartAni shows it
        // again.
        screens.menuUI?.OnClickCloseMainMenu(false);
        screens.menuUI?.ShowMenuComponent(MenuUI.E_MenuComponent.AllHide, false);
        screens.HideTopUI();
        DecoPlaceLevelUp(_placeLevel + 1);
        QuestController.Instance.UpdateQuest(E_QuestTermType.DecoPlaceExpand, 0);
        WASServerClient.Instance.UpdateUserInfo(null);
    }

    /// <summary>What lies on the ground of open parts takes its place in the ways of guests.</summary>
    public void AllUpdateGraphData()
    {
        foreach (var place in _dicDecoPlaceObject.Values)
        {
            place.UpdateGraphData();
        }
    }

    private void _OpenDecoPlaceObject(int nLevel, bool bOpenAni)
    {
        // The key is checked first because GetPlaceObject puts a new copy into the scene: asking
        // it for an open level would leave a second one there.
        if (_dicDecoPlaceObject.ContainsKey(nLevel) || GetPlaceObject(nLevel) is not { } place)
        {
            return;
        }

        // Not null here: without a row, Template gives nothing and the guard above has returned.
        var row = CSVDataManager.Instance.GetDecoPlaceData(nLevel)!;
        _dicDecoPlaceObject.Add(nLevel, place);
        place.ApplyThemeObject(_GetThemeObject(_currentTheme.Id, nLevel));
        _maxBuildCount += row.extend_deco_max;
        _maxInviteCount += row.invite_slot_max;
        foreach (var plot in place.ground)
        {
            _plan.Open(plot);
        }

        // Level 1 is index 0. With three entries, level 3 switches off index 2, and level 4 has
        // none to switch off.
        if (nLevel <= closedGround.Length)
        {
            closedGround[nLevel - 1].Active = false;
        }

        if (nLevel == 1 || !bOpenAni)
        {
            place.OnStartComplete(true);
            return;
        }

        // Taken before the animation starts, so that the callback can lead the camera back to
        // where it was.
        var pose = CameraManager.Instance.GetCurrentPose();
        place.DoStartAni(false, () =>
        {
            CameraManager.Instance.cameraMoveController.NormalCameraMove(pose);
            var screens = UIManager.Instance;
            screens.ShowUI(E_UIType.MenuUI);
            screens.ShowHome();
        });
    }

    private DecoPlaceObject? GetPlaceObject(int id)
    {
        if (Template(id, "Place") is not { } template)
        {
            return null;
        }

        var place = template.Copy(Object).Get<DecoPlaceObject>()!;
        place.Init(id);
        return place;
    }

    private void _CreatePreivewPlace()
    {
        // When level 1 becomes 2, the preview of 2 is removed and that of 3 made, hidden until
        // ShowPreview. The old one must be gone at once, as the next check needs PreviewPlace to
        // be null. After the last level there is no row, and so no preview.
        if (PreviewPlace is { } old && old.Id != _placeLevel + 1)
        {
            old.Object.DestroyNow();
        }

        if (PreviewPlace is null && Template(_placeLevel + 1, "Preview") is { } template)
        {
            _previewPlace = template.Copy(Object).Get<DecoPlacePreview>()!;
            _previewPlace.Init(_placeLevel + 1);
            _previewPlace.Object.Active = false;
        }
    }

    private static SceneObject? Template(int level, string folder) =>
        CSVDataManager.Instance.GetDecoPlaceData(level) is { } row ? ResourceManager.Instance.LoadAsset($"{row.assets_bundle}/{folder}", row.prefab) : null;

    private void ShowPreview(bool isSeen)
    {
        if (PreviewPlace is { } preview)
        {
            preview.Object.Active = isSeen;
        }
    }
}
