using net;
using ResDef;

namespace Q9Game;

/// <summary>Data of the player's run through the grotto: the opened cells of the current board, and what he has found.</summary>
public sealed class MysticalGrottoDataMgr : BaseLogicSys<MysticalGrottoDataMgr>
{
    /// <summary>Bits of a push that say which lists it contains.</summary>
    private const int c_skillsDirty = 1, c_cellsDirty = 2, c_giftsDirty = 4, c_everything = 255;

    /// <summary>Time at which the reset's red dot returns, in seconds after midnight: noon.</summary>
    private const uint c_reminderTime = 43200;

    /// <summary>Skills by library id, in the order in which they were learned.</summary>
    private readonly OrderedDictionary<uint, RandomSkillLibraryConfig> m_skills = [];
    private CSMysticalGrottoGiftEntry[] m_gifts = [];

    /// <summary>Weapon level at the last update of the skills. A push in between, as for the paid stamina, may already bring the next one.</summary>
    private uint m_weaponLevel;

    /// <summary>The latest push. It may lack its lists: use <see cref="Cells"/> and <see cref="Skills"/>.</summary>
    public CSNotifyMysticalGrottoData Data { get; private set; } = new();

    public CSMysticalGrottoGridEntry[] Cells { get; private set; } = [];

    /// <summary>The hero's skills, without that of his weapon.</summary>
    public IReadOnlyList<RandomSkillLibraryConfig> Skills => m_skills.Values;

    public RandomSkillLibraryConfig? WeaponSkill => DataCenterSys.Instance.m_curPlayerData is { } player
        ? SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(player.GetWeaponSkillID(), (int)Data.WeaponLevel)
        : null;

    /// <summary>Buffs that were found and not yet shown.</summary>
    public List<MysticalGrottoCostConfig> TempShowBuff { get; } = [];

    /// <summary>Skills that were found and not yet shown.</summary>
    public List<RandomSkillLibraryConfig> TempShowSkill { get; } = [];

    /// <summary>Items that were found and not yet shown.</summary>
    public List<CSBootyAwardItem> Finds { get; } = [];

    /// <summary>Changes with each new board, so that a window can tell it from further progress on the same one.</summary>
    public int BoardNumber { get; private set; }

    /// <summary>Server time at which the next season begins.</summary>
    public uint NextOpenTime { get; set; }

    public static bool IsActivityOpen => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO);

    public bool IsRunning => IsActivityOpen && Data.IsStart == 1;

    public bool IsGiftRed => IsRunning && Cfg.Gifts.Exists(gift => gift.Price == 0 && GetMysticalGrottoGiftBuyCount(gift.GoodID) == 0);

    public bool IsResetRed => IsRunning && Data.ResetCnt > 0 && TimeUtil.IsNewDay(Save.LastMysticalGrottoReSet, c_reminderTime);

    private static MysticalGrottoConfigMgr Cfg => MysticalGrottoConfigMgr.Instance;

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public override void OnRoleLogout()
    {
        Data = new();
        m_gifts = [];
        NextOpenTime = 0;
        CleanData();
        ClearSkills();
        Finds.Clear();
    }

    public void UpdateDataFromSrv(CSNotifyMysticalGrottoData data)
    {
        var before = Data;
        if (data.IsStart == 0 || data.Tier != before.Tier || data.GridID != before.GridID)
            CleanData();

        Data = data;
        if (data.IsStart == 0)
            ClearSkills();

        var isDugFurther = Cells.Length > 0;
        if (data.IsStart == 1 && (data.DirtyBit & c_cellsDirty) != 0)
            UpdateGridData(data.GridList);

        if (data.IsStart == 1 && (data.DirtyBit & c_skillsDirty) != 0)
            UpdateSkillData(before, isDugFurther);

        if ((data.DirtyBit & c_giftsDirty) != 0 && data.GiftCnt > 0)
            m_gifts = [.. data.GiftList];

        GameEvent.Get<IMysticalGrottoUI>().OnMysticalGrottoRed();
        GameEvent.Get<IMysticalGrottoUI>().OnRefreshMysticalGrottoData();
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerMysticalGrottoChange();
    }

    /// <summary>Clears the board before another one follows.</summary>
    public void CleanData()
    {
        Cells = [];
        BoardNumber++;
        TempShowBuff.Clear();
        TempShowSkill.Clear();
    }

    /// <summary>Clears the skills before newly drawn ones follow.</summary>
    public void ClearSkills()
    {
        m_skills.Clear();
        m_weaponLevel = 0;
    }

    public CSMysticalGrottoGridEntry? GetGridData(int x, int y) => Array.Find(Cells, cell => cell.PosX == x && cell.PosY == y);

    /// <summary>Whether a cell is open or borders on an open one. Rocks don't count as open, nor do cells that are only shown from afar.</summary>
    public bool CheckGridCanClick(int x, int y) => Array.Exists(
        Cells,
        cell => cell.State > 0
            && cell.Type != (uint)MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE
            && Math.Abs(cell.PosX - x) + Math.Abs(cell.PosY - y) <= 1);

    public List<MysticalGrottoCostConfig> GetGridAllBuff() => [.. GetOpenedContents(MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_BUFF)];

    /// <summary>All items that the current board has given. Equal ones are added up.</summary>
    public List<CSBootyAwardItem> GetGridAllAward() =>
    [
        .. GetOpenedContents(MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_BOOTY)
            .SelectMany(static content => LevelRewards.OfBooty(content.ConcreteID).AwardItem)
            .GroupBy(static find => (find.AwardItemType, find.AwardItemID))
            .Select(static same => new CSBootyAwardItem
            {
                AwardItemType = same.Key.AwardItemType, AwardItemID = same.Key.AwardItemID, AwardItemCnt = same.Sum(static find => find.AwardItemCnt),
            }),
    ];

    public static RandomSkillDisplay GetBuffDisplay(MysticalGrottoCostConfig buff) =>
        new(buff.GridIcon, TextConfigMgr.Instance.GetText(buff.Param[0]), BuffConfigMgr.Instance.GetBuffConfig((int)buff.ConcreteID)?.buffConfig.BuffDesc);

    public int GetMysticalGrottoGiftBuyCount(int goodId) => (int)(Array.Find(m_gifts, gift => gift.GoodsID == goodId)?.BuyCnt ?? 0);

    public bool IsHaveRed() =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_GROTTO) && ((IsActivityOpen && Data.IsStart == 0) || IsGiftRed || IsResetRed);

    /// <summary>Clears the reset's red dot until the next noon.</summary>
    public static void SaveLastMysticalGrottoReSet()
    {
        Save.LastMysticalGrottoReSet = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IMysticalGrottoUI>().OnMysticalGrottoRed();
    }

    private IEnumerable<MysticalGrottoCostConfig> GetOpenedContents(MysticalGrottoGridType type) =>
        Cells.Where(cell => cell.State > 0 && cell.Type == (uint)type)
            .Select(static cell => Cfg.GetGrottoCostCfgByID(cell.ID))
            .OfType<MysticalGrottoCostConfig>();

    private void UpdateGridData(IEnumerable<CSMysticalGrottoGridEntry> cells)
    {
        var isFirst = Cells.Length == 0;
        var known = GetGridAllBuff();
        Cells = [.. cells.Where(static cell => cell.Type != (uint)MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_RANDOM)];
        if (!isFirst)
            TempShowBuff.AddRange(GetGridAllBuff().Where(buff => !known.Contains(buff)));
    }

    private void UpdateSkillData(CSNotifyMysticalGrottoData before, bool isDugFurther)
    {
        var known = m_skills.ToDictionary();
        if (Data.Tier != before.Tier && Cfg.GetGrottoBaseCfgByID(Data.Tier) is { IsReset: not 0 })
            m_skills.Clear();

        foreach (var id in Data.SkillList)
        {
            if (SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(id) is { } skill)
                m_skills[skill.ID] = skill;
        }

        // Redrawn skills are shown by the window that draws them.
        if (isDugFurther && Data.DirtyBit != c_everything && known.Count > 0)
            CollectNewSkills(known);

        m_weaponLevel = Data.WeaponLevel;
    }

    private void CollectNewSkills(Dictionary<uint, RandomSkillLibraryConfig> known)
    {
        TempShowSkill.AddRange(m_skills.Values.Where(skill => !known.TryGetValue(skill.ID, out var old) || old.Level < skill.Level));
        if (Data.WeaponLevel != m_weaponLevel && WeaponSkill is { } weapon)
            TempShowSkill.Add(weapon);

        if (TempShowSkill.Count == 0 && UISys.Mgr.CheckWindowValid<MysticalGrottoUI>())
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GROTTO_NO_NEW_SKILL);
    }
}
