/*
 * Turns a handful of angles into bone turns for a Pose. Apply starts the pose over with Rest,
 * writes the traveler's bones and ends with Solve, so changes made to those bones beforehand don't
 * survive it.
 */
namespace Tindra.Content.Models;

/// <summary>How a traveler is held, for pictures and as a start for motion. Angles in degrees. Arms: 0 hangs, 90 points ahead, 170 waves.</summary>
public readonly record struct Stance(
    float LeftArm = 8, float RightArm = 8, float Spread = 14, float Step = 0, float Lean = 0, float Nod = 0, float Tilt = 0, float Look = 0, bool Sits = false, bool Blinks = false)
{
    public static readonly Stance Stand = new(LeftArm: 8, RightArm: 8, Spread: 16);
    public static readonly Stance Walk = new(LeftArm: 32, RightArm: -26, Spread: 10, Step: 26, Lean: 4);
    public static readonly Stance Sit = new(LeftArm: 40, RightArm: 40, Spread: 6, Sits: true);
    public static readonly Stance Wave = new(LeftArm: 8, RightArm: 158, Spread: 24, Tilt: 7);
    public static readonly Stance Hold = new(LeftArm: 58, RightArm: 58, Spread: 4);

    public void Apply(Pose pose)
    {
        pose.Rest();
        if (Sits)
        {
            // Bone moves are in model units, so the 0.09 traveler heights are scaled just as the
            // joints are.
            pose.Moves[TravelerBones.Root] = new Vector3(0, -0.09f, 0) * PlaceBuilder.ModelScale;
        }

        pose.Turns[TravelerBones.Body] = Turn.Euler(Lean, 0, 0);
        pose.Turns[TravelerBones.Head] = Turn.Euler(Nod, Look, Tilt);
        // A negative pitch swings a hanging limb ahead, hence the minus. Spread changes sign by
        // side, so that both arms open outwards.
        pose.Turns[TravelerBones.LeftArm] = Turn.Euler(-LeftArm, 0, -Spread);
        pose.Turns[TravelerBones.RightArm] = Turn.Euler(-RightArm, 0, Spread);
        // In Walk, a Step of 26 puts the left leg back and the right one ahead, against the arms.
        // Sitting ignores Step.
        pose.Turns[TravelerBones.LeftLeg] = Sits ? Turn.Euler(-82, -16, 0) : Turn.Euler(Step, 0, 0);
        pose.Turns[TravelerBones.RightLeg] = Sits ? Turn.Euler(-82, 16, 0) : Turn.Euler(-Step, 0, 0);
        pose.Stretches[TravelerBones.Eyes] = new Vector3(1, Blinks ? 0.12f : 1, 1);
        pose.Solve();
    }
}
