/*
 * Checks how the command line and the script for a played session are read, without starting the
 * program.
 */
namespace Tindra.Tests;

/// <summary>What is said on the command line.</summary>
public sealed class OptionsTests
{
    [Fact]
    public void Without_a_home_to_write_to_another_folder_can_be_named()
    {
        const string home = "XDG_DATA_HOME";
        var before = Environment.GetEnvironmentVariable(home);
        // Nothing can be created below /proc, so the usual data folder is out of reach and only
        // the named one is left.
        Environment.SetEnvironmentVariable(home, "/proc/nowhere");
        try
        {
            Assert.Equal(Path.GetFullPath("elsewhere"), Options.Read(["--data", "elsewhere"], out _)?.DataFolder);
        }
        finally
        {
            // The variable belongs to the whole process, so other tests would see it if it stayed.
            Environment.SetEnvironmentVariable(home, before);
        }
    }

    /// <summary>
    /// A number is the count of steps, null a refusal. One bad step, a missing argument, a comma in
    /// the time or a size of zero is enough for that.
    /// </summary>
    [Theory]
    [InlineData("1.5 tap 360 640; 2 picture a b.png; 3 quit", 3)]
    [InlineData("", null)]
    [InlineData("1 tap 360", null)]
    [InlineData("1 dance", null)]
    [InlineData("1,5 quit", null)]
    [InlineData("nan quit", null)]
    [InlineData("1 size 0 0", null)]
    public void A_script_is_understood_as_a_whole_or_not_at_all(string script, int? steps) => Assert.Equal(steps, PlayStep.ReadAll(script)?.Length);
}
