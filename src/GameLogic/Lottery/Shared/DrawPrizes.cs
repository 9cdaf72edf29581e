using net;
using ResDef;

namespace Q9Game;

/// <summary>In draws the first of a list of rewards stands for all of it.</summary>
public static class DrawPrizes
{
    /// <summary>Name and count; empty for what the tables don't know.</summary>
    public static string Caption(this CSBootyAwardList? prizes) =>
        prizes.Name() is { Length: > 0 } name ? G.R(TextDefine.ID_LABEL_TIME_LUCK_TXT9, name, BootyHelper.GetBaseShowData(prizes.FirstAward()!).Num) : "";

    /// <summary>That of equipment has its prefix.</summary>
    public static string Name(this CSBootyAwardList? prizes) => prizes.FirstAward() is not { } prize ? ""
        : ItemTips.MakeInfo(null, prize) is { } goods && GoodsInfo.IsEquip(goods) ? goods.FullName : BootyHelper.GetBaseShowData(prize).ItemName;

    /// <summary>Words in the colour of its quality.</summary>
    public static string Tint(this CSBootyAwardList? prizes, string words) =>
        prizes.FirstAward() is { } prize ? UICommonCfg.GetColorDesc(words, (int)BootyHelper.GetBaseShowData(prize).Quality) : "";

    public static CSBootyAwardList Of(BootyItemType type, uint itemId, uint count)
    {
        var list = new CSBootyAwardList { AwardItemCnt = 1 };
        list.AwardItem[0] = new() { AwardItemType = (int)type, AwardItemID = (int)itemId, AwardItemCnt = (int)count };
        return list;
    }
}
