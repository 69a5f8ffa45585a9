namespace Brambleworks;

public static class GernericExtenstion
{
    /// <summary>Nothing changes when it is in the list already.</summary>
    public static void AddOnce<T>(this List<T> list, T one)
    {
        if (!list.Contains(one))
        {
            list.Add(one);
        }
    }

    /// <summary>Mixes a list in place. Each place draws from the whole list, so some orders come a little more often than others.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var j = Host.Current.Random.Next(list.Count);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }
}
