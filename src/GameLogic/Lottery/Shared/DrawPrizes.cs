using net;
using ResDef;

namespace Q9Game;

/// <summary>In draws the first of a list of rewards stands for all of it.</summary>
public static class DrawPrizes
{
    /// <summary>Name and count; empty for what the tables don't know.</summary>
    public static string Caption(this CSBootyAwardList? prizes) =>
        prizes.FirstAward() is { } prize && BootyHelper.GetBaseShowData(prize) is { ItemName.Length: > 0 } data ? G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT9, data.ItemName, data.Num) : "";

    public static CSBootyAwardList Of(BootyItemType type, uint itemId, uint count)
    {
        var list = new CSBootyAwardList { AwardItemCnt = 1 };
        list.AwardItem[0] = new() { AwardItemType = (int)type, AwardItemID = (int)itemId, AwardItemCnt = (int)count };
        return list;
    }
}
