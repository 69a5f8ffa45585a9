using System.Net;
using System.Text;

namespace Tindra.Server;

/// <summary>The same server behind a port of this machine. Nobody else can reach it, and web pages that are open here are refused.</summary>
public sealed class LoopbackServer : IDisposable
{
    public const int UsualPort = 19000;

    /// <summary>A save in a form: each of its signs may take three.</summary>
    private const int LargestRequest = 16 << 20;

    /// <summary>For a whole request to arrive, and for its answer to be taken.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly GameServer _server;
    private readonly HttpListener _listener = new();
    private readonly string _name;
    private readonly Task _work;
    private readonly TaskCompletionSource _closed = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public LoopbackServer(GameServer server, int port = UsualPort)
    {
        _server = server;
        _name = $"127.0.0.1:{port}";
        _listener.Prefixes.Add($"http://{_name}/");
        _listener.Start();
        _work = Task.Run(Listen);
    }

    public string Address => "http://" + _name;

    public void Wait() => _work.Wait();

    public void Dispose()
    {
        _closed.SetResult();
        _listener.Close();
        _work.Wait();
    }

    private async Task Listen()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                // A listener that is closed at this moment may forget whoever still waits for it.
                var next = _listener.GetContextAsync();
                if (await Task.WhenAny(next, _closed.Task).ConfigureAwait(false) != next)
                {
                    return;
                }

                context = await next.ConfigureAwait(false);
            }
            catch (Exception failure) when (failure is HttpListenerException or ObjectDisposedException or InvalidOperationException)
            {
                return;
            }

            _ = Task.Run(() => Answer(context));
        }
    }

    /// <summary>No thread waits for a slow request, or the others would wait for a thread.</summary>
    private async Task Answer(HttpListenerContext context)
    {
        try
        {
            // An unfinished request could not be closed without waiting for its rest.
            context.Response.KeepAlive = false;
            // On Windows the port is open to the network, whatever the address says. What other computers send is not even read.
            var form = context.Request.IsLocal ? await ReadForm(context.Request.InputStream).WaitAsync(Patience).ConfigureAwait(false) : null;
            var (status, body) = Work(context.Request, form);
            context.Response.StatusCode = status;
            context.Response.ContentLength64 = body.Length;
            await context.Response.OutputStream.WriteAsync(body).AsTask().WaitAsync(Patience).ConfigureAwait(false);
            context.Response.Close();
        }
        catch (Exception failure) when (failure is HttpListenerException or IOException or ObjectDisposedException or TimeoutException)
        {
            // Whoever asked has gone. Its handle stays open until it is let go.
            context.Response.Abort();
        }
        catch (Exception failure)
        {
            Console.Error.WriteLine($"{context.Request.Url?.AbsolutePath}: {failure}");
            context.Response.Abort();
        }
    }

    /// <param name="form">Nothing when it was too long, or came from elsewhere.</param>
    private (int Status, byte[] Body) Work(HttpListenerRequest request, string? form)
    {
        if (!request.IsLocal || request.Headers["Origin"] is not null || request.UserHostName != _name)
        {
            return (403, []);
        }

        var path = request.Url!.AbsolutePath.TrimStart('/');
        if (request.HttpMethod == "GET")
        {
            return _server.ReadFile(path) is { } file ? (200, file) : (404, []);
        }

        if (request.HttpMethod != "POST" || request.ContentType?.StartsWith("application/x-www-form-urlencoded", StringComparison.OrdinalIgnoreCase) != true)
        {
            return (400, []);
        }

        if (form is null)
        {
            return (413, []);
        }

        return _server.Handle(path, Field(form, "params")) is { } reply ? (200, Encoding.UTF8.GetBytes(reply)) : (404, []);
    }

    private static async Task<string?> ReadForm(Stream body)
    {
        using var whole = new MemoryStream();
        var part = new byte[16 << 10];
        int length;
        while ((length = await body.ReadAsync(part).ConfigureAwait(false)) > 0)
        {
            whole.Write(part, 0, length);
            if (whole.Length > LargestRequest)
            {
                return null;
            }
        }

        return Encoding.UTF8.GetString(whole.GetBuffer(), 0, (int)whole.Length);
    }

    private static string Field(string form, string name)
    {
        foreach (var field in form.Split('&'))
        {
            if (field.StartsWith(name + "=", StringComparison.Ordinal))
            {
                return WebUtility.UrlDecode(field[(name.Length + 1)..]);
            }
        }

        return "";
    }
}
