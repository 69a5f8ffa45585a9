/*
 * Joins the terminal before anything is printed, then serves or plays; exits with 2 for options
 * not understood and 1 for a data folder that fails.
 */
using Tindra;
using Tindra.Engine;

Terminal.Join();
if (Options.Read(args, out var problem) is not { } options)
{
    Console.Error.WriteLine($"{problem}\n{Options.Usage}");
    return 2;
}

if (options.Help)
{
    Console.WriteLine(Options.Usage);
    return 0;
}

try
{
    return options.Serve ? Launch.Serve(options) : Launch.Play(options);
}
catch (DataFolderException failure)
{
    Launch.Tell(options, Trouble.With(failure));
    return 1;
}
