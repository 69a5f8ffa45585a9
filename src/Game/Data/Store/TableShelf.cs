/// <summary>The tables that one run has read. Managers come and go with their scenes, the rows stay.</summary>
internal sealed class TableShelf
{
    private readonly Dictionary<Type, Array> _tables = [];

    public T[] Rows<T>() where T : class, new()
    {
        if (!_tables.TryGetValue(typeof(T), out var rows))
        {
            _tables[typeof(T)] = rows = Table.Load<T>($"CSVDataAssets/{typeof(T).Name}.csv");
        }

        return (T[])rows;
    }
}
