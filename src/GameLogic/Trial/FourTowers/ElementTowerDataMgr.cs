using net;
using ResDef;

namespace Q9Game;

/// <summary>How far a floor is from the highest one that the player has passed.</summary>
public enum ElementTowerFloorState
{
    Pass,

    /// <summary>The floor above the highest passed one: the next to be fought.</summary>
    Fighting,

    /// <summary>The highest floor that is passed. Only this one can be swept.</summary>
    CanSaoDang,
    Lock,

    /// <summary>The ground below the first floor.</summary>
    None,
}

/// <summary>Data of the element towers: the passed floors, today's rewards, and the floor of the current battle.</summary>
public sealed partial class ElementTowerDataMgr : BaseLogicSys<ElementTowerDataMgr>
{
    private const int c_minFloorsShown = 4;

    /// <summary>Time at which the warning about missing rewards returns, in seconds after midnight.</summary>
    private const uint c_reminderTime = 5 * 3600;

    private CSNotifyElementTowerActData m_data = new();
    private List<ElementTowerWaveConfig> m_battleUnitCfgList = [];

    /// <summary>What opens after a battle.</summary>
    public enum ExitJumpType
    {
        EXIT,
        NEXTFLOOR,
        RECHALLENGE,
    }

    /// <summary>Null once the towers have opened after the battle.</summary>
    public ExitJumpType? ExitJump { get; set; }

    /// <summary>Floor of the current or last battle.</summary>
    public ElementTowerLevelConfig? BattleFloor { get; private set; }

    private static ElementTowerConfigMgr Cfg => ElementTowerConfigMgr.Instance;

    private IEnumerable<CSElementTowerEntry> Towers => m_data.ElementTowerList;

    public override void OnRoleLogout()
    {
        m_data = new();
        m_passes = [];
        m_battleUnitCfgList = [];
        ExitJump = null;
        BattleFloor = null;
    }

    public void UpdateElementTowerActData(CSNotifyElementTowerActData data)
    {
        m_data = data;
        GameEvent.Get<IElementTowerUI>().ElementTowerDataChange();
    }

    public bool TowerIsOpen(int towerType)
    {
        var now = TimeUtil.GetServerSeconds();
        return GetTowerData(towerType) is { } tower && tower.ActOpenTime <= now && now < tower.ActEndTime;
    }

    public int GetFirstOpenTower() => Towers.FirstOrDefault(tower => TowerIsOpen(tower.ElementType))?.ElementType ?? (int)ElementTowerType.ELEMENT_TOWER_DRAGON;

    /// <summary>Number of floors that the player has passed in a tower.</summary>
    public int GetPassedFloors(int towerType) => Cfg.GetTowerFloorConfig(GetTowerData(towerType)?.MaxFloorID ?? 0)?.ID ?? 0;

    public int GetAllPassFloor() => Towers.Sum(tower => GetPassedFloors(tower.ElementType));

    public ElementTowerFloorState GetFloorState(ElementTowerLevelConfig floor) => (floor.ID - GetPassedFloors(floor.ElementType)) switch
    {
        _ when floor.FloorID == 0 => ElementTowerFloorState.None,
        < 0 => ElementTowerFloorState.Pass,
        0 => ElementTowerFloorState.CanSaoDang,
        1 when GetTowerData(floor.ElementType) is not null => ElementTowerFloorState.Fighting,
        _ => ElementTowerFloorState.Lock,
    };

    /// <summary>The tower's floors up to the first locked one, but at least the lowest four.</summary>
    public List<ElementTowerLevelConfig> GetShownFloors(int towerType) =>
        Cfg.GetFloorConfigList(towerType).FindAll(floor => floor.ID <= Math.Max(c_minFloorsShown, GetPassedFloors(towerType) + 2));

    /// <summary>Number of further floors that the player can pass in a tower today.</summary>
    public int GetTodayFloorsLeft(int towerType) =>
        Math.Max(0, Cfg.GetIntParam(ElementTowerFuncID.MaxUpFloors) - (GetTowerData(towerType)?.TodayUpFloors ?? 0));

    /// <summary>Number of battles and sweeps that still bring rewards today.</summary>
    public int GetTodayRewardLeftTimes() => m_data.TodayCanDrawBootyCnt;

    /// <summary>Number of further rewards that the player can buy today.</summary>
    public int GetTodayCanBuyAwardCount() => Math.Max(0, Cfg.GetIntParam(ElementTowerFuncID.BuyFreeBootyCnt) - m_data.TodayBuyBootyCnt);

    public bool IsShowFuncRed() =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_ELEMENT_TOWER) && (IsShowZhanLingRed() || GetTodayRewardLeftTimes() > 0);

    public void SetCurBattleFloorId(uint floorId)
    {
        BattleFloor = Cfg.GetTowerFloorConfig(floorId);
        ExitJump = ExitJumpType.EXIT;
    }

    /// <summary>The floor above that of the current battle; null at the top.</summary>
    public ElementTowerLevelConfig? GetNextFloor() =>
        BattleFloor is { } floor && Cfg.GetTowerFloorConfig(floor.FloorID + 1) is { } next && next.ElementType == floor.ElementType ? next : null;

    public void SetCurElementTowerWaveConfigs(List<uint> waveIds)
    {
        var rows = Cfg.GetElementTowerWaveConfigs(BattleFloor?.FloorID ?? 0);
        m_battleUnitCfgList = [.. waveIds.Select(id => rows.Find(row => row.LevelWaveID == id)).OfType<ElementTowerWaveConfig>()];
        GameEvent.Get<IBattleUI>().ReFreshElementWaveConfig();
    }

    public List<ElementTowerWaveConfig> GetCurElementTowerWaveConfigs() => m_battleUnitCfgList;

    /// <summary>Opens the preparation of a floor. If no reward is left for today, the player is warned first.</summary>
    public void ShowElementTowerBattlePrepareUI(uint floorId)
    {
        var saved = ClientSaveData.Instance.GetSaveData<ElementTowerSaveData>();
        if (GetTodayRewardLeftTimes() > 0 || !TimeUtil.IsNewDay(saved.LastClickTime, c_reminderTime))
        {
            Prepare();
            return;
        }

        var warning = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(TextDefine.ID_TITLE_TOWER_NO_REWARD), m_content = G.R(TextDefine.ID_LABEL_TOWER_FIGHT_FOR_NOTHING),
            m_showOnceTag = nameof(ElementTowerUIFloorItem), m_showOnceText = G.R(TextDefine.ID_TOWER_NOT_TODAY), m_defaultIsOn = false,
            m_onSkippedForToday = () =>
            {
                saved.LastClickTime = TimeUtil.GetServerSeconds();
                saved.Save();
            },
        };
        warning.SetClickAction(1, Prepare);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(warning);

        void Prepare() => GameEvent.Get<IElementTowerUI>().ShowElementTowerBattlePrepareUI(floorId);
    }

    private CSElementTowerEntry? GetTowerData(int towerType) => Towers.FirstOrDefault(tower => tower.ElementType == towerType);
}
