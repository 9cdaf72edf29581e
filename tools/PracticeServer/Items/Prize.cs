using net;
using PracticeServer.Rules;
using ResDef;

namespace PracticeServer.Items;

/// <summary>Something that can be earned.</summary>
/// <param name="Item">0 for money.</param>
public readonly record struct Prize(BootyItemType Type, uint Item, uint Count)
{
    public static Prize Gold(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_GOLD, 0, count);

    public static Prize Diamond(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_DIAMOND, 0, count);

    public static Prize Goods(uint item, uint count = 1) => new(BootyItemType.BOOTY_ITEM_TYPE_GOODS, item, count);
}

public static class Prizes
{
    /// <summary>Shows what can be earned.</summary>
    public static void Show(this CSBootyAwardList list, params Prize[] prizes)
    {
        foreach (var prize in prizes)
        {
            var award = list.AwardItem[list.AwardItemCnt++];
            (award.AwardItemType, award.AwardItemID, award.AwardItemCnt) = ((int)prize.Type, (int)prize.Item, (int)prize.Count);
        }
    }

    /// <summary>Gives it, and writes it into the list that the game shows.</summary>
    public static void Reward(this Player player, CSBootyAwardList list, params Prize[] prizes)
    {
        foreach (var prize in prizes) player.Reward(list, prize.Type, prize.Item, prize.Count);
    }
}
