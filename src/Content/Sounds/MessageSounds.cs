using DefsValue;
using Message;

namespace Tindra.Content.Sounds;

/// <summary>News that one hears. Whoever posts them need not know that they have a sound.</summary>
internal sealed class MessageSounds : Component
{
    private static readonly IReadOnlyDictionary<eMESSAGE_CODE, string> News = new Dictionary<eMESSAGE_CODE, string>
    {
        [eMESSAGE_CODE.BaseCampTierUp] = "Reward",
        [eMESSAGE_CODE.TravelerHappinessLevelUp] = "Heart",
        [eMESSAGE_CODE.HeartBoostingStart] = "Rainbow",
        [eMESSAGE_CODE.HeartTouchEffect] = "Heart",
        [eMESSAGE_CODE.OpenTreasureBox] = "Box",
        [eMESSAGE_CODE.UpdateDecoMakingGetReward] = "Made",
        [eMESSAGE_CODE.MailGetReward] = "Reward",
    };

    // Seconds without another level after which a held price has come to its end.
    private const double Pause = 0.5;

    private double _raised;
    private Routine? _melody;

    /// <summary>A restart forgets all subscriptions, so this one stands in the world and comes with it.</summary>
    protected override void OnStarted()
    {
        foreach (var (code, name) in News)
        {
            MessageManager.Instance.AddMessageEvent(code, _ => Play(name));
        }

        foreach (var code in (ReadOnlySpan<eMESSAGE_CODE>)[eMESSAGE_CODE.TravelAreaLevelUpEffect, eMESSAGE_CODE.BaseCampTalentLevelUp, eMESSAGE_CODE.LandMarkLevelUp])
        {
            MessageManager.Instance.AddMessageEvent(code, _ => Raise());
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, static message => Play(NameOf(((MoneyAcquireIconEffect)message).moneyType)));
    }

    /// <summary>A held price raises many levels. Their melody is played once, when the player lets go.</summary>
    private void Raise()
    {
        _raised = Time.Now;
        if (_melody is not { Ended: false })
        {
            _melody = Run(Melody());
        }

        IEnumerable<Wait> Melody()
        {
            yield return Next.While(() => Host.Current.Pointer.Held && Time.Now - _raised < Pause);
            Play("LevelUp");
        }
    }

    private static void Play(string? name)
    {
        if (name is not null)
        {
            SoundManager.Instance?.PlayEvent(Heard.As(name));
        }
    }

    private static string? NameOf(E_MoneyType money) => money switch
    {
        E_MoneyType.Gold => "Gold",
        E_MoneyType.Heart => "Heart",
        E_MoneyType.Ruby => "Ruby",
        E_MoneyType.Ticket => "Letter",
        _ => null,
    };
}
