namespace Smoke;

/// <summary>From a cold start to a hero in the game.</summary>
internal sealed class Road(Traveller me)
{
    public static readonly string[] Goals = ["launcher", "login", "role"];

    /// <returns>False when a step got stuck.</returns>
    public bool Walk(string goal)
    {
        (string Name, Action Play)[] steps =
        [
            ("launcher", () => me.WaitFor("Process")),
            ("login", () => me.WaitFor("MainLoginUI")),
            ("account", LogIn),
            ("terms", () => me.TapFor("UserPrivacyUI/m_btnAgree", "LoginNotifyUI")),
            ("servers", ListServers),
            ("hero", EnterServer),
            ("role", MakeHero),
        ];
        foreach (var (name, play) in steps)
        {
            if (!me.Try(name, play)) return false;
            if (name == goal) return true;
        }

        return false;
    }

    private void LogIn()
    {
        me.Write("m_inputUser", "linghu");
        me.Write("m_inputPwd", "huashan");
        me.TapFor("m_btnLogin", "UserPrivacyUI");
    }

    private void ListServers()
    {
        me.Tap("LoginNotifyUI/m_btnClose");
        me.TapFor("m_btnSelectSrv", "ServerSelectorUI");
    }

    private void EnterServer()
    {
        me.Tap("ServerSelectorUI/m_itemSvr");
        me.TapFor("m_btnStart", "InputRoleNameUI");
    }

    private void MakeHero()
    {
        me.Tap("m_toggleFemale");
        me.Write("m_inputName", "Linghu");
        me.TapFor("m_btnCommit", "GameMainUI");
    }
}
