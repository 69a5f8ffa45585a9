/*
 * Declares a sealed type with no members of its own.
 */
using System.Numerics;

namespace Tindra.Engine;

public sealed class Overlay;
