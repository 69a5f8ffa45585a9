/*
 * Writes either the program's icon or a WebP picture of each chosen model, and returns 2 for wrong
 * arguments, 1 if no studio opens and 0 otherwise.
 */
using Tindra.Content.Icons;
using Tindra.Content.Models;
using Tindra.Photos;

if (args.Length is 0 or > 2)
{
    Console.Error.WriteLine("photos FOLDER [NAME]    takes the pictures of all models, or of those whose sheet or name holds NAME. The game's own are in src/Content/Pictures.\nphotos FILE.ico         writes the program's icon");
    return 2;
}

using var host = new Host();
// Comes before the studio is opened, since the icon doesn't need one.
if (args[0].EndsWith(".ico", StringComparison.OrdinalIgnoreCase))
{
    IconFile.Write(args[0], ProgramIcon.Lamp.Drawing);
    return 0;
}

using var studio = Studio.Open();
if (studio is null)
{
    Console.Error.WriteLine(host.Journal.Lines[^1].Text);
    return 1;
}

// The name is sought in sheet/name, regardless of case, so a whole sheet can be chosen too.
foreach (var photo in PictureBook.All.Where(photo => args.Length == 1 || $"{photo.Sheet}/{photo.Name}".Contains(args[1], StringComparison.OrdinalIgnoreCase)))
{
    var file = Path.Combine(args[0], photo.Sheet, photo.Name + ".webp");
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllBytes(file, studio.Shoot(photo.Name, photo.Model(), photo.Size, photo.Height > 0 ? photo.Height : photo.Size, photo.Shot).ToWebp());
    Console.WriteLine(file);
}

return 0;
