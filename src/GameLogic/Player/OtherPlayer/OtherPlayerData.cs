using ResDef;

namespace Q9Game;

/// <summary>What is known of another player whose details were asked for.</summary>
public sealed class OtherPlayerData
{
    public uint roleNO, worldID, MenPaiID;
    public ulong roleid;
    public uint CreateTime;
    public string roleName = "";
    public uint Level, FightVal;
    public RoleBodyType BodyType;
    public string Sign = "";
}
