using Engine;

namespace Q9Game;

/// <summary>The hero's level and experience in this battle. The bar fills up once for each level gained.</summary>
public sealed class BattleMainExpDIsplay : UIWindowWidget
{
    /// <summary>Speed of the animation, in full bars per second.</summary>
    private const float c_speed = 5;

    private Slider m_sliderSli;
    private ZorText m_textLevel;
    private int m_curlevel;
    private uint m_curLevelExp;

    /// <summary>Bars that are still to be filled.</summary>
    private float m_tagetVal;

    /// <summary>The level's table of the experience that heroes need.</summary>
    private static uint Pool => BattleSys.Instance.m_curLevelCfg?.UpLevelID ?? 0;

    /// <summary>PvP battles have a level table of their own.</summary>
    private static bool IsDuel => BattleSys.Instance.IsPvp();

    public void InitExp(int level, uint exp)
    {
        m_curlevel = level;
        m_curLevelExp = exp;
        m_tagetVal = 0;
        m_sliderSli.Value = GetExpShare(level, exp);
        if (!IsDuel)
            TextDisplay(level);
    }

    public void TextDisplay(int level) => m_textLevel.Text = IsMax(level) ? "lv.Max" : $"lv.{level}";

    public void RefreshExp(AddExpParam param)
    {
        var level = param.OldLv + param.Count;
        var barsToFill = param.Count + (IsMax(level) ? 0 : GetExpShare(level, param.TargetVal)) - GetExpShare(param.OldLv, param.BeginVal);
        if (IsMax(param.OldLv) || barsToFill <= 0)
        {
            InitExp(level, param.TargetVal);
            return;
        }

        // A running animation goes on from its current value.
        m_tagetVal += barsToFill;
        m_curlevel = level;
        m_curLevelExp = param.TargetVal;
    }

    protected override void OnUpdate()
    {
        if (m_tagetVal <= 0)
            return;

        var step = c_speed * Clock.UnscaledDeltaTime;
        m_tagetVal -= step;
        if (m_tagetVal <= 0)
            InitExp(m_curlevel, m_curLevelExp);
        else
            m_sliderSli.Value = (m_sliderSli.Value + step) % 1;
    }

    private static bool IsMax(int level) =>
        IsDuel ? PvpConfigMgr.Instance.GetPvpMaxLevelUpCfg(level) is not null : LevelCfgMgr.Instance.IsMaxInsideLv(Pool, level);

    private static float GetExpShare(int level, uint exp)
    {
        long? need = IsDuel ? PvpConfigMgr.Instance.GetPvpLevelUpCfg(level)?.Exp : LevelCfgMgr.Instance.GetBattleLvUpConfig(Pool, level)?.Exp;
        return need > 0 && !IsMax(level) ? Math.Clamp((float)exp / need.Value, 0, 1) : 1;
    }
}
