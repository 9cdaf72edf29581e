using Engine;

namespace Q9Game;

/// <summary>The account that was typed in last. Its password is left to the system's own store; without one it isn't remembered.</summary>
public sealed class QuickAuthSaveData : BaseClientData
{
    private const string c_password = "account password";

    [SaveKey("uuid")] public string m_uuid = "";
    public string m_pwd = "";

    /// <summary>1 for an account that needs no password: it logs in by itself.</summary>
    [SaveKey("without_pwd")] public int m_withoutPwd;

    /// <summary>Nothing is left to type.</summary>
    public bool IsComplete => m_uuid.Length > 0 && (m_pwd.Length > 0 || m_withoutPwd == 1);

    protected override void Serialize(DJsonData json)
    {
        base.Serialize(json);
        SecretStore.Set(c_password, m_pwd);
    }

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);

        // Older records hold it openly, until they are saved again.
        m_pwd = json.GetStringDataByKey("pwd") ?? SecretStore.Get(c_password);
    }
}
