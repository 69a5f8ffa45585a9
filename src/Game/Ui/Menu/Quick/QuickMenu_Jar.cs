using Brambleworks;

/// <summary>Beside the shortcut to the jar: what lies in it, so that nobody who comes back passes it by.</summary>
public class QuickMenu_Jar : Component
{
    internal Label _tfGold = null!, _tfHeart = null!;

    protected override void OnEnabled()
    {
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelUpdateTotalProductGold, _OnProduction);
        MoneyDataController.Instance.offlineReward?.onChangeState += _OnLook;
        Write();
    }

    protected override void OnDisabled()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelUpdateTotalProductGold, _OnProduction);
        }

        if (MoneyDataController.CheckInstance)
        {
            MoneyDataController.Instance.offlineReward?.onChangeState -= _OnLook;
        }
    }

    private void _OnProduction(IMessage message) => Write();

    /// <summary>Somebody may have been away again.</summary>
    private void _OnLook(MoneyTimeReward.E_RewardState state) => Write();

    private void Write()
    {
        if (MoneyDataController.Instance.offlineReward is { } jar)
        {
            var (gold, hearts) = jar.GetValueNow();
            (_tfGold.Text, _tfHeart.Text) = (NumericalFormatter.Format(gold), NumericalFormatter.Format(hearts));
        }
    }
}
