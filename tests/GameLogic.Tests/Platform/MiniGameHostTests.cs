/*
 * Plays the host app for the client: the test class itself is registered as mini-game library and
 * platform, so calls the game makes to its host land in the explicit interface methods at the end.
 * Those methods answer at once through the callbacks they get, and leave traces in m_audios,
 * m_avatar and Calls for the tests to check. Tests that need a hero call Enter first and then poll
 * with Until, since answers from the server arrive later. The registrations are static, so Dispose
 * takes them back before the session is torn down.
 */
using System.Security.Cryptography;
using System.Text;
using Engine;
using GameLogic.Tests.Session;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Platform;

/// <summary>Tests the game as a mini-game inside a host app.</summary>
public sealed class MiniGameHostTests : SessionTest, IMiniGameLib, IPlatform
{
    /// <summary>
    /// Sounds the game has open at the host, by audio GID. The ended callback is kept so that a
    /// test can finish a sound by hand.
    /// </summary>
    private readonly Dictionary<uint, (string Source, float Volume, Action Ended)> m_audios = [];
    /// <summary>
    /// Stays empty until a test has uploaded a picture, and is handed out by GetUserInfo.
    /// </summary>
    private string m_avatar = "";

    public MiniGameHostTests()
    {
        MiniGameLib.RegistImp(this);
        DPlatform.RegistImp(this);
    }

    public override void Dispose()
    {
        // The registered libraries are static and would otherwise keep pointing at this finished
        // test.
        MiniGameLib.RegistImp(null!);
        DPlatform.RegistImp(null!);
        base.Dispose();
    }

    [Fact]
    public void Sounds_are_played_by_the_mini_game_host()
    {
        var settings = ClientSaveData.Instance.GetSaveData<SystemSaveData>();
        settings.settingParams = [1, 1, 1, 50, 50, 1, 0, 1, 1, 0];
        var sound = new SoundItemConfig([
            new() { SoundID = 1, PlayerMode = (int)SoundPlayMode.SOUND_PLAY_LOOP_SEQ, SoundName = "rain", Volume = 0.5f },
            new() { SoundID = 1, PlayerMode = (int)SoundPlayMode.SOUND_PLAY_LOOP_SEQ, SoundName = "wind", Volume = 1 },
        ]);
        var playing = BaseAudioPlayData.Alloc();
        playing.Play(GameAudioMixType.UIEffect, sound);
        playing.SetVolumeRatio(0.5f);
        // The host gets the configured volume times the ratio: 0.5 * 0.5 = 0.25 for the rain.
        Assert.Equal(("rain", 0.25f), (m_audios[playing.AudioGID].Source, m_audios[playing.AudioGID].Volume));

        playing.SetMute(true);
        // Ending the rain by hand makes the sequence go on to the wind while muted. The mute must
        // carry over to the new sound, and lifting it gives 1 * 0.5 = 0.5.
        m_audios[playing.AudioGID].Ended();
        Assert.Equal(("wind", 0f), (m_audios[playing.AudioGID].Source, m_audios[playing.AudioGID].Volume));
        playing.SetMute(false);
        Assert.Equal(0.5f, m_audios[playing.AudioGID].Volume);
        BaseAudioPlayData.Free(playing);
        // Freeing the play data has to destroy the host's sound too, or its entry would remain
        // here.
        Assert.Empty(m_audios);

        // With this parameter at 0, Play ends in Finish right away and never asks the host for a
        // sound.
        settings.settingParams[2] = 0;
        playing = BaseAudioPlayData.Alloc();
        playing.Play(GameAudioMixType.UIEffect, sound);
        Assert.Equal((AudioPlayStatus.Finish, 0), (playing.Status, m_audios.Count));
    }

    /// <summary>Otherwise the window would open again with every round of pop-ups.</summary>
    [Fact]
    public void A_push_card_opens_its_window_once()
    {
        const uint wayWithoutFunction = 1;
        var cards = DouYinDataMgr.Instance;
        // The list must hold the same card ID that is set as CardId below, so that the progress
        // finds the window to jump to.
        cards.UpdateDouYinPushCardData(new() { CardList = [new() { CardID = "card", JumpID = wayWithoutFunction }] });
        cards.CardId = "card";
        new DyRewardProgress().StartProgress();
        // An empty CardId marks the card as used, so a later StartProgress finds nothing to open.
        Assert.Equal("", cards.CardId);
    }

    [Fact]
    public void The_hosts_avatar_becomes_the_players_photo()
    {
        Enter();
        var png = PictureCodec.EncodePng(2, 2, [new(1, 2, 3, 255), new(4, 5, 6, 255), default, default]);
        // The picture is uploaded first so that the avatar's address leads to a real image, which
        // the game can fetch like any other.
        using var upload = WebRequest.Upload(PlatformConfigMgr.Instance.UploadImageUrlPath, PhotoUpload.Field, "a.png", "image/png", png);
        Until(() => upload.IsDone, "the picture");
        // The address in the reply may start with a slash, which is trimmed before
        // ConvertImagePath builds the full path.
        m_avatar = PlatformConfigMgr.Instance.ConvertImagePath(PhotoUpload.ReadUploadedUrl(DJson.Deserialize(upload.Text))!.TrimStart('/'));

        WXHeadImageMgr.Instance.RequestHeadImage();
        Until(static () => HeadDataMgr.Instance.GetPlayerIconList().Exists(static head => head.m_isCustom), "the photo");
        Assert.Empty(Errors);
    }

    [Fact]
    public void Host_services_are_listed_until_they_are_rewarded()
    {
        Enter();
        var data = MiniGameActivityDataMgr.Instance;
        data.UpdateChannelServiceCfg(new()
        {
            CfgList = [new() { ID = 1, ChannelName = BaseConfigInfo.PlatformName }],
            BootyCfgList =
            [
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_SHARE),
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_COLLECT),
                Service(ChannelFunctionType.CHANNELFUNCTION_TYPE_SUBSCRIBE),
            ],
        });
        // Three services are configured but only two get an entry, and only the first entry has
        // State 1. Two tabs must stay active, one with its red dot and one without.
        data.UpdateChannelServiceData(new() { AwardList = [new() { ID = 1, ServiceNO = 1, State = 1 }, new() { ID = 1, ServiceNO = 2 }] });

        GameEvent.Get<IMiniGameActivityUI>().ShowMiniGameActivityUI();
        Until(static () => Mgr.GetWindow<MiniGameActivityUI>() is not null, "the services");
        Frame();
        // Only active tabs count, as the container can hold hidden ones as well.
        var tabs = Mgr.GetWindow<MiniGameActivityUI>()!.transform.FindActive("m_tfTabs")!.Transform.Children.Where(static tab => tab.SceneObject.ActiveSelf);
        Assert.Equal([true, false], tabs.Select(static tab => tab.Find("m_goRedNote")!.SceneObject.ActiveSelf));
    }

    [Fact]
    public void Game_club_data_needs_the_players_permission()
    {
        GameEvent.AddListener<bool>(IGameClubUI_Event.UpdateGameClubAuthorizeStaus, isGranted => Calls.Add($"granted {isGranted}"));
        GameClubDataMgr.Instance.DownloadWXGameClubData(doAuthorize: false);
        // Without leave to ask and without a grant, the first call neither asks the player nor
        // fetches data.
        Assert.Empty(Calls);
        GameClubDataMgr.Instance.DownloadWXGameClubData(doAuthorize: true);
        GameClubDataMgr.Instance.DownloadWXGameClubData(doAuthorize: false);
        // The second call asks, reports the grant and fetches. The third fetches without asking,
        // although GetAuthorizeSetting still answers 0, so the manager has to remember the grant
        // itself.
        Assert.Equal(["asked", "granted True", "told", "granted True", "told"], Calls);
    }

    [Fact]
    public void A_new_hero_invited_by_a_link_counts_for_the_inviter()
    {
        Enter();
        // The fake host hands the link's query straight back as a share result, which stands for
        // the friend opening the link. The next new hero then counts as invited.
        WXShareMgr.Instance.ShareByType(WXShellType.TYPE_ACTIVITYSHELL);
        SwitchTo($"{Account}'s friend");
        SwitchTo(Account);
        Assert.Single(WechatInviteDataMgr.Instance.m_invitePlayerMaxChapterList);
        Assert.Equal(Center.m_curPlayerData!.roleid, WeChatGroupBuyDataMgr.Instance.CaptainRoleId);
        // The group holds the inviter, who is its captain, and the friend.
        Assert.Equal(2, WeChatGroupBuyDataMgr.Instance.m_groupBuyPlayerDataDict.Count);
        WechatInviteNetMgr.Instance.InviteRewardReq(1);
        Until(static () => WechatInviteDataMgr.Instance.m_inviteRewardRecordList is [1], "the thanks");
        Assert.Empty(Errors);
        // The inviter is kept in static fields. Left set, it would make heroes of later tests
        // count as invited too.
        MiniGameShareInfo.m_inviter_svrid = "";
        MiniGameShareInfo.m_inviter_roleid = "";

        void SwitchTo(string account)
        {
            Center.AuthMgr.OnLogoutSuccess(true);
            var isListed = false;
            // The listener is added before authenticating, so the event can't be missed however
            // early the server list arrives.
            GameEvent.AddListener(ILoginUI_Event.OnLoadDirSuccess, () => isListed = true);
            Authenticate(account);
            Until(() => isListed, "the servers");
            Center.StartLoginGame();
            Until(static () => Center.m_curPlayerData is not null, "the hero");
            Settle();
        }
    }

    /// <summary>
    /// An empty status means success. The broken JSON is signed and gets as far as parsing, hence
    /// 400, while unsigned requests end in 403 whatever their page or data. The signed request for
    /// a file outside the recordings gets 404.
    /// </summary>
    [Theory]
    [InlineData("circle", "{}", true, "")]
    [InlineData("circle", "[", true, "400")]
    [InlineData("circle", "{}", false, "403")]
    [InlineData("voice", "noise", false, "403")]
    [InlineData("delete", "delete", false, "403")]
    [InlineData("hear", "../save.json", true, "404")]
    public void Channel_pages_accept_only_requests_signed_with_the_login_key(string page, string data, bool isSigned, string status)
    {
        Enter();
        var account = Center.AuthMgr.CurrAuthAccount!;
        // The signature is the HMAC-SHA256 of the exact body, keyed with the login key and written
        // in lower-case hex. Changing the body or its encoding after this would make it invalid.
        var signature = Convert.ToHexStringLower(
            HMACSHA256.HashData(Encoding.UTF8.GetBytes(isSigned ? account.loginkey : "guess"), Encoding.UTF8.GetBytes(data)));
        using var request = WebRequest.Post(
            $"{PlatformConfigMgr.Instance.ChannelPath}/{page}?uin={account.uin}&iv={account.authtime}&signature={signature}", data);
        Until(() => request.IsDone, "the page");
        // The error text starts with the status code. Splitting an empty error gives one empty
        // string, so success compares equal to "".
        Assert.Equal(status, request.Error.Split(' ')[0]);
    }

    /// <summary>
    /// Splits a query such as "a=1&amp;b=2" into a dictionary. Each pair needs an equals sign and a
    /// key of its own, or this throws.
    /// </summary>
    void IMiniGameLib.ShareToWXList(string title, string imageUrl, string imageUrlId, string query, bool toCurrentGroup) =>
        MiniGameLib.OnShowShareResult(query.Split('&').Select(static pair => pair.Split('=')).ToDictionary(static pair => pair[0], static pair => pair[1]));

    bool IMiniGameLib.IsMiniGame() => true;

    string IMiniGameLib.GetSDKVersion() => "3.1.0";

    void IMiniGameLib.CreateAudio(
        string src, uint audioGID, bool loop, float volume, Action canplayCB, Action playCB, Action pauseCB, Action endedCB, Action errorCB)
    {
        m_audios.Add(audioGID, (src, volume, endedCB));
        // Reports the sound as ready at once, so the game can play it without waiting for a load.
        canplayCB();
    }

    /// <summary>
    /// The indexer throws for a GID that isn't open, so a volume change after the sound was
    /// destroyed fails the test.
    /// </summary>
    void IMiniGameLib.SetAudioVolumeByGID(uint gid, float volume) => m_audios[gid] = m_audios[gid] with { Volume = volume };

    void IMiniGameLib.DestroyAudioByGID(uint gid) => m_audios.Remove(gid);

    void IMiniGameLib.GetUserInfo(Action<string, string> cb) => cb("", m_avatar);

    /// <summary>
    /// Always answers 0, so a grant can only come from Authorize, which answers 1.
    /// </summary>
    void IMiniGameLib.GetAuthorizeSetting(string scope, Action<int> cb) => cb(0);

    void IMiniGameLib.Authorize(string scope, Action<int> cb)
    {
        Calls.Add("asked");
        cb(1);
    }

    void IMiniGameLib.GetGameClubData(IReadOnlyDictionary<int, string> typeKeyDic, Action<string, string, string> cb) => Calls.Add("told");

    bool IPlatform.IsWebGLPlatform() => true;

    /// <summary>
    /// The type doubles as the service number, which keeps the numbers distinct within the shared
    /// ID 1.
    /// </summary>
    private static CSChannelServiceBootyCfgEntry Service(ChannelFunctionType type) =>
        new() { ID = 1, ServiceNO = (uint)type, FunctionType = (uint)type, TitleName = "" };
}
