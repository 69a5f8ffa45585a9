using Tindra.Engine;

namespace Tindra.Server;

/// <summary>What the game is told when it asks whether it may start.</summary>
public enum VersionStatus
{
    Current = 0,
    NewerExists = 1,
    MustUpdate = 2,
    Closed = 3,
}

public sealed record ServerOptions
{
    public Clock Clock { get; init; } = new SystemClock();

    /// <summary>Where the one database file lies. Without a folder everything is forgotten at the end.</summary>
    public string? Folder { get; init; }

    /// <summary>Banner document and pictures.</summary>
    public string? Files { get; init; }

    public VersionStatus Version { get; init; } = VersionStatus.Current;

    /// <summary>Presents for coming back every day.</summary>
    public bool Attendance { get; init; } = true;

    public EventSchedule Events { get; init; } = EventSchedule.Usual;

    public IReadOnlyList<MailForAll> Mails { get; init; } = MailForAll.Usual;
}
