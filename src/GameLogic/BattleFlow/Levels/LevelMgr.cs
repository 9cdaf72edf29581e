using BattleCore;
using MapConfig = ResDef.MapConfig;

namespace Q9Game;

/// <summary>The level that the player is in, from its preparation to the server's result.</summary>
public sealed class LevelMgr
{
    private LevelStatus m_status;
    private float m_statusTime;

    /// <summary>Setting another status starts its time anew.</summary>
    public LevelStatus Status
    {
        get => m_status;
        set
        {
            if (m_status == value) return;
            m_status = value;
            RefreshStatusTime();
        }
    }

    /// <summary>The level stands, whether it is still fought for or not.</summary>
    public bool IsLoadedStatus => m_status is >= LevelStatus.StatusLoaded and <= LevelStatus.StatusFinLevel;

    /// <summary>The map that the level begins on.</summary>
    public MapConfig? m_mapCfg { get; private set; }

    public StartLevelParam? CurrStartParam { get; private set; }

    public uint GetCurMapId() => m_mapCfg?.MapID ?? 0;

    public void RefreshStatusTime() => m_statusTime = GameTime.unscaledTime;

    public void OnLevelEnd(BattleEndReason reason)
    {
    }
}
