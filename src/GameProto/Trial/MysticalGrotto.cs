namespace net;

public enum MysticalGrottoGridType
{
    MYSTICAL_GROTTO_GRID_TYPE_RANDOM = 0,
    MYSTICAL_GROTTO_GRID_TYPE_ENTRANCE = 1,
    MYSTICAL_GROTTO_GRID_TYPE_LEVEL = 2,
    MYSTICAL_GROTTO_GRID_TYPE_SPECIAL_ITEM = 3,
    MYSTICAL_GROTTO_GRID_TYPE_BOOTY = 4,
    MYSTICAL_GROTTO_GRID_TYPE_SKILL = 5,
    MYSTICAL_GROTTO_GRID_TYPE_BUFF = 6,
    MYSTICAL_GROTTO_GRID_TYPE_EMPTY = 7,
    MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE = 8,
}

/// <summary>Above 0 a cell is open; a negative one was opened by an item or is an opened obstacle.</summary>
public enum MysticalGrottoGridState
{
    MYSTICAL_GROTTO_GRID_STATE_OBSTACLE_OPEN = -2,
    MYSTICAL_GROTTO_GRID_STATE_USE_ITEM_OPEN = -1,
    MYSTICAL_GROTTO_GRID_STATE_CLOSE = 0,
    MYSTICAL_GROTTO_GRID_STATE_COMMON_OPEN = 1,
    MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE = 2,
    MYSTICAL_GROTTO_GRID_STATE_ITEM_ALREADY_USE = 3,
    MYSTICAL_GROTTO_GRID_STATE_USE_BOMB_OPEN = 4,
}

/// <summary>The run, whole or in parts.</summary>
[Message(9130)]
public partial class CSNotifyMysticalGrottoData
{
    public byte DirtyBit; // flags of the sent lists: 1: skills, 2: cells, 4: gifts; 255: everything
    public byte IsStart;
    public uint Tier, GridID;
    public int LevelID; // level of the tier's boss
    public byte IsSucc; // 1: the tier's boss is defeated
    public uint WeaponLevel, Stma;
    public uint BuyStmaCnt; // purchases of stamina today
    public uint RandomSkillCnt; // re-rolls of the skills
    public uint ResetCnt; // restarts left today
    public uint Crystal;
    [Count<uint>("SkillCnt", 10)] public List<uint> SkillList; // ids of the random-skill library
    [Count<uint>("GridCnt", 50)] public List<CSMysticalGrottoGridEntry> GridList;
    [Count<uint>("GiftCnt", 20)] public List<CSMysticalGrottoGiftEntry> GiftList;
}

/// <summary>A known cell of the board.</summary>
[Record]
public partial class CSMysticalGrottoGridEntry
{
    public int PosX, PosY;
    public uint Type; // `MysticalGrottoGridType`
    public int State; // `MysticalGrottoGridState`
    public uint ID; // content: a row of `MysticalGrottoCostConfig`
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSMysticalGrottoGiftEntry { public uint GoodsID, BuyCnt; }

[Message(9131)]
public partial class CSMysticalGrottoStartReq { public byte Reserve; }

[Message(9132)]
public partial class CSMysticalGrottoStartRes { public ProtoResult Result; }

[Message(9133)]
public partial class CSMysticalGrottoRandomSkillReq { public byte Reserve; }

[Message(9134)]
public partial class CSMysticalGrottoRandomSkillRes { public ProtoResult Result; }

[Message(9135)]
public partial class CSMysticalGrottoSmashGridReq { public int PosX, PosY; }

[Message(9136)]
public partial class CSMysticalGrottoSmashGridRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

/// <summary>Uses the special item that lies on a cell.</summary>
[Message(9137)]
public partial class CSMysticalGrottoUseItemReq { public int PosX, PosY; }

[Message(9138)]
public partial class CSMysticalGrottoUseItemRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(9139)]
public partial class CSMysticalGrottoNextTierReq { public byte Reserve; }

[Message(9140)]
public partial class CSMysticalGrottoNextTierRes { public ProtoResult Result; }

[Message(9141)]
public partial class CSMysticalGrottoBuyStmaReq { public byte Reserve; }

[Message(9142)]
public partial class CSMysticalGrottoBuyStmaRes { public ProtoResult Result; }

/// <summary>The contents of a gift just received.</summary>
[Message(9143)]
public partial class CSNotifyMysticalGrottoGiftData { public CSBootyAwardList BootyAwardList; }

[Message(9144)]
public partial class CSMysticalGrottoBuyFreeGiftReq { public uint GoodID; }

[Message(9145)]
public partial class CSMysticalGrottoBuyFreeGiftRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(9146)]
public partial class CSMysticalGrottoResetReq { public byte Reserve; }

[Message(9147)]
public partial class CSMysticalGrottoResetRes { public ProtoResult Result; }

[Message(9148)]
public partial class CSNotifyGrottoNextOpenTime
{
    public uint NextOpenTime; // server seconds
}
