using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>So high that it has its own weather, which is clear.</summary>
internal static class StarPlace
{
    public static readonly PlaceFacts Facts = new(9, "Star hill", "Place_09_Stars", new(-17, 5, 95), 14, 14, 10)
    {
        CameraReach = new(33, 0, 33, 125),
        Step = 0.25f,
        Sounds = new(StarSounds.Always, StarSounds.Day, StarSounds.Night),
        Model = static () => StarHill.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: a hand is laid on the dome, and the sky looks in.</summary>
    private const double Opens = 6.2, Looks = 9.4, Length = 13;

    private static SceneObject Build()
    {
        var hill = new PlaceFrame(Facts);
        hill.Opens(Film(hill));
        hill.Keeper("Glint", 27);
        // One star, all day; its leaf goes with it.
        var follows = new NodeClip(90, loops: true);
        foreach (var part in (string[])[StarHill.Dome, StarHill.Shutter])
        {
            follows.Move(part, Channel.LocalEuler, (0, 0), (20, (0f, 17f, 0f)), (34, (0f, 17f, 0f)), (62, (0f, -15f, 0f)), (74, (0f, -15f, 0f)), (90, 0));
        }

        hill.Goes(follows);
        hill.Goes(new NodeClip(13, loops: true).Move(StarHill.Vane, Channel.LocalEuler, (0, 0), (2.1, (0f, 34f, 0f)), (4, (0f, 12f, 0f)), (7.5, (0f, -40f, 0f)), (10, (0f, -22f, 0f)), (13, 0)));
        hill.Root.Add(Sky(hill.Place));
        hill.Lives(StarLife.Build());
        return hill.Build();
    }

    /// <summary>The pictures stand behind the hill, as high as the player can see.</summary>
    private static SceneObject Sky(TravelPlace place)
    {
        var sky = new SceneObject("Constellations", new A9_Observatory_ZodiacManager { a9Place = place, showMinTime = 11, showMaxTime = 18 }) { LocalPosition = new Vector3(0.5f, 12, 4.5f), LocalEuler = new Vector3(24, 0, 0) };
        sky.Attach(new LeavesTheWay());
        return sky.Add(Constellations.Build());
    }

    /// <summary>Whoever looks at the places behind the hill looks past the pictures: they have gone by then.</summary>
    private sealed class LeavesTheWay : Component
    {
        // Units before the camera between which they go. From the hill's own view they are 59 away.
        private const float Gone = 44, Full = 50;

        private const float Size = 1.35f;

        private float _share = -1;

        protected override void OnUpdate()
        {
            var away = Camera.Main is { } camera ? Object.Position.Z - camera.Object.Position.Z : Full;
            var share = Math.Clamp((away - Gone) / (Full - Gone), 0.001f, 1);
            if (share != _share)
            {
                _share = share;
                Object.LocalScale = new Vector3(Size * share);
            }
        }
    }

    /// <summary>The hill was above the clouds all along and only kept quiet. The dome opens by a hand, and the sky looks in.</summary>
    private static WakingFilm Film(PlaceFrame hill)
    {
        View below = new(new Vector3(-7, 3.5f, -17), new Vector3(0, 3.8f, 0), 36), above = new(new Vector3(-5, 8.4f, -14.5f), new Vector3(0, 5.8f, 0.6f), 34);
        View dome = new(new Vector3(2.8f, 9.6f, -8.5f), new Vector3(0, 7, 0.8f), 36), slit = new(new Vector3(1.4f, 10.4f, -7.6f), new Vector3(0, 7.1f, 0.8f), 36), last = new(new Vector3(0.6f, 15.5f, -28), new Vector3(0, 4.4f, 0.3f), 33);
        var film = new WakingFilm(hill, Length)
            .Glide(0, Opens - 0.6, below, above)
            .Glide(Opens - 0.6, Looks - Opens + 0.6, dome, slit)
            .Glide(Looks, Length - Looks, slit, last)
            .Move(StarHill.Shutter, Channel.LocalEuler, (0, (0f, -37f, 0f)), (Opens, (0f, -37f, 0f)), (Opens + 0.5, (0f, -31f, 0f)), (Opens + 1, (0f, -31f, 0f)), (Opens + 2.5, (0f, 1.5f, 0f)), (Opens + 3, 0))
            .Add(new SoundTrack().Play(Opens, Heard.As("Grow")).Play(Opens + 1, Heard.As("Grow")))
            .Light(Opens + 2.2, StarHill.Model.Parts[PlaceBuilder.LampLight].Place);
        // They lie around its foot and go, a little ashamed.
        for (var heap = 0; heap < 9; heap++)
        {
            var (sin, cos) = MathF.SinCos((heap * 40 + 190) * MathF.PI / 180);
            film.Cloud(new Vector3(cos * 6.2f, 1.2f + heap % 3 * 0.7f, sin * 6.2f), 2.6f, 1.1 + heap * 0.32, new Vector3(cos * 7, -4, sin * 7), 2.8);
        }

        return film;
    }
}
