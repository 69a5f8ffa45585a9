using Scene;
using Tindra.Content.Island;
using Tindra.Content.Places;
using Tindra.Content.Sounds;

namespace Tindra.Content.Scenes;

/// <summary>The game's world and everything that runs it.</summary>
internal static class GameRoom
{
    [SceneFunction("Game")]
    private static SceneObject[] Build()
    {
        var play = new GamePlayManager
        {
            bannerController = new BannerController(),
            eventController = new EventController(),
        };
        return
        [
            new("Game", new GameScene { mType = ContentsThemaType.Game }),
            new SceneObject("Play", play, play.bannerController, play.eventController) { Tag = "GameController" },
            new("Pools", new InstancePoolManager()),
            new("Travelers about", Travelers.Moods.Registry()),
            Heavens.Build(),
            new("Skills", new SkillController()),
            new("Factors", new GlobalFactor()),
            new("Graphic", new GraphicManager()),
            Controllers(play),
            Camerawork.Eye(),
            Camerawork.Clouds(),
            Surroundings.All(),
            AirOfCamp.Build(),
            new("News", new MessageSounds()),
            new("Next place", new NextPlace()),
        ];
    }

    /// <summary>
    /// Each controller is made ready after those above it, so the order is a list of needs: balances first; then the bag, before accessories and offers;
    /// the camp, before the island; the places, before their landmarks; the shop, before the travelers whom it lets in; the pieces, before the workshop that tells them its news;
    /// the quests after everybody whose early reports would be counted twice; the camera when the opened places are known.
    /// </summary>
    private static SceneObject Controllers(GamePlayManager play)
    {
        var controllers = new SceneObject("Controllers");
        Add(play.moneyDataController = new MoneyDataController());
        Add(play.inventoryController = new InventoryController());
        Add(play.baseCampController = new BaseCampController());
        Add(play.travelAreaController = new TravelAreaController());
        Add(play.landmarkController = new LandmarkController());
        Add(new ShopManager());
        Add(play.travelerController = new TravelerController());
        controllers.Add(IslandScene.Build().Object);
        Add(play.decoMakingDataController = new DecoMakingDataController());
        Add(play.travelerInviteController = new TravelerInviteController());
        Add(new EnvironmentObjectController());
        Add(play.photoMissionController = new PhotoMissionController());
        Add(play.cutSceneController = new CutSceneController());
        Add(new MailDataController());
        Add(new AttendanceController());
        Add(play.questController = new QuestController());
        controllers.Add(Camerawork.Manager());
        return controllers;

        void Add(Component controller) => controllers.Add(new SceneObject(controller.GetType().Name, controller));
    }
}
