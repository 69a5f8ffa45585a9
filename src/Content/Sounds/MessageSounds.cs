using DefsValue;
using Message;

namespace Tindra.Content.Sounds;

/// <summary>News that one hears. Whoever posts them need not know that they have a sound.</summary>
internal sealed class MessageSounds : Component
{
    private static readonly IReadOnlyDictionary<eMESSAGE_CODE, string> News = new Dictionary<eMESSAGE_CODE, string>
    {
        [eMESSAGE_CODE.TravelAreaLevelUpEffect] = "LevelUp",
        [eMESSAGE_CODE.BaseCampTalentLevelUp] = "LevelUp",
        [eMESSAGE_CODE.LandMarkLevelUp] = "LevelUp",
        [eMESSAGE_CODE.BaseCampTierUp] = "Reward",
        [eMESSAGE_CODE.TravelerHappinessLevelUp] = "Heart",
        [eMESSAGE_CODE.HeartBoostingStart] = "Rainbow",
        [eMESSAGE_CODE.HeartTouchEffect] = "Heart",
        [eMESSAGE_CODE.OpenTreasureBox] = "Box",
        [eMESSAGE_CODE.UpdateDecoMakingGetReward] = "Made",
        [eMESSAGE_CODE.MailGetReward] = "Reward",
    };

    /// <summary>A restart forgets all subscriptions, so this one stands in the world and comes with it.</summary>
    protected override void OnStarted()
    {
        foreach (var (code, name) in News)
        {
            MessageManager.Instance.AddMessageEvent(code, _ => Play(name));
        }

        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, static message => Play(NameOf(((MoneyAcquireIconEffect)message).moneyType)));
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
