namespace Tindra.Content.Sounds.Places;

/// <summary>A place as one hears it with closed eyes: what is always there, the day, and the night.</summary>
internal sealed record PlaceSounds(SoundClip Always, SoundClip Day, SoundClip Night);
