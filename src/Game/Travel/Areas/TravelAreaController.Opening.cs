using Brambleworks.Interaction;
using UI;

/// <summary>How a place rises, an area wakes, and the player hears of it.</summary>
public partial class TravelAreaController
{
    // Where guests arrive, and the film in which they do.
    private const int ArrivalPlace = 3;
    private const int ArrivalFilm = 3;

    private static readonly Color NarrationColor = Color.Bytes(128, 127, 138);

    private TravelAreaPreview? _prevewObject;

    /// <summary>An area wakes, and the player has not heard of it yet.</summary>
    public bool IsOpening { get; private set; }

    /// <summary>Takes an open area out of the world.</summary>
    public void RemoveTravel(int id)
    {
        if (_openedTravelAreaDic.Remove(id, out var area))
        {
            _allTravelAreaDic.Remove(id);
            area.Object.Destroy();
        }
    }

    /// <summary>Plays a film on the first open place that has it.</summary>
    public void DoEventAni(int eventId, bool closeUI, Action? endCall)
    {
        foreach (var place in _openedTravelPlaceDic.Values)
        {
            if (place.DoEventAni(eventId, closeUI, endCall))
            {
                return;
            }
        }
    }

    /// <summary>A guest arrives.</summary>
    /// <returns>False when there is no film of it, such as before the station stands; then nothing is called.</returns>
    public bool DoEventAniTraveler(Action? endCall)
    {
        if (!IsOpenedTravelPlace(ArrivalPlace))
        {
            return false;
        }

        var cameras = CameraManager.Instance;
        cameras.ChangeCamera(CameraStateType.OnlyShow, cameras.CurrentCamera?.GetCurrentOriginalCameraData() ?? default);
        return GetTravelPlace(ArrivalPlace)!.DoTravelerEventAni(ArrivalFilm, endCall);
    }

    /// <summary>Makes the preview of the next area that is for sale. There is none when all are open.</summary>
    public void CreateTravelAreaPreview()
    {
        RemoveTravelAreaPreview();
        if (_travelList.Find(static element => element.IsOpenAble()) is not { } next
            || CSVDataManager.Instance.GetTravelPlaceData(next.GetTravelTableData().place_id) is not { } row
            || ResourceManager.Instance.LoadAsset($"{row.assets_bundle}/Preview", $"{row.prefab}_Preview") is not { } template)
        {
            return;
        }

        var made = template.Copy(travelPlaceParent ?? Object);
        made.Active = false;
        _prevewObject = made.Get<TravelAreaPreview>();
    }

    public void RemoveTravelAreaPreview()
    {
        _prevewObject?.Object.DestroyNow();
        _prevewObject = null;
    }

    public void ActiveTravelAreaPreview() => ShowPreview(true);

    public void DeactiveTravelAreaPreview() => ShowPreview(false);

    private void ShowPreview(bool show)
    {
        if (_prevewObject.Alive())
        {
            _prevewObject.Object.Active = show;
        }
    }

    private void _OnTravelOpen(IMessage message)
    {
        var id = ((Message.TravelOpen)message).id;
        if (GetTravelElement(id + 1) is { } next)
        {
            next.CalcUpgradeLevelFee();
            next.ChangeState(TravelElement.E_State.OpenAble);
        }

        _lastOpenId = id;
        _OpenTravelArea(id, bAppearMotion: true);
        _UpdateTravelAreaGold();
        CreateTravelAreaPreview();
    }

    /// <returns>Whether the place was open already.</returns>
    private bool _OpenTravelPlace(int id, bool doOpenAni)
    {
        if (IsOpenedTravelPlace(id))
        {
            return true;
        }

        if (GetTravelPlace(id) is not { } place)
        {
            return false;
        }

        place.Object.Active = true;
        _openedTravelPlaceDic.Add(id, place);
        if (!doOpenAni)
        {
            place.OnStartComplete(updateGraph: false);
            return false;
        }

        InteractiveObjectManager.Instance.StopCheckActorLOD();
        InteractiveObjectManager.Instance.CheckIntersectArea(new CameraMoveData(place.placeCameraData.cameraBaseData));
        place.DoStartAni(openPlace: true, null);
        return false;
    }

    private void _OpenTravelArea(int id, bool bAppearMotion)
    {
        if (IsOpenedTravelArea(id))
        {
            return;
        }

        var element = GetTravelElement(id)!;
        var row = element.GetTravelTableData();
        if (GetTravelPlace(row.place_id) is not { } place || place.DoOpenTravelArea(id) is not { } area)
        {
            Log.Error($"Area {id} does not stand in place {row.place_id}");
            MessageSender.Instance.TravelObjectAppear(id, false);
            return;
        }

        area.Init(place);
        _openedTravelAreaDic.Add(id, area);
        if (!bAppearMotion)
        {
            area.DoStartTravelSpotUpdate();
            area.DoLoopAni();
            MessageSender.Instance.TravelObjectAppear(id, false);
            return;
        }

        IsOpening = true;
        var placeWasOpen = _OpenTravelPlace(row.place_id, doOpenAni: true);
        LogManager.Milestone(AttributionLogToken.AREA_OPEN, AnalyticsLogToken.AREA_OPEN, id - 1);
        area.DoStartAni(placeWasOpen, () => Narrate(row, () => Celebrate(element, area)));
    }

    private static void Narrate(TravelAreaData row, Action next)
    {
        if (row.narration_id <= 0)
        {
            next();
            return;
        }

        MessageSender.Instance.MenuNoticeQuestActive(false);
        var narration = new NarrationDialogueInfo { narrationId = row.narration_id, fontSize = 28, color = NarrationColor };
        UIManager.Instance.Show(E_UIType.NarrationUI, new UIParamNarrationInfo(narration, next));
    }

    private void Celebrate(TravelElement element, TravelArea area)
    {
        var row = element.GetTravelTableData();
        IsOpening = false;
        // The offer made room for one more place, and not every area brings one.
        CameraManager.Instance.ChangeBasicCloudPos(OpenTravelPlaceCount);
        MessageSender.Instance.MenuNoticeQuestActive(true);
        MessageSender.Instance.TravelObjectAppear(row.id, true);
        var icon = ResourceManager.Instance.LoadSpriteFromAtlas(row.icon_assets, row.icon_name);
        UIManager.Instance.Show(E_UIType.CommonResultUI, new UIParamCommonResultData(
            TargetViewTargetType.Travel, area.targetViewPivot ?? area.Object, default, icon, element.LocalName, element.LocalManagerName, element.GetRewardInfos()));
    }
}
