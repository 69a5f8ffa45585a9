/*
 * Pairs each name with a factory that wraps one clip in a playable event; no AudioEvent is made
 * until a factory is called. Once puts the clip in the SFX group and caps how many play together,
 * while Moment puts it in DuckBGM with priority 32 and sets no cap. The scene object is named
 * after the clip, not after the entry: "Unfold" yields one called tool/umbrella. Folder, handed to
 * the Templates attribute, is also the prefix that Heard.As and Heard.Own put before a name, so a
 * renamed entry needs its callers changed too.
 */
using Tindra.Content.Sounds.Effects;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>The sounds that screens and the story play, by name.</summary>
internal static class EffectEvents
{
    /// <summary>
    /// A Once entry that gives no most keeps the cap of 3. A spread also lowers the starting pitch
    /// by half of itself: 0.2 for Clouds gives pitch 0.9 with a random range of 0.2. Whale and
    /// WhaleComes use the same clip, first as an effect capped at 1, then as a moment at volume 1,
    /// so a change to that clip reaches both.
    /// </summary>
    [Templates(Folder)]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        ("Tap", static () => Once(InterfaceSounds.Tap, 0.5f, spread: 0.06f)),
        ("Switch", static () => Once(InterfaceSounds.Switch, 0.5f)),
        ("Open", static () => Once(InterfaceSounds.Open, 0.5f, most: 1)),
        ("Close", static () => Once(InterfaceSounds.Close, 0.45f, most: 1)),
        ("SetDown", static () => Once(InterfaceSounds.SetDown, 0.7f, spread: 0.1f)),
        ("Refused", static () => Once(InterfaceSounds.Refused, 0.7f)),
        ("Paid", static () => Once(InterfaceSounds.Paid, 0.55f, spread: 0.08f)),
        ("Shutter", static () => Once(InterfaceSounds.Shutter)),
        ("Words", static () => Once(InterfaceSounds.Words, 0.5f, most: 1)),
        ("Gold", static () => Once(GainSounds.Gold, 0.5f, spread: 0.1f)),
        ("Heart", static () => Once(GainSounds.Heart, 0.55f, spread: 0.1f)),
        ("Ruby", static () => Once(GainSounds.Ruby, 0.6f)),
        ("LevelUp", static () => Once(GainSounds.LevelUp, 0.7f, most: 1)),
        ("Raise", static () => Once(GainSounds.Raise, 0.2f)),
        ("Reward", static () => Once(GainSounds.Reward, 0.75f, most: 1)),
        ("Box", static () => Once(GainSounds.Box, 0.7f)),
        ("Made", static () => Once(GainSounds.Made)),
        ("Gift", static () => Once(GainSounds.Gift)),
        ("Give", static () => Once(GainSounds.Give, 0.55f, most: 4)),
        ("LampCall", static () => Moment(StorySounds.LampCall)),
        ("QuestDone", static () => Moment(StorySounds.QuestDone, 0.75f)),
        ("Letter", static () => Once(StorySounds.Letter)),
        ("Ticket", static () => Once(StorySounds.Ticket)),
        ("Clouds", static () => Once(StorySounds.Clouds, 0.6f, spread: 0.2f, most: 2)),
        // Something comes out of the ground.
        ("Grow", static () => Once(StorySounds.Grow, 0.4f, spread: 0.3f, most: 4)),
        // Cloth on a pole.
        ("Unfold", static () => Once(ToolSounds.Umbrella, 0.6f, spread: 0.2f)),
        ("Rainbow", static () => Once(StorySounds.Rainbow, 0.6f)),
        ("Arrival", static () => Moment(TravelSounds.Arrival, 0.8f)),
        ("Steam", static () => Once(TravelSounds.Steam, 0.5f, spread: 0.1f)),
        ("Bell", static () => Once(TravelSounds.Bell, 0.6f)),
        ("Whale", static () => Once(TravelSounds.Whale, 0.8f, spread: 0.1f, most: 1)),
        ("Sewing", static () => Once(VisitSounds.Sewing, 0.6f, spread: 0.1f)),
        ("Gulp", static () => Once(VisitSounds.Gulp, 0.7f, spread: 0.06f)),
        ("Murmur", static () => Once(VisitSounds.Murmur, 0.7f, spread: 0.06f)),
        ("Card", static () => Once(VisitSounds.Card, 0.45f, spread: 0.12f)),
        ("WhaleComes", static () => Moment(TravelSounds.Whale, 1)),
        ("GoldRain", static () => Once(GainSounds.GoldRain, 0.6f, most: 1)),
        ("Laugh", static () => Once(TravelSounds.Laugh, 0.6f, spread: 0.1f)),
    ];
}
