using ZorGame;

namespace Q9Game;

/// <summary>The levels of graphics quality.</summary>
public enum EngineLodLevel
{
    InvalLevel = -1,
    LowLevel = 0,
    MediumLevel = 1,
    HighLevel = 2,
}

/// <summary>Stores the graphics quality.</summary>
public sealed class EngineLodMgr : BSingleton<EngineLodMgr>
{
    public EngineLodLevel m_lodLevel = EngineLodLevel.InvalLevel;
}
