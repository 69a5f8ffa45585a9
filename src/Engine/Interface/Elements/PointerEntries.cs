/*
 * Passes each pointer event on to the calls registered for its kind: the handlers all end in one
 * private method, which walks a public list from front to back and runs the matching entries in
 * the order in which they stand there.
 */
namespace Tindra.Engine;

public enum PointerKind { Down, Up, Click, Enter, Exit, Move, BeginDrag, Drag, EndDrag }

public sealed record PointerEntry(PointerKind Kind, Action<PointerData> Call);

/// <summary>Calls by kind of event, as a list that may be read, emptied and filled again while the game runs.</summary>
public sealed class PointerEntries : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IPointerMove, IBeginDrag, IDrag, IEndDrag
{
    public List<PointerEntry> Entries { get; } = [];

    public void Add(PointerKind kind, Action<PointerData> call) => Entries.Add(new PointerEntry(kind, call));

    public void OnPointerDown(PointerData data) => Call(PointerKind.Down, data);

    public void OnPointerUp(PointerData data) => Call(PointerKind.Up, data);

    public void OnPointerClick(PointerData data) => Call(PointerKind.Click, data);

    public void OnPointerEnter(PointerData data) => Call(PointerKind.Enter, data);

    public void OnPointerExit(PointerData data) => Call(PointerKind.Exit, data);

    public void OnPointerMove(PointerData data) => Call(PointerKind.Move, data);

    public void OnBeginDrag(PointerData data) => Call(PointerKind.BeginDrag, data);

    public void OnDrag(PointerData data) => Call(PointerKind.Drag, data);

    public void OnEndDrag(PointerData data) => Call(PointerKind.EndDrag, data);

    private void Call(PointerKind kind, PointerData data)
    {
        // A call may change the list.
        for (var i = 0; i < Entries.Count; i++)
        {
            // Count is read again before each step, so a call that empties the list ends the walk,
            // and a matching entry that a call appends still runs for this same event.
            if (Entries[i].Kind == kind)
            {
                Entries[i].Call(data);
            }
        }
    }
}
