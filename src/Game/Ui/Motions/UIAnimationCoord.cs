/// <summary>A clip under the name by which a screen plays it.</summary>
public sealed record UIAnimationCoord(string animName, Clip animClip);
