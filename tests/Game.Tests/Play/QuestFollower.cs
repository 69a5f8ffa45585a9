namespace Tindra.Tests;

/// <summary>Somebody who only follows the line about the main quest, with one finger, and opens what lies on the way.</summary>
internal sealed class QuestFollower
{
    private readonly TestGame _game;
    private readonly SensiblePlayer _player;
    private readonly QuestHand _quests = new() { Patience = 20 };
    private readonly ChestHand _chests = new();

    public QuestFollower(TestGame game)
    {
        (_game, _player) = (game, new SensiblePlayer(game));
        _quests.Of(game, _player.GoHome);
        _chests.Of(game, _player.GoHome);
    }

    /// <summary>Each quest that was paid, in order.</summary>
    public List<int> Done => _quests.Done;

    public void Play(double seconds)
    {
        for (var end = _game.Host.Time + seconds; _game.Host.Time < end;)
        {
            _player.GoHome();
            _game.Wait(1);
            _quests.Try();
            if (_chests.IsDue())
            {
                _player.GoHome();
                _chests.Try();
            }
        }
    }
}
