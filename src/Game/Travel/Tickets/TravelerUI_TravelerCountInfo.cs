/// <summary>How many travelers are here and how many there is room for. It belongs to the top bar and shows with the windows about travelers.</summary>
public partial class TravelerUI_TravelerCountInfo : Component
{
    internal Label normalTravelerCntTxt = null!, vipTravelerCntTxt = null!;

    private TweenPart[] _showAnis = [], _hideAnis = [];
    private Sequence? _hiding;

    public void DoShowInfo()
    {
        _hiding?.Kill();
        Object.Active = true;
        var travelers = TravelerController.Instance;
        // Here the first traveler counts: it needs a cup, too.
        normalTravelerCntTxt.Text = $"{travelers.NormalTravelerCount + 1}/{travelers.NormalTravelerInviteMaxCount + 1}";
        vipTravelerCntTxt.Text = $"{travelers.VipTravelerCount}/{CSVDataManager.Instance.VipTravelerDataCount}";
        _showAnis.Restart();
    }

    public void DoHideInfo()
    {
        if (!Object.Active)
        {
            return;
        }

        _hideAnis.Restart();
        _hiding = this.Sequence().Interval(_hideAnis.Length()).Call(() => Object.Active = false);
    }

    protected override void OnCreated()
    {
        (_showAnis, _hideAnis) = (Object.FindTweens("ShowTravelerInfo"), Object.FindTweens("HideTravelerInfo"));
        Object.Active = false;
    }
}
