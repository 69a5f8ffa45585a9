/*
 * Builds the popup that presents a guest: a model to turn, name, description and skill, each tied
 * to a field of EventPreviewPopupUI so that the screen can fill it.
 */
using UI;

namespace Tindra.Content.Screens.Visits;

/// <summary>"Who is it?" The guest turns under the pointer.</summary>
internal static class Preview
{
    [Template("prefabs/ui/event/EventPreviewPopupUI")]
    private static SceneObject Build()
    {
        var screen = new EventPreviewPopupUI { uiOpenType = UIOpenType.Popup, uIDepthType = UIDepthType.Middle, modelView = new TravelerModelView(), nameTxt = Title(), descTxt = Body(), vipSkillText = Label() };
        screen.vipSkillText.Wraps = true;
        var view = Element(new TouchArea(), ModelWindow(screen.modelView, 540, 300));
        var skill = Column(8, screen.vipSkillText);
        // Holds the column, not just the label, so the skill section can be switched as one.
        screen.vipSkillObj = skill.Object;
        var card = OfferCard(view, screen.nameTxt, screen.descTxt, skill, null, PlainButton("local_common_confirm", screen.Close).Sized(300, 80), Space(0, 1).Hidden());
        return Screen(screen, Veil().Fades(), card.Pops());
    }
}
