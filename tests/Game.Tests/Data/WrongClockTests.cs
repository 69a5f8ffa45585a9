/*
 * Acts as if the clock had been three days ahead when the save was last written, and checks that
 * FollowClock takes the stored times back. TimesOf walks the records by reflection and yields
 * their public double fields, so a new time joins the test unasked. All of them are set into the
 * future, and those still there afterwards are reported by record and field. The names in Days and
 * the fields of LocalEvent are exempt.
 */
using System.Collections;
using System.Reflection;

namespace Tindra.Tests;

public sealed class WrongClockTests
{
    // Another day than today's begins a new one; and when a visit leaves is told by the server.
    private static readonly string[] Days = ["lastAttendanceTime", "startAttendanceDate", "startCycleDate", "keyLastUpdate", "saleDay", "eventEndTime"];

    /// <summary>Whoever stores another time learns here that it has to follow.</summary>
    [Fact]
    public void When_the_clock_was_ahead_no_time_of_the_save_stays_in_the_future()
    {
        using var stage = new SaveStage().Begin();
        const double now = 1.8e9, played = now + 3 * 86400;
        // Kept as an array, so that the very records that are set below are the ones checked at
        // the end.
        var times = TimesOf(stage.Save.GetCloudData()).ToArray();
        Assert.True(times.Length > 20);
        foreach (var (record, time) in times)
        {
            time.SetValue(record, played - 100);
        }

        // The walk yields lastUpdate as well, so it is set after the loop, which would otherwise
        // leave it 100 seconds earlier.
        stage.Save.User.lastUpdate = played;
        stage.Save.FollowClock(now);
        Assert.Empty(times.Where(static one => (double)one.Time.GetValue(one.Record)! > now && !Days.Contains(one.Time.Name) && one.Record is not DataObject.LocalEvent).Select(static one => $"{one.Record.GetType().Name}.{one.Time.Name}"));
    }

    /// <summary>Of all records, with at least one of each kind.</summary>
    private static IEnumerable<(object Record, FieldInfo Time)> TimesOf(object record)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (field.FieldType == typeof(double))
            {
                yield return (record, field);
            }
            else if (field.GetValue(record) is IList list && field.FieldType.GetGenericArguments() is [{ IsClass: true } kind] && kind != typeof(string))
            {
                if (list.Count == 0)
                {
                    // An empty list would hide the times of its kind, so it gets a blank entry, in
                    // the record itself.
                    list.Add(Activator.CreateInstance(kind));
                }

                foreach (var time in list.Cast<object>().SelectMany(TimesOf))
                {
                    yield return time;
                }
            }
            else if (field.FieldType is { IsClass: true, Namespace: "DataObject" } && field.GetValue(record) is { } part)
            {
                foreach (var time in TimesOf(part))
                {
                    yield return time;
                }
            }
        }
    }
}
