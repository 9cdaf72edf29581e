using net;
using ResDef;

namespace PracticeServer;

/// <summary>A bead for a star map. Its attributes are saved as points, whose value depends on its quality and level.</summary>
public sealed class StarBead
{
    /// <summary>What a point of each attribute is worth at quality 1.</summary>
    private static readonly Dictionary<ActorAttrDataType, float> s_pointWorth = new()
    {
        [ActorAttrDataType.MaxHp] = 5, [ActorAttrDataType.Damage] = 0.5f, [ActorAttrDataType.HurtThrough] = 0.5f, [ActorAttrDataType.RecoveryHpVal] = 0.5f,
    };

    /// <summary>Points that every bead has.</summary>
    private static readonly Dictionary<ActorAttrDataType, int> s_basePoints = new() { [ActorAttrDataType.MaxHp] = 4, [ActorAttrDataType.Damage] = 4 };

    /// <summary>The bead's id in the table.</summary>
    public int Kind;
    public int Gid, Level = 1, Exp;

    /// <summary>Slot in the star map; 0 while it isn't equipped.</summary>
    public int Slot;

    /// <summary>Points of the random attributes: the current ones, and newly drawn ones that the hero may accept.</summary>
    public Dictionary<ActorAttrDataType, int> Extras = [], Drawn = [];

    /// <summary>Draws points for this number of random attributes: 1 to 4 for each.</summary>
    public static Dictionary<ActorAttrDataType, int> Draw(int count) =>
        s_pointWorth.Keys.OrderBy(static _ => ServerRandom.Instance.Next()).Take(count)
            .ToDictionary(static type => type, static _ => ServerRandom.Instance.Next(1, 5));

    public StarMapBeadConfig Row() => Tables<StarMapBeadConfig>.Get(row => row.BeadID == Kind);

    public StarMapBeadUpLevelConfig LevelRow()
    {
        var quality = Row().Quality;
        return Tables<StarMapBeadUpLevelConfig>.Get(row => row.Quality == quality && row.Level == Level);
    }

    public IEnumerable<ResAttrImpactData> Attributes() => Impacts(s_basePoints).Concat(Impacts(Extras));

    /// <summary>Whether there is a next level. The last one needs experience, too, which counts for whoever devours the bead.</summary>
    public bool CanGrow()
    {
        var quality = Row().Quality;
        return Tables<StarMapBeadUpLevelConfig>.Rows.Exists(row => row.Quality == quality && row.Level == Level + 1);
    }

    /// <summary>Adds the other bead's experience to this one.</summary>
    public void Devour(StarBead other)
    {
        Exp += other.Row().ConvertingExp + (int)(other.LevelRow().ConvertinRatio * other.LevelRow().UpNeedExp);
        while (CanGrow() && LevelRow().UpNeedExp is var need && Exp >= need)
            (Exp, Level) = (Exp - need, Level + 1);
    }

    public CSStarMapBeadEntry Entry()
    {
        var entry = new CSStarMapBeadEntry { ID = Kind, GID = Gid, Level = Level, Exp = Exp, FightVal = Strength.FightValue(Attributes()) };
        FillAttributes(s_basePoints, entry.BaseAttrList);
        FillAttributes(Extras, entry.ExtraAttrList);
        FillAttributes(Drawn, entry.RandomAttrList);
        return entry;
    }

    /// <summary>What the points are worth. Those of an attribute that only a later version gives to beads count for nothing.</summary>
    private IEnumerable<ResAttrImpactData> Impacts(Dictionary<ActorAttrDataType, int> points) =>
        points.Where(static attr => s_pointWorth.ContainsKey(attr.Key)).Select(attr => new ResAttrImpactData
        {
            DataType = (short)attr.Key,
            AddType = (byte)ActorAttrAddType.ABSOLUTE_VAL,
            Value = attr.Value * s_pointWorth[attr.Key] * Row().Quality * (1 + LevelRow().AttrRatio),
        });

    private void FillAttributes(Dictionary<ActorAttrDataType, int> points, List<CSStarMapBeadAttrItem> items)
    {
        foreach (var attr in Impacts(points))
            items.Add(new() { AttrID = attr.DataType, AddType = attr.AddType, AttrValue = attr.Value });
    }
}
