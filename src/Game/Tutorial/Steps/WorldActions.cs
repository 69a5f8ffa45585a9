using System.Globalization;
using Brambleworks.Actor;
using Brambleworks.Interaction;

namespace Stillwater.Tutorial;

/// <summary>A traveler stops what goes on and on, and listens.</summary>
public sealed class TutorialActorAniCancleAction : TutorialBasicAction
{
    /// <summary>Whoever came last; otherwise the first traveler.</summary>
    internal bool callInvitedActor;

    /// <summary>Seconds.</summary>
    internal float delay;
    internal List<TutorialBasicAction>? nextActions;

    public override void StartAction()
    {
        base.StartAction();
        if (Meant(callInvitedActor) is { } actor)
        {
            actor.ForceEndLoop();
            actor.OnDisableInteraction();
        }

        GamePlayManager.Instance.CallAfterDelay(delay, () => StartAll(nextActions));
        EndAction();
    }

    internal static BaseActor? Meant(bool isLastInvited) => isLastInvited ? TravelerController.Instance.GetLastInvitedActor() : TravelerController.Instance.GetFirstActor();
}

/// <summary>A traveler walks over the spots of an event.</summary>
public sealed class TutorialSpotAction : TutorialBasicAction
{
    internal string spotTag = "";
    internal bool callInvitedActor;

    /// <summary>At the first spot, and after the last one.</summary>
    internal List<TutorialBasicAction>? spotTutorialStartActions, spotTutorialEndActions;

    public override void StartAction()
    {
        base.StartAction();
        if (_tutorialUI.GetTutorialObj(spotTag, false, E_UIType.MenuUI)?.Get<EventSpotController>() is not { } way || TutorialActorAniCancleAction.Meant(callInvitedActor) is not { } actor)
        {
            return;
        }

        way.AddSpotAnotherAction(spotTutorialStartActions is null ? null : () => StartAll(spotTutorialStartActions), spotTutorialEndActions is null ? null : Left);
        way.DoStartEventSpotAction(actor);
    }

    private void Left()
    {
        StartAll(spotTutorialEndActions);
        EndAction();
    }
}

/// <summary>The day moves on to an hour.</summary>
public sealed class TutorialDayTimeAction : TutorialBasicAction
{
    internal float endDayTime;

    public override void StartAction()
    {
        base.StartAction();
        Host.Current.Stores.Plain.Set(DefsString.weatherDayTime, endDayTime);
        Run(Move());
    }

    private IEnumerable<Wait> Move()
    {
        var weather = WeatherController.Instance;
        var (from, length) = (weather.dayTime, weather.weatherChangeDuration);
        for (var time = 0f; time < length;)
        {
            yield return Next.Frame;
            time += TimeManager.Instance.deltaTime;
            weather.UpdateTime(float.Lerp(from, endDayTime, Math.Min(1, time / length)));
        }

        weather.UpdateTime(endDayTime);
        EndAction();
    }
}

public sealed class TutorialWeatherAction : TutorialBasicAction
{
    internal WeatherType weatherType;

    public override void StartAction()
    {
        base.StartAction();
        WeatherController.Instance.StartChangeWeather(weatherType);
        EndAction();
    }
}

/// <summary>Hearts come one after the other, and only by hand; or as always again.</summary>
public sealed class TutorialHeartControlAction : TutorialBasicAction
{
    internal bool blockAutoProduce = true;

    /// <summary>Seconds between two of them.</summary>
    internal float autoProduceDelay = 5;

    // Seconds by which a heart may be late.
    private const float Late = 2;

    public override void StartAction()
    {
        base.StartAction();
        (_tutorialUI.blockAutoProduce, _tutorialUI.autoProduceDelay) = (blockAutoProduce, autoProduceDelay);
        if (blockAutoProduce)
        {
            MoneyDataController.Instance.SetTutorialOn();
            Run(Watch());
        }
        else
        {
            MoneyDataController.Instance.SetTutorialOff();
        }

        EndAction();
    }

    /// <summary>The one heart of the lesson may have got lost, such as with the traveler who left it. The first one may come before there is anybody to leave it.</summary>
    private IEnumerable<Wait> Watch()
    {
        for (var missing = autoProduceDelay + Late; _tutorialUI.blockAutoProduce && UIManager.Instance.tutorialUI == _tutorialUI;)
        {
            yield return new WaitForIngameSecond(1);
            missing = UIManager.Instance.menuUI?._worldIcon.HeartOf(null) is null ? missing + 1 : 0;
            if (missing > autoProduceDelay + Late && _tutorialUI.blockAutoProduce)
            {
                missing = 0;
                MoneyDataController.Instance.SetTutorialOn();
            }
        }
    }
}

/// <summary>Where the next piece for the island appears.</summary>
public sealed class TutorialDecoObjPositionAction : TutorialBasicAction
{
    /// <summary>Off: where it always does.</summary>
    internal bool isChangePositon = true;
    internal Vector3 newPos = new(-30, 9.67f, 8);

    public override void StartAction()
    {
        base.StartAction();
        if (isChangePositon)
        {
            DecoObjectController.Instance.ChangeStartPosition(newPos);
        }
        else
        {
            DecoObjectController.Instance.ResetStartPosition();
        }

        EndAction();
    }
}

/// <summary>The camera looks at the island.</summary>
public sealed class TutorialMoveCameraAction : TutorialBasicAction
{
    private static readonly Vector3 _island = new(-31, 25, -33);

    public override void StartAction()
    {
        base.StartAction();
        CameraManager.Instance.cameraMoveController.NormalCameraMove(_island);
        EndAction();
    }
}

/// <summary>A present, of things or of money.</summary>
public sealed class TutorialRewardAction : TutorialBasicAction
{
    internal bool isItem;
    internal int itemId;
    internal string itemAmount = "0";
    internal E_MoneyType moneyType;
    internal string moneyValue = "0";

    public override void StartAction()
    {
        base.StartAction();
        if (isItem)
        {
            InventoryController.Instance.AddItem(itemId, int.Parse(itemAmount, CultureInfo.InvariantCulture), false);
        }
        else
        {
            _tutorialUI.ShowRewardBar(moneyType, int.Parse(moneyValue, CultureInfo.InvariantCulture));
        }

        EndAction();
    }
}

/// <summary>A chest is turned up somewhere, and waits. Whoever has opened it has learned the page, whatever happens next: it is there once.</summary>
public sealed class TutorialMakeTreasureBox : TutorialBasicAction
{
    internal TreasureBoxOpenInfo treasureBoxInfo;

    public override void StartAction()
    {
        base.StartAction();
        var spots = TravelAreaController.Instance.GetOpenedTravelPlaceList().SelectMany(static place => place.Object.AllBelow<TreasureFindEventBehavior>(withInactive: false)).ToArray();
        if (spots.Length > 0)
        {
            spots[Chance.Range(0, spots.Length)].ForceMakeMaterialTreasureBox(treasureBoxInfo.materialId, treasureBoxInfo.count);
            Hear(eMESSAGE_CODE.OpenTreasureBox, _ =>
            {
                Forget();
                LocalUserInfo.Instance.ClearTutorial(_thisTutorialId);
            });
        }

        EndAction();
    }

    /// <summary>What is in it.</summary>
    public record struct TreasureBoxOpenInfo(int materialId, int count);
}
