namespace Tindra.Photos;

/// <summary>The form in which Windows wants a program's icon: a list of pictures, then the pictures.</summary>
internal static class IconFile
{
    private static readonly int[] Sizes = [16, 24, 32, 48, 64, 128, 256];

    public static void Write(string path, Drawing drawing)
    {
        var pictures = Array.ConvertAll(Sizes, size => ScreenPicture.ToPng(drawing, size));
        using var file = new BinaryWriter(File.Create(path));
        file.Write([0, 0, 1, 0, (byte)Sizes.Length, 0]);
        var place = 6 + 16 * Sizes.Length;
        for (var i = 0; i < Sizes.Length; i++)
        {
            // 256 is written as 0. One layer, 32 bits for each dot.
            file.Write([(byte)Sizes[i], (byte)Sizes[i], 0, 0, 1, 0, 32, 0]);
            file.Write(pictures[i].Length);
            file.Write(place);
            place += pictures[i].Length;
        }

        Array.ForEach(pictures, file.Write);
    }
}
