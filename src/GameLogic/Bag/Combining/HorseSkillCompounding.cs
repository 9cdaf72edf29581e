/*
 * Supplies the crafting window with mount skill books: it lists the bag's combinable books,
 * decides which go together, and sends the picked ones to the server. First fixes the group for
 * further picks and also selects the recipe, from which the shown result and the success rate are
 * read. Book lists and counts are worked out from the bag at each access, so they need no reset
 * when the bag changes.
 */
using ResDef;

namespace Q9Game;

/// <summary>Combines skill books for mounts (players know them as bells) into a new one, with luck a better one. All must be of one group.</summary>
public sealed class HorseSkillCompounding() : Compounding(
    ComposeType.HorseSkillCompose, FuncType.FUNC_TYPE_EQUIP_HORSESKILL_COMPOSE, TextDefine.ID_LABEL_EQUIP_HORSESKILL_COMPOSE)
{
    /// <summary>
    /// Being a float, this keeps fractions in the division: a SuccRate of 1250 is shown as 12.5.
    /// </summary>
    private const float c_rateUnitsPerPercent = 100;

    public override List<GoodsInfo> Offered
    {
        get
        {
            List<GoodsInfo> books = [.. Books];
            PlayerEquipData.SortByQuality(books);
            return books;
        }
    }

    public override uint Output => Recipe?.ShowComposeItem ?? 0;

    public override string Description => Recipe is { } recipe
        ? G.R(TextDefine.ID_LABEL_HORSE_SKILL_COMPOSE_RATE, recipe.SuccRate / c_rateUnitsPerPercent)
        : $"{G.R(TextDefine.ID_LABEL_BELL_COMPOUND_PUT_IN)}\n{G.R(TextDefine.ID_LABEL_BELL_COMPOUND_TO_MAKE)}";

    private static IEnumerable<GoodsInfo> Books => Equips.BagItems.Where(static item => HorseCfgMgr.Instance.IsCanCompoundSkillItem(item.ItemID));

    private HorseSkillComposeConfig? Recipe => First is null ? null : HorseCfgMgr.Instance.GetHorseSkillComposeConfigByItemID(First.ItemID);

    /// <summary>
    /// While First is null the item is compared with itself, so only the group's need decides; a
    /// need of 0 bars the book.
    /// </summary>
    public override bool CanCombine(GoodsInfo item) =>
        HorseCfgMgr.Instance.GetCompoundNeedItemNum(GroupOf(item)) > 0 && GroupOf(First ?? item) == GroupOf(item);

    public override bool HasEnoughFor(GoodsInfo item)
    {
        var need = HorseCfgMgr.Instance.GetCompoundNeedItemNum(GroupOf(item));
        // Different books of one group count together: with a need of 3, a stack of 2 and another
        // of 1 are enough.
        return need > 0 && Books.Where(book => GroupOf(book) == GroupOf(item)).Sum(static book => book.ItemNum) >= need;
    }

    public override bool SendRequest()
    {
        HorseNetMsgMgr.Instance.HorseSkillComposeReq([.. Picked.Select(static book => book.ItemGID)]);
        return true;
    }

    private static uint GroupOf(GoodsInfo book) => HorseCfgMgr.Instance.GetHorseGroupID(book.ItemID);
}
