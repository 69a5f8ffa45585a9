namespace Tindra.Content.Models;

/// <summary>The head around the frame's origin, face towards +z. Everything on it sits where a direction from the center meets the skin.</summary>
public sealed partial class TravelerHead(MeshBuilder mesh, TravelerLook look, HatFit hat)
{
    private static readonly Hue Ink = 0x3B2A35, Blush = 0xFF9E96;
    private static readonly Vector3 HeadSize = new(0.262f, 0.222f, 0.232f);

    /// <summary>Between the eyes, just before the skin.</summary>
    public static readonly Vector3 EyeSocket = new(0, 0.012f, HeadSize.Z * 0.985f);

    /// <summary>Inside the crown, so that brims sit snugly.</summary>
    public static readonly Vector3 HatSocket = new(0, HeadSize.Y * 0.80f, -0.01f);

    public void Build()
    {
        mesh.Blob(HeadSize, d => Face(d), Cheeks, 26);
        Tufts();
        BuildEars();
        Muzzle();
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Bone = TravelerBones.Eyes;
            Eye(side);
            mesh.Bone = TravelerBones.Head;
            using var blush = OnFace(side * 47, -17, -0.006f);
            mesh.Blob(new(0.046f, 0.030f, 0.010f), _ => Face(Towards(side * 47, -17)).Mix(Blush, 0.72f), null, 10);
        }

        BuildHorns();

        if (look.Wool)
        {
            Wool();
        }
    }

    /// <summary>Wide low cheeks and a slightly flat crown: a bun, not a ball.</summary>
    private Vector3 Cheeks(Vector3 d)
    {
        var cheek = MathF.Exp(-MathF.Pow((d.Y + 0.36f) / 0.40f, 2));
        return new Vector3(d.X * (1 + (0.13f + 0.09f * look.Cheeks) * cheek), d.Y * (d.Y > 0 ? 0.97f : 0.94f), d.Z * (1 + 0.05f * cheek));
    }

    private static Vector3 Towards(float yaw, float pitch)
    {
        var (sinYaw, cosYaw) = MathF.SinCos(yaw * MathF.PI / 180);
        var (sinPitch, cosPitch) = MathF.SinCos(pitch * MathF.PI / 180);
        return new Vector3(sinYaw * cosPitch, sinPitch, cosYaw * cosPitch);
    }

    /// <summary>A frame that lies on the skin of the head and faces outwards.</summary>
    private MeshBuilder.Scope OnFace(float yaw, float pitch, float lift) =>
        mesh.At(HeadSize * Cheeks(Towards(yaw, pitch)) + Towards(yaw, pitch) * lift, turn: yaw, pitch: -pitch);

    /// <summary>Fur color by direction. Neighboring corners blend, which reads as soft fur.</summary>
    private Hue Face(Vector3 d)
    {
        var front = d.Z > 0;
        var aside = MathF.Abs(d.X);
        return look.Marks switch
        {
            Marks.FoxCheeks when front && d.Y < -0.02f - 0.30f * (1 - aside) + aside * 0.22f && aside > 0.12f => look.Belly,
            Marks.FoxCheeks when d.Y < -0.55f => look.Belly,
            Marks.Mask when front && aside > 0.14f && aside < 0.84f && MathF.Abs(d.Y - 0.10f + aside * 0.34f) < 0.20f => look.Accent,
            Marks.Mask when front && d.Y < 0.38f && aside > 0.10f => look.Belly,
            Marks.Mask when front && d.Y < -0.15f => look.Belly,
            Marks.BrightFace when front && d.Y < 0.30f - aside * 0.35f && d.Z > 0.25f => look.Belly,
            Marks.Patch when front && Vector3.Distance(d, Towards(30, 8)) < 0.48f => look.Accent,
            Marks.Patch when front && d.Y < -0.15f && aside < 0.5f => look.Belly,
            Marks.Tabby when front && d.Y > 0.42f && (aside < 0.07f || (aside > 0.22f && aside < 0.36f)) => look.Accent,
            Marks.Tabby when front && d.Y < -0.18f && aside < 0.55f => look.Belly,
            Marks.Stripe when d.Y > -0.2f && aside < 0.20f + 0.10f * (1 - d.Y) && (front || d.Y > 0.3f) => look.Belly,
            Marks.Stripe when front && d.Y < 0.05f && aside > 0.62f => look.Belly,
            Marks.Stripe when front && d.Y < -0.2f => look.Belly,
            Marks.BrightMuzzle when front && d.Y < -0.15f && aside < 0.6f => look.Belly,
            _ => d.Y > 0.3f ? look.Fur.Lighter(0.10f * d.Y) : look.Fur,
        };
    }

    private void Muzzle()
    {
        var length = 0.028f + 0.055f * look.Muzzle;
        var bright = look.Marks == Marks.None ? look.Belly : Face(Towards(0, -30)).Mix(look.Belly, 0.8f);
        using var _ = mesh.At(0, -0.062f, HeadSize.Z * 0.93f);
        mesh.Blob(new(0.085f, 0.058f, 0.03f + length), _ => bright, null, 14);
        mesh.Blob(new(0, 0.034f, 0.016f + length), new(0.030f, 0.021f, 0.02f), _ => Ink, d => d with { X = d.X * (d.Y > 0 ? 1 : 0.7f) }, 10);
        // Two little bows under the nose.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            mesh.Tube(5, Shapes.Curve(5, new(0, 0.006f, 0.029f + length), new(side * 0.016f, -0.014f, 0.026f + length), new(side * 0.036f, -0.004f, 0.016f + length)), _ => 0.0048f, _ => Ink);
        }
    }

    private void Eye(int side)
    {
        using var _ = OnFace(side * 27, 3, -0.006f);
        mesh.Blob(new(0.031f, 0.041f, 0.016f), _ => Ink, null, 12);
        mesh.Blob(new(-0.009f, 0.016f, 0.012f), new(0.0115f, 0.0125f, 0.007f), _ => 0xFFFFFF, null, 7);
        mesh.Blob(new(0.010f, -0.016f, 0.012f), new(0.006f, 0.006f, 0.005f), _ => 0xD9C6DA, null, 6);
    }

    /// <summary>A few blunt locks on cheeks and crown say "fur" louder than any texture.</summary>
    private void Tufts()
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Lock(side, -6);
            Lock(side, -25);
        }

        // Those on the crown would come through a hat.
        for (var tuft = -1; tuft <= 1 && hat == HatFit.Open; tuft++)
        {
            Tuft(tuft * 70, 79, 0.072f - 0.018f * MathF.Abs(tuft), 0.034f);
        }
    }

    /// <summary>It lies on the cheek and leaves it behind the ear: hair from all sides.</summary>
    private void Lock(int side, float pitch)
    {
        Vector3[] path = [On(74, 0, -0.045f), On(83, -4, -0.008f), On(91, -9, 0.022f), On(98, -17, 0.056f)];
        mesh.Tube(8, path, t => 0.047f * MathF.Sqrt(1.02f - t), _ => Face(Towards(side * 86, pitch - 10)));

        Vector3 On(float yaw, float lower, float lift)
        {
            var outwards = Towards(side * yaw, pitch + lower);
            return HeadSize * Cheeks(outwards) + outwards * lift;
        }
    }

    private void Tuft(float yaw, float pitch, float length, float width)
    {
        var outwards = Towards(yaw, pitch);
        var root = HeadSize * Cheeks(outwards) * 0.86f;
        var tip = HeadSize * Cheeks(outwards) + outwards * length - new Vector3(0, length * 0.35f, 0);
        mesh.Tube(8, [root, Vector3.Lerp(root, tip, 0.35f), Vector3.Lerp(root, tip, 0.7f), tip], t => width * MathF.Sqrt(1.02f - t), _ => Face(outwards));
    }

    private void Wool()
    {
        for (var curl = 0; curl < 17; curl++)
        {
            // Curls cover the crown and the back of the head, never the face.
            float yaw = 95 + curl * 137.5f % 170, pitch = 12 + curl * 31 % 70;
            var towards = curl < 6 ? Towards(-62 + curl * 25, 50) : Towards(yaw, pitch);
            if (hat != HatFit.Open)
            {
                // A fringe below the hat, and none on the crown.
                if (curl >= 6 && pitch > 30)
                {
                    continue;
                }

                towards = curl < 6 ? Towards(-62 + curl * 25, 27) : towards;
            }

            mesh.Blob(HeadSize * towards * 0.93f, new(hat == HatFit.Open ? 0.088f : 0.070f), _ => look.Belly, null, 10);
        }
    }
}
