/*
 * Plays through logging in, from the title window to the hero in the game, against the practice
 * server. It has two stages: the account is authenticated first (AuthMgr.IsAuthSuccess), then
 * StartLoginGame connects to the chosen server (Client.IsEntered), which needs the server list.
 * Register prepares an account on the server, LogIn fills in the form, and LoadSaved shows what a
 * new start would remember. The tests act and then wait with Until, since replies arrive over
 * later frames.
 */
using Engine;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

public class LoginTests : SessionTest
{
    [Fact]
    public void A_new_account_creates_a_hero_and_enters_the_game()
    {
        Enter();
        Assert.Equal((Account, true), (Account, Client.IsEntered));
        Assert.StartsWith("Hero", Center.m_curPlayerData!.roleName);
        Assert.Empty(Errors);
    }

    [Fact]
    public void After_a_refused_login_the_player_can_try_again()
    {
        const ulong nobody = 1;
        Authenticate();
        Until(static () => Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        // IsEntered is already true once the server accepts the account, before a hero is chosen.
        // The login with a hero that doesn't exist makes it false again, and Enter must then
        // succeed from there.
        Until(static () => Client.IsEntered, "the account's login");
        LoginShareData.Instance.ReqRoleLogin(nobody);
        Until(static () => !Client.IsEntered, "the refusal");
        Enter();
    }

    [Fact]
    public void Who_left_the_title_open_for_too_long_can_log_in_anew()
    {
        Register(GameSession.Password);
        (Saved.m_uuid, Saved.m_pwd) = (Account, GameSession.Password);
        var title = Mgr.ShowWindow<MainLoginUI>()!;
        Until(static () => Center.DirMgr.worldList.Count > 0, "the server list");
        // One second more than the key's life, so the key from the first authentication is no
        // longer accepted.
        Server.Advance(AccountBook.KeyLife + 1);
        // The three calls do different things: this one is refused and drops the old key, the
        // second authenticates again and the third enters the game.
        title.DoLogin(fromAuto: false);
        Until(static () => !Center.AuthMgr.IsAuthSuccess, "the refusal");
        title.DoLogin(fromAuto: false);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the new login");
        title.DoLogin(fromAuto: false);
        Until(static () => Client.IsEntered, "the game");
    }

    /// <summary>
    /// Version 0 stands for a server that names no version, and the client still connects to it.
    /// Version 1 is older than the client's, so no world is chosen.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Only_a_server_that_names_an_older_version_is_left_alone(int version, bool connects)
    {
        var config = DResources.LoadTextResource("Config/PlatformInfo")!;
        // The text is replaced literally, so the config must hold the version in just this
        // spelling, without a space after the colon. Otherwise both rows would run with the
        // unchanged version.
        PlatformConfigMgr.LocalServerConfig = _ => config.Replace($"\"BattleVersion\":{BattleVerifier.Version}", $"\"BattleVersion\":{version}");
        try
        {
            Authenticate();
            Until(static () => Center.DirMgr.worldList.Count > 0, "the server list");
            Center.StartLoginGame();
            Assert.Equal(connects, Center.DirMgr.LoginWorld is not null);
        }
        finally
        {
            // The delegate is static and would otherwise change the server list of later tests.
            PlatformConfigMgr.LocalServerConfig = null;
        }
    }

    [Fact]
    public void Only_a_login_that_succeeds_is_remembered()
    {
        using var store = new FakeSecretStore();
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
        Center.AuthMgr.OnLogoutSuccess(changeAccount: true);
        LogIn("wrong");
        Until(static () => Center.AuthMgr.CurrAuthAccount is { ret: not 0 }, "the refusal");

        // He can type it again at once.
        Assert.Equal("m_inputPwd", Focus.Current?.SceneObject.Name);

        // The wrong password was typed last, but the saved account still has the one that worked.
        Assert.Equal((Account, GameSession.Password), (LoadSaved().m_uuid, LoadSaved().m_pwd));
    }

    [Fact]
    public void A_new_name_makes_an_account_at_once()
    {
        // The account isn't registered beforehand, unlike in LogIn; the login itself has to create
        // it.
        Mgr.ShowWindow<MainLoginUI>()!.ShowAuthUI();
        InputSimulator.TypeText(Account);
        InputSimulator.PressKey(Key.Enter);
        // The first Enter moves the focus to the password, and this frame lets that happen before
        // more is typed. The second Enter sends the form.
        Frame();
        Assert.Equal("m_inputPwd", Focus.Current?.SceneObject.Name);
        InputSimulator.TypeText(GameSession.Password);
        InputSimulator.PressKey(Key.Enter);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the new account");
        Assert.Equal((Account, GameSession.Password), (Saved.m_uuid, Saved.m_pwd));
    }

    [Fact]
    public void The_message_of_a_refused_login_goes_with_the_next_try()
    {
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the new account");
        LogIn("wrong");
        // The message must be open before the next try, or the check at the end would pass without
        // having tested anything.
        Until(static () => Mgr.GetWindow<TipUI>() is not null, "the refusal");
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
        Assert.Null(Mgr.GetWindow<TipUI>());
    }

    /// <summary>They follow a refused login after some seconds, and the first login that succeeds opens the terms.</summary>
    [Fact]
    public void The_announcements_dont_cover_the_terms()
    {
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the new account");
        // Closes the terms opened by the first login, so that the wait below can only see those of
        // the last one.
        Mgr.CloseWindow<UserPrivacyUI>();
        LogIn("wrong");
        Until(static () => Center.AuthMgr.CurrAuthAccount is { ret: not 0 }, "the refusal");
        LogIn(GameSession.Password);
        Until(static () => Mgr.GetWindow<UserPrivacyUI>() is not null && HttpConnection.Instance.OpenCount == 0, "the terms");
        // Lets the seconds pass after which the announcements would be fetched. No open request
        // means that none were.
        Step(5);
        Assert.Equal(0, HttpConnection.Instance.OpenCount);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_logged_out_or_was_refused_is_not_the_player_before(bool isRefused)
    {
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
        if (isRefused)
            LogIn("wrong");
        else
            Center.AuthMgr.OnPlatformLogout();

        Until(static () => !Center.AuthMgr.IsAuthSuccess, "the title");
        Mgr.GetWindow<MainLoginUI>()!.DoLogin(fromAuto: false);
        // If DoLogin did send a request, this waits for its end, so a login that wrongly succeeds
        // is seen. If it sent none, the wait ends at once.
        Until(static () => HttpConnection.Instance.OpenCount == 0, "a login");
        Assert.False(Center.AuthMgr.IsAuthSuccess);
    }

    /// <summary>
    /// The second row is an account without a password. It is complete only because m_withoutPwd is
    /// 1, so the logout has to undo that as well.
    /// </summary>
    [Theory]
    [InlineData(GameSession.Password)]
    [InlineData("")]
    public void A_logout_lasts_until_the_next_login_also_after_a_new_start(string password)
    {
        using var store = new FakeSecretStore();
        (Saved.m_uuid, Saved.m_pwd, Saved.m_withoutPwd) = (Account, password, password.Length == 0 ? 1 : 0);
        Saved.Save();
        Assert.True(LoadSaved().IsComplete);
        Enter();
        Mgr.ShowWindow<PersonSettingUI>();
        Scene.Find("m_btnLogout")!.Get<Button>()!.Clicked.Raise();
        Until(static () => Scene.Find("m_inputPwd") is not null, "the form");
        Assert.Equal("", Scene.Find("m_inputPwd")!.Get<InputField>()!.Text);
        // The name stays for convenience, but the account is no longer complete and so can't log
        // in by itself at the next start.
        Assert.Equal((Account, false), (LoadSaved().m_uuid, LoadSaved().IsComplete));
    }

    [Fact]
    public void The_titles_account_button_forgets_no_password()
    {
        using var store = new FakeSecretStore();
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
        Scene.Find("m_btnSwitchAccount")!.Get<Button>()!.Clicked.Raise();
        Until(static () => Scene.Find("m_inputPwd") is not null, "the form");
        // Unlike the logout in the settings, this button only opens the form: the password is
        // still filled in and saved.
        Assert.Equal((GameSession.Password, true), (Scene.Find("m_inputPwd")!.Get<InputField>()!.Text, LoadSaved().IsComplete));
    }

    [Fact]
    public void Who_goes_back_from_the_new_hero_is_still_logged_in()
    {
        LogIn(GameSession.Password);
        Until(static () => Center.AuthMgr.IsAuthSuccess && Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        Until(static () => Mgr.GetWindow<InputRoleNameUI>() is not null, "the new hero");
        Scene.Find("m_btnReturn")!.Get<Button>()!.Clicked.Raise();
        // The login must first be seen to end. Without this wait the next one would be met by the
        // old login at once.
        Until(static () => !Center.AuthMgr.IsAuthSuccess, "the title");
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
    }

    [Fact]
    public void A_remembered_password_belongs_to_its_name()
    {
        (Saved.m_uuid, Saved.m_pwd) = ("Anna", "plum");
        var form = Mgr.ShowWindow<MainLoginUI>()!.transform;
        var (user, password) = (form.FindDeep("m_inputUser")!.Get<InputField>()!, form.FindDeep("m_inputPwd")!.Get<InputField>()!);
        // The calls run from left to right. The saved password appears for its name, whatever the
        // case or spaces at the end, and goes away again when the name changes to Carl.
        Assert.Equal(("plum", "plum", "", "plum", ""), (Fill("Anna"), Fill("anna "), Fill("Carl"), Fill("Anna"), Fill("Carl")));
        // The same text, but now typed by hand: it must survive a change of the name, even after a
        // refused login. What counts is where the password came from, not its letters.
        password.Text = "plum";
        Assert.Equal("plum", Fill(""));
        form.FindDeep("m_btnLogin")!.Get<Button>()!.Clicked.Raise();
        Until(static () => Center.AuthMgr.CurrAuthAccount is { ret: not 0 }, "the refusal");
        Assert.Equal("plum", Fill("Carla"));

        string Fill(string name)
        {
            user.Text = name;
            return password.Text;
        }
    }

    [Fact]
    public void The_title_offers_a_server_with_a_hero_of_the_account()
    {
        const int own = 1, other = 2;
        Server.RunLocked(() =>
        {
            // The account's only hero is on server 1, while the client's own save below names
            // server 2. The offer must follow the account.
            var account = Server.Save.Accounts.LogInOrRegister(Account, GameSession.Password)!;
            account.Roles[own] = new() { Base = { RoleName = Account } };
            account.LastServer = own;
        });

        // The player before has played elsewhere.
        ClientSaveData.Instance.GetSaveData<LoginSaveData>().m_lastLoginSvrId = other;
        LogIn(GameSession.Password);
        Until(static () => Center.DirMgr.SelectWorldId == own, "the offer");

        // The player picks the server without a hero, so the window for a new one opens. Going
        // back and logging in again must offer server 1 once more.
        Center.DirMgr.SelectWorldId = other;
        Center.StartLoginGame();
        Until(static () => Mgr.GetWindow<InputRoleNameUI>() is not null, "the new hero's window");
        Scene.Find("m_btnReturn")!.Get<Button>()!.Clicked.Raise();
        Until(static () => Scene.Find("m_btnLogin") is not null, "the form");
        Scene.Find("m_btnLogin")!.Get<Button>()!.Clicked.Raise();
        Until(static () => Center.DirMgr.SelectWorldId == own, "the offer after a mistake");
    }

    [Fact]
    public void The_login_goes_on_once_the_player_has_unlocked_the_password_store()
    {
        Register(GameSession.Password);
        // Disposed after the event below, as using variables end in reverse order. It also removes
        // the blocking Read that is set next.
        using var store = new FakeSecretStore();
        using var unlocked = new ManualResetEventSlim();
        // Blocks like a store that waits for the player to unlock it. Read must therefore run
        // outside the game's thread: on it, the test would hang before it reaches unlocked.Set.
        SecretStore.Read = _ =>
        {
            unlocked.Wait();
            return GameSession.Password;
        };
        Saved.m_uuid = Account;
        Mgr.ShowWindow<MainLoginUI>();
        Until(static () => Focus.Current is not null, "the form");
        unlocked.Set();
        Until(static () => Center.AuthMgr.IsAuthSuccess, "the login");
    }

    /// <summary>A name that is too long isn't cut, but refused as a whole.</summary>
    [Fact]
    public void A_typed_name_stays_whole_until_the_other_body_brings_another()
    {
        const string typed = "Alexander the Great";
        Authenticate();
        Until(static () => Center.DirMgr.worldList.Count > 0, "the server list");
        Center.StartLoginGame();
        Until(static () => Mgr.GetWindow<InputRoleNameUI>() is not null, "the new hero's window");
        var window = Mgr.GetWindow<InputRoleNameUI>()!.transform;
        var name = window.FindDeep("m_inputName")!.Get<InputField>()!;
        // The suggested name arrives from elsewhere after the window opens. If the test typed
        // before that, the suggestion would replace its text.
        Until(() => name.Text.Length > 0, "the suggestion");
        name.Text = typed;
        Assert.Equal(typed, name.Text);
        window.FindDeep("m_toggleFemale")!.Get<Toggle>()!.IsOn = true;
        Until(() => name.Text != typed, "another suggestion");
    }

    [Fact]
    public void Who_creates_his_hero_twice_in_haste_stays_in_the_game()
    {
        Enter();
        // The window must be gone before the second request, so that finding it at the end can
        // only mean that the refusal reopened it.
        Until(static () => Mgr.GetWindow<InputRoleNameUI>() is null, "the game");
        LoginShareData.Instance.RequestCreate((byte)ResDef.RoleBodyType.ROLE_BODY_MALE, "Another");
        Until(static () => !Client.IsAwaitingReply, "the refusal");
        Assert.Null(Mgr.GetWindow<InputRoleNameUI>());
    }

    /// <summary>The server learns the new size, but nobody waits for its answer.</summary>
    [Fact]
    public void No_waiting_screen_covers_the_game_after_a_change_of_the_windows_size()
    {
        Enter();
        var isAnswered = false;
        // Listens before the size changes, so that the answer can't be missed.
        Client.Listen<CSUpdateScreenRatioRes>(_ => isAnswered = true);
        Center.OnScreenResized();
        Until(
            () =>
            {
                // Checked at each try and not only at the end, so a waiting screen that shows just
                // briefly fails the test too.
                Assert.Null(Mgr.GetWindow<WaitingUI>());
                return isAnswered;
            },
            "the answer");
    }

    [Fact]
    public void A_window_with_a_text_field_focuses_it()
    {
        Mgr.ShowWindow<MainLoginUI>()!.ShowAuthUI();
        Assert.Equal("m_inputUser", Focus.Current?.SceneObject.Name);
        Mgr.CloseWindow<MainLoginUI>();
        Mgr.ShowWindow<ExChangeGiftUI>();
        Assert.Equal("m_inputField", Focus.Current?.SceneObject.Name);
    }

    private static QuickAuthSaveData Saved => ClientSaveData.Instance.GetSaveData<QuickAuthSaveData>();

    /// <summary>The remembered account as the next start of the game finds it, with the password from the store.</summary>
    private QuickAuthSaveData LoadSaved()
    {
        // A new ClientSaveData reads what was saved, not the objects that Instance holds in
        // memory.
        var next = new ClientSaveData().GetSaveData<QuickAuthSaveData>();
        next.FindPassword(static () => { });
        // The password is fetched in the background. Once that has ended, the step below lets the
        // result reach the save data before it is returned.
        Until(static () => !BackgroundWork.IsRunning, "the store");
        Step(0);
        return next;
    }

    /// <summary>
    /// Creates the account at the first call. Later calls with another password leave the account's
    /// password as it is.
    /// </summary>
    private void Register(string password) => Server.RunLocked(() => Server.Save.Accounts.LogInOrRegister(Account, password));

    /// <summary>Logs in with the form. The first password is that of the account.</summary>
    private void LogIn(string password)
    {
        Register(password);
        // Closes a window left from an earlier try, so that the form starts afresh.
        Mgr.CloseWindow<MainLoginUI>();
        var title = Mgr.ShowWindow<MainLoginUI>()!;
        title.ShowAuthUI();
        // The name has to be set before the password, since a change of the name can fill in or
        // clear the password field.
        title.transform.FindDeep("m_inputUser")!.Get<InputField>()!.Text = Account;
        title.transform.FindDeep("m_inputPwd")!.Get<InputField>()!.Text = password;
        title.transform.FindDeep("m_btnLogin")!.Get<Button>()!.Clicked.Raise();
    }
}
