/*
 * Loads the tables on an empty stage and collects faults in them as lines of text. The rule
 * methods (Each, Refers, Counts, Once, Reward, Materials) go through Need or straight to Fault,
 * which only adds a line to _faults. Nothing fails until the test calls Check, so that has to come
 * last. Dispose clears away the stage.
 */
using System.Runtime.CompilerServices;

namespace Tindra.Tests;

/// <summary>Collects what is wrong with the tables: each line names the table, the row, the column and the trouble.</summary>
internal sealed class TableReport : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly List<string> _faults = [];

    /// <summary>
    /// Field initializers run before this body, so the stage is there when the tables are added to
    /// it.
    /// </summary>
    public TableReport() => Tables = _stage.Add(new CSVDataManager());

    public CSVDataManager Tables { get; }

    public void Dispose() => _stage.Dispose();

    /// <summary>Fails with all lines at once.</summary>
    public void Check() => Assert.True(_faults.Count == 0, string.Join('\n', _faults));

    public void Fault(string table, object row, string trouble) => _faults.Add($"{table} {row}: {trouble}");

    public void Need(bool sound, string table, object row, string trouble)
    {
        if (!sound)
        {
            Fault(table, row, trouble);
        }
    }

    /// <summary>Every row must be as the rule says.</summary>
    public void Each<T>(T[] rows, Func<T, object> row, Func<T, bool> rule, [CallerArgumentExpression(nameof(rule))] string says = "")
    {
        foreach (var one in rows)
        {
            // Cuts off everything up to the arrow and the blank after it: "row => row.id > 0"
            // becomes "must be row.id > 0". Rules must therefore be written as lambdas right in
            // the call.
            Need(rule(one), typeof(T).Name, row(one), $"must be {says[(says.IndexOf("=>", StringComparison.Ordinal) + 3)..]}");
        }
    }

    /// <summary>The column names a row that exists and is in the game.</summary>
    public void Refers<T>(T[] rows, Func<T, object> row, Func<T, int> column, Func<int, object?> find, bool mayBeNone = false, [CallerArgumentExpression(nameof(column))] string name = "")
    {
        foreach (var one in rows)
        {
            var id = column(one);
            // With mayBeNone, both 0 and -1 stand for no reference and skip the lookup; without it
            // they are looked up like any other id.
            if (!(mayBeNone && id is 0 or -1) && find(id) is null)
            {
                // Keeps what follows the last dot: "row => row.package_id" gives "package_id".
                Fault(typeof(T).Name, row(one), $"{name[(name.LastIndexOf('.') + 1)..]} {id} does not exist");
            }
        }
    }

    /// <summary>Numbers without a gap and in order.</summary>
    public void Counts(string table, IEnumerable<int> numbers, int first)
    {
        var next = first;
        foreach (var number in numbers)
        {
            Need(number == next, table, number, $"{next} was expected here");
            // Goes on from the number found, not the one expected, so a gap is reported once: 1,
            // 2, 4, 5 complains about 4 only.
            next = number + 1;
        }

        // Without rows next never leaves first, which tells an empty table from a sound one.
        Need(next > first, table, "", "has no rows");
    }

    public void Once<T>(T[] rows, Func<T, object> key, [CallerArgumentExpression(nameof(key))] string name = "")
    {
        // Keys are compared with Equals, so a tuple serves as a key of several columns.
        foreach (var same in rows.GroupBy(key).Where(group => group.Count() > 1))
        {
            Fault(typeof(T).Name, same.Key, $"{name} stands {same.Count()} times");
        }
    }

    public void Reward(string table, object row, E_RewardType type, int amount, int id)
    {
        // None is the one type that needs no amount.
        if (type != E_RewardType.None)
        {
            Need(amount > 0, table, row, $"the {type} reward has no amount");
        }

        Need(type != E_RewardType.Item || Tables.GetItemData(id) is not null, table, row, $"the item {id} of the reward does not exist");
        Need(type != E_RewardType.Deco || Tables.GetDecoObjectData(id) is not null, table, row, $"the decoration {id} of the reward does not exist");
    }

    public void Reward(string table, object row, Event_Reward_Type type, int id)
    {
        var exists = type switch
        {
            Event_Reward_Type.Item => Tables.GetEtcData(id) is not null,
            Event_Reward_Type.Accessory => Tables.GetAccessoryData(id) is not null,
            Event_Reward_Type.Material => Tables.GetMaterialData(id) is not null || Tables.GetEventMaterialData(id) is not null,
            Event_Reward_Type.TravelerTicket => Tables.GetEtcData(id) is { item_type: ItemType.Vip_Ticket },
            Event_Reward_Type.PuzzlePiece => id is >= 1 and <= 5,
            _ => true,
        };
        Need(exists, table, row, $"the {type} {id} of the reward does not exist");
    }

    /// <summary>Up to three materials, each with an amount.</summary>
    public void Materials(string table, int row, params (int Id, int Amount)[] materials)
    {
        foreach (var (id, amount) in materials)
        {
            // A free slot is 0 and 0. An amount without a material fails as much as a material
            // without an amount.
            Need(id == 0 ? amount == 0 : amount > 0 && Tables.GetMaterialData(id) is not null, table, row, $"cannot take {amount} of material {id}");
        }

        // The first slot must be filled, so callers have to pass at least one pair.
        Need(materials[0].Id > 0, table, row, "costs no material");
    }
}
