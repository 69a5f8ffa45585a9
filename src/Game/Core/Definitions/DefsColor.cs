/// <summary>Backgrounds of the quick menu's buttons, and tints of what floats up when something is gained.</summary>
public static class DefsColor
{
    /// <summary>
    /// Bytes run from 0 to 255 per channel. These are readonly fields, not constants, because a
    /// Color is built at run time, so they can't serve as case labels or default arguments.
    /// </summary>
    public static readonly Color QUICK_BUTTON_BG_OFFILNE = Color.Bytes(116, 177, 201);
    public static readonly Color QUICK_BUTTON_BG_GIFT_GOLD = Color.Bytes(204, 174, 144);
    /// <summary>
    /// Equal to the offline and photo mission backgrounds but set separately; changing one leaves
    /// the others.
    /// </summary>
    public static readonly Color QUICK_BUTTON_BG_GIFT_HEART = Color.Bytes(116, 177, 201);
    public static readonly Color QUICK_BUTTON_BG_HEARTBOOSTING_ADS = Color.Bytes(214, 148, 150);
    public static readonly Color QUICK_BUTTON_BG_PHOTO_MISSION = Color.Bytes(116, 177, 201);
    public static readonly Color QUICK_BUTTON_BG_LANDMARK_SKILL = Color.White;
    public static readonly Color QUICK_BUTTON_BG_BASECAMP_LEVELUP = Color.White;
    public static readonly Color QUICK_BUTTON_BG_TALENT_LEVELUP = Color.White;
    public static readonly Color NORMAL_HEART_EFFECT_COLOR = Color.White;
    /// <summary>
    /// Red at 251 against 71 for green and blue, so it stands out from the white of the normal
    /// heart.
    /// </summary>
    public static readonly Color BIG_HEART_EFFECT_COLOR = Color.Bytes(251, 71, 71);
    public static readonly Color TRAVEL_AREA_ACQUIRE_COLOR = Color.White;
}
