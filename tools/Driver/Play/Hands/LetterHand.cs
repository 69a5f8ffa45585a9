/*
 * Visits the first traveler with a letter alarm, opens their page and tries each letter button on
 * it, keeping every letter that opens.
 */
namespace Tindra.Driver;

/// <summary>Reads the letters that wait.</summary>
public sealed class LetterHand : Hand
{
    public override string Feature => "letters";

    protected override double Rest => 15;

    protected override bool IsWanted => TravelerController.Instance.travelerDic.Values.Any(TravelerController.Instance.IsTravelerLetterAlarm);

    protected override bool Use()
    {
        // First throws when nobody matches, so this relies on IsWanted having held just before.
        if (!Visit(TravelerController.Instance.travelerDic.Values.First(TravelerController.Instance.IsTravelerLetterAlarm).actorId) || !Tap("Page", 1.2))
        {
            return false;
        }

        var isRead = false;
        foreach (var letter in Screens.GetUI<TravelerDetailUI>(E_UIType.TravelerDetailUI)!.letterButtons)
        {
            // A tap alone does not count as reading; the letter window must have come up.
            if (letter.Object.IsLive && Tap(letter.Object, 2) && Screens.IsActivated(E_UIType.LetterUI))
            {
                isRead = true;
                Tap("Keep the letter", 1.2);
            }
        }

        return isRead;
    }
}
