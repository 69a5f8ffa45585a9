/// <summary>Chooses the quality of the picture and applies it when it is confirmed.</summary>
public class OptionGraphicInfoUI : Component
{
    /// <summary>By quality; the chosen one cannot be pressed.</summary>
    internal Button[] optionButton = [];

    private QualityType _setupType = QualityType.None;

    public void InfoInit() => OnClickBtnOption(GraphicManager.Instance.QualityType);

    public void OnClickBtnOption(QualityType type)
    {
        _setupType = type;
        for (var i = 0; i < optionButton.Length; i++)
        {
            optionButton[i].Interactable = i != (int)type;
        }
    }

    public void OnClickBtnSave()
    {
        GraphicManager.Instance.QualityChanage(_setupType);
        Object.Active = false;
    }

    public void OnClickBtnCancel() => Object.Active = false;
}
