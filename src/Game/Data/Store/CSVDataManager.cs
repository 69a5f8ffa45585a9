using Brambleworks;

/// <summary>
/// Everything that the game's tables say. Each table loads when it is first asked for. Rows are shared and read-only;
/// a look-up gives the first row that fits in table order, or null, or all that fit.
/// </summary>
public partial class CSVDataManager : Singleton<CSVDataManager>
{
    private ConstantData? _constantData;

    public ConstantData constantData => _constantData ??= Load<ConstantData>() is [var only, ..] ? only : new ConstantData();

    private static T[] Load<T>() where T : class, new() => Host.Current.Own<TableShelf>().Rows<T>();

    private static T[] Shown<T>(Func<T, int> showing) where T : class, new() => All(Load<T>(), showing, 1);

    private static TRow? First<TRow, TKey>(TRow[] rows, Func<TRow, TKey> key, TKey wanted) where TRow : class
    {
        foreach (var row in rows)
        {
            if (EqualityComparer<TKey>.Default.Equals(key(row), wanted))
            {
                return row;
            }
        }

        return null;
    }

    private static TRow[] All<TRow, TKey>(TRow[] rows, Func<TRow, TKey> key, TKey wanted) where TRow : class
    {
        var found = new List<TRow>();
        foreach (var row in rows)
        {
            if (EqualityComparer<TKey>.Default.Equals(key(row), wanted))
            {
                found.Add(row);
            }
        }

        return [.. found];
    }

    /// <summary>All rows whose number is not above the limit.</summary>
    private static TRow[] UpTo<TRow>(TRow[] rows, Func<TRow, int> number, int limit) where TRow : class
    {
        var found = new List<TRow>();
        foreach (var row in rows)
        {
            if (number(row) <= limit)
            {
                found.Add(row);
            }
        }

        return [.. found];
    }
}
