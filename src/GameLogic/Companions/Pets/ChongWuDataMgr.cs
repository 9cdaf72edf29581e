using net;
using ResDef;

namespace Q9Game;

/// <summary>The two battle slots for pets.</summary>
public enum ChongWuCard
{
    Left,
    Right,
}

/// <summary>Stores all pets, which of them the player owns, and which are in the battle slots.</summary>
public sealed class ChongWuDataMgr : DataCenterModule<ChongWuDataMgr>
{
    /// <summary>Ids of the pets by battle slot; 0 for an empty one.</summary>
    private readonly uint[] m_battlePets = new uint[2];
    private List<ChongWuInfo>? m_allPetInfos;

    /// <summary>The function that unlocks a battle slot.</summary>
    public static FuncType FuncOf(ChongWuCard slot) => slot == ChongWuCard.Left ? FuncType.FUNC_TYPE_PET_FIRST_POS : FuncType.FUNC_TYPE_PET_SECOND_POS;

    /// <summary>Whether the next catch is free, or the player has the items for it.</summary>
    public static bool CheckCanCatch(BuyBoxType type) =>
        ShopDataMgr.Instance.SecondsToFreeBox(type) == 0
        || (ShopDataMgr.Instance.GetBuyBoxConfig(type) is { } box && Cost.Item(box.CostItemID, box.CostItemCount).IsMet);

    public override void Init()
    {
        GameClient.Instance.Listen<CSNotifyPetData>(Update);

        // A free catch changes the red dots of the pets.
        GameEvent.AddListener(IShopLogicEvent_Event.OnBuyBoxSrvDataChange, static () => GameEvent.Get<IChongWuUI>().ChongWuDatasUpdate());
    }

    public override void OnRoleLogout()
    {
        m_allPetInfos = null;
        Array.Clear(m_battlePets);
    }

    public void Update(CSNotifyPetData data)
    {
        if (data.IsAll == 1)
        {
            m_allPetInfos = null;
            SetBattlePets(data.BattleList[0], data.BattleList[1]);
        }

        foreach (var entry in data.PetList)
            GetChongWuInfo(entry.PetID)?.Update(entry);

        GameEvent.Get<IChongWuUI>().ChongWuDatasUpdate();
    }

    public void SetBattlePets(uint left, uint right) => (m_battlePets[0], m_battlePets[1]) = (left, right);

    /// <summary>All pets, owned or not, in the order of the table.</summary>
    public List<ChongWuInfo> GetAllChongWuInfos() =>
        m_allPetInfos ??= ChongWuConfigMgr.Instance.PetBaseConfigs.RawList.ConvertAll(static cfg => new ChongWuInfo(cfg.PetID));

    public ChongWuInfo? GetChongWuInfo(uint petId) => GetAllChongWuInfos().Find(pet => pet.PetID == petId);

    public List<ChongWuInfo> GetActiveList() => GetAllChongWuInfos().FindAll(static pet => pet.IsActive);

    /// <summary>The pet in a battle slot; null if it is empty.</summary>
    public ChongWuInfo? GetBattlePet(ChongWuCard slot) => GetChongWuInfo(m_battlePets[(int)slot]);

    public bool IsFightByPetID(uint petId) => m_battlePets.Contains(petId);

    /// <summary>Whether the slot has a red dot: it is empty, and the player has a pet for it.</summary>
    public bool CheckShowBattleRed(ChongWuCard slot)
    {
        if (m_battlePets[(int)slot] != 0 || !FuncOpenMgr.Instance.CheckFuncOpen(FuncOf(slot)))
            return false;

        return GetAllChongWuInfos().Exists(pet => pet.IsActive && !IsFightByPetID(pet.PetID));
    }

    /// <summary>Whether the tab of the battle slots has a red dot.</summary>
    public bool CheckFightTag() =>
        GetAllChongWuInfos().Exists(static pet => pet.CheckCanDevelop()) || CheckShowBattleRed(ChongWuCard.Left) || CheckShowBattleRed(ChongWuCard.Right);

    /// <summary>Whether the buttons that open the pets have a red dot.</summary>
    public bool CheckEntryRed() => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET) && (CheckCanCatch(BuyBoxType.BOX_TYPE_PET) || CheckFightTag());

    /// <summary>Opens the window that presents the new pets of a catch, each once.</summary>
    public void CheckShowCatchResultNum(CSBootyAwardList bootyAwardList)
    {
        var caught = new CSBootyAwardList();
        foreach (var award in bootyAwardList.AwardItem.Where(IsNewPet).DistinctBy(static award => award.AwardItemID))
            caught.AwardItem.Add(new() { AwardItemType = award.AwardItemType, AwardItemID = award.AwardItemID, AwardItemCnt = 1 });

        if (caught.AwardItemCnt > 0)
            GameEvent.Get<IChongWuUI>().ShowChongWuCatchUI(caught, caught.AwardItemCnt);
    }

    private bool IsNewPet(CSBootyAwardItem award) =>
        ItemConfigMgr.Instance.GetGoodsConfig(award.AwardItemID)?.Func is { FuncValue: (byte)GoodsFuncType.GOODS_FUNCTYPE_PET } func
        && GetChongWuInfo((uint)func.ArrFuncParam[0]) is { IsActive: false };
}
