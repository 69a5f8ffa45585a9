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

    /// <summary>Runs from 0 to 1 and back (or from 0 again) as often as asked for within some seconds.</summary>
    public static IEnumerable<float> RepeatEnumerator(int cycle, float time, RepeatType type)
    {
        for (var progress = 0f; progress < 1;)
        {
            progress = MathF.Min(1, progress + (float)Time.Delta / time);
            var way = progress * cycle * 2;
            yield return type == RepeatType.Repeat ? way % 1 : 1 - MathF.Abs(way % 2 - 1);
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
