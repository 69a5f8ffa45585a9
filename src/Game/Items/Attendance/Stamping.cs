/// <summary>How a stamp lands: from twice its size.</summary>
internal static class Stamping
{
    private const float Seconds = 0.3f;

    public static void Stamp(this SceneObject stamp)
    {
        stamp.Active = true;
        stamp.LocalScale = new Vector3(2);
        stamp.ScaleTo(1, Seconds);
    }
}
