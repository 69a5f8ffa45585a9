using DataObject;
using Tindra.Content.Models;
using Tindra.Content.Places;
using Tindra.Content.Travelers;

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
            var guests = LocalUserInfo.Instance.Traveler.Travelers.Where(static saved => Cast.All.ContainsKey(saved.id)).Select(static saved => (saved.id, Worn(saved))).ToArray();
            var open = LocalUserInfo.Instance.Travel.TravelAreaList.Count(static area => area.isOpen);
            // With the place that is offered next.
            Task.Run(() => WorldGround.UpTo(open + 1));
            Task.Run(() => Parallel.ForEach(guests, static guest => WornClothes.Prepare(guest.id, guest.Item2)));
        }
    }

    /// <summary>In the order in which the body asks for them.</summary>
    private static string[] Worn(LocalTravelerData guest) =>
        [.. WornClothes.SeenFromFar.Select(guest.GetAccId).Select(static id => CSVDataManager.Instance.GetAccessoryData(id)?.prefab).OfType<string>()];
}
