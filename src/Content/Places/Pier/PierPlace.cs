/*
 * Describes the pier for the map of places and builds its scene: the model in a frame, with loops,
 * night lanterns, travelers and an opening film. PlaceMap reads Facts and calls its Build when the
 * template is wanted. Build collects everything in one PlaceFrame and finishes it at the end.
 * Film, Floats and the clips reach their parts through the names in LanternPier, so a name must
 * exist in the model before anything here can move it.
 */
using Tindra.Content.Models;
using Tindra.Content.Sounds;

namespace Tindra.Content.Places;

/// <summary>A harbor for boats that sail on clouds.</summary>
internal static class PierPlace
{
    /// <summary>
    /// The 7 must stay equal to the position in PlaceMap.All, since PlaceMap.Of looks places up by
    /// index, and to Group and Place in PierLife. Model and Build are functions, so reading the
    /// facts builds nothing.
    /// </summary>
    public static readonly PlaceFacts Facts = new(7, "Lantern pier", "Place_07_Pier", new(32, 1, 65), 22, 20, 14)
    {
        CameraReach = new(33, 0, 33, 91),
        HasBoards = true,
        Sounds = new(PierSounds.Always, PierSounds.Day, PierSounds.Night),
        Model = static () => LanternPier.Model,
        Build = Build,
    };

    /// <summary>Moments of the film: the first post comes, one after the other follows, and the boats hear of it.</summary>
    private const double Counts = 1.2, Step = 0.62, Turns = 8.2, Length = 14;

    private static SceneObject Build()
    {
        var pier = new PlaceFrame(Facts);
        pier.Opens(Film(pier));
        pier.Keeper("Waft", 17);
        for (var boat = 0; boat < LanternPier.Boats.Length; boat++)
        {
            pier.Goes(Floats(LanternPier.BoatOf(boat), 7.3 + boat * 1.6));
        }

        // This loop takes 4.7 seconds, the strings 6.1 and the boats 7.3 and 8.9, so they don't
        // swing in step. All begin and end at 0, which hides the seam.
        pier.Goes(new NodeClip(4.7, loops: true).Move(PlaceBuilder.LampLight, Channel.LocalEuler, (0, 0), (1.2, (2f, 0f, 4f)), (3.5, (-2f, 0f, -4f)), (4.7, 0)));
        pier.Goes(new NodeClip(6.1, loops: true).Move(LanternPier.Strings, Channel.LocalPosition, (0, 0), (1.5, (0.05f, 0.02f, 0.04f)), (4.5, (-0.05f, -0.02f, -0.04f)), (6.1, 0)));
        Leaves(pier);
        pier.AtNight(Drifting());
        var life = PierLife.Build();
        // The nap rides on the first boat, so the land has to contain it under this name. The !
        // checks nothing.
        life.Add(PierLife.Nap(pier.Land.FindBelow(LanternPier.BoatOf(0))!).Object);
        pier.Lives(life);
        return pier.Build();
    }

    private static NodeClip Floats(string boat, double seconds) => new NodeClip(seconds, loops: true)
        .Move(boat, Channel.LocalPosition, (0, 0), (seconds * 0.27, (0f, 0.17f, 0.05f)), (seconds * 0.75, (0f, -0.15f, -0.05f)), (seconds, 0))
        .Move(boat, Channel.LocalEuler, (0, 0), (seconds * 0.2, (-1.6f, 0.8f, 2.4f)), (seconds * 0.68, (1.8f, -0.8f, -2.4f)), (seconds, 0));

    /// <summary>Now and then a lantern leaves by itself, also by day.</summary>
    private static void Leaves(PlaceFrame pier)
    {
        var from = LanternPier.Stall + new Vector3(1.3f, 2.4f, -1.9f);
        var lantern = Air.SkyLantern(from, 0.9f);
        (lantern.Name, lantern.LocalScale) = ("Leaving lantern", new Vector3(0.01f));
        pier.AreaRoot.Add(lantern);
        // The lantern swells from 9 to 10 seconds, leaves at 11 and has shrunk again at 38. Only
        // then does it jump back to the start, within 0.1 seconds and too small to be noticed.
        pier.Goes(new NodeClip(43, loops: true)
            .Move(lantern.Name, Channel.LocalScale, (0, 0.01), (9, 0.01), (10, 0.9), (34, 0.9), (38, 0.01), (43, 0.01))
            .Move(lantern.Name, Channel.LocalPosition, (0, from), (11, from), (20, from + new Vector3(-1, 4.5f, -2)), (30, from + new Vector3(-6, 9, -4)), (38, from + new Vector3(-13, 12, -7)), (38.1, from), (43, from)));
    }

    /// <summary>From here they go over the whole land, to the camp and beyond.</summary>
    private static SceneObject Drifting()
    {
        Vector3[] ends = [new(22, 9, -3), new(34, 7.5f, 4), new(27, 12, 12), new(6, 13, 20), new(24, 9.5f, 30), new(11, 12, 38), new(-8, 11, 44), new(-24, 9, 36), new(-14, 12, 62), new(6, 13, 56), new(-5, 9, -6), new(14, 14, 98), new(-16, 15, 92)];
        var ways = new (Vector3, Vector3, double)[ends.Length];
        for (var i = 0; i < ways.Length; i++)
        {
            // Three lanes at X -7, 0 and 7, shifted a little by the sine. The remainder is taken
            // before the -7 is added, so Z stays between -7 and 2: for i = 4, 10.8 leaves 1.8 and
            // Z is -5.2.
            var from = new Vector3(-7 + 7 * (i % 3) + MathF.Sin(i), 2.5f, -7 + i * 2.7f % 9);
            // The ends are given on the map of all places, the starts from the middle of this one,
            // so the center is taken off. The first end becomes (-10, 8, -68), about 69 long,
            // which gives 40 + 86.5 for the last value.
            var to = ends[i] - Facts.Center;
            ways[i] = (from, to, 40 + to.Length() * 1.25);
        }

        return SkyLanterns.Drifting(ways);
    }

    /// <summary>Posts come up through the clouds, one after the other, like somebody counting. On the last one hangs a lantern, and two boats turn towards it.</summary>
    private static WakingFilm Film(PlaceFrame pier)
    {
        View low = new(new Vector3(-8.5f, 3.4f, -20), new Vector3(0, 1.3f, -3.5f), 34), along = new(new Vector3(-5.5f, 4.4f, -20.5f), new Vector3(0.2f, 1.9f, -6), 34);
        View wide = new(new Vector3(-3, 9, -28), new Vector3(0, 1.8f, -3), 34), last = new(new Vector3(0.5f, 9.6f, -25.5f), new Vector3(0.3f, 2.6f, -5), 33);
        // The 7 counts the six posts and the great one and is written out, so another number of
        // Posts means changing it here and at the deck. The first glide ends at 1.2 + 4.34 + 1.2 =
        // 6.74, and the second fills the remaining 7.26 up to Length.
        var film = new WakingFilm(pier, Length)
            .Glide(0, Counts + 7 * Step + 1.2, low, along)
            .Glide(Counts + 7 * Step + 1.2, Length - Counts - 7 * Step - 1.2, wide, last)
            .Cloud(new Vector3(0, -1.2f, -4), 2.9f, Counts, new Vector3(-3, -5, -2), 3.4)
            // Waft has been here all along, and keeps quiet until there is a pier.
            .Cloud(new Vector3(-1.3f, 1.3f, -9), 1.75f, Counts + 4.2 * Step, new Vector3(-5, 0, -3), 2.6)
            .Cloud(new Vector3(-6.8f, 0.6f, -4.4f), 3, Turns - 2.2, new Vector3(-8, -2, -2), 2.6)
            .Cloud(new Vector3(6.8f, 0.6f, -4.4f), 3, Turns - 1.8, new Vector3(8, -2, -2), 2.6)
            .Cloud(new Vector3(-6, 3.2f, 4.4f), 3.3f, Turns - 1.4, new Vector3(-8, 4, 2), 2.8)
            .Cloud(new Vector3(0, 3.6f, 4.6f), 3.4f, Turns - 1, new Vector3(0, 8, 3), 2.8)
            .Cloud(new Vector3(6, 3.2f, 4.6f), 3.3f, Turns - 1.2, new Vector3(8, 4, 2), 2.8);
        var sounds = new SoundTrack();
        // Runs once more than there are posts, for the great one. Post 0 comes at 1.2, post 5 at
        // 4.3 and the great post at 5.42, so it stands at 6.32, before the view changes.
        for (var post = 0; post <= LanternPier.Posts; post++)
        {
            // The last one takes a breath first.
            var at = Counts + post * Step + (post == LanternPier.Posts ? 0.5 : 0);
            film.Come(post == LanternPier.Posts ? LanternPier.GreatPost : LanternPier.PostOf(post), at, new Vector3(0, post == LanternPier.Posts ? -8 : -5, 0), 0.9);
            sounds.Play(at + 0.45, Heard.As("Grow"));
        }

        // The deck grows along Z from 1.6 to 6.14 seconds, in time with the posts. It holds its
        // small size from 0 on, or it would be seen at full length before.
        film.Add(sounds)
            .Move(LanternPier.Deck, Channel.LocalScale, (0, (1f, 1f, 0.01f)), (Counts + 0.4, (1f, 1f, 0.01f)), (Counts + 7 * Step + 0.6, 1))
            .Grow(LanternPier.Strings, Turns + 0.4, 1.4)
            .Light(Length - 3, LanternPier.Lantern);
        for (var boat = 0; boat < LanternPier.Boats.Length; boat++)
        {
            var (name, aside) = (LanternPier.BoatOf(boat), boat == 0 ? 62f : -58f);
            // Each boat waits turned aside, swings 5 percent too far and settles at 0, where its
            // floating loop begins too. The first goes from 62 over -3.1 to rest at 12.2 seconds,
            // the second half a second later, both within Length.
            film.Move(name, Channel.LocalEuler, (0, (0f, aside, 0f)), (Turns + boat * 0.5, (0f, aside, 0f)), (Turns + 3 + boat * 0.5, (0f, aside * -0.05f, 0f)), (Turns + 4 + boat * 0.5, 0));
        }

        return film;
    }
}
