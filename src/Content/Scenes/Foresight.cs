using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Scenes;

/// <summary>The boot has its fixed waits: time enough to build beside it what the world will ask for in its first frame.</summary>
internal sealed class Foresight : Component
{
    protected override void OnStarted() => Task.Run(static () => WorldGround.UpTo(1));

    protected override void OnUpdate()
    {
        if (LocalUserInfo.Instance.IsLoaded)
        {
            Enabled = false;
            var looks = LocalUserInfo.Instance.Traveler.Travelers.Where(static saved => Cast.All.ContainsKey(saved.id)).Select(static saved => Cast.All[saved.id]).ToArray();
            var open = LocalUserInfo.Instance.Travel.TravelAreaList.Count(static area => area.isOpen);
            // With the place that is offered next.
            Task.Run(() => WorldGround.UpTo(open + 1));
            Task.Run(() => Parallel.ForEach(looks, TravelerModels.Prepare));
        }
    }
}
