using ResDef;

namespace PracticeServer;

/// <summary>Reads the table values for a piece's level, stars and quality.</summary>
public static class PieceGrowth
{
    public static EquipPrefixParamConfig? PrefixRow(this Piece piece) =>
        Tables<EquipPrefixParamConfig>.Rows.Find(row => row.Quality == piece.Quality && row.Prefix == piece.Prefix);

    /// <summary>How much the prefix multiplies the piece's own and extra attributes.</summary>
    private static float PrefixFactor(this Piece piece) => 1 + (piece.PrefixRow()?.LevelParam ?? 0);

    public static EquipUpLevelConfig? LevelRow(this Piece piece, uint level) =>
        Tables<EquipUpLevelConfig>.Rows.Find(row => row.Level == level && row.Type == piece.Config().Type);

    public static EquipUpStarLvConfig? StarRow(this Piece piece, uint stars) =>
        Tables<EquipUpStarLvConfig>.Rows.Find(row => row.StarLv == stars && row.EquipType == piece.Config().Type);

    public static EquipReforgeConfig? ReforgeRow(this Piece piece, int quality, int prefix) =>
        Tables<EquipReforgeConfig>.Rows.Find(row => row.EquipPinJie == piece.Config().PinJie && row.Quality == quality && row.Prefix == prefix);

    /// <summary>The highest level for the piece's tier and quality.</summary>
    public static uint LevelCap(this Piece piece)
    {
        var cap = Tables<EquipMaxUpLevelConfig>.Rows.Find(row => row.PinJie == piece.Config().PinJie && row.Quality == piece.Quality);
        return cap?.MaxLevel ?? piece.Level;
    }

    /// <summary>The quality with which the piece was found.</summary>
    public static int MadeQuality(this Piece piece) => piece.FirstQuality != 0 ? piece.FirstQuality : piece.Quality;

    public static bool FitsInHole(this Piece piece, uint hole, uint stoneId) =>
        piece.Config().OpenHoleList.ElementAtOrDefault((int)hole - 1) is { } place && piece.Level >= place.OpenLevel
        && Tables<StoneConfig>.Rows.Exists(stone => stone.ItemID == stoneId && stone.Type == place.StoneType);

    /// <summary>
    /// Draws extra attributes until there are as many as the piece's quality allows: none twice, and none that the piece has by itself. Players compare
    /// pieces line by line, and couldn't tell which has more of an attribute that stands in two lines.
    /// </summary>
    public static void DrawExtras(this Piece piece, List<int> extras, Random luck)
    {
        var plan = piece.Config().ExtraAttrLibID;
        var wanted = piece.PrefixRow()?.ExtraAttrNum ?? 0;
        var own = piece.Config().ImpactData.Select(static attr => attr.DataType).ToArray();
        while (extras.Count < wanted)
        {
            var had = AttributesOf(extras).Select(static attr => attr.DataType).Concat(own).ToArray();
            var open = Tables<ExtraAttrCfg>.Rows.Where(row => row.PlanID == plan && !had.Contains(row.ImpactData.DataType));
            var lots = open.SelectMany(static row => Enumerable.Repeat(row.AttrIdx, row.Weight)).ToArray();
            if (lots.Length == 0)
                return;

            extras.Add(lots[luck.Next(lots.Length)]);
        }
    }

    public static IEnumerable<ResZhaoShiAttrImpactData> AttributesOf(List<int> extras) =>
        extras.SelectMany(static index => Tables<ExtraAttrCfg>.Rows.Where(row => row.AttrIdx == index)).Select(static row => row.ImpactData);

    /// <summary>Number of levels that the piece adds to a skill.</summary>
    public static uint MoveLevels(this Piece piece, uint move) =>
        (uint)AttributesOf(piece.Extras).Where(attr => attr.ZhaoShiID == move).Sum(attr => (int)(attr.Value * piece.PrefixFactor()));

    public static IEnumerable<ResAttrImpactData> Attributes(this Piece piece)
    {
        var factor = piece.PrefixFactor();
        var star = piece.StarRow(piece.Stars);
        var starFactor = 1 + (star?.AttrAddRate ?? 0);
        return
        [
            .. piece.Config().ImpactData
                .Select(attr => new ResAttrImpactData { DataType = attr.DataType, Value = attr.Value * factor * starFactor }),
            .. piece.LevelRow(Math.Min(piece.Level, piece.LevelCap()))?.ImpactData ?? [],
            .. star?.ImpactData ?? [],
            .. AttributesOf(piece.Extras).Where(static attr => attr.ZhaoShiID == 0)
                .Select(attr => new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value * factor }),
            .. piece.Stones.Values.SelectMany(static id => Tables<StoneConfig>.Rows.Find(stone => stone.ItemID == id)?.ImpactData ?? []),
        ];
    }

    /// <summary>The bonuses of item sets, and of six worn pieces that have reached a quality and stars.</summary>
    public static IEnumerable<ResAttrImpactData> SuitAttributes(Piece[] worn)
    {
        var suits = Tables<EquipSuitConfig>.Rows
            .SelectMany(suit => suit.SuitActiveList.Where(tier => tier.Num <= worn.Count(piece => piece.Config().SuitID == suit.SuitID)))
            .Select(static tier => tier.ImpactData);
        if (worn.Length < Equipment.Slots)
            return suits;

        var (tier, quality) = (worn.Min(static piece => piece.Config().PinJie), worn.Min(static piece => piece.Quality));
        var stars = worn.Min(static piece => piece.Stars);
        return
        [
            .. suits,
            .. Tables<EquipQualitySuitConfig>.Rows.Find(row => row.PinJie == tier && row.Quality == quality)?.ImpactData ?? [],
            .. Tables<EquipStarLvSuitConfig>.Rows.FindLast(row => row.SuitStarLv <= stars)?.ImpactData ?? [],
        ];
    }
}
