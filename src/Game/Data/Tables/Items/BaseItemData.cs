/// <summary>What all item rows share, so that any item can be shown the same way.</summary>
public class BaseItemData
{
    public int id;
    public string local_name = "";
    public string icon_path = "", icon_name = "";

    /// <summary>Weight in box draws. 0 keeps the item out of boxes.</summary>
    public float boxdrop_rate;

    /// <summary>Place on the drop-rate line of things that the daily sale offers, filled by the table store.</summary>
    public float boxdrop_rate_min, boxdrop_rate_max;

    /// <summary>1: given by limited events.</summary>
    public int event_check;

    public virtual string GetLocalName() => Localization.Instance.GetLocalText(local_name);

    public virtual Sprite? GetIcon() => ResourceManager.Instance.LoadSpriteFromAtlas(GetIconPath(), GetIconName());

    public virtual string GetIconPath() => icon_path;

    public virtual string GetIconName() => icon_name;
}
