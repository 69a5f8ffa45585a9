using System.Net.Sockets;
using System.Text;
using Tindra.Engine;

namespace Tindra;

/// <summary>Why there is no game: a line for the terminal, and a sheet for whoever started it by its icon.</summary>
/// <param name="Title">Key of a text, as the next one.</param>
/// <param name="Detail">What the text has a gap for.</param>
internal sealed record Trouble(string Line, string Title, string Text, string Detail = "")
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    public static Trouble With(DataFolderException folder) => folder.IsInUse
        ? new Trouble(folder.Message, "local_start_twice_title", "local_start_twice_desc")
        : new Trouble(folder.Message, "local_start_folder_title", "local_start_folder_desc", folder.InnerException?.Message ?? folder.Message);

    /// <summary>Something holds the server's place and is none, or has stopped answering: the start would wait for it for minutes. With nobody there the game plays on, and finds the server when it comes.</summary>
    public static Trouble? WithServer(string address)
    {
        using var client = new HttpClient { Timeout = Patience, MaxResponseContentBufferSize = 1 << 20 };
        try
        {
            using var form = new FormUrlEncodedContent(new Dictionary<string, string> { ["params"] = "{}" });
            using var answer = client.PostAsync($"{address}/{ServerAPI.VERSION_CHECK}", form).GetAwaiter().GetResult();
            // Whatever letters a stranger says that it writes in.
            if (Json.Parse(Encoding.UTF8.GetString(answer.Content.ReadAsByteArrayAsync().GetAwaiter().GetResult()))["server_time"].Exists)
            {
                return null;
            }
        }
        catch (HttpRequestException failure) when (failure.InnerException is SocketException { SocketErrorCode: SocketError.ConnectionRefused })
        {
            return null;
        }
        catch (Exception failure) when (failure is HttpRequestException or OperationCanceledException)
        {
        }

        return new Trouble($"No game server answers at {address}. Start one with --serve, or play without --connect.", "local_start_server_title", "local_start_server_desc", address);
    }
}
