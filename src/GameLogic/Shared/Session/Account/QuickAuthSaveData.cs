using Engine;

namespace Q9Game;

/// <summary>The account of the last login that was typed in and succeeded. Its password is kept in the system's credential store, if there is one.</summary>
public sealed class QuickAuthSaveData : BaseClientData
{
    private const string c_passwordName = "pwd_name";

    [SaveKey("uuid")] public string m_uuid = "";
    public string m_pwd = "";

    /// <summary>1 for an account without a password. It is logged in automatically.</summary>
    [SaveKey("without_pwd")] public int m_withoutPwd;

    /// <summary>
    /// The password's name in the store; empty when none may be read from it. Earlier versions had this one for all save folders of a machine, and any of
    /// them may still need it.
    /// </summary>
    private string m_pwdName = "account password";

    /// <summary>Whether the login needs no input.</summary>
    public bool IsComplete => m_uuid.Length > 0 && (m_pwd.Length > 0 || m_withoutPwd == 1);

    /// <summary>
    /// Reads the password from the system's store, which may first ask the player to unlock it. The action runs once it is there, unless he has logged in
    /// meanwhile.
    /// </summary>
    public void FindPassword(Action found)
    {
        if (m_uuid.Length == 0 || m_pwdName.Length == 0 || IsComplete)
            return;

        var name = m_pwdName;
        BackgroundWork.Run(() => SecretStore.Read(name), password =>
        {
            if (password.Length == 0 || m_pwdName != name || IsComplete)
                return;

            m_pwd = password;
            found();
        });
    }

    /// <summary>Requires input for the next login, also after a new start of the game. Only the account's name stays.</summary>
    public void ForgetLogin()
    {
        (m_pwd, m_withoutPwd) = ("", 0);
        Save();
    }

    protected override void Serialize(DJsonData json)
    {
        // With the account, because the folder may be a copy of another player's.
        m_pwdName = m_pwd.Length > 0 ? $"{App.DeviceId}-{m_uuid}" : "";
        base.Serialize(json);
        json.AddDictData(c_passwordName, m_pwdName);
        if (m_pwd.Length > 0)
            SecretStore.Write(m_pwdName, m_pwd);
    }

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);
        m_pwdName = json.GetStringDataByKey(c_passwordName) ?? m_pwdName;

        // Older records contain the password in plain text, until they are saved again.
        m_pwd = json.GetStringDataByKey("pwd") ?? "";
    }
}
