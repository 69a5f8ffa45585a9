/*
 * Describes a line by its start and direction; At gives true distances only because the direction
 * has length 1.
 */
using System.Numerics;

namespace Tindra.Engine;

/// <param name="Direction">One unit long.</param>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;
}
