/*
 * Checks which log lines reach the journal and which the on-screen logger keeps. The filter lets
 * everything through until a first category is added, and from then on only the chosen ones.
 */
using DebugExtend;

namespace Tindra.Tests;

public sealed class LoggingTests : IDisposable
{
    private readonly EmptyStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Only_selected_categories_are_written_and_a_logger_in_the_scene_silences_all()
    {
        Debug.Log("Sound", "all");
        Debug.AddLogCategory("Screens");
        Debug.Log("Sound", "not selected");
        Debug.Log("Screens", "selected");
        // The logger's mere presence in the scene silences Debug.Log, even with enableLog set to
        // true.
        _stage.Add(new DebugLogger { enableLog = true });
        Debug.Log("Sound", "silenced");
        Assert.Equal(["[0] : [Sound] : all", "[0] : [Screens] : selected"], _stage.Host.Journal.Lines.Select(line => line.Text));
    }

    [Fact]
    public void The_list_on_the_screen_keeps_the_last_ten()
    {
        var logger = _stage.Add(new DebugLogger());
        logger.ShowLogUI();
        // Eleven errors, 0 to 10, push out the oldest, so the list begins with 1.
        for (var i = 0; i < 11; i++)
        {
            Log.Error($"{i}");
        }

        Assert.Equal(10, logger.Messages.Count);
        Assert.Equal("1", logger.Messages.First().Text);
        Assert.True(logger._CheckShowLog(logger.Messages.First()));
        Assert.False(logger._CheckShowLog(new LogLine(LogKind.Warning, "", "")));
    }
}
