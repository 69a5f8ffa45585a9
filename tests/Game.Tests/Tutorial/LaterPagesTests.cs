namespace Tindra.Tests;

/// <summary>The pages after the first chapter.</summary>
public sealed class LaterPagesTests
{
    /// <summary>Has done all quests without learning anything: every page is due, one after the other.</summary>
    private static readonly Player _late = Player.WithIsland with { Pages = ConstantValue.TUTORIAL_BASECAMP_ID, Guests = 3, Happiness = 0, Things = 0, Recipes = 0, Gold = "0", Ruby = 0 };

    [Fact]
    public void Each_page_waits_for_its_quest()
    {
        Assert.Equal(-1, Due(3, ConstantValue.TUTORIAL_BASECAMP_ID));
        Assert.Equal(11, Due(4, ConstantValue.TUTORIAL_BASECAMP_ID));
        Assert.Equal(-1, Due(8, 11));
        Assert.Equal(12, Due(9, 11));
        Assert.Equal(13, Due(17, 12));

        static int Due(int quest, int pages)
        {
            using var game = new TestGame(Player.AfterFirstChapter with { Places = 6, Quest = quest, Pages = pages }).Play();
            game.Wait(3);
            return UIManager.Instance.tutorialUI?.GetCurrrentTutorialId() ?? -1;
        }
    }

    [Fact]
    public void All_of_them_are_played_in_a_row_by_taps_alone()
    {
        using var game = new TestGame(_late).Play();
        game.Follow(static () => Learner.IsLearned(ConstantValue.TUTORIAL_DECO_END), 400);
        game.Wait(3);
        int[] talents = Assets.Exists("prefabs/ui/menu/page/Talent") ? [16] : [];
        Assert.All([11, 12, 13, 14, 15, .. talents, 19, 20, 21, 22, 23, 24], static page => Assert.True(Learner.IsLearned(page), $"{page}"));
        Assert.False(UIManager.Instance.IsTutorialOn);
        Assert.Equal(GamePlayMode.Normal, GamePlayManager.Instance.PlayMode);
        Assert.DoesNotContain(game.Troubles, static line => !line.Contains("announcements"));
    }

    [Theory]
    [MemberData(nameof(Disturbance.All), MemberType = typeof(Disturbance))]
    public void Nobody_gets_stuck(string disturbance) => Disturbance.Learn(_late, disturbance, ConstantValue.TUTORIAL_DECO_END);
}
