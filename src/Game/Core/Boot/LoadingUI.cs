/*
 * Tints the background of a waiting veil as it opens, with the colour its caller passes or else
 * the basic one.
 */
using UI;

/// <summary>A veil over everything while the game waits for an answer.</summary>
public class LoadingUI : UIBase
{
    internal Image bgImg = null!;
    internal Color basicBgColor = new(0.85882354f, 0.85882354f, 0.85882354f, 0.9019608f);

    public override void Init() { }

    public override void Remove() { }

    public override void OnOpenStart(UIParam? data)
    {
        base.OnOpenStart(data);
        if (data is UIParamLoading loading)
        {
            bgImg.Color = loading.loadingBgColor;
        }
        else if (data is null)
        {
            // Undoes a tint from an earlier opening; data of another type leaves the colour
            // unchanged.
            bgImg.Color = basicBgColor;
        }
    }
}
