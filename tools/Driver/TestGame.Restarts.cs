namespace Tindra.Driver;

/// <summary>How a run ends, and the next one finds what it has left.</summary>
public sealed partial class TestGame
{
    /// <summary>Closes the game and starts the program again some time later, with everything that was stored.</summary>
    public TestGame Reopen(double secondsLater = 0)
    {
        Host.Quit();
        Step();
        Clock.Add(secondsLater);
        return Next();
    }

    /// <summary>The power goes, and the program is started again later. Only what had reached the disk is there: it is written once a second, and whenever the game asks for it.</summary>
    /// <param name="between">What happens to the computer meanwhile.</param>
    public TestGame Kill(Action? between = null)
    {
        Host.Kill();
        return Next(between);
    }

    public void Dispose()
    {
        if (_isFollowed && Host.Options.DataFolder is not null)
        {
            return;
        }

        Host.Dispose();
        if (!_isFollowed)
        {
            _server.Dispose();
        }
    }

    /// <summary>The program, before it starts, with everything that was stored.</summary>
    private TestGame Next(Action? between = null)
    {
        _isFollowed = true;
        if (Host.Options.DataFolder is not null)
        {
            // Both hold files.
            Host.Dispose();
            _server.Dispose();
        }

        between?.Invoke();
        return new TestGame(Start(Clock, Host.Options.DataFolder, Host.Options.Disk, seed: Host.Options.Seed), _serverOptions, Host.Options.DataFolder is null ? _server : null) { Frame = Frame, _isNew = false };
    }
}
