/*
 * Checks what Trouble.WithServer says about whoever answers at a local address, where null means
 * no trouble. Listen opens a port on a free number, and the tests either close it again, let it
 * give a fixed answer, or hand its number to a real GameServer.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using Tindra.Server;

namespace Tindra.Tests;

/// <summary>Who may stand at the place of the game server.</summary>
public sealed class TroubleTests
{
    [Theory]
    [InlineData(null, true)]
    [InlineData("", false)]
    [InlineData("SSH-2.0-OpenSSH_9.2\r\n", false)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 13\r\n\r\n<html></html>", false)]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Type: text/html; charset=none\r\nContent-Length: 2\r\n\r\n{}", false)]
    [InlineData("HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n", false)]
    public void Only_a_game_server_or_nobody_is_fine(string? answer, bool isFine)
    {
        using var port = Listen(out var number);
        var address = $"http://127.0.0.1:{number}";
        if (answer is null)
        {
            // The number stays known but nobody listens there any more, which is the case of no
            // server at all.
            port.Stop();
        }
        else
        {
            // Answers the first connection without reading the request. An empty answer sends
            // nothing and leaves the caller waiting.
            port.BeginAcceptTcpClient(result => port.EndAcceptTcpClient(result).GetStream().Write(Encoding.ASCII.GetBytes(answer)), null);
        }

        Assert.Equal(isFine, Trouble.WithServer(address) is null);
    }

    [Fact]
    public void A_game_server_is_recognized()
    {
        Listen(out var number).Stop();
        using var server = new GameServer();
        using var port = new LoopbackServer(server, number);
        Assert.Null(Trouble.WithServer(port.Address));
    }

    private static TcpListener Listen(out int number)
    {
        // Port 0 lets the system choose a free number, which is read back after Start.
        var port = new TcpListener(IPAddress.Loopback, 0);
        port.Start();
        number = ((IPEndPoint)port.LocalEndpoint).Port;
        return port;
    }
}
