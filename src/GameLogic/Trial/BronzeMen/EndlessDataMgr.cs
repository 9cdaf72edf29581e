using net;
using ResDef;
using TongRenZhenParam = BattleCore.TongRenZhenParam;

namespace Q9Game;

/// <summary>Data of the endless challenge: today's tries, the best waves, and the wave at which a run begins.</summary>
public sealed class EndlessDataMgr : DataCenterModule<EndlessDataMgr>
{
    /// <summary>Second of the UTC day at which the sweep's red dot returns: 5 o'clock in China, whatever the server's time zone is.</summary>
    private const uint c_reminderTime = 21 * 3600;

    public CSNotifyWuJingData Data { get; private set; } = new();

    /// <summary>Number of times that the player has redrawn the skills for this run.</summary>
    public int RandomSkillCount { get; private set; }

    /// <summary>The wave at which the current run begins.</summary>
    public int CurrentEnterWave { get; set; }

    /// <summary>The wave that the hero fights, or fought last.</summary>
    public int CurrentWave { get; private set; }

    /// <summary>Whether the run begins beyond the saved wave, at one that suits the hero's power.</summary>
    public bool IsJumpWave { get; private set; }

    /// <summary>Number of waves before the run's first.</summary>
    public int SkippedWaves => Math.Max(0, CurrentEnterWave - 1);

    public int TriesLeft => Data.DailyCanChallengeNum - Data.DailyChallengeNum;

    public static LevelBaseConfig? Level => Levels.GetLevelBaseCfgByChapterID(Levels.XYChapterID);

    /// <summary>Price of the next try. When all are bought, it is that of the last one.</summary>
    public LadderPriceConfig? PriceOfTry => GetPrice(Data.DailyBuyChallengeNum + 1);

    /// <summary>Number of further tries that can be bought today.</summary>
    public int TriesOnSale => Math.Max(0, (GetPrice(int.MaxValue)?.Num ?? 0) - Data.DailyBuyChallengeNum);

    private static LevelCfgMgr Levels => LevelCfgMgr.Instance;

    private static List<TongRenBaseConfig> Waves => TongRenZhenCfgMgr.Instance.GetAllBaseCfg();

    private static EndLessSweepSaveData Save => ClientSaveData.Instance.GetSaveData<EndLessSweepSaveData>();

    public override void Init()
    {
        GameClient.Instance.ListenWithCopy<CSNotifyWuJingData>(UpdateData);
        GameEvent.AddListener<BattleCore.LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, wave => CurrentWave = SkippedWaves + wave.curWave);
    }

    public override void OnRoleLogout()
    {
        Data = new();
        RandomSkillCount = 0;
        CurrentEnterWave = 0;
        CurrentWave = 0;
        IsJumpWave = false;
    }

    public void UpdateData(CSNotifyWuJingData data)
    {
        Data = data;
        GameEvent.Get<IXiangYangUI>().OnNotifyWuJingData();
    }

    public void OnEnterLevel(CSBattleLevelWuJingData run)
    {
        CurrentEnterWave = run.BeginWave;
        RandomSkillCount = run.WJReRandSkillNum;
        IsJumpWave = run.IsJumpWave == 1;
    }

    /// <summary>Number of waves that count as won when a run starts beyond the saved wave. At least one wave is left to fight.</summary>
    /// <param name="waves">Most waves of a run.</param>
    public int CountJumpedWaves(int waves) => IsJumpWave ? Math.Clamp(CurrentEnterWave - Data.RecordWave - 1, 0, Math.Max(0, waves - 1)) : 0;

    public void RecordRandomCount(int count)
    {
        RandomSkillCount = count;
        GameEvent.Get<IXiangYangUI>().OnNotifyEndlessReRandomSkillSuccess();
    }

    /// <summary>The last wave, up to the given one, at which progress is saved.</summary>
    public static int GetCfgCurrEnterWave(int wave) => Waves.Take(Math.Max(1, wave)).LastOrDefault(static row => row.IsRecord != 0)?.WaveID ?? 0;

    /// <summary>The wave at which a run can begin by the hero's power. It lies at most a fixed number of waves beyond the saved one.</summary>
    public int GetCurCanJumpWave(uint fightVal) =>
        Math.Min(
            Data.RecordWave + Levels.GetTongRenZhenParam(TongRenZhenParam.TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE),
            Waves.TakeWhile(row => row.StandardFightVal <= fightVal).LastOrDefault()?.WaveID ?? 1);

    public static int GetUnlockSweepCount() => Levels.GetTongRenZhenParam(TongRenZhenParam.TONGREN_PARAM_SAODANG_MIN_WAVE);

    public bool EndLessSweepUnlock() => Data.HistoryBestWave >= GetUnlockSweepCount();

    public bool EndLessSweepIsRed() => EndLessSweepUnlock() && TriesLeft > 0 && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WUJING)
        && TimeUtil.CalcDiffDay((uint)Save.m_lastClickTime, (uint)TimeUtil.GetServerSeconds(), c_reminderTime) != 0;

    /// <summary>Clears the sweep's red dot for the rest of the day.</summary>
    public void HideSweepRedDot()
    {
        if (!EndLessSweepIsRed())
            return;

        Save.m_lastClickTime = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IXiangYangUI>().OnNotifyWuJingData();
    }

    /// <summary>Returns the price of a day's additional try, counted from 1. Beyond the last price, it is that one.</summary>
    private static LadderPriceConfig? GetPrice(int count) =>
        LadderPriceCfgMgr.Instance.GetLadderPriceCfg(Levels.GetTongRenZhenParam(TongRenZhenParam.TONGREN_PARAM_DAILY_BYU_LADDERID), count);
}
