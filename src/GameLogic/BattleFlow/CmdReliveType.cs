namespace Q9Game;

/// <summary>How a revival was paid for.</summary>
public enum CmdReliveType : byte
{
    PVE_NORMAL_TYPE = 0,
    PVP_FREE_TYPE = 1,
    PVP_DIAMOND_TYPE = 2,
}
