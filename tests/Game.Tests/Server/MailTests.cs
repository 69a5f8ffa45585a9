/*
 * Drives the mail controller against a real server object holding three mails. The constructor
 * joins the two and writes the messages of the bus as short words into one list, so that a test
 * can compare what was announced and in which order. Nobody is logged in until a test does it, and
 * requests are answered while the stage steps, which is why a Step follows each request.
 */
using Tindra.Server;

namespace Tindra.Tests;

public sealed class MailTests : IDisposable
{
    private readonly ClientStage _stage = new();
    private readonly GameServer _server;
    private readonly MailDataController _mails;
    /// <summary>
    /// Fresh for each test, because xUnit builds a new instance of the class for every one.
    /// </summary>
    private readonly List<string> _heard = [];

    public MailTests()
    {
        // The third mail has a reward number forced into the enum by a cast. It still has to
        // appear in the list, so the tests count three mails and not two.
        _server = _stage.Join(new GameServer(new ServerOptions
        {
            Mails = [new MailForAll(1, "Dear Lamp.", Tindra.Server.MailReward.Ruby, 30), new MailForAll(2, "Hats.", Tindra.Server.MailReward.Item, 1, 30022), new MailForAll(3, "Nothing we know.", (Tindra.Server.MailReward)99, 1)],
        }));
        _mails = _stage.Add(new MailDataController());
        _stage.Add(new EnvironmentObjectController());
        var bus = MessageManager.Instance;
        bus.AddMessageEvent(eMESSAGE_CODE.MailGetMailList, _ => _heard.Add("list"));
        bus.AddMessageEvent(eMESSAGE_CODE.MailGetReward, message => _heard.Add($"got {((Message.MailBoxGetReward)message).mialInfo.text_en}"));
        bus.AddMessageEvent(eMESSAGE_CODE.MailRemove, message => _heard.Add($"gone {((Message.MailBoxMailRemove)message).removeMailInfo.text_en}"));
        // Only notes the message; no ruby is added here.
        bus.AddMessageEvent(eMESSAGE_CODE.MoneyAcquireIconEffect, message => _heard.Add("money"));
    }

    public void Dispose()
    {
        _stage.Dispose();
        _server.Dispose();
    }

    /// <summary>Also for mails that lie in the box since before there were any translations.</summary>
    [Fact]
    public void What_everybody_gets_is_written_in_every_language()
    {
        // A stage of its own, because the shared server has mails with a single text, while this
        // one is left with the mails it brings by default.
        using var stage = new ClientStage();
        using var server = stage.Join(new GameServer(new ServerOptions()));
        var mails = stage.Add(new MailDataController());
        Assert.True(stage.Login());
        mails.RequesstMailInfo(false);
        stage.Step(3);
        // Thirteen texts must all differ: one language falling back to English would leave twelve.
        Assert.All(mails.mailList, static mail => Assert.Equal(13, new[] { mail.text_en, mail.text_ko, mail.text_jp, mail.text_zh_hans, mail.text_zh_hant, mail.text_th, mail.text_vi, mail.text_id, mail.text_fr, mail.text_de, mail.text_es, mail.text_ru, mail.text_pt }.Distinct().Count()));
        // Assert.All also passes on an empty list, so this line gives the check above its worth.
        Assert.NotEmpty(mails.mailList);
    }

    [Fact]
    public void A_mail_is_fetched_opened_once_and_thrown_away()
    {
        // Before the login a request must stay silent and announce no list.
        _mails.RequesstMailInfo(false);
        _stage.Step(3);
        Assert.Empty(_heard);
        Assert.True(_stage.Login());
        _mails.RequesstMailInfo(false);
        _stage.Step(3);
        Assert.Equal(3, _mails.mailList.Count);
        Assert.False(_mails.IsGetMaillInfo);

        var ruby = _mails.mailList.First(mail => mail.reward_type == 3).mail_idx;
        // An unopened mail must not be thrown away, so the count stays at three.
        _mails.RequesstMailRemove(ruby);
        _stage.Step(3);
        Assert.Equal(3, _mails.mailList.Count);
        _mails.RequesstMailGetReward(ruby);
        _stage.Step(5);
        // Asked for a second time: a second reward would show as another "money" in the list
        // below.
        _mails.RequesstMailGetReward(ruby);
        _stage.Step(3);
        _mails.RequesstMailRemove(ruby);
        _stage.Step(3);
        // The refused removal and the repeated request leave no trace, so exactly four words
        // remain.
        Assert.Equal(["list", "money", "got Dear Lamp.", "gone Dear Lamp."], _heard);
        Assert.Equal(2, _mails.mailList.Count(mail => mail.state == 0));
        Assert.Equal(2, _stage.Told.Count);
    }

    [Fact]
    public void A_mail_of_the_last_day_of_the_calendar_is_shown_like_any_other()
    {
        var row = _stage.Add(new MailBoxSlot { enableRewardObj = new SceneObject("Open"), disableRewardObj = new SceneObject("Opened") });
        // Adding anything to DateTime.MaxValue throws, so the row has to find the remaining time
        // without running over the end of the calendar.
        row.InfoUpdate(new ServerMailInfo { reg_date = DateTime.MaxValue, expire_date = 30 });
        Assert.True(row.RemainCoolTime > 0);
    }

    [Fact]
    public void The_list_grows_old_after_ten_minutes_and_a_whale_never_gets_smaller()
    {
        Assert.True(_stage.Login());
        // Fetching with true leaves the list marked as due again, as the next assertion shows;
        // fetching with false starts the ten minutes.
        _mails.RequesstMailInfo(true);
        _stage.Step(3);
        Assert.True(_mails.IsGetMaillInfo);
        _mails.RequesstMailInfo(false);
        _stage.Step(3);
        // 5990 steps of 0.1 make 599 seconds, just short of ten minutes; the 20 steps after the
        // check lead past 600.
        _stage.Step(5990, 0.1);
        Assert.False(_mails.IsGetMaillInfo);
        _stage.Step(20, 0.1);
        Assert.True(_mails.IsGetMaillInfo);

        // Called directly, without the server: 30022 brings whale 2, and the smaller 30021 after
        // it must not lower that.
        _mails._GetReward(new ServerMailInfo { reward_type = 5, reward_id = 30022 });
        Assert.Equal(2, _stage.Save.Shop.whale);
        _mails._GetReward(new ServerMailInfo { reward_type = 5, reward_id = 30021 });
        Assert.Equal(2, _stage.Save.Shop.whale);
    }
}
