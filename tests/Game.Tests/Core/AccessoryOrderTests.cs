/*
 * Sorts accessory elements with DefsFunc.SortAccessoryList and compares the ids. The rows are
 * listed out of order, and their ids are the places they must end up in.
 */
namespace Tindra.Tests;

public sealed class AccessoryOrderTests
{
    [Fact]
    public void What_only_some_may_wear_comes_first_then_grade_then_order()
    {
        // Rows 1 and 2 have no -1 among their targets and come first, and grade does not decide
        // between them. Row 3 has -1 beside 10001 and so stands with the open ones. Row 5 has the
        // lowest order there but the higher grade, so it comes last.
        AccessoryData[] rows =
        [
            new() { id = 5, equip_target = [-1], grade = 2, order = 1 },
            new() { id = 2, equip_target = [10002], grade = 1, order = 1 },
            new() { id = 4, equip_target = [-1], grade = 1, order = 9 },
            new() { id = 1, equip_target = [10001, 3], grade = 3, order = 1 },
            new() { id = 3, equip_target = [-1, 10001], grade = 1, order = 2 },
        ];
        var list = rows.Select(Element).ToList();
        list.Sort(DefsFunc.SortAccessoryList);
        Assert.Equal([1, 2, 3, 4, 5], list.Select(one => one.Id));

        static AccessoryElement Element(AccessoryData row)
        {
            var element = new AccessoryElement();
            element.Init(row, 1);
            return element;
        }
    }
}
