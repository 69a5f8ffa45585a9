/*
 * Hands its category list to the static Debug class when enabled, and draws an optional panel over
 * the game. Showing the panel subscribes to the journal, whose lines go into a short queue; each
 * overlay pass then draws those that pass the severity test. Hiding or disabling ends the
 * subscription but leaves the queue filled.
 */
using DebugExtend;

/// <summary>Selects log categories, and can show the frame rate and the latest lines on the screen. Wherever one stands, the log itself is off.</summary>
public class DebugLogger : Component
{
    private const int Most = 10;

    internal List<string> logCategories = [];
    internal bool enableLog;

    /// <summary>The least severe kind that is listed. Failures always are.</summary>
    internal LogKind _showLogType = LogKind.Error;

    private readonly Queue<LogLine> _logMessages = [];
    private bool _showDebugUI;
    private bool _showLog;
    private float _scrollPosition;
    private float _contentHeight;

    public IReadOnlyCollection<LogLine> Messages => _logMessages;

    public void RegisterLogCategories()
    {
        // Clearing first makes the list replace the earlier selection. An empty list therefore
        // lets all categories through.
        Debug.RemoveAllLogCategory();
        foreach (var category in logCategories)
        {
            Debug.AddLogCategory(category);
        }
    }

    /// <summary>Remembers the wish, and switches all writing off.</summary>
    public void EnableLogSystem(bool enable)
    {
        enableLog = enable;
        Debug.Enable(false);
        Host.Current.Journal.On = false;
    }

    public void ShowLogUI() => _SetLogUI(true);

    public void ToggleShowLogUI() => _SetLogUI(!_showDebugUI);

    /// <summary>
    /// A line with a trace passes whatever its kind. The comparison relies on LogKind being
    /// declared from least to most severe.
    /// </summary>
    public bool _CheckShowLog(LogLine line) => line.Trace.Length > 0 || line.Kind >= _showLogType;

    protected override void OnEnabled()
    {
        RegisterLogCategories();
        EnableLogSystem(enableLog);
    }

    protected override void OnDisabled() => Host.Current.Journal.Written -= OnLogReceived;

    protected override void OnOverlay(Overlay overlay)
    {
        if (!_showDebugUI)
        {
            return;
        }

        overlay.Box(0, 0, 210, 30);
        overlay.Label(8, 6, 100, $"FPS : {(int)(1 / Time.SmoothDelta)}");
        if (overlay.Button(110, 0, 100, 30, "Show Log"))
        {
            _showLog = !_showLog;
            // Asks for the far end, since the newest lines are drawn last.
            _scrollPosition = float.MaxValue;
        }

        if (_showLog)
        {
            ListLog(overlay);
        }
    }

    private static Color _GetLogColor(LogKind kind) => kind switch
    {
        LogKind.Warning => Color.Hex("FFEB04"),
        LogKind.Error => Color.Hex("FF0000"),
        _ => Color.White,
    };

    private void ListLog(Overlay overlay)
    {
        var width = App.Device.View.X;
        var color = overlay.Color;
        // The scroll area needs its height before the lines are measured, so it gets the sum from
        // the previous pass, which is then counted anew.
        _scrollPosition = overlay.BeginScroll(0, 34, width, 400, _scrollPosition, _contentHeight);
        _contentHeight = 0;
        foreach (var line in _logMessages)
        {
            if (_CheckShowLog(line))
            {
                overlay.Color = _GetLogColor(line.Kind);
                _contentHeight += overlay.Label(8, _contentHeight, width - 16, $"[{line.Kind}] Condition : {line.Text}\nStackTrace : {line.Trace}") + 6;
            }
        }

        overlay.EndScroll();
        // Puts back the colour found on entry, so later drawing is not tinted by the last line.
        overlay.Color = color;
    }

    private void _SetLogUI(bool show)
    {
        // Removing the handler first keeps it subscribed once at most; showing twice would
        // otherwise queue each line twice.
        Host.Current.Journal.Written -= OnLogReceived;
        _showDebugUI = show;
        if (show)
        {
            Host.Current.Journal.Written += OnLogReceived;
        }
    }

    private void OnLogReceived(LogLine line)
    {
        _logMessages.Enqueue(line);
        // The eleventh line pushes out the oldest. Severity is tested only when drawing, so hidden
        // lines take up places too.
        if (_logMessages.Count > Most)
        {
            _logMessages.Dequeue();
        }
    }
}
