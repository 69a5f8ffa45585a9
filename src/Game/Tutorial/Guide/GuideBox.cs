/// <summary>One help page: a picture, a sentence, and a few lines with icons.</summary>
public class GuideBox : Component
{
    internal Label titleTxt = null!;
    internal Image guideImg = null!;
    internal Label descTxt = null!;

    /// <summary>A line to copy.</summary>
    internal GuideInfoBar originInfoBar = null!;
    internal SceneObject infoBarParentTr = null!;

    /// <summary>Tells that the lines go on below the edge.</summary>
    internal SceneObject guideInfoScreenFence = null!;

    /// <summary>Fades pages that are not in the middle.</summary>
    internal Group canvasGroup = null!;

    /// <summary>Its place in a row of pages, from the left.</summary>
    internal int posIdx;

    private readonly List<GuideInfoBar> _lines = [];

    public Rect rectTransform => Object.Rect!;

    public void Init(GuidePopUpData data, GuidePopUpInfoData[] infos, float height, bool fenceOnOff)
    {
        var (texts, pictures) = (Localization.Instance, ResourceManager.Instance);
        titleTxt.Text = texts.GetLocalText(data.local_title);
        guideImg.Sprite = pictures.LoadAsset<Sprite>(data.guide_img_path, data.guide_img);
        descTxt.Text = texts.GetLocalText(data.local_desc);
        for (var i = 0; i < Math.Max(infos.Length, _lines.Count); i++)
        {
            if (i == _lines.Count)
            {
                _lines.Add(originInfoBar.Copy(infoBarParentTr));
            }

            _lines[i].Object.Active = i < infos.Length;
            if (i < infos.Length)
            {
                _lines[i].Init(pictures.LoadSpriteFromAtlas(infos[i].atlas, infos[i].icon), texts.GetLocalText(infos[i].local_desc));
            }
        }

        rectTransform.SizeDelta = rectTransform.SizeDelta with { Y = height };
        guideInfoScreenFence.Active = fenceOnOff;
    }
}
