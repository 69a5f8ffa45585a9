namespace Brambleworks;

/// <summary>Values that come one a frame.</summary>
public static partial class Util
{
    public enum RepeatType
    {
        Pingpong = 0,
        Repeat = 1,
    }

    /// <summary>The share of some seconds that has passed, 1 at last.</summary>
    public static IEnumerable<float> TimeEnumerator(float time)
    {
        for (var passed = 0.0; passed < time; passed += Time.Delta)
        {
            yield return (float)(passed / time);
        }

        yield return 1;
    }

    public static IEnumerable<float> FloatTo(float src, float to, float time) => TimeEnumerator(time).Select(share => src + (to - src) * share);

    public static IEnumerable<Vector3> VectorTo(Vector3 src, Vector3 to, float time) => TimeEnumerator(time).Select(share => Vector3.Lerp(src, to, share));

    /// <summary>Moves an object and says where it is.</summary>
    public static IEnumerable<Vector3> MoveTo(SceneObject t, Vector3 to, float time)
    {
        foreach (var position in VectorTo(t.Position, to, time))
        {
            t.Position = position;
            yield return position;
        }
    }

    /// <summary>Picks among the values of a dictionary for ever.</summary>
    public static IEnumerable<TValue> RandomValues<TKey, TValue>(IDictionary<TKey, TValue> dictionary) where TKey : notnull
    {
        var values = dictionary.Values.ToArray();
        while (values.Length > 0)
        {
            yield return values[Host.Current.Random.Next(values.Length)];
        }
    }

    public static T[] ArrayCombine<T>(T[] a, T[] b) => [.. a, .. b];
}
