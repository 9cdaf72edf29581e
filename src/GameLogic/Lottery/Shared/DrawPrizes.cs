using net;
using ResDef;

namespace Q9Game;

/// <summary>Texts for a list of rewards. In draws, only the first reward is shown.</summary>
public static class DrawPrizes
{
    /// <summary>Name and count; empty for a reward that the tables don't have.</summary>
    /// <param name="format">With the name for {0} and the count for {1}.</param>
    public static string Caption(this CSBootyAwardList? prizes, string format = "{0}<color=#8f5c16>x{1}</color>") =>
        prizes.Name() is { Length: > 0 } name ? string.Format(format, name, BootyHelper.GetBaseShowData(prizes.FirstAward()!).Num) : "";

    /// <summary>The item's name; for equipment with its prefix.</summary>
    public static string Name(this CSBootyAwardList? prizes) => prizes.FirstAward() is not { } prize ? ""
        : ItemTips.MakeInfo(null, prize) is { } goods && GoodsInfo.IsEquip(goods) ? goods.FullName : BootyHelper.GetBaseShowData(prize).ItemName;

    /// <summary>Colours a text by the reward's quality.</summary>
    public static string ColourByQuality(this CSBootyAwardList? prizes, string text) =>
        prizes.FirstAward() is { } prize ? UICommonCfg.GetColorDesc(text, (int)BootyHelper.GetBaseShowData(prize).Quality) : "";

    public static CSBootyAwardList MakeList(BootyItemType type, uint itemId, uint count)
    {
        var list = new CSBootyAwardList { AwardItemCnt = 1 };
        list.AwardItem[0] = new() { AwardItemType = (int)type, AwardItemID = (int)itemId, AwardItemCnt = (int)count };
        return list;
    }
}
