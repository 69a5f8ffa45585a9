using Raylib_cs;

namespace Tindra.Engine;

/// <summary>What the numbers of a corner are, as the graphics card calls it.</summary>
internal enum CornerNumber
{
    Byte = 0x1401,
    Float = 0x1406,

    /// <summary>Three signed ones, and two bits more, in four bytes.</summary>
    TenBits = 0x8D9F,
}

/// <summary>Tells the graphics card where in the corners of a shape the inputs of its shader lie.</summary>
internal static unsafe class CornerLayout
{
    /// <param name="input">Its number in the shader.</param>
    /// <param name="offset">Bytes from the beginning of the corner.</param>
    /// <param name="asShares">The largest whole number arrives as 1.</param>
    public static void Set<TCorner>(uint input, int count, CornerNumber kind, int offset, bool asShares = false) where TCorner : unmanaged
    {
        Rlgl.SetVertexAttribute(input, count, (int)kind, asShares, sizeof(TCorner), offset);
        Rlgl.EnableVertexAttribute(input);
    }
}
