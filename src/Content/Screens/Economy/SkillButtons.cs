namespace Tindra.Content.Screens.Economy;

/// <summary>Buttons over landmarks and special guests who have something to give. For the main screen, below its own buttons.</summary>
internal static class SkillButtons
{
    /// <param name="others">What else floats over the camp: buttons keep away from it.</param>
    public static SkillStatusUI Build(params Image[] others)
    {
        var layer = new SkillStatusUI { _fixed = others, _graphicContainer = Middle(), _originActiveSlot = Maker.Of(Button) };
        return Element(layer, layer._graphicContainer).Named("Skills in the world").Filling().Apart();
    }

    private static SkillStatusUI_ActiveSlot Button()
    {
        // Above the hat of a guest, and above the roof of a landmark.
        var button = new SkillStatusUI_ActiveSlot { _imgIcon = Icon((Sprite?)null, 52), _positionOffset = new Vector3(0, 4, 0), _landmarkOffset = new Vector3(0, 6.9f, 0) };
        var body = button._paper = Element(new Image { Sprite = new CardPaper(Theme.Paper, 36) }, button._imgIcon).Sized(72, 72).Untouched().Bobs(7);
        return Element(button, body).Named("Skill").Sized(88, 88).With(new TouchArea(), new Group(), new ButtonEX(button.OnClickUseSkill), new UIButtonScale { scaleTarget = body.Object });
    }
}
