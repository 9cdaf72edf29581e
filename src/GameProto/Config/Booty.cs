namespace ResDef;

public enum BootyItemType
{
    BOOTY_ITEM_TYPE_RESERVED = 0, BOOTY_ITEM_TYPE_GOODS, BOOTY_ITEM_TYPE_GOLD, BOOTY_ITEM_TYPE_DIAMOND,
    BOOTY_ITEM_TYPE_EXP = 4, BOOTY_ITEM_TYPE_STMA, BOOTY_ITEM_TYPE_FREE_RELIVE, BOOTY_ITEM_TYPE_EQUIP,
    BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP = 8, BOOTY_ITEM_TYPE_EQUIP_CURRENCY, BOOTY_ITEM_TYPE_MENPAI_GONGXIAN,
    BOOTY_ITEM_TYPE_FASHION = 11, BOOTY_ITEM_TYPE_SUIJIAOYIN, BOOTY_ITEM_TYPE_XIUWEI,
    BOOTY_ITEM_TYPE_WUJING_TICKET = 14, BOOTY_ITEM_TYPE_XIAKE, BOOTY_ITEM_TYPE_CARDCHIP,
    BOOTY_ITEM_TYPE_CARD = 17, BOOTY_ITEM_TYPE_REPUTATION, BOOTY_ITEM_TYPE_XIANJUN_BAOJIN,
    BOOTY_ITEM_TYPE_ARCHERY_POINT = 20, BOOTY_ITEM_TYPE_SPECIAL_CHIP, BOOTY_ITEM_TYPE_SUPERMONTH_SCORE,
    BOOTY_ITEM_TYPE_TREASURE_SCORE = 23, BOOTY_ITEM_TYPE_MYSTICAL_GROTTO_STMA, BOOTY_ITEM_TYPE_WUGUAN_SCORE,
    BOOTY_ITEM_TYPE_FABAONEWCHIP = 26, BOOTY_ITEM_TYPE_FABAONEW, BOOTY_ITEM_TYPE_MYSTICAL_GROTTO_CRYSTAL,
    BOOTY_ITEM_TYPE_GREAT_ADVENTURE_REEL = 29, BOOTY_ITEM_TYPE_VOLUME, BOOTY_ITEM_TYPE_VOLUME_CHIP,
    BOOTY_ITEM_TYPE_GOD_TREE_ACHIEVE_VAL = 32, BOOTY_ITEM_TYPE_ROYAL_BATTLE_SCORE,
    BOOTY_ITEM_TYPE_ADD_STAR_MAP_BEAD = 34, BOOTY_ITEM_TYPE_JIANGHU_SCORE, BOOTY_ITEM_TYPE_POWER_COIN,
}

[Record]
public partial class BootyConfig
{
    public uint BootyID; // the reward; all rows with this id belong to it
    public int BootyType; // in a battle: 1: each row by its own chance, else AwardCnt rows by their weights
    public int AwardCnt; // how many rows a battle draws
    public int RandParam; // the weight; in a box, 0 comes for certain
    public int MinLevel, MaxLevel; // for heroes of these levels; 0 and 0: for all
    public int ItemType; // BootyItemType
    public int ItemID; // which goods, equipment, fashion …; 0 for money
    public int ItemCnt; // how many
    [Fixed(3)] public int[] ItemParam; // what else the goods need: the first is the quality of a piece of equipment
    public uint BootyQuality; // ColorQuality of equipment
}

[Record]
public partial class EquipBootyConfig
{
    public uint BootyID, EquipID;
    public byte Level, EquipQuality;
    public byte EquipPrefix; // its grade
    [Fixed(4)] public ResZhaoShiAttrImpactData[] EquipExtraAttr;
}

[Record]
public partial class ItemAttributeData
{
    public uint GoodID, GoodNum;
    public byte CurrencyType;
    public uint CurrencyNum;
}

[Record]
public partial class MysteriousLadyBossConfig
{
    public int LadyBossEventID; // names the row
    public byte ChapertId;
    public uint Weight;
    [Fixed(3)] public ItemAttributeData[] AttrItemData;
    [Text(128)] public string IOSVestBag;
}
