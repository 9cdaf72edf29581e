/*
 * Draws two groups of cards, the battle slots and all pets, with one GetCardContent overload for
 * each. A click on a slot opens the choice of a pet if the slot is unlocked, and a click on a pet
 * opens its details. Contents are computed anew from ChongWuDataMgr at each refresh.
 */
using Engine;

namespace Q9Game;

/// <summary>Page with the two battle slots and all pets.</summary>
public sealed class ChongWuFightPage : ChildPageBase
{
    private readonly List<CompanionCard> m_slots = [], m_pets = [];
    private Transform m_tfSlots, m_tfPets;

    private static ChongWuDataMgr Data => ChongWuDataMgr.Instance;

    public override void RefreshCurrentChildPage()
    {
        this.ShowCards(m_slots, m_tfSlots, Enum.GetValues<ChongWuCard>(), GetCardContent, static slot =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(ChongWuDataMgr.FuncOf(slot), showTips: true))
                GameEvent.Get<IChongWuUI>().ShowChongWuFightUI((byte)slot);
        });
        this.ShowCards(m_pets, m_tfPets, Data.GetAllChongWuInfos(), GetCardContent, static pet => GameEvent.Get<IChongWuUI>().ShowChongWuDefailedUI(pet.PetID));
    }

    private static CardContent GetCardContent(ChongWuInfo pet)
    {
        var need = pet.QualityPrice?.ItemCount;
        var fragments = ActorHelper.GetItemNum(pet.ActivePrice?.ItemId ?? 0);
        // The held count is that of the activation item, while the needed count comes from the
        // quality price and is null without one.
        var content = ChongWuItem.GetCardContent(pet) with { Fragments = (fragments, need), CanGrow = pet.CheckCanShowArr() };
        return pet.CheckCanActive() ? content with { Tag = G.R(TextDefine.ID_LABEL_PET_TAMABLE) } : content;
    }

    /// <summary>
    /// Three cases in order: an occupied slot shows its pet, even before any unlock check; an open,
    /// empty one invites a choice; a locked one names the level that opens it.
    /// </summary>
    private static CardContent GetCardContent(ChongWuCard slot)
    {
        if (Data.GetBattlePet(slot) is { } pet)
            return ChongWuItem.GetCardContent(pet) with { Tag = "" };

        var func = ChongWuDataMgr.FuncOf(slot);
        return FuncOpenMgr.Instance.CheckFuncOpen(func)
            ? CardContent.Empty(isOpen: true, G.R(TextDefine.ID_BTN_PET_CHOOSE)) with { IsRed = Data.CheckShowBattleRed(slot) }
            : CardContent.Empty(isOpen: false, G.R(TextDefine.ID_LABEL_PET_OPENS_AT_LEVEL, FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)func)?.OpenLevel ?? 0));
    }
}
