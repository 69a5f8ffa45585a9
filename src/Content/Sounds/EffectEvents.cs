using Tindra.Content.Sounds.Effects;
using static Tindra.Content.Sounds.Heard;

namespace Tindra.Content.Sounds;

/// <summary>The sounds that screens and the story play, by name.</summary>
internal static class EffectEvents
{
    [Template(Folder + "Tap")]
    private static SceneObject Tap() => Once(InterfaceSounds.Tap, 0.5f, spread: 0.06f);

    [Template(Folder + "Switch")]
    private static SceneObject Switch() => Once(InterfaceSounds.Switch, 0.5f);

    [Template(Folder + "Open")]
    private static SceneObject Open() => Once(InterfaceSounds.Open, 0.5f, most: 1);

    [Template(Folder + "Close")]
    private static SceneObject Close() => Once(InterfaceSounds.Close, 0.45f, most: 1);

    [Template(Folder + "Refused")]
    private static SceneObject Refused() => Once(InterfaceSounds.Refused, 0.7f);

    [Template(Folder + "Paid")]
    private static SceneObject Paid() => Once(InterfaceSounds.Paid, 0.55f, spread: 0.08f);

    [Template(Folder + "Shutter")]
    private static SceneObject Shutter() => Once(InterfaceSounds.Shutter);

    [Template(Folder + "Words")]
    private static SceneObject Words() => Once(InterfaceSounds.Words, 0.5f, most: 1);

    [Template(Folder + "Gold")]
    private static SceneObject Gold() => Once(GainSounds.Gold, 0.5f, spread: 0.1f);

    [Template(Folder + "Heart")]
    private static SceneObject Heart() => Once(GainSounds.Heart, 0.55f, spread: 0.1f);

    [Template(Folder + "Ruby")]
    private static SceneObject Ruby() => Once(GainSounds.Ruby, 0.6f);

    [Template(Folder + "LevelUp")]
    private static SceneObject LevelUp() => Once(GainSounds.LevelUp, 0.7f, most: 1);

    [Template(Folder + "Reward")]
    private static SceneObject Reward() => Once(GainSounds.Reward, 0.75f, most: 1);

    [Template(Folder + "Box")]
    private static SceneObject Box() => Once(GainSounds.Box, 0.7f);

    [Template(Folder + "Made")]
    private static SceneObject Made() => Once(GainSounds.Made);

    [Template(Folder + "Gift")]
    private static SceneObject Gift() => Once(GainSounds.Gift);

    [Template(Folder + "LampCall")]
    private static SceneObject LampCall() => Moment(StorySounds.LampCall);

    [Template(Folder + "QuestDone")]
    private static SceneObject QuestDone() => Moment(StorySounds.QuestDone, 0.75f);

    [Template(Folder + "Letter")]
    private static SceneObject Letter() => Once(StorySounds.Letter);

    [Template(Folder + "Ticket")]
    private static SceneObject Ticket() => Once(StorySounds.Ticket);

    [Template(Folder + "Clouds")]
    private static SceneObject Clouds() => Once(StorySounds.Clouds, 0.6f, spread: 0.2f, most: 2);

    /// <summary>Something comes out of the ground.</summary>
    [Template(Folder + "Grow")]
    private static SceneObject Grow() => Once(StorySounds.Grow, 0.4f, spread: 0.3f, most: 4);

    /// <summary>Cloth on a pole.</summary>
    [Template(Folder + "Unfold")]
    private static SceneObject Unfold() => Once(ToolSounds.Umbrella, 0.6f, spread: 0.2f);

    [Template(Folder + "Rainbow")]
    private static SceneObject Rainbow() => Once(StorySounds.Rainbow, 0.6f);

    [Template(Folder + "Arrival")]
    private static SceneObject Arrival() => Moment(TravelSounds.Arrival, 0.8f);

    [Template(Folder + "Steam")]
    private static SceneObject Steam() => Once(TravelSounds.Steam, 0.5f, spread: 0.1f);

    [Template(Folder + "Bell")]
    private static SceneObject Bell() => Once(TravelSounds.Bell, 0.6f);

    [Template(Folder + "Whale")]
    private static SceneObject Whale() => Once(TravelSounds.Whale, 0.8f, spread: 0.1f, most: 1);

    [Template(Folder + "Laugh")]
    private static SceneObject Laugh() => Once(TravelSounds.Laugh, 0.6f, spread: 0.1f);
}
