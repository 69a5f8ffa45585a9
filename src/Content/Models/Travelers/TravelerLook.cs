namespace Tindra.Content.Models;

public enum Ears { Pointed, Long, Round, Folded, Fluffy, Sideways, Tiny, Tufted, Big, Bat, None }

public enum Tail { Bushy, Puff, Thin, Ringed, Curled, Short, Flat, Thick, None }

public enum Marks { None, FoxCheeks, Mask, BrightFace, Patch, Tabby, BrightMuzzle, Stripe }

public enum Horns { None, Antlers, Shovels, Goat }

/// <summary>Where a thing is worn. The frame of each socket follows the body, so one model fits every traveler.</summary>
public enum Socket { Head, Eyes, Neck, Back, RightHand, LeftHand }

/// <summary>How ears, horns and wool get on with what is worn on the head: they stay as they are, stand beside the crown, or make room.</summary>
public enum HatFit { Open, Brim, Closed }

/// <summary>A thing to wear, modeled around its socket's origin, +z ahead.</summary>
public sealed record Worn(Socket Socket, Action<MeshBuilder> Build)
{
    public HatFit Fit { get; init; }
}

public enum Outfit { None, Sweater, Poncho, Overalls, Raincoat, Apron, Smock, Vest, Coat, Cape }

/// <summary>Everything that makes one traveler different from the next.</summary>
public sealed record TravelerLook(string Name, Hue Fur, Hue Belly, Hue Accent)
{
    public Ears Ears { get; init; }

    public Tail Tail { get; init; }

    public Marks Marks { get; init; }

    public Horns Horns { get; init; }

    /// <summary>0 is a flat face (cat), 1 a long one (fox, otter), up to 1.6 (moose).</summary>
    public float Muzzle { get; init; } = 0.5f;

    /// <summary>Width of head and body: 0.9 slim to 1.12 chubby.</summary>
    public float Plump { get; init; } = 1;

    /// <summary>Cheeks that keep something: 1 for a hamster.</summary>
    public float Cheeks { get; init; }

    /// <summary>Size of the whole body.</summary>
    public float Tall { get; init; } = 1;

    public bool Wool { get; init; }

    public Outfit Outfit { get; init; }

    public Hue Cloth { get; init; } = 0xFFFFFF;

    public Hue Trim { get; init; } = 0xFFF3DC;

    /// <summary>Parts of the body's own that never come off.</summary>
    public Worn[] Own { get; init; } = [];

    /// <summary>For a body whose hat hangs on its socket: ears are where that hat leaves room for them.</summary>
    public HatFit Hat { get; init; }

    /// <summary>What the traveler arrives in: names of <see cref="Wardrobe"/>.</summary>
    public string[] Wears { get; init; } = [];
}
