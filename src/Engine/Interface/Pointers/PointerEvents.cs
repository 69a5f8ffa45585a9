using System.Numerics;

namespace Tindra.Engine;

public enum PointerButton { Primary, Secondary, Middle }

/// <summary>What a pointer did. Positions are pixels of the game's screen, origin in the lower left corner.</summary>
/// <param name="Moved">Since the last event of this kind.</param>
/// <param name="Clicks">Presses that followed each other quickly: 1 for a single one.</param>
/// <param name="Wheel">Notches, upwards positive.</param>
public readonly record struct PointerData(Vector2 Position, Vector2 Moved = default, int Clicks = 0, Vector2 PressedAt = default, float Wheel = 0, PointerButton Button = PointerButton.Primary);

public readonly record struct Finger(int Id, Vector2 Position, bool OverInterface);

public interface IPointerDown
{
    void OnPointerDown(PointerData data);
}

public interface IPointerUp
{
    void OnPointerUp(PointerData data);
}

/// <summary>Pressed and released on the same element, without a drag between.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerData data);
}

public interface IPointerEnter
{
    void OnPointerEnter(PointerData data);
}

/// <summary>Also when the element moves away, hides or is covered under a resting pointer.</summary>
public interface IPointerExit
{
    void OnPointerExit(PointerData data);
}

public interface IPointerMove
{
    void OnPointerMove(PointerData data);
}

public interface IPointerWheel
{
    void OnPointerWheel(PointerData data);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerData data);
}

public interface IDrag
{
    void OnDrag(PointerData data);
}

public interface IEndDrag
{
    void OnEndDrag(PointerData data);
}
