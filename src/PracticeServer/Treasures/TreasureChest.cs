using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's magic treasures.</summary>
public sealed class TreasureChest
{
    /// <summary>Whether the hero has got the gift that comes when treasures open.</summary>
    public bool HasGift;
    /// <summary>His treasures, and those of which he only has fragments.</summary>
    public List<CSFaBaoNewEntry> Treasures = [];

    /// <summary>Ids of the equipped treasures, by slot.</summary>
    public Dictionary<byte, uint> Slots = [];

    /// <summary>Draws since the last complete treasure.</summary>
    public int DryHunts;

    /// <summary>The latest whole treasures that he has drawn.</summary>
    public List<CSFaBaoNewRecordEntry> Finds = [];

    /// <summary>The equipped treasures of red or better quality, which are shown hovering around the hero.</summary>
    public IEnumerable<uint> HoveringTreasures() => Slots.Values.Where(static id => BaseRow(id).Quality >= (int)ColorQuality.COLOR_HONG);

    public static uint Param(FABAONEW_FUNC_VAL_DEF id) => (uint)Tables<FaBaoNewFuncConfig>.Get(row => row.FuncID == (uint)id).Param;

    public static FaBaoNewBaseConfig BaseRow(uint id) => Tables<FaBaoNewBaseConfig>.Get(row => row.FaBaoID == id);

    public static FaBaoNewUpQualityConfig QualityRow(CSFaBaoNewEntry treasure, uint ahead = 0) =>
        Tables<FaBaoNewUpQualityConfig>.Get(row => row.FaBaoID == treasure.FaBaoID && row.QualityLevel == treasure.Quality + ahead);

    public static FaBaoNewUpStarConfig StarRow(CSFaBaoNewEntry treasure, uint ahead = 0) =>
        Tables<FaBaoNewUpStarConfig>.Get(row => row.FaBaoID == treasure.FaBaoID && row.Star == treasure.Star + ahead);

    public static IEnumerable<ResAttrImpactData> AttributesOf(CSFaBaoNewEntry treasure)
    {
        if (treasure.IsActive == 0)
            return [];

        return QualityRow(treasure).FaBaoAttr.Select(attr => new ResAttrImpactData
        {
            DataType = attr.DataType,
            AddType = attr.AddType,
            Value = attr.Value * (1 + StarRow(treasure).UpStarBaseRatio),
        });
    }

    /// <summary>The treasure if the hero has it whole; else null.</summary>
    public CSFaBaoNewEntry? Active(uint id) => Treasures.Find(treasure => treasure.FaBaoID == id && treasure.IsActive == 1);

    public CSFaBaoNewEntry GetOrAddEntry(uint id)
    {
        if (Treasures.Find(treasure => treasure.FaBaoID == id) is not { } entry)
            Treasures.Add(entry = new() { FaBaoID = BaseRow(id).FaBaoID });

        return entry;
    }

    /// <summary>The rows of all set bonuses whose members have the required stars.</summary>
    public IEnumerable<FaBaoNewSuitConfig> SuitRows() =>
        Tables<FaBaoNewSuitConfig>.Rows.Where(row => row.UpNeedDemand.All(member => member.FaBaoID == 0 || Active(member.FaBaoID)?.Star >= member.FaBaoStar));

    public void FillShowData(CSFaBaoData shown)
    {
        shown.FaBaoBattleList.AddRange(Slots.Values);
        foreach (var treasure in Treasures.Where(static treasure => treasure.IsActive == 1))
            shown.FaBaoData.Add(new() { FaBaoID = treasure.FaBaoID, Star = (int)treasure.Star });
    }

    public void FillTreasures(CSNotifyFaBaoNewData push)
    {
        foreach (var treasure in Treasures)
        {
            push.FaBaoFightVal += treasure.FightVal = Strength.FightValue(AttributesOf(treasure));
            push.FaBaoList.Add(treasure);
        }

        foreach (var (slot, id) in Slots)
            push.BattleList.Add(new() { SlotID = slot, FaBaoID = id });

        foreach (var suit in SuitRows().GroupBy(static row => row.SuitID))
        {
            var worth = Strength.FightValue(suit.SelectMany(static row => row.ImpactData));
            push.SuitList.Add(new() { SuitID = (int)suit.Key, Star = suit.Max(static row => row.SuitStar), FightVal = worth });
            push.SuitFightVal += worth;
        }
    }
}
