namespace net;

[Message(10322)]
public partial class CSNotifyResSpecialSaleData
{
    public uint ActivitySubID; // 0: there is no sale
    public uint ModelType; // 1 to 3: the player's model, 4: the weapon, 5 and 6: a monster
    public float ModelScale;
    public uint FashionID; // shown model; 0: ModelID is shown
    public uint ModelID;
    [Text(256)] public string ModelPath; // picture, for ModelShowType 1
    public float ModelPositionY, ModelPositionX;
    public int ModelShowType;
    public CSBootyAwardList BootyAwardList;
    public uint GoodID; // id of the product that is sold for money; 0: paid with the currency
    public uint CurrencyID, CurrencyNum;
    public float Discount; // with a GoodID the worth in percent of the price, otherwise the tenths of the price that are left to pay
    public byte IsBuy;
    public uint EndTime; // server seconds
}

[Message(10323)]
public partial class CSResSpecialSaleBuyReq { public byte Reserve; }

[Message(10324)]
public partial class CSResSpecialSaleBuyRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
