/*
 * Keeps the latest state that the server sent about the grotto and answers questions about the
 * board. UpdateDataFromSrv is the way in: it replaces only the parts marked as changed, notes what
 * was newly gained, and then raises the events on which windows redraw. CleanData empties the
 * board and counts up BoardNumber when the tier changes, the run isn't started or the player logs
 * out. Cells, Skills and Gains are derived from Data, so the order of steps in the update matters.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The player's way down the grotto: the board as far as it is dug, and what he has found on it.</summary>
public sealed class MysticalGrottoDataMgr : BaseLogicSys<MysticalGrottoDataMgr>
{
    /// <summary>
    /// Bits of DirtyBit that tell which lists a notice carries: 6, for example, means cells and
    /// gifts, while the skills stay as they were.
    /// </summary>
    private const int c_skillsDirty = 1, c_cellsDirty = 2, c_giftsDirty = 4;
    private const uint c_dayStart = 43200;

    private CSMysticalGrottoGiftEntry[] m_gifts = [];

    /// <summary>Its lists may be left out: use <see cref="Cells"/> and <see cref="Skills"/>.</summary>
    public CSNotifyMysticalGrottoData Data { get; private set; } = new();

    public CSMysticalGrottoGridEntry[] Cells { get; private set; } = [];

    /// <summary>The weapon's is the last.</summary>
    public RandomSkillLibraryConfig[] Skills { get; private set; } = [];

    /// <summary>Skills and buffs that were found and not yet shown.</summary>
    public List<RandomSkillFace> Gains { get; } = [];

    /// <summary>Likewise.</summary>
    public List<CSBootyAwardItem> Finds { get; } = [];

    /// <summary>Counts the boards, so that a new one is told from one that was dug further.</summary>
    public int BoardNumber { get; private set; }

    public uint NextOpenTime { get; set; }

    public static bool IsActivityOpen => ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO);

    public bool IsRunning => IsActivityOpen && Data.IsStart == 1;

    /// <summary>
    /// Lit while a gift with price 0 hasn't been taken yet.
    /// </summary>
    public bool IsGiftRed => IsRunning && Cfg.Gifts.Exists(gift => gift.Price == 0 && GetMysticalGrottoGiftBuyCount(gift.GoodID) == 0);

    /// <summary>
    /// Needs a reset that is left and a day boundary passed since the time stored by
    /// SaveLastMysticalGrottoReSet. Both times are brought to the server's local time first, so
    /// that they can be compared.
    /// </summary>
    public bool IsResetRed => IsRunning && Data.ResetCnt > 0
        && TimeUtil.CalcPassTimes((uint)TimeUtil.UTCToSvrLocalSec(Save.LastMysticalGrottoReSet), (uint)TimeUtil.GetSvrLocalSec(), c_dayStart) != 0;

    private static MysticalGrottoConfigMgr Cfg => MysticalGrottoConfigMgr.Instance;

    private static ActorSaveData Save => ClientSaveData.Instance.GetSaveData<ActorSaveData>();

    public override void OnRoleLogout()
    {
        (Data, m_gifts, NextOpenTime) = (new(), [], 0);
        CleanData();
        Finds.Clear();
    }

    public void UpdateDataFromSrv(CSNotifyMysticalGrottoData data)
    {
        // Compares with the tier still held in Data, so it must come before Data is replaced.
        if (data.IsStart == 0 || data.Tier != Data.Tier) CleanData();
        // Taken before Cells and Skills change, as NoteGains compares old with new. After
        // CleanData the old buffs are empty.
        var (oldBuffs, oldSkills) = (GetGridAllBuff(), Skills);
        // False when no cells are held, as after login or on a new tier, so that everything
        // already on the board isn't announced as a gain. A changed RandomSkillCnt also counts as
        // a different state.
        var isDugFurther = Cells.Length > 0 && data.RandomSkillCnt == Data.RandomSkillCnt;
        // ReadSkills reads the IDs from Data, so this has to precede the reading of the skills.
        Data = data;
        // Only the first GridCnt entries are filled, and those of type 0 are dropped. Without the
        // bit the known cells stay.
        if ((data.DirtyBit & c_cellsDirty) != 0) Cells = [.. data.GridList.Take((int)data.GridCnt).Where(static cell => cell.Type != 0)];
        if ((data.DirtyBit & c_skillsDirty) != 0) Skills = [.. ReadSkills().OfType<RandomSkillLibraryConfig>()];
        if ((data.DirtyBit & c_giftsDirty) != 0 && data.GiftCnt > 0) m_gifts = [.. data.GiftList.Take((int)data.GiftCnt)];
        // Runs before the events, so that their listeners already find the new entries in Gains.
        if (isDugFurther) NoteGains(oldBuffs, oldSkills);
        GameEvent.Get<IMysticalGrottoUI>().OnMysticalGrottoRed();
        GameEvent.Get<IMysticalGrottoUI>().OnRefreshMysticalGrottoData();
        GameEvent.Get<IActorLogicEvent>().OnMainPlayerMysticalGrottoChange();
    }

    /// <summary>Another board follows.</summary>
    public void CleanData()
    {
        (Cells, BoardNumber) = ([], BoardNumber + 1);
        Gains.Clear();
    }

    /// <summary>
    /// Null for a place about which the server has sent nothing; GrottoGridItem then takes state
    /// and type as 0.
    /// </summary>
    public CSMysticalGrottoGridEntry? GetGridData(int x, int y) => Array.Find(Cells, cell => cell.PosX == x && cell.PosY == y);

    /// <summary>Open ground, and what borders on it. What is only shown from afar, and rocks, open no way.</summary>
    public bool CheckGridCanClick(int x, int y) => Array.Exists(
        Cells, cell => cell.State > 0 && cell.Type != (uint)MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE && Math.Abs(cell.PosX - x) + Math.Abs(cell.PosY - y) <= 1);

    public List<MysticalGrottoCostConfig> GetGridAllBuff() => [.. Opened(MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_BUFF)];

    /// <summary>What the board has given, each thing once.</summary>
    public List<CSBootyAwardItem> GetGridAllAward() =>
    [
        .. Opened(MysticalGrottoGridType.MYSTICAL_GROTTO_GRID_TYPE_BOOTY).SelectMany(static content => LevelRewards.OfBooty(content.ConcreteID).AwardItem)
            .GroupBy(static find => (find.AwardItemType, find.AwardItemID))
            .Select(static same => new CSBootyAwardItem { AwardItemType = same.Key.AwardItemType, AwardItemID = same.Key.AwardItemID, AwardItemCnt = same.Sum(static find => find.AwardItemCnt) }),
    ];

    public static RandomSkillFace FaceOf(MysticalGrottoCostConfig buff) =>
        new(buff.GridIcon, TextConfigMgr.Instance.GetText(buff.Param[0]), BuffConfigMgr.Instance.GetBuffConfig((int)buff.ConcreteID)?.buffConfig.BuffDesc);

    /// <summary>
    /// Without a face of its own, the skill's library row supplies icon, name and text, and the
    /// name carries no level.
    /// </summary>
    public static RandomSkillFace FaceOf(RandomSkillLibraryConfig skill) =>
        RandomSkillFace.Of(skill) is { } face ? face with { Name = G.R(TextDefine.ID_GROTTO_SKILL_LEVEL, face.Name ?? skill.Name, skill.Level) } : new(skill.BuffIcon, skill.Name, skill.Desc);

    /// <summary>
    /// A gift that isn't in the server's list counts as not bought.
    /// </summary>
    public int GetMysticalGrottoGiftBuyCount(int goodId) => (int)(Array.Find(m_gifts, gift => gift.GoodsID == goodId)?.BuyCnt ?? 0);

    /// <summary>
    /// Also lit when the activity is open but no run has been started.
    /// </summary>
    public bool IsHaveRed() => (IsActivityOpen && Data.IsStart == 0) || IsGiftRed || IsResetRed;

    public static void SaveLastMysticalGrottoReSet()
    {
        // Storing the time puts out the reset's red point, so the event is raised for the buttons
        // to check again.
        Save.LastMysticalGrottoReSet = TimeUtil.GetServerSeconds();
        Save.Save();
        GameEvent.Get<IMysticalGrottoUI>().OnMysticalGrottoRed();
    }

    /// <summary>
    /// Cells that aren't opened, and those whose ID has no content row, are skipped.
    /// </summary>
    private IEnumerable<MysticalGrottoCostConfig> Opened(MysticalGrottoGridType type) =>
        Cells.Where(cell => cell.State > 0 && cell.Type == (uint)type).Select(static cell => Cfg.GetGrottoCostCfgByID(cell.ID)).OfType<MysticalGrottoCostConfig>();

    private void NoteGains(List<MysticalGrottoCostConfig> oldBuffs, RandomSkillLibraryConfig[] oldSkills)
    {
        // Remove strikes out one old buff for each match, so duplicates count: with one A before
        // and two now, one A is a gain.
        Gains.AddRange(GetGridAllBuff().Where(buff => !oldBuffs.Remove(buff)).Select(FaceOf));
        // A skill is a gain if it is new or its level rose: from level 1 to 2 it is shown again,
        // at an equal or lower level it isn't.
        Gains.AddRange(Skills.Where(skill => !Array.Exists(oldSkills, old => old.ID == skill.ID && old.Level >= skill.Level)).Select(FaceOf));
    }

    private IEnumerable<RandomSkillLibraryConfig?> ReadSkills()
    {
        var library = SkillConfigMgr.Instance;
        foreach (var id in Data.SkillList.Take((int)Data.SkillCnt)) yield return library.GetRandomSkillLibraryConfigById(id);
        // The weapon's skill comes after the others, which gives Skills its promised order.
        // Without player data the item ID is 0.
        var weapon = DataCenterSys.Instance.m_curPlayerData?.EquipData.GetEquippedEquipDataByPos(EquipPosDefine.EquipWeapon).ItemID ?? 0;
        // A weapon that lacks an equipment row or a skill row adds nothing, and then the last of
        // Skills is an ordinary one.
        if (ItemConfigMgr.Instance.GetEquipCfg(weapon) is { } piece && ItemConfigMgr.Instance.GetWeaponSkillConfig(piece.EquipModelID) is { } kind)
            yield return library.GetRandomSkillLibraryConfigById(kind.AttackSkillID, (int)Data.WeaponLevel);
    }
}
