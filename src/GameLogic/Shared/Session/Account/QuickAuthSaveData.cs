using Engine;

namespace Q9Game;

/// <summary>The account that was last typed in. Its password is kept in the system's credential store, if there is one.</summary>
public sealed class QuickAuthSaveData : BaseClientData
{
    private const string c_password = "account password";

    [SaveKey("uuid")] public string m_uuid = "";
    public string m_pwd = "";

    /// <summary>1 for an account without a password. It is logged in automatically.</summary>
    [SaveKey("without_pwd")] public int m_withoutPwd;

    /// <summary>Whether the login needs no input.</summary>
    public bool IsComplete => m_uuid.Length > 0 && (m_pwd.Length > 0 || m_withoutPwd == 1);

    protected override void Serialize(DJsonData json)
    {
        base.Serialize(json);
        SecretStore.Set(c_password, m_pwd);
    }

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);

        // Older records contain the password in plain text, until they are saved again.
        m_pwd = json.GetStringDataByKey("pwd") ?? SecretStore.Get(c_password);
    }
}
