namespace Tindra.Content.Places;

/// <summary>Nine rings of flowers, each with an hour of its own, and a bud that has looked once and stayed open.</summary>
internal static class MeadowPlace
{
    public static readonly PlaceFacts Facts = new(2, "Flower meadow", "Place_02_Meadow", new(28, 1, 2), 16, 18, 12)
    {
        CameraReach = new(0, 0, 26, 0),
        Offer = new Vector3(7, 3, 3),
        Sounds = new(MeadowSounds.Always, MeadowSounds.Day, MeadowSounds.Night),
        Model = static () => FlowerMeadow.Model,
        Build = Build,
    };

    /// <summary>How flat a bed lies while its flowers sleep. Their green buds stand beside them all the time.</summary>
    private const float Asleep = 0.04f;

    private static SceneObject Build()
    {
        var meadow = new PlaceFrame(Facts);
        meadow.Opens(Film(meadow));
        meadow.Keeper("Hum", 17);
        meadow.Goes(Hours());
        meadow.Goes(new NodeClip(11, loops: true)
            .Move(FlowerMeadow.Bees, Channel.LocalEuler, (0, 0), (4, (0f, 150f, 0f)), (7.5, (0f, 250f, 0f)), (11, (0f, 360f, 0f)))
            .Move(FlowerMeadow.Bees, Channel.LocalPosition, (0, 0), (3, (0.4f, 0.5f, -0.6f)), (6, (-0.7f, -0.2f, -1.1f)), (11, 0)));
        meadow.Lives(MeadowLife.Build());
        return meadow.Build();
    }

    /// <summary>One ring opens while another closes.</summary>
    private static NodeClip Hours()
    {
        var day = new NodeClip(108, loops: true);
        for (var ring = 1; ring <= FlowerMeadow.Rings; ring++)
        {
            // Neighbors are some hours apart.
            var dusk = 4 + ring * 4 % FlowerMeadow.Rings * 7.5;
            day.Move(FlowerMeadow.Ring(ring), Channel.LocalScale, (0, 1), (dusk, 1), (dusk + 4, (1f, Asleep, 1f)), (dusk + 30, (1f, Asleep, 1f)), (dusk + 33, (1f, 1.08f, 1f)), (dusk + 34, 1));
        }

        return day;
    }

    /// <summary>The clouds roll up from the lowest ring, and the first flowers are cross about the light. At the top the great bud opens one petal, looks, and stays.</summary>
    private static WakingFilm Film(PlaceFrame meadow)
    {
        View low = new(new Vector3(-5, 7, -24), new Vector3(-0.5f, 2.9f, -4), 36), rings = new(new Vector3(-2, 7.5f, -22), new Vector3(0, 3, -2.5f), 34);
        View bud = new(new Vector3(6, 12, -21), new Vector3(0, 3.2f, 0), 30), whole = new(new Vector3(0, 17.4f, -25.3f), new Vector3(0, 2.6f, 0), 33);
        var film = new WakingFilm(meadow, 13)
            .Glide(0, 4.2, low, rings)
            .Glide(4.2, 4.3, rings, bud)
            .Glide(8.5, 4.5, bud, whole)
            .Cloud(new Vector3(-3.5f, 1.5f, -6.5f), 2.4f, 0.5, new Vector3(-9, 0, -5))
            .Cloud(new Vector3(3.8f, 1.5f, -6f), 2.5f, 0.9, new Vector3(9, 0, -5))
            .Cloud(new Vector3(-5.5f, 2, -1), 2.7f, 2.6, new Vector3(-8, 2, 1))
            .Cloud(new Vector3(5.5f, 2, -0.5f), 2.7f, 3.2, new Vector3(8, 2, 1))
            .Cloud(new Vector3(-2.5f, 3.4f, 1.5f), 2.7f, 4.4, new Vector3(-7, 3, 5))
            .Cloud(new Vector3(2.6f, 3.8f, 2), 2.8f, 5, new Vector3(7, 3, 5))
            .Cloud(new Vector3(0, 5.5f, 3.4f), 2.8f, 6, new Vector3(0, 4, 7))
            .Move(FlowerMeadow.Ring(1), Channel.LocalScale, (0, (1f, Asleep, 1f)), (1.6, (1f, Asleep, 1f)), (2.1, (1f, 1.1f, 1f)), (2.5, (1f, 0.9f, 1f)), (2.8, (1f, 0.3f, 1f)), (3.5, (1f, 0.3f, 1f)), (4.2, 1));
        for (var ring = 2; ring <= FlowerMeadow.Rings; ring++)
        {
            var at = 3.2 + ring * 0.5;
            film.Move(FlowerMeadow.Ring(ring), Channel.LocalScale, (0, (1f, Asleep, 1f)), (at, (1f, Asleep, 1f)), (at + 0.6, (1f, 1.12f, 1f)), (at + 0.95, 1));
        }

        return film
            .Move(FlowerMeadow.Petal, Channel.LocalEuler, (0, (-27f, 0f, 0f)), (8.9, (-27f, 0f, 0f)), (9.5, (-15f, 0f, 0f)), (10.2, (-16f, 0f, 0f)), (11, (3f, 0f, 0f)), (11.5, 0))
            .Light(10.6, new Vector3(0, 4.3f, FlowerMeadow.StairZ - 0.8f));
    }
}
