using net;
using ResDef;

namespace Q9Game;

/// <summary>The endless challenge: today's tries, the best waves, and where a run begins.</summary>
public sealed class EndlessDataMgr : DataCenterModule<EndlessDataMgr>
{
    private const int c_priceParam = 2, c_wavesParam = 6, c_sweepParam = 7;

    /// <summary>Its day turns at this second of the UTC day, whatever the server's clock shows.</summary>
    private const uint c_dayStart = 75600;

    public CSNotifyWuJingData Data { get; private set; } = new();

    /// <summary>How often other skills were drawn for this run.</summary>
    public int RandomSkillCount { get; private set; }

    public int CurrentEnterWave { get; set; }

    /// <summary>The one that the hero fights, or fought last.</summary>
    public int CurrentWave { get; private set; }

    /// <summary>The run begins beyond the record, as far as the hero's power carries him.</summary>
    public bool IsJumpWave { get; private set; }

    /// <summary>Those before the run's first.</summary>
    public int SkippedWaves => Math.Max(0, CurrentEnterWave - 1);

    public int TriesLeft => Data.DailyCanChallengeNum - Data.DailyChallengeNum;

    public static LevelBaseConfig? Level => Levels.GetLevelBaseCfgByChapterID(Levels.XYChapterID);

    /// <summary>Of the next try; beyond the last that can be bought, that one's.</summary>
    public LadderPriceConfig? TryPrice => LadderPriceCfgMgr.Instance.GetLadderPriceCfg(Levels.GetTongRenZhenParam(c_priceParam), Data.DailyBuyChallengeNum + 1);

    public int TriesOnSale => Math.Max(0, (LastPriceStep?.Num ?? 0) - Data.DailyBuyChallengeNum);

    private static LadderPriceConfig? LastPriceStep =>
        LadderPriceCfgMgr.Instance.GetLadderPriceCfg(Levels.GetTongRenZhenParam(c_priceParam), int.MaxValue);

    private static LevelCfgMgr Levels => LevelCfgMgr.Instance;

    private static List<TongRenBaseConfig> Waves => TongRenZhenCfgMgr.Instance.GetAllBaseCfg();

    private static EndLessSweepSaveData Save => ClientSaveData.Instance.GetSaveData<EndLessSweepSaveData>();

    public override void Init()
    {
        GameClient.Instance.Keep<CSNotifyWuJingData>(UpdateData);
        GameEvent.AddListener<BattleCore.LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, wave => CurrentWave = SkippedWaves + wave.curWave);
    }

    public override void OnRoleLogout() => (Data, RandomSkillCount, CurrentEnterWave, CurrentWave, IsJumpWave) = (new(), 0, 0, 0, false);

    public void UpdateData(CSNotifyWuJingData data)
    {
        Data = data;
        GameEvent.Get<IXiangYangUI>().OnNotifyWuJingData();
    }

    public void OnEnterLevel(CSBattleLevelWuJingData run) =>
        (CurrentEnterWave, RandomSkillCount, IsJumpWave) = (run.BeginWave, run.WJReRandSkillNum, run.IsJumpWave == 1);

    /// <summary>How many of a run's waves count as fought at its start. The last one is always left.</summary>
    public int CountJumped(int waves) => IsJumpWave ? Math.Clamp(CurrentEnterWave - Data.RecordWave - 1, 0, Math.Max(0, waves - 1)) : 0;

    public void RecordRandomCount(int count)
    {
        RandomSkillCount = count;
        GameEvent.Get<IXiangYangUI>().OnNotifyEndlessReRandomSkillSuccess();
    }

    /// <summary>The last wave up to this one at which progress is kept.</summary>
    public static int GetCfgCurrEnterWave(int wave) => Waves.Take(Math.Max(1, wave)).LastOrDefault(static row => row.IsRecord != 0)?.WaveID ?? 0;

    /// <summary>How far the hero's power would carry him, but no further than a run from his record.</summary>
    public int GetCurCanJumpWave(uint fightVal) =>
        Math.Min(
            Data.RecordWave + Levels.GetTongRenZhenParam(c_wavesParam), Waves.TakeWhile(row => row.StandardFightVal <= fightVal).LastOrDefault()?.WaveID ?? 1);

    public static int GetUnlockSweepCount() => Levels.GetTongRenZhenParam(c_sweepParam);

    public bool EndLessSweepUnlock() => Data.HistoryBestWave >= GetUnlockSweepCount();

    public bool EndLessSweepIsRed() => EndLessSweepUnlock() && TriesLeft > 0 && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WUJING)
        && TimeUtil.CalcDiffDay((uint)Save.m_lastClickTime, (uint)TimeUtil.GetServerSeconds(), c_dayStart) != 0;

    /// <summary>Its dot stays off for the rest of the day.</summary>
    public void SeeSweep()
    {
        if (!EndLessSweepIsRed()) return;
        Save.m_lastClickTime = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IXiangYangUI>().OnNotifyWuJingData();
    }
}
