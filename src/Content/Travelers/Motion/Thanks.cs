/*
 * Plays a short gesture over the animated pose when this traveler gets a gift. The constructor
 * settles the kind of gesture from the id; OnStarted finds the actor, hangs the heart on its head
 * and subscribes OnGift, which OnDestroyed takes back. OnGift only sets _time, and OnAfterUpdate
 * runs it on to Length, bending the pose in each frame until then. So _time is what links them:
 * below Length a gesture runs, from Length on it rests.
 */
using Brambleworks.Actor;
using Message;
using static Tindra.Content.Travelers.Limbs;
using Joint = Tindra.Content.Models.TravelerBones;

namespace Tindra.Content.Travelers;

/// <summary>Everybody takes a gift in a way of their own, whatever they are doing. It lies over their movements, and a small heart goes with it.</summary>
internal sealed class Thanks(int id, BodyModel body) : Component
{
    // Seconds. Another gift meanwhile keeps it up.
    private const float Length = 1.3f, Full = 0.45f;

    private readonly Kind _kind = Of(id);
    private BaseActor? _self;
    private Particles? _heart;
    /// <summary>
    /// Begins at Length and not at 0, or each traveler would make its gesture unasked on arrival.
    /// </summary>
    private float _time = Length;

    private enum Kind
    {
        Nods,
        Bows,
        LooksAway,
        Hops,
        TiltsHead,
        ShutsEyes,
        LooksUp,
        ShakesEars,
    }

    /// <summary>Between the animation and a glance at somebody else.</summary>
    protected override int AfterUpdateOrder => -165;

    protected override void OnStarted()
    {
        _self = Object.Get<BaseActor>();
        _heart = new Particles(6)
        {
            Burst = 1, Rate = 0, Loops = false, PlaysOnStart = false, Shape = ParticleShape.Heart, Life = (0.9f, 1.2f), Speed = (0.6f, 0.9f), Size = (0.1f, 0.15f), Area = new Vector3(0.45f, 0.05f, 0.1f), Spread = 0.25f,
            Colors = new Gradient((0, "FF8FA3"), (1, "FFC2CC")), Glow = 0.9f,
        };
        _self?.head?.Add(new SceneObject("Heart", _heart) { LocalPosition = new Vector3(0, 0.35f, 0) });
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.AddMessageEvent(eMESSAGE_CODE.TravelerHappinessGiftMaterial, OnGift);
        }
    }

    protected override void OnDestroyed()
    {
        if (MessageManager.CheckInstance)
        {
            MessageManager.Instance.RemoveMessageEvent(eMESSAGE_CODE.TravelerHappinessGiftMaterial, OnGift);
        }
    }

    protected override void OnAfterUpdate()
    {
        var delta = TimeManager.Instance.deltaTime;
        // While time stands nobody holds the body anew.
        if (_time >= Length || delta <= 0)
        {
            return;
        }

        _time += delta;
        // The sine turns 11 radians a second, one full swing in about 0.57 seconds, so 1.3 seconds
        // hold a little over two nods.
        var (share, beat) = (Hold(_time, 0, 0.25f, 0.75f, Length), MathF.Sin(_time * 11));
        // Multiplying keeps the turn that the animation gave the head and adds to it. Hops,
        // ShutsEyes and ShakesEars share the last arm.
        body.Pose.Turns[Joint.Head] *= _kind switch
        {
            Kind.Nods => Turn.Euler((10 + 9 * beat) * share, 0, 0),
            Kind.Bows => Turn.Euler(14 * share, 0, 0),
            Kind.LooksAway => Turn.Euler(10 * share, -46 * share, 5 * share),
            Kind.TiltsHead => Turn.Euler(-4 * share, 0, 20 * share),
            Kind.LooksUp => Turn.Euler(-24 * share, 0, 6 * beat * share),
            _ => Turn.Euler(-8 * share, 0, 5 * beat * share),
        };
        switch (_kind)
        {
            case Kind.Bows:
                body.Pose.Turns[Joint.Body] *= Turn.Euler(26 * share, 0, 0);
                break;
            case Kind.Hops:
                // The absolute value makes two hops of each swing and keeps the body from sinking
                // below its animated height.
                body.Pose.Moves[Joint.Body].Y += 0.12f * MathF.Abs(beat) * share;
                break;
            case Kind.ShakesEars:
                body.Pose.Turns[Joint.LeftEar] *= Turn.Euler(0, 0, 16 * beat * share);
                body.Pose.Turns[Joint.RightEar] *= Turn.Euler(0, 0, -16 * beat * share);
                break;
        }

        if (_kind is Kind.ShutsEyes or Kind.Bows or Kind.TiltsHead or Kind.Hops)
        {
            // At a full share the eyes keep 0.15 of their height.
            body.Pose.Stretches[Joint.Eyes] *= new Vector3(1, 1 - 0.85f * share, 1);
        }
    }

    /// <summary>The proud bow, the silent nod, the shy look away.</summary>
    private static Kind Of(int id) => id switch
    {
        8 or 9 or SpecialGuests.Alrik or SpecialGuests.Dusko => Kind.Bows,
        7 or 10 or 5003 => Kind.LooksAway,
        11 or SpecialGuests.Tibor or 5004 or SpecialGuests.Pluvo => Kind.Nods,
        1 or 4 or SpecialGuests.Corri => Kind.Hops,
        3 or 13 or SpecialGuests.Zelma => Kind.TiltsHead,
        12 => Kind.LooksUp,
        2 or 5 => Kind.ShakesEars,
        _ => Kind.ShutsEyes,
    };

    private void OnGift(IMessage message)
    {
        // The message names the traveler who got the gift, so actorId has to match. Without an
        // actor, or with one no longer live, it is passed over.
        if (_self is not { Object.IsLive: true } self || ((TravelerHappinessGiftMaterial)message).actorId != self.actorId)
        {
            return;
        }

        // A gift during the gesture goes back to 0.45 at most: from 1.0 it falls to 0.45 and 0.85
        // seconds remain, while 0.2 stays 0.2. Only a resting traveler starts at 0.
        _time = _time < Length ? Math.Min(_time, Full) : 0;
        if (((TravelerHappinessGiftMaterial)message).materialData.gift_cooltime == 0)
        {
            _heart?.Play();
        }
    }
}
