/// <summary>One quest on the line: a dot, and the way to the next one, which fills.</summary>
public class DecoQuestUI_TotalUnit : Component
{
    /// <summary>The empty way, and what is filled of it.</summary>
    internal Rect _lineTransform = null!, _line = null!;
    internal Image _lineImage = null!;

    internal SceneObject _complete = null!, _objProgress = null!;
    internal Color _completeColor = Color.White, _progressColor = Color.White;

    /// <summary>Of the dot, in units.</summary>
    internal float _size = 24;

    /// <summary>
    /// Length of the whole way, which Show multiplies by the part done. SetSpace has to run before
    /// SetElement, because that draws at once.
    /// </summary>
    private float _width;
    private DecoQuestElement? _element;

    public void SetSpace(float fWidth)
    {
        // Takes off the dot but leaves 2 units of overlap, so no gap shows: a space of 62 with a
        // dot of 24 gives 40. The last unit gets 0, which would turn negative without Max.
        _width = Math.Max(0, fWidth - (_size - 2));
        _lineTransform.Size = _lineTransform.Size with { X = _width };
    }

    public void SetElement(DecoQuestElement element)
    {
        _element?.onUpdate -= UpdateInfo;
        _element = element;
        element.onUpdate += UpdateInfo;
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        switch (_element)
        {
            case null:
                break;
            // Asked first, since IsProgress is true for finished quests as well.
            case { IsRewardComplete: true }:
                Show(isComplete: true, isProgress: false, 1);
                break;
            case { IsProgress: false }:
                Show(isComplete: false, isProgress: false, 0);
                break;
            case var quest:
                // With 3 of 4 done, a way of 40 is filled to 30. A full count keeps the progress
                // colour until the reward is taken.
                Show(isComplete: false, isProgress: true, quest.Count / (float)quest.MaxCount);
                break;
        }
    }

    /// <summary>
    /// The quest would otherwise go on calling a dot that is gone.
    /// </summary>
    protected override void OnDestroyed() => _element?.onUpdate -= UpdateInfo;

    private void Show(bool isComplete, bool isProgress, float part)
    {
        (_complete.Active, _objProgress.Active) = (isComplete, isProgress);
        _line.Size = _line.Size with { X = _width * part };
        _lineImage.Color = isComplete ? _completeColor : _progressColor;
    }
}
