/// <summary>The end of a result: the player takes what it brought.</summary>
public partial class CommonResultUI
{
    public void OnClickBtnConfirm(bool isBackKey)
    {
        // BackKey passes true and then goes on to base.BackKey, so Close is called here for the
        // button alone.
        if (!isBackKey)
        {
            Close();
        }

        CameraManager.Instance.targetViewController.StopTargetView();
        var screens = UIManager.Instance;
        // In the first chapter the shown money is just brought up to date; the way home, the
        // flying icons and the menu are left out.
        if (Tutor.IsFirstChapterOn)
        {
            MoneyDataController.Instance.ForceUpdateRealMoney();
            return;
        }

        screens.ShowUI(E_UIType.MenuUI);
        screens.ShowHome();
        if (_commonResultData is { } result)
        {
            foreach (var reward in result.rewardList)
            {
                Take(result.targetType, reward);
            }
        }

        screens.ClosePowerUp();
        screens.menuUI?.ReopenMainMenu();
    }

    /// <summary>Everything was paid before; here only the icons of money fly. Things would be paid a second time.</summary>
    private static void Take(TargetViewTargetType from, RewardInfo reward)
    {
        // Rubies are logged with their source, and only for the three kinds that have a name
        // below: from a Traveler it is InviteTraveler.
        if (reward.RewardType == E_RewardType.Ruby && ParameterName(from) is { } name)
        {
            LogManager.OnAnalyticsLogEvent("Ruby_Get", name, reward.RewardCount);
        }

        // Free is the answer for a reward that is not money, and such a reward is passed over.
        if (DefsFunc.GetRewardToMoneyType(reward.RewardType) != E_MoneyType.Free)
        {
            DefsFunc.GetReward(reward, false);
        }
    }

    private static string? ParameterName(TargetViewTargetType from) => from switch
    {
        TargetViewTargetType.Traveler => "InviteTraveler",
        TargetViewTargetType.Travel => "CreateTravelArea",
        TargetViewTargetType.LandMark => "CreateLandmark",
        _ => null,
    };
}
