using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class GoodsConfig
{
    public uint ItemID;
    public uint UseLevel; // the battle doesn't read it
    [Text(64)] public string CanotUseTip; // the battle doesn't read it
    public ItemFuncData Func;
}

[Record]
public partial class ItemFuncData
{
    public byte FuncValue; // 2: a booty pack, whose BootyID is the first parameter
    [Fixed(3)] public int[] ArrFuncParam;
}

[Record]
public partial class EquipConfig
{
    public uint ItemID, EquipModelID;
    public byte WeaponType;
    public int FashionID; // the battle doesn't read it
}

[Record]
public partial class WeaponSkillConfig
{
    public uint ModelID, ActiveSkillID, AttackSkillID;
    public FP AttackSpeed; // the battle doesn't read it
    public FP PvpBulletDisappearTime; // seconds
}

[Record]
public partial class FashionUpQualityConfig
{
    public uint FashionID;
    public byte FashionStar;
    [Fixed(3)] public int[] PassiveSkillID;
}

[Record]
public partial class BootyConfig
{
    public uint BootyID;
    public int BootyType; // 1: each row has its own probability, 2: AwardCnt weighted draws, 3: the same without repetition
    public int AwardCnt;
    public int RandParam; // probability in ten-thousandths, or weight
    public int MinLevel, MaxLevel; // below 1: unlimited
    public int ItemType, ItemID, ItemCnt;
    [Fixed(3)] public int[] ItemParam;
    public uint BootyQuality;
}
