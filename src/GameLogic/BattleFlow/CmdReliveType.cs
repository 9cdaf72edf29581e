namespace Q9Game;

/// <summary>What a revival was paid with.</summary>
public enum CmdReliveType : byte
{
    PVE_NORMAL_TYPE = 0,
    PVP_FREE_TYPE = 1,
    PVP_DIAMOND_TYPE = 2,
}
