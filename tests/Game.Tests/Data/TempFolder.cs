/*
 * Gives a test a new directory of its own and deletes it with all its content on disposal.
 */
namespace Tindra.Tests;

public sealed class TempFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("tindra-test").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
