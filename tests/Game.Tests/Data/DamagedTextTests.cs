/*
 * Feeds damaged texts to the table readers, the announcements and the server, and checks that each
 * goes on working. ClientTests.Damage spoils a good text anew in each round, and after the rounds
 * for announcements and server a sound request shows that nothing stuck.
 */
using Tindra.Server;

namespace Tindra.Tests;

/// <summary>Whatever comes from files or from outside may be cut off, full of holes or not ours. Nothing of it may end the game.</summary>
public sealed class DamagedTextTests
{
    /// <summary>
    /// The fixed seed makes a failure repeatable. Each test has its own instance and so starts the
    /// same sequence, whichever tests ran before.
    /// </summary>
    private readonly Random _random = new(11);

    [Fact]
    public void Tables_and_texts_are_read_as_far_as_they_go()
    {
        using var stage = new EmptyStage();
        var travelers = TextFiles.Read("CSVDataAssets/TravelerData.csv")!;
        var texts = TextFiles.Read("Localization/menus.csv")!;
        for (var i = 0; i < 300; i++)
        {
            // Rows may be missing, but reading must neither throw nor hand out a null in place of
            // a row.
            Assert.All(Table.Read<TravelerData>(ClientTests.Damage(travelers, _random), "travelers"), Assert.NotNull);
            Assert.All(CSVSerializer.ParseCSV(ClientTests.Damage(texts, _random), ','), Assert.NotNull);
        }
    }

    [Fact]
    public void Announcements_never_keep_the_next_ones_from_coming()
    {
        using var stage = new ClientStage();
        const string picture = "http://127.0.0.1:19000/picture";
        var good = $$"""[{"os":0,"title":"one","banner_exposure_order":1,"us_img_url":"{{picture}}"},{"os":0,"title":"two","kr_icon_url":"{{picture}}","us_img_url":"{{picture}}"}]""";
        var list = "";
        // The answer reads the variable list when a request comes in, so setting it later changes
        // what the server says. Only the login has an answer of its own, which stays sound
        // throughout.
        stage.Host.Web.Route(ServerInfo.OwnServer, request => RoutedReply.Text(request.Path == "login" ? """{"err":200,"account":{"guid":"g"},"user":{"udata":"{}"}}""" : list));
        Assert.True(stage.Login());
        var banners = stage.Add(new BannerController());
        for (var i = 0; i < 300; i++)
        {
            list = ClientTests.Damage(good, _random);
            banners.RedownloadBannerImage();
            stage.Step(4);
        }

        list = good;
        // Nothing asks for a download by hand here: coming back from a pause has to fetch the good
        // list, whatever the damaged ones left behind.
        stage.Host.SetPaused(true);
        stage.Host.SetPaused(false);
        stage.Step(4);
        Assert.Equal(["one", "two"], banners.GetBannerData().Select(static banner => banner.title));
    }

    [Fact]
    public void The_server_answers_every_request_and_keeps_the_save()
    {
        using var server = new GameServer();
        var account = Json.Parse(server.Handle("login", "{}"));
        var (guid, session) = (account["account"]["guid"].Text(), account["session_id"].Text());
        // The quotes carry backslashes because the save travels as a string inside the JSON of the
        // upload.
        const string save = """{\"User\":{\"first_login\":1,\"gold\":\"100\"}}""";
        var upload = $$"""{"guid":"{{guid}}","session_id":"{{session}}","mail_idx":1,"subscribe":1,"udata":"{{save}}"}""";
        Assert.Equal(200, Json.Parse(server.Handle("user/update", upload))["err"].Int());
        foreach (var path in (string[])["ver/check", "login", "new_session", "user/get_info", "user/update", "mailbox/mailbox_infos", "mailbox/get_mail_items", "mailbox/delete_mail", "get_event"])
        {
            for (var i = 0; i < 50; i++)
            {
                // A damaged request still gets an answer that can be parsed and has a positive
                // code.
                Assert.True(Json.Parse(server.Handle(path, ClientTests.Damage(upload, _random)))["err"].Int() > 0);
            }
        }

        // Signs in again with the same guid, so that the last question does not depend on what the
        // damaged requests did to the first session.
        session = Json.Parse(server.Handle("login", $$"""{"guid":"{{guid}}"}"""))["session_id"].Text();
        var kept = Json.Parse(server.Handle("user/get_info", $$"""{"guid":"{{guid}}","session_id":"{{session}}"}"""))["user"]["udata"].Text();
        Assert.Equal(1, Json.Parse(kept)["User"]["first_login"].Int());
    }
}
