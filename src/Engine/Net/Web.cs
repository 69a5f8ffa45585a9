using System.Collections.Concurrent;

namespace Tindra.Engine;

/// <summary>Requests to other programs. Each that is not cancelled gets exactly one reply, in a later frame.</summary>
public sealed class Web : IDisposable
{
    private const long LargestReply = 32 << 20;
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LargestReply };
    private readonly Host _host;
    private readonly List<(string Address, Func<RoutedRequest, RoutedReply> Handler)> _routes = [];
    private readonly Queue<WebRequest> _routed = [];
    private readonly ConcurrentQueue<(WebRequest Request, WebReply Reply)> _replies = [];
    private readonly CancellationTokenSource _end = new();
    private Task? _asking;

    internal Web(Host host) => _host = host;

    /// <summary>Whether the game server can be used. Tests switch it off; then every request ends with a network error.</summary>
    public bool Reachable { get; set; } = true;

    /// <summary>Requests below an address go to a function of this process: no port, no waiting for the network.</summary>
    public void Route(string address, Func<RoutedRequest, RoutedReply> handler)
    {
        _routes.RemoveAll(route => route.Address == address);
        _routes.Add((address, handler));
    }

    public WebRequest Get(string address, Action<WebReply> done, double timeout = 30) => Send(new WebRequest(address, null, done, timeout));

    /// <summary>A form, as browsers send it.</summary>
    /// <param name="form">Asked on any thread, before this frame or the next one ends.</param>
    public WebRequest Post(string address, Func<IReadOnlyDictionary<string, string>> form, Action<WebReply> done, double timeout = 30) =>
        Send(new WebRequest(address, form, done, timeout));

    public void Dispose()
    {
        _end.Cancel();
        _end.Dispose();
    }

    /// <summary>Functions of this process work on what this frame has sent while the picture is drawn.</summary>
    internal void Ask()
    {
        if (Reachable && _routed.Count > 0)
        {
            Ask([.. _routed]);
        }
    }

    /// <summary>They have done so before the frame ends: nothing depends on who is quicker.</summary>
    internal void WaitForWork()
    {
        _asking?.Wait();
        _asking = null;
    }

    internal void Answer()
    {
        // What a reply's handler sends waits for the next frame, also when it fails at once.
        while (_routed.TryPeek(out var request) && request.Frame < _host.Frame)
        {
            _routed.Dequeue();
            if (request.Waits)
            {
                var reply = Reachable && request.Reply is { } known ? known : AskRoute(request);
                if (request.Failure is { } failure)
                {
                    Log.Failure($"answer of {request.Address}", failure);
                }

                request.Finish(reply);
            }
        }

        while (_replies.TryPeek(out var answer) && answer.Request.Frame < _host.Frame)
        {
            _replies.TryDequeue(out _);
            answer.Request.Finish(answer.Reply);
        }
    }

    private WebRequest Send(WebRequest request)
    {
        request.Frame = _host.Frame;
        if (!Reachable || FindRoute(request.Address) is not null)
        {
            _routed.Enqueue(request);
        }
        else
        {
            _ = Travel(request, _end.Token);
        }

        return request;
    }

    private void Ask(WebRequest[] requests) => _asking = Task.Run(() =>
    {
        foreach (var request in requests)
        {
            request.Reply = AskRoute(request);
        }
    });

    private WebReply AskRoute(WebRequest request)
    {
        if (!Reachable || FindRoute(request.Address) is not { } route)
        {
            return WebReply.Lost("the network is switched off");
        }

        try
        {
            var (status, body) = route.Handler(new RoutedRequest(request.Address[route.Address.Length..].TrimStart('/'), request.Form));
            return new WebReply(status is >= 200 and < 300 ? WebResult.Success : WebResult.HttpError, status, body);
        }
        catch (Exception failure)
        {
            request.Failure = failure;
            return new WebReply(WebResult.HttpError, 500, []);
        }
    }

    private (string Address, Func<RoutedRequest, RoutedReply> Handler)? FindRoute(string address)
    {
        foreach (var route in _routes)
        {
            if (address.StartsWith(route.Address, StringComparison.Ordinal) && (address.Length == route.Address.Length || address[route.Address.Length] == '/'))
            {
                return route;
            }
        }

        return null;
    }

    private async Task Travel(WebRequest request, CancellationToken end)
    {
        WebReply reply;
        try
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(end, request.Cancelled);
            limit.CancelAfter(TimeSpan.FromSeconds(request.Timeout));
            if (!Uri.TryCreate(request.Address, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
            {
                throw new HttpRequestException($"{request.Address} is no web address");
            }

            using var message = new HttpRequestMessage(request.Form is null ? HttpMethod.Get : HttpMethod.Post, address);
            message.Content = request.Form is null ? null : new FormUrlEncodedContent(request.Form);
            using var answer = await Client.SendAsync(message, limit.Token).ConfigureAwait(false);
            var body = await answer.Content.ReadAsByteArrayAsync(limit.Token).ConfigureAwait(false);
            reply = new WebReply(answer.IsSuccessStatusCode ? WebResult.Success : WebResult.HttpError, (int)answer.StatusCode, body);
        }
        catch (Exception failure)
        {
            reply = WebReply.Lost(failure is OperationCanceledException ? "no answer in time" : failure.Message);
        }

        _replies.Enqueue((request, reply));
    }
}
