/*
 * Makes the objects through which the Game scene is seen: the camera manager, the main camera with
 * its three ways of moving, the effects, and the clouds. Every place has a cloud blanket, and
 * Layouts tells for each stage of progress whether it covers its place or has slid off. Manager
 * and Clouds both count the places from 1 upwards, so their lists have the same order.
 */
using Tindra.Content.Models;
using Tindra.Content.Places;

namespace Tindra.Content.Scenes;

/// <summary>The eye of the Game scene, who moves it, and the clouds that hide what is not open.</summary>
internal static class Camerawork
{
    /// <summary>It slides off to the front, and lies below the place that it has uncovered.</summary>
    public static readonly BasicCloudInfo SlidOff = new(new Vector3(0, -15, -5), default, new Vector3(1.2f, 0.35f, 1));

    /// <summary>Wide enough for the whale to hang over the camp, and below the counters.</summary>
    public static readonly CamPreviewInfo WhaleView = new(new Vector3(0, 34, -51), PlaceCameras.Down, 39);

    /// <summary>
    /// Each part is both handed to the manager and attached to the same object, so the manager
    /// refers to the very instances that live in the scene.
    /// </summary>
    public static SceneObject Manager()
    {
        // These three are needed twice below, as fields of the manager and as components, and so
        // are created first.
        var (outline, blur, bokeh) = (new Blit(), new Blur(), new CustomBokeh());
        var manager = new CameraManager
        {
            cameraMoveController = new CameraMoveController { whalePos = WhaleView.pos, whaleFov = WhaleView.fov },
            targetViewController = new TargetViewController(),
            outlineFeature = outline,
            blurFeature = blur,
            bokehFeature = bokeh,
            cloudInfoDictionary = [.. Enumerable.Range(1, PlaceMap.Count).Select(Layouts)],
        };
        return new SceneObject(nameof(CameraManager), manager, manager.cameraMoveController, manager.targetViewController, outline, blur, bokeh);
    }

    /// <summary>The player's view.</summary>
    public static SceneObject Eye()
    {
        // Angle of view, position and rotation all come from the home view, so the scene begins
        // exactly there.
        var home = PlaceCameras.Home.baseInfo;
        var camera = new Camera { FieldOfView = home.fov };
        // Both cameras that zoom get the same limits and sensitivity, so the wheel feels alike in
        // either.
        var limitZoomFov = new Vector2(25, 40);
        // Five notches of the wheel from one end to the other.
        const float zoomSensitivity = 0.3f;
        // The three state cameras work on the one Camera created above; each carries the state it
        // belongs to.
        return new SceneObject(
            "Main Camera",
            camera,
            new PostVolume(),
            new CameraSettings(),
            new PostEffectController(),
            new NormalCamera { cameraStateType = CameraStateType.Normal, mainCamera = camera, limitZoomFov = limitZoomFov, zoomSensitivity = zoomSensitivity, moveSensitivity = new Vector2(13, 28) },
            new TargetViewCamera
            {
                cameraStateType = CameraStateType.TargetView,
                mainCamera = camera,
                limitZoomFov = limitZoomFov,
                zoomSensitivity = zoomSensitivity,
                startAngle = new Vector3(25, 0, 0),
                limitAngle = new Vector2(5, 60),
                rotationSensitivity = new Vector2(4, 3),
                zoomDistance = [10, 54, 25, 38],
                menuOffsetY = [-0.7f, -8, -7, -4],
            },
            new OnlyShowCamera { cameraStateType = CameraStateType.OnlyShow, mainCamera = camera })
        {
            Tag = Camera.MainTag,
            LocalPosition = home.pos,
            LocalEuler = home.rot,
        };
    }

    /// <summary>The sea of clouds, the rim of the world, and a blanket for each place.</summary>
    public static SceneObject Clouds()
    {
        var box = new NotMoveCloudBox();
        var blankets = new SceneObject("Blankets", box);
        for (var place = 1; place <= PlaceMap.Count; place++)
        {
            // Blankets start in the middle of their places, where Layouts also puts a blanket that
            // covers.
            var blanket = new SceneObject($"Blanket {place}", new CloudModel(CloudShapes.Blanket(place))) { LocalPosition = PlaceMap.Center(place) };
            // The first place has no lamp: it gets null, as Layouts never covers it either.
            blanket.Add(place > 1 ? DarkLamp.Build(place) : null);
            // The entry at index 0 belongs to place 1, just as in cloudInfoDictionary. Both have
            // to keep this order.
            box.cloudsList.Add(blanket);
            blankets.Add(blanket);
        }

        return new SceneObject("Clouds").Add(CloudShapes.Sea(), CloudShapes.Rim(), CloudShapes.Bank(RailLine.End - new Vector3(2.5f, 0, 2)), blankets);
    }

    [Template("VolumeProfile/MainProfile")]
    private static SceneObject Effects() => new(
        "Effects",
        new PostProfile(new Bloom(), new Tonemapping { Active = true }, new Vignette(), new WhiteBalance(), new ColorAdjustments(), new FilmGrain()));

    /// <summary>
    /// Gives the blanket of one place a position for every number of opened places.
    /// </summary>
    private static BasicCloudInfoDictionary Layouts(int place)
    {
        var (layouts, center) = (new BasicCloudInfoDictionary(), PlaceMap.Center(place));
        for (var open = 1; open <= PlaceMap.Count; open++)
        {
            // With place 8, the entries 1 to 7 cover it at full size, and from 8 on it lies 15
            // lower and 5 to the front. The with expression replaces only the position and keeps
            // the flattened scale of SlidOff.
            layouts[open] = open < place ? new BasicCloudInfo(center, default, Vector3.One) : SlidOff with { pos = center + SlidOff.pos };
        }

        return layouts;
    }
}
