/*
 * Follows a request for a tip from AdManager to the answer that its asker receives. Most tests put
 * a ScriptedAds in place of the service and call Init, then let Say report events in a chosen
 * order. The others leave the service alone and meet the game's own timed tip or a missing
 * network. Ask collects the answers in _answers, so a test can see how many came as well as which.
 */
namespace Tindra.Tests;

/// <summary>Whatever is given for watching something, through the whole game.</summary>
public sealed class TipTests : IDisposable
{
    private readonly TestGame _game = new TestGame().Play();
    private readonly List<AdResultType> _answers = [];

    public void Dispose() => _game.Dispose();

    private static int Points => LocalUserInfo.Instance.User.adPoint;

    /// <summary>
    /// In decibels: -80 is silence while something is shown, and 0 is the usual loudness.
    /// </summary>
    private static float? Loudness => SoundManager.Instance.volumeController.masterMixer.Get("MasterVolume");

    /// <summary>
    /// The first event that settles the matter decides. A reward before "hidden" counts, but one
    /// that comes after it changes neither the answer nor the points.
    /// </summary>
    [Theory]
    [InlineData("reward hidden", AdResultType.SUCCESS_REWARD, 1)]
    [InlineData("hidden", AdResultType.CANCEL, 0)]
    [InlineData("hidden reward", AdResultType.CANCEL, 0)]
    [InlineData("broken", AdResultType.CANCEL, 0)]
    public void One_request_has_one_answer_whatever_the_service_reports(string reports, AdResultType answer, int points)
    {
        var service = new ScriptedAds();
        // Set before Init, so that it is this service which gets initialized.
        AdManager.Instance.Service = service;
        AdManager.Instance.Init();
        Ask();
        // The second request comes while the first is still open and gets no answer of its own,
        // hence the single entry expected below.
        Ask();
        Assert.True(AdManager.Instance.IsShowingAD);
        Assert.Equal(-80f, Loudness);
        service.Say(reports);
        Assert.Equal([answer], _answers);
        Assert.Equal(points, Points);
        Assert.False(AdManager.Instance.IsShowingAD);
        Assert.Equal(0f, Loudness);
        Assert.False(UIManager.Instance.IsOpen(E_UIType.LoadingUI));

        Ask();
        // A reward alone is enough for the answer, without waiting for "hidden". It also shows
        // that the earlier outcome hasn't blocked the manager.
        service.Say("reward");
        Assert.Equal(AdResultType.SUCCESS_REWARD, _answers[^1]);
    }

    [Fact]
    public void A_failed_load_is_tried_again_after_longer_and_longer_pauses()
    {
        var service = new ScriptedAds();
        AdManager.Instance.Service = service;
        AdManager.Instance.Init();
        // The pause doubles with each failure and stays at 64 seconds. Each is checked from both
        // sides: nothing half a second before its end, one more load half a second after.
        foreach (var pause in (ReadOnlySpan<int>)[2, 4, 8, 16, 32, 64, 64])
        {
            var loads = service.Loads;
            service.Say("unloaded");
            _game.Wait(pause - 0.5);
            Assert.Equal(loads, service.Loads);
            _game.Wait(1);
            Assert.Equal(loads + 1, service.Loads);
        }

        // A load that succeeds sets the pause back, so the next failure is followed by a try after
        // 2 seconds and not after 64.
        service.Say("loaded unloaded");
        var before = service.Loads;
        _game.Wait(2.5);
        Assert.Equal(before + 1, service.Loads);
    }

    [Fact]
    public void Without_an_advertisement_a_tip_pays_after_its_time()
    {
        Ask();
        // Stops half a second before the end, to show that neither a tap nor the back button can
        // cut the tip short.
        _game.Wait(CSVDataManager.Instance.constantData.guide_ad_show_time - 0.5);
        _game.Tap(360, 300);
        _game.Host.Pointer.PressBack();
        _game.Wait(0.3);
        Assert.Empty(_answers);
        Assert.True(UIManager.Instance.GetUI<GuidePopUpUI>(E_UIType.GuidePopUpUI)!.IsADGuidePopUpUI());
        // The menu is hidden by a scale of zero, not closed, and must be back at full size
        // afterwards.
        Assert.Equal(default, UIManager.Instance.menuUI!.Object.LocalScale);
        // Now 0.3 seconds past the full time (-0.5 + 0.3 + 0.5), so the button may end the tip.
        _game.Wait(0.5);
        _game.Tap("All right");
        _game.Wait(1);
        Assert.Equal([AdResultType.SUCCESS_REWARD], _answers);
        Assert.Equal(1, Points);
        Assert.Equal(Vector3.One, UIManager.Instance.menuUI.Object.LocalScale);
    }

    /// <summary>
    /// The refusal comes within the call itself, so no wait is needed before looking at the answer.
    /// </summary>
    [Fact]
    public void Without_a_network_nothing_is_shown()
    {
        _game.Host.Web.Reachable = false;
        Ask();
        Assert.Equal([AdResultType.FAIL_NETWORK], _answers);
        Assert.Equal(0, Points);
    }

    [Fact]
    public void A_request_whose_asker_fails_does_not_block_the_next()
    {
        var service = new ScriptedAds();
        AdManager.Instance.Service = service;
        AdManager.Instance.Init();
        // The asker's exception passes through the manager and out of Say. By then the request
        // must already be closed, or the next Ask would be dropped as a second one.
        AdManager.Instance.ShowRewardedVideoAd(AdType.None, static _ => throw new InvalidOperationException("a screen has gone"));
        Assert.Throws<InvalidOperationException>(() => service.Say("reward"));
        Ask();
        service.Say("reward");
        Assert.Equal([AdResultType.SUCCESS_REWARD], _answers);
    }

    private void Ask() => AdManager.Instance.ShowRewardedVideoAd(AdType.None, result => _answers.Add(result.resultType));

    /// <summary>Always has something to show and reports what it is told to.</summary>
    private sealed class ScriptedAds : AdService
    {
        public int Loads { get; private set; }

        public override bool IsReady => true;

        public override void Initialize() => ReportInitialized(false);

        public override void Load() => Loads++;

        /// <summary>
        /// Does nothing, so a request stays open until Say reports something, and a test can look
        /// at the state in between.
        /// </summary>
        public override void Show() { }

        public override void SetConsent(bool consent) { }

        /// <summary>
        /// Takes event names parted by single spaces and reports them one after another within the
        /// call. An unknown word throws, so a slip in a test's data can't pass unnoticed.
        /// </summary>
        public void Say(string reports)
        {
            foreach (var report in reports.Split(' '))
            {
                Action say = report switch
                {
                    "reward" => ReportRewarded,
                    "hidden" => ReportHidden,
                    "broken" => ReportDisplayFailed,
                    "loaded" => ReportLoaded,
                    "unloaded" => ReportLoadFailed,
                    _ => throw new ArgumentException(report),
                };
                say();
            }
        }
    }
}
