/*
 * Draws one card per battle slot and one per pet, and rebuilds both rows on each refresh from
 * ChongWuDataMgr. The two FaceOf overloads turn a slot or a pet into what its card shows. Clicks
 * change nothing here: they raise IChongWuUI events, and the listeners open the windows.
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
        this.ShowCards(m_slots, m_tfSlots, Enum.GetValues<ChongWuCard>(), FaceOf, static slot =>
        {
            // The event is raised only after the function check passes, so a locked slot does not
            // lead to the fight window.
            if (FuncOpenMgr.Instance.CheckFuncOpen(ChongWuDataMgr.FuncOf(slot), showTips: true)) GameEvent.Get<IChongWuUI>().ShowChongWuFightUI((byte)slot);
        });
        this.ShowCards(m_pets, m_tfPets, Data.GetAllChongWuInfos(), FaceOf, static pet => GameEvent.Get<IChongWuUI>().ShowChongWuDefailedUI(pet.PetID));
    }

    private static CardFace FaceOf(ChongWuInfo pet)
    {
        var need = pet.QualityPrice?.ItemCount;
        var face = ChongWuItem.FaceOf(pet) with { Fragments = (ActorHelper.GetItemNum(pet.ActivePrice?.ItemId ?? 0), need), CanGrow = pet.CheckCanShowArr() };
        return pet.CheckCanActive() ? face with { Tag = G.R(TextDefine.ID_LABEL_PET_TAMABLE), IsRed = true } : face;
    }

    private static CardFace FaceOf(ChongWuCard slot)
    {
        // A slot with a pet shows that pet's face, with the tag blanked. Otherwise an open slot
        // invites a choice, and a locked one names its opening level, or 0 without a config row.
        if (Data.GetBattlePet(slot) is { } pet) return ChongWuItem.FaceOf(pet) with { Tag = "" };
        var func = ChongWuDataMgr.FuncOf(slot);
        return FuncOpenMgr.Instance.CheckFuncOpen(func)
            ? CardFace.Empty(isOpen: true, G.R(TextDefine.ID_BTN_PET_CHOOSE)) with { IsRed = Data.CheckShowBattleRed(slot) }
            : CardFace.Empty(isOpen: false, G.R(TextDefine.ID_LABEL_PET_OPENS_AT_LEVEL, FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)func)?.OpenLevel ?? 0));
    }
}
