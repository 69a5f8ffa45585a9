/// <summary>Small parts hop out of a box and are gone, one after the other, as long as something is being made.</summary>
public class CraftingAniBox : Component
{
    internal Ease moveEase = Ease.OutCirc, scaleEase = Ease.InBack;

    /// <summary>Seconds: of a hop, and between two.</summary>
    internal float aniTimeMin = 0.5f, aniTimeMax = 1, delayMin = 0.2f, delayMax = 0.4f;

    /// <summary>Units: how high, and how far aside.</summary>
    internal float heightMin = 20, heightMax = 70, xMin = 20, xMax = 50;

    /// <summary>
    /// Parts at rest that wait for their turn. A part leaves when it hops and comes back when the
    /// hop is over, so it is never in two hops at once.
    /// </summary>
    private readonly Queue<SceneObject> _childQueue = [];
    /// <summary>
    /// Hops under way, kept so that StopAni can end them.
    /// </summary>
    private readonly List<Sequence> _jumpSeqQueue = [];
    private Routine? _hopping;

    public void StartAni()
    {
        // Empties the queue first. A second start would otherwise enqueue each part twice.
        StopAni();
        Object.Active = true;
        foreach (var part in Object.Children)
        {
            _childQueue.Enqueue(part);
        }

        _hopping = Run(_DoCraftingAni());
    }

    public void StopAni()
    {
        _hopping?.Stop();
        _hopping = null;
        // A killed hop leaves its part in the air, so the loop below puts all children back to
        // rest.
        _jumpSeqQueue.ForEach(static hop => hop.Kill());
        _jumpSeqQueue.Clear();
        _childQueue.Clear();
        foreach (var part in Object.Children)
        {
            Rest(part);
        }
    }

    /// <summary>
    /// A scale of zero makes the part invisible until Hop sets it to one.
    /// </summary>
    private static void Rest(SceneObject part) => (part.Rect!.AnchoredPosition, part.LocalScale) = (default, Vector3.Zero);

    private IEnumerable<Wait> _DoCraftingAni()
    {
        // Has no end of its own; StopAni must stop it.
        while (true)
        {
            var delay = Chance.Range(delayMin, delayMax);
            yield return new WaitForIngameSecond(delay);
            // When all parts are in the air, this round passes without a hop.
            if (_childQueue.TryDequeue(out var part))
            {
                Hop(part, delay);
            }
        }
    }

    private void Hop(SceneObject part, float rest)
    {
        var (seconds, height) = (Chance.Range(aniTimeMin, aniTimeMax), Chance.Range(heightMin, heightMax));
        // Lands 20 to 50 units to the left or right with the default values, at up to 80% of the
        // hop's height.
        var goal = new Vector2(Chance.Range(xMin, xMax) * (Chance.Share > 0.5f ? -1 : 1), Chance.Range(0f, height * 0.8f));
        part.LocalScale = Vector3.One;
        // Declared before it is built, because the callback at the end needs the variable to take
        // its own hop off the list.
        Sequence? hop = null;
        // The arc is a straight way to the goal plus a parabola that is 0 at both ends and full
        // height in the middle. With goal (30, 20) and height 50, halfway gives (15, 10 + 50). The
        // part shrinks meanwhile, then rests for the delay before it is queued again.
        hop = this.Sequence()
            .Append(this.Glide(0, 1, seconds, way => part.Rect!.AnchoredPosition = goal * way + new Vector2(0, 4 * height * way * (1 - way)), moveEase))
            .Join(part.ScaleTo(0, seconds, scaleEase))
            .Interval(rest)
            .Call(() =>
            {
                Rest(part);
                _childQueue.Enqueue(part);
                _jumpSeqQueue.Remove(hop!);
            });
        _jumpSeqQueue.Add(hop);
    }
}
