using Brambleworks.Interaction;
using Tindra.Content.Models;

namespace Tindra.Content.Places;

/// <summary>Where everything begins. The place stands from the first moment on; its area is what somebody folded and put away.</summary>
internal static class CampPlace
{
    public static readonly PlaceFacts Facts = new(1, "Lamp camp", "Place_01_Camp", new(0, 0, -2), 20, 27, 16.5f)
    {
        CameraReach = new(0, 0, 0, 0),
        HasBoards = true,
        Sounds = new(CampSounds.Always, CampSounds.Day, CampSounds.Night),
        Model = static () => LampCamp.Model,
        Build = Build,
    };

    private static SceneObject Build()
    {
        var camp = new PlaceFrame(Facts);
        camp.Land.Add(Air.Smoke(new Vector3(0, 2.6f, 2), 0.45f));
        camp.Wakes(LampCamp.RidgeTent, LampCamp.RoundTent, LampCamp.LightChain);
        camp.OpensArea(Film(camp), new CamInfo(new Vector3(-0.6f, 20, -36), new Vector3(27, 0, 0), 36));
        var home = PlaceCameras.Home.baseInfo;
        // The player stands there already, and keeps this view when the film is over.
        camp.Area.camPreviewInfo = new(home.pos, home.rot, home.fov);
        camp.Keeper("Ebb", 19);
        camp.Breathes(LampCamp.RidgeTent, 5.3f);
        camp.Breathes(LampCamp.RoundTent, 6.7f);
        camp.Swings(LampCamp.LightChain, 4.6f);
        foreach (var lantern in LampCamp.Lanterns)
        {
            Hanging.Let(camp.Land.FindBelow(lantern)!);
        }

        var life = CampLife.Build(Ringing.Bell(camp.Land.FindBelow(LampCamp.Bell)!.Parent!, LampCamp.Bell));
        ToAndFro.Let(life.AllBelow<ActionSpot>().Find(static spot => spot.Object.Name == nameof(UpperBodyAction.Whealing))!, camp.Land.FindBelow(LampCamp.SwingSeat)!);
        camp.Lives(life);
        // Above the tents.
        camp.Land.Add(new SceneObject("Camp", new BaseCampObject()) { LocalPosition = new Vector3(0.4f, 6, 9.5f) });
        WaitForLight(camp);
        return camp.Build();
    }

    /// <summary>The player's first touch lights the lamp.</summary>
    private static void WaitForLight(PlaceFrame camp)
    {
        var (lamp, fire, sparks) = (camp.Land.FindBelow(PlaceBuilder.LampLight)!, camp.Land.FindBelow(LampCamp.Flames)!, Air.Stars());
        sparks.LocalPosition = lamp.Position;
        var glow = FireLight(fire.Position + new Vector3(0, 1, 0));
        sparks.Attach(new FirstLamp { flames = [lamp, fire], glow = glow, sparks = sparks.Get<Particles>() });
        camp.Land.Add(sparks, glow);
    }

    /// <summary>From dusk on the fire's light dances on the ground and on whoever sits around.</summary>
    private static SceneObject FireLight(Vector3 place)
    {
        var light = new PointLight { Intensity = 0.3f, Range = 6.5f };
        return new SceneObject("Fire light", light, new LightSwitch { targetLights = [light] }, new LightFlicker { amountIntensity = 0.14f, amountRange = 0.8f, amountPos = 0.25f, speed = 0.3f }) { LocalPosition = place };
    }

    /// <summary>Everything drips. Then the tents get up, as if somebody had called their names.</summary>
    private static WakingFilm Film(PlaceFrame camp) => new WakingFilm(camp, 9)
        .Cloud(new Vector3(-7, 3, 9), 3f, 0.4, new Vector3(-9, -3, 2))
        .Cloud(new Vector3(7, 3, 8), 3f, 0.9, new Vector3(9, -3, 3))
        .Unfold(LampCamp.RidgeTent, 2.4)
        .Unfold(LampCamp.RoundTent, 4.2)
        .Grow(LampCamp.LightChain, 5.8)
        .Stars(2.9, new Vector3(-5.9f, 2.6f, 2.6f))
        .Stars(4.7, new Vector3(0.4f, 5, 9.5f))
        .Stars(7.3, new Vector3(-2.9f, 5.9f, 5.9f))
        // It burns already. It only likes what it sees.
        .Move(PlaceBuilder.LampLight, Channel.LocalScale, (0, 1), (7, 1), (7.4, 1.4), (8, 0.95), (8.4, 1))
        .With(Air.Drips(new Vector3(8, 5, 10)));
}
