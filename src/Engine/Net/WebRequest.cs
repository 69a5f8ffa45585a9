using System.Text;

namespace Tindra.Engine;

public enum WebResult
{
    Success,

    /// <summary>No connection, or no answer in time.</summary>
    NetworkError,

    /// <summary>The other side answered with an error status.</summary>
    HttpError,
}

public sealed record WebReply(WebResult Result, int Status, byte[] Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <summary>Why there is no answer, for the log.</summary>
    public string Reason { get; private init; } = "";

    internal static WebReply Lost(string reason) => new(WebResult.NetworkError, 0, []) { Reason = reason };
}

/// <param name="Path">What follows the routed address, without a leading slash.</param>
/// <param name="Form">Nothing for a plain GET.</param>
public sealed record RoutedRequest(string Path, IReadOnlyDictionary<string, string>? Form);

public sealed record RoutedReply(int Status, byte[] Body)
{
    public static RoutedReply Text(string text) => new(200, Encoding.UTF8.GetBytes(text));
}

/// <summary>One request on its way.</summary>
public sealed class WebRequest
{
    private readonly CancellationTokenSource _cancel = new();
    private readonly Func<IReadOnlyDictionary<string, string>>? _form;
    private Action<WebReply>? _done;

    internal WebRequest(string address, Func<IReadOnlyDictionary<string, string>>? form, Action<WebReply> done, double timeout) =>
        (Address, _form, _done, Timeout) = (address, form, done, timeout);

    public string Address { get; }

    internal IReadOnlyDictionary<string, string>? Form => field ??= _form?.Invoke();

    internal double Timeout { get; }

    internal long Frame { get; set; }

    /// <summary>What a function of this process has said already, and why it could not.</summary>
    internal WebReply? Reply { get; set; }

    /// <inheritdoc cref="Reply"/>
    internal Exception? Failure { get; set; }

    internal CancellationToken Cancelled => _cancel.Token;

    internal bool Waits => _done is not null;

    /// <summary>No reply will come. Harmless when it came already.</summary>
    public void Cancel()
    {
        _done = null;
        _cancel.Cancel();
    }

    internal void Finish(WebReply reply)
    {
        var done = _done;
        _done = null;
        try
        {
            done?.Invoke(reply);
        }
        catch (Exception failure)
        {
            Log.Failure($"reply of {Address}", failure);
        }
    }
}
