namespace Tindra.Content.Places;

/// <summary>From where a film looks, and at what. World units from the film's own origin.</summary>
internal readonly record struct View(Vector3 From, Vector3 At, float FieldOfView = 33);
