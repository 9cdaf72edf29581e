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
    public uint BootyID; // id of the reward; it can have several rows
    public int BootyType; // in battles: 1: each row has its own probability, 2: AwardCnt weighted draws, 3: the same without repetition
    public int AwardCnt; // number of rows that a battle draws
    public int RandParam; // weight in the random draw; boxes in the bag always give the rows with 0
    public int MinLevel, MaxLevel; // player levels that can get it; 0 and 0: all
    public int ItemType; // `BootyItemType`
    public int ItemID; // id of the goods, equipment, fashion …; 0 for currencies
    public int ItemCnt; // amount
    [Fixed(3)] public int[] ItemParam; // additional data; the first value is the quality of equipment
    public uint BootyQuality; // `ColorQuality` of equipment
}

[Record]
public partial class EquipBootyConfig
{
    public uint BootyID, EquipID;
    public byte Level, EquipQuality;
    public byte EquipPrefix; // prefix (grade) of equipment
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
    public int LadyBossEventID; // id of the row
    public byte ChapertId; // nothing reads it
    public uint Weight; // nothing reads it
    [Fixed(3)] public ItemAttributeData[] AttrItemData;
    [Text(128)] public string IOSVestBag; // nothing reads it
}
