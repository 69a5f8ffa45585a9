using Raylib_cs;

namespace Tindra.Engine;

/// <summary>A texture on the graphics card.</summary>
internal sealed class CardTexture(Texture name, int width, int height)
{
    public readonly Texture Name = name;
    public readonly int Width = width;
    public readonly int Height = height;
    private bool _smooth = true;

    /// <summary>Mixes neighboring pixels, for what is scaled. What is not looks the same without and costs a third on a machine without a graphics card.</summary>
    public void Filter(bool smooth)
    {
        if (_smooth != smooth)
        {
            _smooth = smooth;
            Rlgl.DrawRenderBatchActive();
            Name.Filter(smooth);
        }
    }
}

/// <summary>Where a picture lies on the graphics card: in a texture of its own, or in one that it shares.</summary>
internal sealed record TexturePlace(CardTexture Texture, int X, int Y, int Width, int Height);

/// <summary>Packs pictures into few textures: the card draws neighbors of one texture in one go. Only with the window's context current.</summary>
internal sealed unsafe class PictureAtlas : IDisposable
{
    // A new page holds up a frame, so pages are small, and one is kept ready for the next screen that opens.
    private const int Side = 1024;
    private const int Largest = 640;
    private readonly List<Page> _pages = [];
    private readonly HashSet<CardTexture> _single = [];
    private byte[] _framed = [];
    private CardTexture? _spare;

    public TexturePlace Add(Picture picture)
    {
        using var pixels = picture.GetImage().PeekPixels();
        var (width, height) = (picture.Width, picture.Height);
        var from = (byte*)pixels.GetPixels();
        if (width > Largest || height > Largest / 2)
        {
            var texture = Make(from, width, height);
            _single.Add(texture);
            return new TexturePlace(texture, 0, 0, width, height);
        }

        // A clear frame around each keeps neighbors out when it is scaled.
        var (wide, high) = (width + 2, height + 2);
        var place = Find(wide, high);
        if (_framed.Length < wide * high * 4)
        {
            _framed = new byte[wide * high * 4];
        }

        Array.Clear(_framed, 0, wide * high * 4);
        for (var row = 0; row < height; row++)
        {
            new ReadOnlySpan<byte>(from + row * pixels.RowBytes, width * 4).CopyTo(_framed.AsSpan(((row + 1) * wide + 1) * 4));
        }

        fixed (byte* framed = _framed)
        {
            Rlgl.UpdateTexture(place.Texture.Name.Id, place.X, place.Y, wide, high, PixelFormat.UncompressedR8G8B8A8, framed);
        }

        return place with { X = place.X + 1, Y = place.Y + 1 };
    }

    /// <summary>For a frame in which nothing new came.</summary>
    public void KeepRoom() => _spare ??= Make(null, Side, Side);

    public void Remove(TexturePlace place)
    {
        if (_single.Remove(place.Texture))
        {
            place.Texture.Name.Free();
            return;
        }

        foreach (var page in _pages)
        {
            if (page.Texture == place.Texture)
            {
                page.Free(place);
                return;
            }
        }
    }

    public void Dispose()
    {
        foreach (var page in _pages)
        {
            page.Texture.Name.Free();
        }

        foreach (var texture in _single)
        {
            texture.Name.Free();
        }

        _spare?.Name.Free();
        _spare = null;
        _pages.Clear();
        _single.Clear();
    }

    private static CardTexture Make(void* pixels, int width, int height) =>
        new(Texture.Load(width, height, PixelFormat.UncompressedR8G8B8A8, pixels), width, height);

    private TexturePlace Find(int width, int height)
    {
        foreach (var page in _pages)
        {
            if (page.Take(width, height) is { } place)
            {
                return place;
            }
        }

        var added = new Page(_spare ?? Make(null, Side, Side));
        _spare = null;
        _pages.Add(added);
        return added.Take(width, height)!;
    }

    /// <summary>Shelves of one height each. What was taken away leaves a gap for the next one of about that size.</summary>
    private sealed class Page(CardTexture texture)
    {
        private readonly List<Shelf> _shelves = [];
        private int _top;
        private int _count;

        public CardTexture Texture => texture;

        public TexturePlace? Take(int width, int height)
        {
            foreach (var shelf in _shelves)
            {
                if (shelf.Height >= height && shelf.Height <= height + height / 3 + 8 && shelf.Take(width) is (>= 0 and var x, var taken))
                {
                    _count++;
                    return new TexturePlace(texture, x, shelf.Y, taken, height);
                }
            }

            var high = (height + 7) / 8 * 8;
            if (_top + high > Side)
            {
                return null;
            }

            var added = new Shelf(_top, high);
            _shelves.Add(added);
            _top += high;
            _count++;
            return new TexturePlace(texture, added.Take(width).X, added.Y, width, height);
        }

        public void Free(TexturePlace place)
        {
            if (--_count == 0)
            {
                _shelves.Clear();
                _top = 0;
                return;
            }

            foreach (var shelf in _shelves)
            {
                // Places are told without their frame.
                if (shelf.Y == place.Y - 1)
                {
                    shelf.Gaps.Add((place.X - 1, place.Width));
                    return;
                }
            }
        }
    }

    private sealed class Shelf(int y, int height)
    {
        public readonly List<(int X, int Width)> Gaps = [];
        private int _end;

        public int Y => y;

        public int Height => height;

        public (int X, int Width) Take(int width)
        {
            for (var i = 0; i < Gaps.Count; i++)
            {
                var gap = Gaps[i];
                if (gap.Width >= width && gap.Width <= width + width / 3 + 8)
                {
                    Gaps.RemoveAt(i);
                    return gap;
                }
            }

            if (_end + width > Side)
            {
                return (-1, 0);
            }

            _end += width;
            return (_end - width, width);
        }
    }
}
