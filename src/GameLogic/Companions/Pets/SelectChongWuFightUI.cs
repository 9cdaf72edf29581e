using Engine;

namespace Q9Game;

/// <summary>Dialog to select the pet for a battle slot. Selecting the one that is in it empties the slot.</summary>
public sealed class SelectChongWuFightUI : UIWindow
{
    private readonly List<CompanionCard> m_cards = [];
    private Transform m_tfPets;
    private Button m_btnConfirm;
    private ZorText m_textConfirm;
    private SceneObject m_goNone;
    private ChongWuCard m_slot;
    private uint m_picked;

    /// <summary>Whether the selected pet is already in this slot, so that confirming withdraws it. One from the other slot moves here.</summary>
    private bool IsWithdrawal => ChongWuDataMgr.Instance.GetBattlePet(m_slot)?.PetID == m_picked;

    public void Init(byte slot)
    {
        m_slot = (ChongWuCard)slot;
        SelectPet(0);
    }

    protected override void BindMemberProperty() => m_btnConfirm.Clicked.Add(OnClickConfirm);

    private void SelectPet(uint petId)
    {
        m_picked = petId;
        var pets = ChongWuDataMgr.Instance.GetActiveList();
        this.ShowCards(m_cards, m_tfPets, pets, pet => ChongWuItem.GetCardContent(pet) with { IsChosen = pet.PetID == petId }, pet => SelectPet(pet.PetID));
        m_goNone.SetActive(pets.Count == 0);
        m_textConfirm.Text = G.R(petId switch
        {
            0 => TextDefine.ID_BTN_PET_CHOOSE,
            _ when IsWithdrawal => TextDefine.ID_BTN_COMPANION_WITHDRAW,
            _ => TextDefine.ID_BTN_COMPANION_DEPLOY,
        });
    }

    private void OnClickConfirm()
    {
        if (m_picked == 0)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_PET_CHOOSE_FIRST);
            return;
        }

        ChongWuNetMgr.Instance.PetBattleReq(IsWithdrawal ? 0 : m_picked, m_slot);
        Close();
    }
}
