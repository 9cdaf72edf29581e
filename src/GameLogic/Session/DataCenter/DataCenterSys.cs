namespace Q9Game;

/// <summary>The session with the server and the data of who is logged in.</summary>
public sealed class DataCenterSys : BaseLogicSys<DataCenterSys>
{
    /// <summary>None while nobody is logged in.</summary>
    public PlayerData? m_curPlayerData;

    public override bool OnInit()
    {
        ClientGm.Instance.Init();
        return true;
    }
}
