/*
 * Steps the films that play on one host and drops each one once it is no longer alive or playing.
 * Add decides the frame of the first step, Step does the rest.
 */
namespace Tindra.Engine;

/// <summary>All films of one run that play now.</summary>
internal sealed class Films
{
    private readonly Host _host;
    private readonly List<FilmPlayer?> _playing = [];

    internal Films(Host host) => _host = host;

    internal void Add(FilmPlayer player)
    {
        // A film added while the host is moving waits for the next frame.
        player.FirstFrame = _host.Frame + (_host.IsMoving ? 1 : 0);
        if (!_playing.Contains(player))
        {
            _playing.Add(player);
        }
    }

    internal void Step(double delta)
    {
        // Films added during the loop lie past this count, and ended ones become null until the
        // loop is over, so no index shifts.
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            var player = _playing[i]!;
            if (player.Alive() && player.IsPlaying && player.FirstFrame <= _host.Frame)
            {
                player.Step(delta);
            }

            if (!player.Alive() || !player.IsPlaying)
            {
                _playing[i] = null;
            }
        }

        _playing.RemoveAll(static player => player is null);
    }
}
