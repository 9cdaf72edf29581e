using net;
using ResDef;

namespace Q9Game;

/// <summary>Texts for a list of rewards. In draws, only the first reward is shown.</summary>
public static class DrawPrizes
{
    /// <summary>A line of the list of odds; without a name for a reward that the tables don't have.</summary>
    public static TextPair WithChance(this CSBootyAwardList? prizes, string chance) =>
        new(prizes.Name(), chance, prizes.FirstAward() is { } prize ? $"x{BootyHelper.GetBaseShowData(prize).Num}" : "");

    /// <summary>The item's name; for equipment with its prefix.</summary>
    public static string Name(this CSBootyAwardList? prizes) => prizes.FirstAward() is not { } prize ? ""
        : ItemTips.MakeInfo(null, prize) is { } goods && GoodsInfo.IsEquip(goods) ? goods.FullName : BootyHelper.GetBaseShowData(prize).ItemName;

    /// <summary>Colours a text by the reward's quality.</summary>
    public static string ColourByQuality(this CSBootyAwardList? prizes, string text) =>
        prizes.FirstAward() is { } prize ? UICommonCfg.GetColorDesc(text, (int)BootyHelper.GetBaseShowData(prize).Quality) : "";

    public static CSBootyAwardList MakeList(BootyItemType type, uint itemId, uint count) =>
        new() { AwardItem = [new() { AwardItemType = (int)type, AwardItemID = (int)itemId, AwardItemCnt = (int)count }] };
}
