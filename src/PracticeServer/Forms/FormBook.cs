using net;
using ResDef;

namespace PracticeServer;

/// <summary>A hero's transformations.</summary>
public sealed class FormBook
{
    /// <summary>Whether the hero has got the gift that comes when forms open.</summary>
    public bool HasGift;
    public List<OwnedForm> Forms = [];

    /// <summary>Types of the deployed forms, by slot; 0 for a free one.</summary>
    public List<uint> Deployed = [];

    /// <summary>Rewards for collected stars that were taken.</summary>
    public List<(uint Collection, int Step)> Claimed = [];

    /// <summary>Sum of the stars of a collection's forms.</summary>
    public long StarsOf(uint collection) =>
        Forms.Select(static form => form.StarRow()).Where(row => row.CollectType == collection).Sum(static row => row.StarNum);

    public void FillShowData(CSBianShenShowData shown) => Forms.ForEach(form => shown.BianShenList.Add(new() { BianShenType = form.Type }));
}

/// <summary>A form that the hero has unlocked.</summary>
public sealed class OwnedForm
{
    public uint Type, Level = 1, Star = 1;
    public int SmeltLevel = 1;

    /// <summary>Skill levels by slot. An unlocked skill without an entry has level 1.</summary>
    public Dictionary<uint, uint> SkillLevels = [];

    /// <summary>Attributes gained at the current refining level.</summary>
    public Dictionary<short, int> Smelted = [];

    /// <param name="ahead">Number of levels above the current one; so in the other rows.</param>
    public BianShenLevelConfig LevelRow(uint ahead = 0) =>
        Tables<BianShenLevelConfig>.Get(row => row.BianShenType == Type && row.BianShenLevel == Level + ahead);

    public BianShenUpStarLvConfig StarRow(uint ahead = 0) => Tables<BianShenUpStarLvConfig>.Get(row => row.BianShenType == Type && row.StarLv == Star + ahead);

    public BianShenSmeltConfig SmeltRow(int ahead = 0) =>
        Tables<BianShenSmeltConfig>.Get(row => row.BianShenType == Type && row.SmeltLevel == SmeltLevel + ahead);

    public BianShenSkillLvUpConfig SkillRow(uint slot, uint ahead = 0)
    {
        var level = SkillLevels.GetValueOrDefault(slot, 1u) + ahead;
        return Tables<BianShenSkillLvUpConfig>.Get(row => row.BianShenType == Type && row.SkillPos == slot && row.SkillLv == level);
    }

    /// <summary>The rows of the skills that the form's stars have unlocked.</summary>
    public IEnumerable<BianShenSkillLvUpConfig> OpenSkills() =>
        Tables<BianShenSkillActivateConfig>.Rows.Where(row => row.BianShenType == Type && row.NeedBianShenStarLv <= Star).Select(row => SkillRow(row.SkillPos));

    /// <summary>The attributes that can still grow at the current refining level.</summary>
    public BianShemSmeltAttrEntry[] Unsmelted() => Array.FindAll(SmeltRow().SmeltAttr, attr => Smelted.GetValueOrDefault(attr.DataType) < attr.MaxValue);

    public IEnumerable<ResAttrImpactData> Attributes() => [.. LevelRow().AttrList, .. StarRow().AttrList, .. SmeltRow().SmeltAttr.Select(WithGain)];

    private ResAttrImpactData WithGain(BianShemSmeltAttrEntry attr) =>
        new() { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value + Smelted.GetValueOrDefault(attr.DataType) };
}
