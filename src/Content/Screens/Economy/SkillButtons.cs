namespace Tindra.Content.Screens.Economy;

/// <summary>Buttons over landmarks and special guests who have something to give. For the main screen, below its own buttons.</summary>
internal static class SkillButtons
{
    private const float FireSize = 100;

    /// <param name="fire">In the world: it stays in view.</param>
    /// <param name="others">What else floats over the camp: buttons keep away from it.</param>
    public static SkillStatusUI Build(Vector3 fire, params Image[] others)
    {
        var layer = new SkillStatusUI { _fixed = others, _fire = new WorldPositionFollow(), _graphicContainer = Middle(), _originActiveSlot = Maker.Of(Button) };
        layer._fire.SetTargetPosition(fire);
        return Element(layer, Element(layer._fire).Named("Fire").Sized(FireSize, FireSize), layer._graphicContainer).Named("Skills in the world").Filling().Apart();
    }

    private static SkillStatusUI_ActiveSlot Button()
    {
        // Above the hat of a guest, and above the roof of a landmark.
        var button = new SkillStatusUI_ActiveSlot { _imgIcon = Icon((Sprite?)null, 52), _positionOffset = new Vector3(0, 4, 0), _landmarkOffset = new Vector3(0, 6.9f, 0), _reach = 60 };
        var body = button._paper = Element(new Image { Sprite = new CardPaper(Theme.Paper, 36) }, button._imgIcon).Sized(72, 72).Untouched().Bobs(7);
        return Element(button, body).Named("Skill").Sized(88, 88).With(new TouchArea(), new Group(), new ButtonEX(button.OnClickUseSkill), new HudPaper { Floats = true }, new UIButtonScale { scaleTarget = body.Object });
    }
}
