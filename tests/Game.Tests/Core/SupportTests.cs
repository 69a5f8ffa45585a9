/*
 * Checks the addresses that asking for support opens. The constructor puts a recorder in place of
 * the device's doors, so nothing is really opened, and each test reads the latest address from it.
 */
namespace Tindra.Tests;

public sealed class SupportTests : IDisposable
{
    private readonly EmptyStage _stage = new();
    private readonly Opened _opened = new();

    public SupportTests()
    {
        _stage.Host.Device.Doors = _opened;
        // The ampersand is there on purpose: left as it is, it would end the parameter in both
        // addresses, so it has to come out as %26.
        _stage.Host.Device.Model = "a & b";
        _stage.Add(new LocalUserInfo()).User.guid = "me";
        _stage.Add(new ServerInfo { supportMail = "help@example.org", supportPage = "https://example.org/help" });
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_letter_tells_who_writes_and_from_where()
    {
        DefsFunc.SendToEmail("A question?", SystemLanguage.English);
        Assert.StartsWith("mailto:help@example.org?subject=%5Btindra%5DA%20question%3F&body=%0A%0A%0AUser%20ID", _opened.Address);
        Assert.Contains("Device%20%3A%20a%20%26%20b%0A", _opened.Address);

        DefsFunc.SendToEmailKR();
        Assert.Equal("https://example.org/help?user_app_id=me&device_info=a%20%26%20b", _opened.Address);
    }

    private sealed class Opened : Doors
    {
        public string Address { get; private set; } = "";

        public override bool Open(string address)
        {
            Address = address;
            return true;
        }
    }
}
