using ResDef;

namespace PracticeServer;

/// <summary>A hero's retainers and their stations.</summary>
public sealed class Retinue
{
    /// <summary>Stars of the recruited retainers, by id.</summary>
    public Dictionary<int, int> Stars = [];

    public List<Station> Stations = [.. Tables<MenKeStationConfig>.Rows.Select(static row => new Station { Id = row.StationID })];

    public IEnumerable<Station> OccupiedStations() => Stations.Where(static station => station.Holder != 0);

    /// <summary>The best bonus for so many stations of a level; null for none.</summary>
    public StationLevelSuitConfig? LevelSuit() =>
        Tables<StationLevelSuitConfig>.Rows.FindLast(suit => Stations.Count(station => station.Level >= suit.MinActivateLevel) >= suit.ActivateNeedMenKeNum);

    /// <summary>Level of the best bonus for so many deployed retainers of a quality; 0 for none.</summary>
    public int QualitySuit()
    {
        var qualities = OccupiedStations().Select(static station => Tables<MenKeBaseConfig>.Get(row => row.MenKeID == station.Holder).Quality);
        var suit = Tables<StationQualitySuitConfig>.Rows.FindLast(suit =>
            qualities.Count(quality => quality >= suit.NeedQuality) >= suit.NeedQualityNum);
        return suit?.SuitLevel ?? 0;
    }

    public IEnumerable<ResAttrImpactData> Attributes() => OccupiedStations().SelectMany(static station => station.Attributes()).Concat(LevelSuit()?.Attr ?? []);

    public sealed class Station
    {
        /// <summary>Id of the station, and of the retainer who holds it; 0 for none.</summary>
        public int Id, Holder;

        public int Level = 1;

        /// <summary>Equipment levels by slot.</summary>
        public int[] Pieces = new int[4];

        /// <param name="ahead">Number of levels above the current one.</param>
        public StationUpgradeConfig? Row(int ahead = 0) => Tables<StationUpgradeConfig>.Rows.Find(row => row.StationID == Id && row.Level == Level + ahead);

        public MenKeEquipConfig? Piece(int slot, int ahead = 0) =>
            Tables<MenKeEquipConfig>.Rows.Find(row => row.StationID == Id && row.Slot == slot && row.Level == Pieces[slot] + ahead);

        public List<MenKeEquipSuitConfig> Suits() => Tables<MenKeEquipSuitConfig>.Rows.FindAll(row => row.StationID == Id);

        public IEnumerable<ResAttrImpactData> Attributes() => Row()!.Attr.Concat(Pieces.SelectMany((_, slot) => Piece(slot)!.Attr));
    }
}
