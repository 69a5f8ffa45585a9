using Tindra.Content.Places;

namespace Tindra.Content.Scenes;

/// <summary>When a place opens, the next one is offered in the same frame. So that one is made before, at a quiet moment: its model beside the play, the rest in one frame.</summary>
internal sealed class NextPlace : Component, IGameStartPlay
{
    // Seconds after the player has begun, and after the last place began to open: films take a part of them.
    private const double Begun = 5;
    private const double Opened = 40;

    public void StartPlay()
    {
        Run(Prepare(TravelAreaController.Instance.LastOpenId, Begun));
        MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelOpen, message => Run(Prepare(((Message.TravelOpen)message).id, Opened)));
    }

    protected override void OnStarted() => GamePlayManager.Instance.AddRegistRoutine(this);

    private static IEnumerable<Wait> Prepare(int open, double quiet)
    {
        // One is offered already.
        var next = open + 2;
        Task.Run(() => WorldGround.UpTo(next));
        yield return Next.Seconds(quiet);
        TravelAreaController.Instance.GetTravelPlace(next);
    }
}
