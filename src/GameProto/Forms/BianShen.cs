/*
 * Carries the forms a player owns: activating and wearing them, raising their level, stars, skills
 * and smelting, and claiming collection rewards. `CSNotifyBianShenData` is the source of the
 * state, as the answers to upgrades hold only a result and no new level. Requests name a form by
 * `BianShenType`, and skill requests add the skill's position. Collection claims are kept apart
 * from the forms, in a notification of their own.
 */
namespace net;

[Message(7300)]
public partial class CSNotifyBianShenData
{
    /// <summary>
    /// When it isn't 1, merge the entries by `BianShenType` and keep the forms that aren't listed;
    /// replacing the whole state would lose them.
    /// </summary>
    public byte IsTotal; // 1: the list is the whole state
    [Count<int>("BianShenCount", 32)] public List<CSBianShenEntry> BianShenList;
}

[Record]
public partial class CSBianShenEntry
{
    /// <summary>
    /// Unsigned here but signed in the requests, so filling a request from an entry needs a cast.
    /// </summary>
    public uint BianShenType; // row of `BianShenBaseConfig`
    public byte IsWear;
    public uint Level;
    /// <summary>
    /// Find a skill by its `SkillPos`, which starts at 1 and so is not a list index.
    /// </summary>
    [Count<int>("BianShenSkillCnt", 5)] public List<CSBianShenSkillEntry> BianShenSkillList;
    public uint StarLevel;
    /// <summary>
    /// Counts breakthroughs, which have a request of their own, `CSBianShenSmeltTuPoReq`, apart
    /// from the smelting that uses up a material.
    /// </summary>
    public int SmeltLevel; // number of breakthroughs
    public CSBianShenSmeltAttrData SmeltAttrData;
}

[Record]
public partial class CSBianShenSkillEntry
{
    public uint SkillPos; // from 1
    public uint Level;
}

[Record]
public partial class CSBianShenSmeltAttrData
{
    [Count<int>("AttrItemNum", 10)] public List<CSActorAttrKvFloatItem> AttrItem;
}

[Message(7301)]
public partial class CSActivateBianShenReq { public int BianShenType; }

[Message(7302)]
public partial class CSActivateBianShenRes { public ProtoResult Result; }

[Message(7303)]
public partial class CSWearBianShenReq
{
    public int BianShenType;
    /// <summary>
    /// Counts from 0, unlike `SkillPos`, which counts from 1; the answer repeats it with the form.
    /// </summary>
    public uint iIdx; // slot from 0
}

[Message(7304)]
public partial class CSWearBianShenRes { public ProtoResult Result; public int BianShenType; public uint iIdx; }

[Message(7305)]
public partial class CSUnWearBianShenReq { public int BianShenType; }

[Message(7306)]
public partial class CSUnWearBianShenRes { public ProtoResult Result; }

[Message(7307)]
public partial class CSBianShenUpLvReq { public int BianShenType; }

[Message(7308)]
public partial class CSBianShenUpLvRes { public ProtoResult Result; }

[Message(7309)]
public partial class CSActivateBianShenSkillReq { public int BianShenType, SkillPos; }

[Message(7310)]
public partial class CSActivateBianShenSkillRes { public ProtoResult Result; }

[Message(7311)]
public partial class CSBianShenSkillUpLvReq { public int BianShenType, SkillPos; }

[Message(7312)]
public partial class CSBianShenSkillUpLvRes { public ProtoResult Result; }

[Message(7313)]
public partial class CSBianShenUpStarLvReq
{
    public int BianShenType;
    public uint UseItemID; // selected material
}

[Message(7314)]
public partial class CSBianShenUpStarLvRes { public ProtoResult Result; }

[Message(7315)]
public partial class CSNotifyBianShenFightData
{
    [Count<uint>("FightCnt", 10)] public List<uint> FightList;
}

[Message(7316)]
public partial class CSBianShenSmeltReq
{
    public int BianShenType;
    /// <summary>
    /// The request has no other amount, so a number such as 3 takes three single requests.
    /// </summary>
    public byte IsFive; // 1: five at once
    public uint ItemID; // selected material
}

[Message(7317)]
public partial class CSBianShenSmeltRes { public ProtoResult Result; }

[Message(7318)]
public partial class CSBianShenSmeltTuPoReq { public int BianShenType; }

[Message(7319)]
public partial class CSBianShenSmeltTuPoRes { public ProtoResult Result; }

[Message(7320)]
public partial class CSBianShenCollectAwardReq { public uint CollectType; public int SortID; }

[Message(7321)]
public partial class CSBianShenCollectAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(7322)]
public partial class CSNotifyBianShenCollectData
{
    /// <summary>
    /// Lists only rewards already taken, so a missing entry means unclaimed. Compare both fields,
    /// since `SortID` alone doesn't identify a reward: type 1 with sort 3 and type 2 with sort 3
    /// are different entries.
    /// </summary>
    [Count<uint>("CollectAwardCnt", 180)] public List<CSBianShenCollectAwardEntry> CollectAwardList;
}

/// <summary>A collection reward taken.</summary>
[Record]
public partial class CSBianShenCollectAwardEntry { public uint CollectType; public int SortID; }
