/*
 * Builds gallery scenes of the big whale, one for each skin, and one of the small whale, all set
 * into the world of PlaceViews. Visit dresses the prefab and gives it the size that Longest works
 * out from the game's tables. Eye takes the home camera and moves it to the whale's view.
 */
using Tindra.Content.Scenes;

namespace Tindra.Content.Gallery;

/// <summary>A visit of the whale, as long as it can become, in each of its skins; and its calf.</summary>
internal static class WhaleViews
{
    /// <summary>
    /// The whale needs at least this many materials and extras, as both are indexed by skin.
    /// </summary>
    private const int Skins = 5;

    private const int Bell = 2;

    [Templates("gallery/")]
    private static IEnumerable<(string, Func<SceneObject>)> All() =>
    [
        .. Enumerable.Range(0, Skins).Select<int, (string, Func<SceneObject>)>(static skin => ($"whale {skin}", () => PlaceViews.World().Add(Eye(), Visit(skin)))),
        ("calf", static () => PlaceViews.World().Add(SampleWorld.HomeCamera(), Calf())),
    ];

    /// <summary>From where the game shows it.</summary>
    private static SceneObject Eye()
    {
        var view = Camerawork.WhaleView;
        var eye = SampleWorld.HomeCamera();
        (eye.LocalPosition, eye.Get<Camera>()!.FieldOfView) = (view.pos, view.fov);
        return eye;
    }

    public static SceneObject Visit(int skin)
    {
        var visit = Assets.Build("Prefabs/EnvironmentObject/Whale_Big")!;
        var whale = visit.GetBelow<WhaleObject>()!;
        whale.BringsGold = true;
        whale.Object.LocalScale = new Vector3(Longest(whale));
        foreach (var model in whale._whaleRenderer)
        {
            model.Material = whale._materials[skin];
        }

        // Goes through all extras, not just the chosen one, so that those of other skins are
        // switched off.
        for (var i = 0; i < Skins; i++)
        {
            DefsFunc.SetObjectActive(whale._extras[i], i == skin);
        }

        // Comes last, so that size, material and extras are set before the whale is switched on.
        whale.Object.Active = true;
        return visit;
    }

    /// <summary>With all levels of its bell.</summary>
    private static float Longest(WhaleObject whale)
    {
        // The smallest size plus one step for each level in the skill group of landmark Bell. The
        // number of rows counts, not what they hold.
        var tables = new CSVDataManager();
        var levels = tables.GetSkillLevelDataList(tables.GetLandmarkData(Bell)!.skill_group_id).Length;
        return whale._minSize + levels * tables.constantData.gold_box_resource_scale_by_talent_level;
    }

    private static SceneObject Calf()
    {
        var calf = Assets.Build("Prefabs/EnvironmentObject/Whale_Cloud")!;
        var start = calf.Get<WhaleMiniObject>()!;
        (calf.LocalPosition, calf.LocalEuler) = (start.startPosition, start.startAngle);
        return calf;
    }
}
