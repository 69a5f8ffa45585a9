/*
 * Keeps the maker at his bench while the craft page is open, and lets him go when it is closed.
 * Three visits, each after 23 seconds of his round, catch him at different moments, so the result
 * does not hang on what he did before.
 */
using UI;
using Tindra.Content.Places;
using Tindra.Content.Travelers;

namespace Tindra.Tests;

public sealed class MakersBenchTests
{
    /// <summary>Whatever he was doing, and wherever.</summary>
    [Fact]
    public void The_maker_stays_at_his_bench_for_as_long_as_it_is_looked_at()
    {
        using var game = new TestGame(Player.WithIsland with { Also = static save => save.SaveLocalTravelerData(SpecialGuests.Tibor, CSVDataManager.Instance.GetTravelerData(SpecialGuests.Tibor)!) }).Play();
        var maker = TravelerController.Instance.GetActor(SpecialGuests.Tibor)!;
        game.Frame = 0.1;
        for (var visit = 0; visit < 3; visit++)
        {
            game.Wait(23);
            UIManager.Instance.Show(E_UIType.CraftUI, new UIParamCraftData(maker, true, null));
            game.Wait(2);
            var (place, page) = (maker.Object.Position, UIManager.Instance.GetUI<CraftUI>(E_UIType.CraftUI)!);
            page.ShowCompleteCraftPop(CraftType.Type_Accessory_Target, CSVDataManager.Instance.GetAccessoryData(21001));
            Assert.Equal(UpperBodyAction.Giving, maker.CurUpperAction);
            // After 80 seconds the giving is long over, and he must be cleaning on the same spot
            // instead of walking on.
            game.Wait(80);
            Assert.Equal(UpperBodyAction.Cleaning, maker.CurUpperAction);
            Assert.InRange(Vector3.Distance(place, maker.Object.Position), 0, 0.05f);
            var bench = game.Host.Stage.Find<MakersBench>()!.Object.FindBelow("Workbench")!;
            // The bench has to stand in front of him, at the distance Ahead along the way he
            // faces.
            Assert.InRange(Vector3.Distance(bench.Position, maker.Object.Position + maker.Object.Forward * MakersBench.Ahead), 0, 0.1f);
            // Close is called twice, a second apart, and only after both is he expected to leave.
            page.Close();
            game.Wait(1);
            page.Close();
            game.Until(() => Vector3.Distance(place, maker.Object.Position) > 1, "the next stop of the round", seconds: 100);
        }
    }
}
