/*
 * Redraws the whole page from one selected look each time ShowPet runs. Picking a card only stores
 * the new look and asks the owner to refresh, so cards, attributes and buttons follow the same
 * selection. The buttons send requests through ChongWuNetMgr and change no pet data here.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Page to unlock, upgrade and wear the looks of a pet.</summary>
public sealed class ChongWuHuanHuaUI : ChongWuDevelopPage
{
    [Child] private LookCarousel m_forms;
    [Child] private AttrChangeList m_attrs;
    private Button m_btnWear;
    private ZorText m_textWear;
    private SceneObject m_goLooks, m_goNoneTips;

    /// <summary>The selected look.</summary>
    public PetHuanHuaConfig? Look { get; private set; }

    private static ChongWuNetMgr Net => ChongWuNetMgr.Instance;

    protected override void BindMemberProperty() => m_btnWear.AddSingleClick(() =>
    {
        // Works as a toggle: if look 5 is worn, a click sends 0 and takes it off, otherwise it
        // sends 5.
        if (Look is { } look)
            Net.PetHuanHuaWearReq(look.PetID, Owner?.Pet?.HuanHuaId == look.HuanHuaID ? 0 : look.HuanHuaID);
    });

    protected override void ShowPet(ChongWuInfo pet)
    {
        var looks = pet.HuanHuaConfig;
        // Keeps the player's selection across refreshes of the same pet. Another pet starts with
        // its worn look, or else its first one.
        if (Look?.PetID != pet.PetID)
            Look = pet.GetCurHuanHuaCfg() ?? looks.FirstOrDefault();

        m_goLooks.SetActive(Look is not null);
        m_goNoneTips.SetActive(Look is null);
        if (Look is not { HuanHuaID: var id } chosen)
            return;

        m_forms.ShowLooks(looks.ConvertAll(look => GetCardContent(pet, look)), looks.IndexOf(chosen), index =>
        {
            Look = looks[index];
            Owner?.Refresh();
        });

        var isUnlocked = pet.CheckIsActiveHuanHua(id);
        // A look without star data counts as star 0, so a locked look shows the attributes of that
        // row.
        ShowAttrs(ChongWuConfigMgr.Instance.GetPetHuanHuaUpStarConfig(id, pet.GetHuanHuaStarLv(id)));
        m_btnWear.SceneObject.SetActive(isUnlocked);
        m_textWear.Text = G.R(pet.HuanHuaId == id ? TextDefine.ID_LABEL_PET_XieXia : TextDefine.ID_LABEL_PET_ChuangDai);
        var unlock = new StepPrice(chosen.CostItemID, chosen.CostItemCnt);
        // Unlocking is paid from the look's own row, a star from the star table at the present
        // level.
        if (!isUnlocked)
            m_step.ShowStep(unlock, TextDefine.ID_BTN_UNLOCK, pet.CanGrow(chosen), () => Net.PetHuanHuaReq(pet.PetID, id));
        else
            m_step.ShowStep(pet.GetStarPrice(id), TextDefine.ID_BTN_ADD_STAR, pet.CanGrow(chosen), () => UpgradeStar(pet, id));
    }

    private static void UpgradeStar(ChongWuInfo pet, uint id)
    {
        // Checks again on the click, this time with tips, so the player learns which condition is
        // missing.
        if (pet.CheckCanUpStarLv(id, showTips: true))
            Net.PetHuanHuaUpStarReq(pet.PetID, id);
    }

    private static CardContent GetCardContent(ChongWuInfo pet, PetHuanHuaConfig look)
    {
        var isUnlocked = pet.CheckIsActiveHuanHua(look.HuanHuaID);
        var star = isUnlocked ? G.R(TextDefine.ID_LABEL_PET_HUANHUASTARUP_LEVEL, pet.GetHuanHuaStarLv(look.HuanHuaID)) : "";
        var worn = pet.HuanHuaId == look.HuanHuaID ? G.R(TextDefine.ID_LABEL_COMPANION_WORN) : "";
        return new(look.Icon, (int)look.HuanHuaQuality, look.HuanHuaName, star, worn, !isUnlocked, pet.CanGrow(look));
    }

    private void ShowAttrs(PetHuanHuaUpStarConfig? star) => m_attrs.ShowLines(
    [
        .. AttrLines.Create(TextDefine.ID_LABEL_PET_BONUS, star?.PetAttr ?? [], next: null),
        .. AttrLines.Create(TextDefine.ID_LABEL_PET_HERO_BONUS, star?.RoleAttr ?? [], next: null),
    ]);
}
