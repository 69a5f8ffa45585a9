using Brambleworks.Actor;

/// <summary>What a traveler says.</summary>
public sealed class DialogueInfo
{
    public required BaseActor target;
    public string message = "";
    public Action? endAction;

    /// <summary>Seconds that the bubble stays.</summary>
    public float waitTime;

    public DialogueSlot_Graphic? graphicSlot;
    public DialogueSlot_Text? textSlot;
}
