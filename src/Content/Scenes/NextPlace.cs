using Tindra.Content.Places;

namespace Tindra.Content.Scenes;

/// <summary>When a place opens, the next one is offered in the same frame. So its model is built beside the play before.</summary>
internal sealed class NextPlace : Component, IGameStartPlay
{
    public void StartPlay()
    {
        Prepare(TravelAreaController.Instance.LastOpenId);
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelOpen, static message => Prepare(((Message.TravelOpen)message).id));
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    private static void Prepare(int open) => Task.Run(() => WorldGround.UpTo(open + 2));
}
