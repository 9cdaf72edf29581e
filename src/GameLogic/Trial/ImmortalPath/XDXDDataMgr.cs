using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the immortal path: the two levels of this period, the tries left, and the current run.</summary>
public sealed class XDXDDataMgr : DataCenterModule<XDXDDataMgr>
{
    private readonly List<uint> m_boughtSkills = [];
    private CSNotifyXianDaoData m_state = new();

    /// <summary>Whether the advanced mode was unlocked when the server last sent the data.</summary>
    private bool m_wasAdventureOpen;

    /// <summary>Mode of the last try. Before the first one it is the advanced mode, after a logout the normal one.</summary>
    public XianDaoLevelType XianDaoLevelType { get; set; } = XianDaoLevelType.XIANDAO_TYPE_ADVANCE;

    /// <summary>The ore that the hero carries.</summary>
    public long MineKuangShiNum { get; set; }

    /// <summary>The ore that the hero had when the shop opened.</summary>
    public long OreBeforeShopping { get; set; }

    /// <summary>Current wave. Setting it also selects the shop of its stage, but never that of an earlier one.</summary>
    public int Wave
    {
        get;
        set
        {
            field = value;
            if (CurWave is { } wave && wave.StageID >= CurXianDaoStageId)
                CurShop = XianDaoConfigMgr.Instance.GetXianDaoShopConfig(wave.LevelID, wave.StageID);
        }
    }

    public XianDaoShopConfig? CurShop { get; private set; }

    public uint CurXianDaoStageId => CurShop?.StageID ?? 0;

    public XianDaoLevelRotateConfig? Rotation => XianDaoConfigMgr.Instance.GetXianDaoLevelRotateConfig((uint)m_state.RotateID);

    public int ActivityNextOpenTime => m_state.ActOpenTime;

    public int TodayCanChallengeCnt => m_state.TodayCanChallengeCnt;

    public int TodayPurchasedCnt => m_state.TodayPurchasedCnt;

    public bool IsActivityOpen => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_XIANDAO);

    /// <summary>Whether the advanced mode is unlocked. It requires a victory in a level of its chapter.</summary>
    public bool IsAdventureOpen => LevelCfgMgr.Instance.GetLevelCfg((uint)GetLevelId(XianDaoLevelType.XIANDAO_TYPE_ADVANCE)) is { } level
        && DataCenterSys.Instance.m_curPlayerData?.LevelData.GetChapterGroupInfo(level.ChapterID)?.GetFinMaxLevelCount() > 0;

    private static XianDaoSaveData Saved => ClientSaveData.Instance.GetSaveData<XianDaoSaveData>();

    private LevelWaveConfig? CurWave => BattleSys.Instance.m_curLevelCfg is { } level ? LevelCfgMgr.Instance.GetLevelWaves(level.LevelID, (uint)Wave) : null;

    public override void Init() => GameEvent.AddListener<long>(IBattleUI_Event.RefreshCollectKuangShiNum, ore => MineKuangShiNum = ore);

    public override void OnRoleLogout()
    {
        m_state = new();
        XianDaoLevelType = XianDaoLevelType.XIANDAO_TYPE_NORMAL;
        ResetCfg();
    }

    public void UpdateNotifyXianDanData(CSNotifyXianDaoData data)
    {
        m_state = data;
        m_wasAdventureOpen = IsAdventureOpen;
        GameEvent.Get<IXDXDUI>().XianDaoDataUpdate();
    }

    /// <summary>0 without a rotation.</summary>
    public int GetLevelId(XianDaoLevelType type) => Rotation?.LevelData.LastOrDefault(entry => entry.LevelType == (byte)type)?.LevelID ?? 0;

    /// <summary>Whether the advanced mode was unlocked since the server last sent the data.</summary>
    public bool CheckIsFirstUnLockAdventure() => !m_wasAdventureOpen && IsAdventureOpen;

    /// <summary>The highest stage that the hero has passed in a level.</summary>
    public int GetWaveRecord(int levelId) => m_state.RecordData.FirstOrDefault(entry => entry.LevelID == levelId)?.StageID ?? 0;

    /// <summary>Duration of the stage in seconds.</summary>
    public int CalculateLeftTime() => (int)(CurShop?.StageLeftTime ?? 0);

    /// <summary>Clears the data of the current run.</summary>
    public void ResetCfg()
    {
        Wave = 0;
        OreBeforeShopping = 0;
        MineKuangShiNum = 0;
        CurShop = null;
        m_boughtSkills.Clear();
    }

    /// <summary>Keeps a skill that was bought for the report of its stage.</summary>
    public void AddNeedReportLearnSkillId(uint skillId)
    {
        if (!m_boughtSkills.Contains(skillId))
            m_boughtSkills.Add(skillId);
    }

    /// <summary>Reports the stage's ore and learned skills to the server.</summary>
    public void ReportLog()
    {
        var learned = m_boughtSkills.ConvertAll(
            static id => new CSXianDaoLearnSkillEntry { SkillID = (int)id, SkillLevel = BattleUIHelper.GetOwnSkill(id)?.Level ?? 0 });
        XDXDNetMgr.Instance.XianDaoWaveDataReport((int)OreBeforeShopping, (int)(CurWave?.StageID ?? 1), learned);
        m_boughtSkills.Clear();
    }

    /// <summary>Whether the player hasn't opened the immortal path in this period. Between two periods it resets what is saved for that.</summary>
    public bool IsHaveRedPoint()
    {
        if (IsActivityOpen)
            return Saved.LastClickTime < m_state.StartTime || (Saved.LastClickTime <= m_state.EndTime && Saved.IsOnClick == 0);

        if (Saved.IsOnClick == 0)
            return false;

        Saved.IsOnClick = 0;
        Saved.Save();
        return false;
    }

    /// <summary>Clears the red dot for this period, as the player has opened the immortal path.</summary>
    public void SaveOnClickBtnTime()
    {
        if (!IsHaveRedPoint())
            return;

        Saved.IsOnClick = 1;
        Saved.LastClickTime = TimeUtil.GetServerSeconds();
        Saved.Save();
        GameEvent.Get<IFuncOpenLogic>().UpdateEnterRedNote(FuncType.FUNC_TYPE_XIANDAO);
    }
}
