/// <summary>Where owners stand close together, their buttons make room for each other.</summary>
public partial class SkillStatusUI
{
    // Shares of the way in a second: to where there is room, and home.
    private const float PushSpeed = 9;
    private const float HomeSpeed = 2;

    // A button that gives way may come upon the next one.
    private const int Rounds = 4;

    /// <summary>What else floats over the camp and does not give way.</summary>
    internal Image[] _fixed = [];

    /// <summary>Over the fire, which stays in view.</summary>
    internal WorldPositionFollow? _fire;

    /// <summary>Holds the buttons over travelers with a trade, which do not give way either.</summary>
    internal SceneObject? _trades;

    /// <summary>All of these that are there in this frame.</summary>
    private readonly List<SceneObject> _firm = [];

    /// <summary>A button keeps its side while its owner walks past, so nothing jumps.</summary>
    private void KeepApart(float fElapsed)
    {
        _fire?.Execute(fElapsed);
        FindFirm();
        foreach (var button in _listActiveSlot)
        {
            button.Room = button.Object.IsLive ? button.Room * (1 - Math.Min(1, fElapsed * HomeSpeed)) : default;
        }

        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < _listActiveSlot.Count; i++)
            {
                if (_listActiveSlot[i].Object.IsLive)
                {
                    FindRoom(_listActiveSlot[i], i);
                }
            }
        }

        foreach (var button in _listActiveSlot)
        {
            button.Aside = button.Object.IsLive ? Vector2.Lerp(button.Aside, button.Room, Math.Min(1, fElapsed * PushSpeed)) : default;
        }
    }

    private void FindFirm()
    {
        _firm.Clear();
        foreach (var other in _fixed)
        {
            if (other.IsRunning)
            {
                _firm.Add(other.Object);
            }
        }

        if (_fire is not null)
        {
            _firm.Add(_fire.Object);
        }

        for (var i = 0; i < _trades?.Children.Count; i++)
        {
            if (_trades.Children[i].GetBelow<Image>() is { IsRunning: true } paper)
            {
                _firm.Add(paper.Object);
            }
        }
    }

    /// <param name="place">Those before it in the list have found theirs.</param>
    private void FindRoom(SkillStatusUI_ActiveSlot button, int place)
    {
        foreach (var other in _firm)
        {
            button.Room += WayOut(button, other);
        }

        for (var i = 0; i < place; i++)
        {
            var other = _listActiveSlot[i];
            if (other.Object.IsLive)
            {
                var way = WayOut(button, other._paper.Object, other.Room - other.Aside) / 2;
                (button.Room, other.Room) = (button.Room + way, other.Room - way);
            }
        }
    }

    private static Vector2 WayOut(SkillStatusUI_ActiveSlot button, SceneObject other, Vector2 otherMoves = default) =>
        KeepingApart.WayOut(button._paper.Object, other, button.Room - button.Aside - otherMoves);
}
