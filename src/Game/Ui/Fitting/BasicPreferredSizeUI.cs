/// <summary>Measures how large a text really is, after fitting, some times a second.</summary>
public class BasicPreferredSizeUI : LateUpdatePart
{
    // Seconds.
    private const float Pause = 0.05f;

    internal Label? targetText;

    protected Rect _thisRectTr = null!;
    protected float _prevW, _prevH;

    /// <summary>What depends on the measure is to be placed anew.</summary>
    protected bool _changed;
    private int _prevCnt, _prevLine;
    private float _preferredWidth, _preferredHeight;
    private float _passedTime;

    public override void Execute(float fElapsed)
    {
        // Stays true in the frames between two measures, so the subclasses go on applying the last
        // result; only a measure that finds nothing new clears it, for that one call.
        _changed = true;
        _passedTime += fElapsed;
        if (_passedTime < Pause)
        {
            return;
        }

        _passedTime = 0;
        if (targetText is not { } text)
        {
            return;
        }

        var (count, lines, width, height) = (text.CharacterCount, text.LineCount, text.PreferredWidth, text.PreferredHeight);
        if ((count, lines, width, height) == (_prevCnt, _prevLine, _preferredWidth, _preferredHeight))
        {
            _changed = false;
            return;
        }

        (_prevCnt, _prevLine, _preferredWidth, _preferredHeight) = (count, lines, width, height);
        // The preferred lengths belong to the full size, so they are scaled by what fitting left
        // of it: a text of size 40 shown at 30 gives 0.75, and a width of 400 counts as 300. A
        // size of 0 cannot divide and leaves them as they are.
        var shrink = text.Size > 0 ? text.ShownSize / text.Size : 1;
        // The text's own rect is the upper limit of the width but the lower limit of the height:
        // 300 in a rect 250 wide gives 250, and 30 in one 50 high gives 50.
        _prevW = Math.Min(width * shrink, text.Rect.Width);
        _prevH = Math.Max(height * shrink, text.Rect.Height);
    }

    protected override void OnCreated() => _thisRectTr = Object.Rect!;

    /// <summary>
    /// Forgetting the old values makes a text that has not changed count as new. Execute is
    /// virtual, so a subclass also sizes or places itself within this call.
    /// </summary>
    protected override void OnEnabled()
    {
        (_prevCnt, _prevLine, _preferredWidth, _preferredHeight) = (0, 0, 0, 0);
        // The first measure is taken at once.
        _passedTime = Pause;
        base.OnEnabled();
        Execute(0);
    }
}

/// <summary>As large as a text really is.</summary>
public class RectTransformSizeByRealPreferredSize : BasicPreferredSizeUI
{
    internal bool changeW = true;
    internal bool changeH = true;
    internal float offSetX;
    internal float offSetY;

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        if (_changed)
        {
            // An axis that is switched off keeps its present length, and its offset is ignored.
            _thisRectTr.Size = new Vector2(changeW ? _prevW + offSetX : _thisRectTr.Width, changeH ? _prevH + offSetY : _thisRectTr.Height);
        }
    }
}

/// <summary>Stands beside the words of a text, however long they are.</summary>
public class PositionByRealPreferredSize : BasicPreferredSizeUI
{
    internal bool isLeft = true;
    internal float offSet;
    internal bool changeAnchors = true;

    public override void Execute(float fElapsed)
    {
        base.Execute(fElapsed);
        if (targetText is not { } text || !_changed)
        {
            return;
        }

        var (own, pivot) = (_thisRectTr.Width, _thisRectTr.Pivot.X);
        // The remainder tells whether the words start at the text's position (0), lie around it
        // (1) or end there. With words 200 wide, an own width of 40 and a pivot of 0.5, standing
        // on the right gives 220, 120 and 20.
        var x = ((int)text.Align % 3, isLeft) switch
        {
            (0, true) => -own * pivot,
            (0, false) => _prevW + own * pivot,
            (1, true) => -(_prevW + own) * pivot,
            (1, false) => (_prevW + own) * pivot,
            (_, true) => -_prevW - own * pivot,
            (_, false) => own * pivot,
        };
        // Starting again from the text's position keeps the addition below from piling up with
        // each call.
        Object.Position = text.Object.Position;
        _thisRectTr.AnchoredPosition += new Vector2(x + offSet, 0);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (changeAnchors)
        {
            // With the pivot in the middle, own * pivot in Execute is half the own width.
            _thisRectTr.Anchor(new Vector2(0.5f), new Vector2(0.5f));
            _thisRectTr.Pivot = new Vector2(0.5f);
        }
    }
}
