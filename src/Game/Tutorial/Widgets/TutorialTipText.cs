/*
 * Shows a narration line with a coloured panel and up to two icons. ShowTipText looks up the row,
 * fills the widgets and leaves placing, following and closing to the base class.
 */
namespace Stillwater.Tutorial;

/// <summary>What somebody says while the player learns.</summary>
public sealed class TutorialTipText : TutorialBasicText
{
    internal Image? backPanPanel;
    internal Image frontIcon = null!, backIcon = null!;

    public override void Init()
    {
        base.Init();
        frontIcon.Object.Active = backIcon.Object.Active = false;
    }

    public void ShowTipText(int narrationId, bool is3DUI, TutorialTextAlignment txtAlignment, Vector3 basicPos, SceneObject? target, Vector3 offSet, Color backColor)
    {
        Object.Active = true;
        backPanPanel?.Color = backColor;
        // The row may be null: the key is then null too, and both icons stay hidden.
        var row = CSVDataManager.Instance.GetNarrationData(narrationId);
        (_positionOffset, _basicPos, _textAlignment, _is3DUI) = (offSet, basicPos, txtAlignment, is3DUI);
        guideText.SetChangeLocalText(() => guideText.text = Localization.Instance.GetLocalText(row?.local_key));
        Show(frontIcon, row?.atlas, row?.front_icon);
        Show(backIcon, row?.atlas, row?.back_icon);
        // Comes after the fields above are set, because the base Show reads them.
        Show(target);
    }

    private static void Show(Image icon, string? atlas, string? name)
    {
        // A row that names an icon must also name its atlas.
        icon.Object.Active = !string.IsNullOrEmpty(name);
        if (icon.Object.Active)
        {
            icon.Sprite = ResourceManager.Instance.LoadSpriteFromAtlas(atlas!, name!);
        }
    }
}
