using ResDef;

namespace Q9Game;

/// <summary>The player's wings.</summary>
public sealed class WingDataMgr : Singleton<WingDataMgr>
{
    public uint m_curWingLevel, m_curWingWakeUpLv;

    public WingAwakeConfig? GetCurWingWakeUpCfg() => WingCfgMgr.Instance.GetWingWakeUpCfg(m_curWingWakeUpLv);
}
