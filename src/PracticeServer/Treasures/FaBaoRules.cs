/*
 * Keeps a hero's treasures: activating, raising, equipping, recasting and exchanging them, and
 * turning prizes into treasures or fragments. The state lives in the role's TreasureChest. The
 * request handlers and TryGive change it through ChangeTreasures, which then sends the new
 * treasures and the recomputed strength. That strength calls back into Attributes here, so
 * Attributes must only read. A broken rule throws a Refusal, which ends the change before anything
 * is sent.
 */
using net;
using ResDef;
using static PracticeServer.TreasureChest;
using static ResDef.FABAONEW_FUNC_VAL_DEF;

namespace PracticeServer;

/// <summary>Treasures (Treasures). Treasures and their fragments are stored in a record of their own, not in the bag.</summary>
public sealed class FaBaoRules : Feature
{
    /// <summary>Reward id of the gift that comes when treasures open.</summary>
    private const uint c_gift = 23004;

    public FaBaoRules()
    {
        On<CSFaBaoNewActiveReq, CSFaBaoNewActiveRes>(static (player, req, _) => ChangeTreasures(player, chest =>
        {
            var treasure = chest.GetOrAddEntry(req.FaBaoID);
            var need = BaseRow(req.FaBaoID).ActiveDebrisCnt;
            Refusal.Unless(treasure.IsActive == 0, RefusalReason.DoneAlready);
            // Must hold before the subtraction below, or the count would go below zero.
            Refusal.Unless(treasure.ChipCnt >= need, RefusalReason.NotEnough);
            treasure.ChipCnt -= need;
            Activate(treasure);
        }));
        On<CSFaBaoNewUpQualityReq, CSFaBaoNewUpQualityRes>(static (player, req, _) =>
            ChangeTreasures(player, chest => RaiseQuality(player, Owned(chest, req.FaBaoID))));
        On<CSFaBaoNewUpStarReq, CSFaBaoNewUpStarRes>(static (player, req, _) => ChangeTreasures(player, chest => RaiseStar(player, Owned(chest, req.FaBaoID))));
        On<CSFaBaoNewBattleReq, CSFaBaoNewBattleRes>(static (player, req, res) => ChangeTreasures(player, chest =>
        {
            // The level is required for emptying a slot, too. A slot without a row is refused by
            // Get.
            Refusal.Unless(player.Role.Base.Level >= Tables<FaBaoNewSlotConfig>.Get(row => row.SlotID == req.Slot).NeedRoleLevel, RefusalReason.NotYet);
            // The slot is emptied before the check for duplicates, so putting the same treasure
            // into the same slot again is accepted. With id 0 nothing more happens, and the slot
            // stays empty.
            chest.Slots.Remove(req.Slot);
            res.Operate = Convert.ToByte(req.FaBaoID == 0);
            if (req.FaBaoID == 0)
                return;

            Refusal.Unless(BaseRow(Owned(chest, req.FaBaoID).FaBaoID).FaBaoType == (int)FABAONEW_TYPE.FABAONEW_TYPE_INITIATIVE, RefusalReason.NoSuchThing);
            // A treasure may be in one slot only; to move it, the hero has to take it out of the
            // other slot first.
            Refusal.Unless(!chest.Slots.ContainsValue(req.FaBaoID), RefusalReason.DoneAlready);
            chest.Slots[req.Slot] = req.FaBaoID;
        }));
        On<CSFaBaoNewWashResonanceReq, CSFaBaoNewWashResonanceRes>(static (player, req, res) =>
            ChangeTreasures(player, chest => res.IsSuccess = Convert.ToByte(Recast(player, Owned(chest, req.FaBaoID), req.ResonanceID))));
        On<CSFaBaoNewDecomposeChipReq, CSFaBaoNewDecomposeChipRes>(static (player, req, _) => ChangeTreasures(player, chest =>
        {
            // Heaps are handled in turn, so a treasure that is listed twice is checked against
            // what the first heap has left.
            foreach (var heap in req.DecomposeChipList)
                Exchange(player, Owned(chest, heap.FaBaoID), heap.ChipCnt);
        }));
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyFaBaoNewData>(push =>
        {
            push.IsAll = 1;
            player.Role.Get<TreasureChest>().FillTreasures(push);
        });
        GiveOpeningGift(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            GiveOpeningGift(player);
    }

    /// <summary>Adds a treasure. One that the hero already has is converted into fragments.</summary>
    public override bool TryGive(Player player, Prize prize)
    {
        // Matches a treasure's own id or that of its fragments. Item 0 is ruled out first, as it
        // would match a row whose ChipID is 0.
        if (prize.Item == 0 || Tables<FaBaoNewBaseConfig>.Rows.Find(row => row.FaBaoID == prize.Item || row.ChipID == prize.Item) is not { } row)
            return false;

        ChangeTreasures(player, chest =>
        {
            var treasure = chest.GetOrAddEntry(row.FaBaoID);
            var isWhole = prize.Item == row.FaBaoID;
            var isNew = isWhole && treasure.IsActive == 0 && prize.Count > 0;
            if (isNew)
                Activate(treasure);

            // The first whole one activates the treasure, and the others become fragments. With 30
            // fragments to a treasure, a prize of 3 gives a new owner the treasure and 60
            // fragments, but 90 to one who has it already. Prizes of fragments are added as they
            // are.
            var spare = isNew ? prize.Count - 1 : prize.Count;
            treasure.ChipCnt += isWhole ? spare * row.ActiveDebrisCnt : prize.Count;
        });
        return true;
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role)
    {
        // Active treasures count whether they are equipped or not. Those with mere fragments add
        // nothing, because AttributesOf returns an empty list for them.
        var chest = role.Get<TreasureChest>();
        return [.. chest.Treasures.SelectMany(AttributesOf), .. chest.SuitRows().SelectMany(static row => row.ImpactData)];
    }

    /// <summary>Adds the treasures' skills. A resonance is skipped when its effect is already in the battle.</summary>
    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var chest = role.Get<TreasureChest>();
        var data = fighter.PlayerData.BaseData;
        // Starts with the equipped treasures' ids and collects resonances on the way. If 1 and 2
        // are equipped and 1 resonates with 2, Add returns false and 1 is sent with resonance 0.
        // Of two treasures with the same partner, only the first keeps it.
        var effects = chest.Slots.Values.ToHashSet();
        foreach (var treasure in chest.Slots.Values.Select(chest.GetOrAddEntry))
        {
            data.FaBaoList.Add(new()
            {
                FaBaoID = treasure.FaBaoID,
                Star = treasure.Star,
                Quality = treasure.Quality,
                ResonanceID = effects.Add(treasure.ResonanceID) ? treasure.ResonanceID : 0,
                ResonanceStar = chest.Active(treasure.ResonanceID)?.Star ?? Param(FABAONEW_FUNC_INIT_STAR),
            });
        }
    }

    /// <summary>
    /// Runs at login and at each level-up. HasGift is passed by reference, so it must remain a
    /// field.
    /// </summary>
    private static void GiveOpeningGift(Player player) =>
        OpeningGift.GiveOnce(player, FuncType.FUNC_TYPE_FABAONEW, c_gift, ref player.Role.Get<TreasureChest>().HasGift);

    /// <summary>
    /// Refuses treasures of which the hero has only fragments, as well as unknown ids.
    /// </summary>
    private static CSFaBaoNewEntry Owned(TreasureChest chest, uint id) => chest.Active(id) ?? throw new Refusal(RefusalReason.NotOwned);

    /// <summary>Changes the treasures and sends the new state.</summary>
    private static void ChangeTreasures(Player player, Action<TreasureChest> change)
    {
        var chest = player.Role.Get<TreasureChest>();
        change(chest);
        player.Push<CSNotifyFaBaoNewData>(chest.FillTreasures);
        player.PushStrength();
    }

    /// <summary>Makes the treasure the hero's. Some get a random resonance with another one.</summary>
    private static void Activate(CSFaBaoNewEntry treasure)
    {
        treasure.IsActive = 1;
        treasure.Star = Param(FABAONEW_FUNC_INIT_STAR);
        treasure.Quality = Param(FABAONEW_FUNC_INIT_QUALITY);
        if (BaseRow(treasure.FaBaoID).IsCiTiao == 0)
            return;

        // CiTiaoWeight only decides which rows take part; among these the choice is even.
        var partners = Tables<FaBaoNewBaseConfig>.Rows.FindAll(static row => row.CiTiaoWeight > 0);
        treasure.ResonanceID = partners[ServerRandom.Instance.Next(partners.Count)].FaBaoID;
    }

    private static void RaiseQuality(Player player, CSFaBaoNewEntry treasure)
    {
        var row = QualityRow(treasure);
        Refusal.Unless(player.Role.Base.Level >= row.NeedRoleLevel, RefusalReason.NotYet);
        // The current level's row holds the price, the next one only the new level. At the highest
        // level there is no next row, and QualityRow refuses.
        treasure.Quality = QualityRow(treasure, ahead: 1).QualityLevel;
        player.Pay(row.CostItemID, row.CostItemCnt);
        player.Pay((CurrencyType)row.CostCurrencyType, row.CostCurrencyCnt);
    }

    private static void RaiseStar(Player player, CSFaBaoNewEntry treasure)
    {
        var row = StarRow(treasure);
        Refusal.Unless(player.Role.Base.Level >= row.NeedRoleLevel, RefusalReason.NotYet);
        // The treasure's own fragments are used first, and general ones cover the rest. At a cost
        // of 50 with 30 in stock, 30 are taken here and 20 of GenChipID are paid.
        var own = Math.Min(treasure.ChipCnt, row.CostChipCnt);
        treasure.Star = StarRow(treasure, ahead: 1).Star;
        treasure.ChipCnt -= own;
        if (own < row.CostChipCnt)
            player.Pay(row.GenChipID, row.CostChipCnt - own);

        player.Pay((CurrencyType)row.CostCurrencyType, row.CostCurrencyCnt);
    }

    /// <summary>Pays for a try to change the treasure's partner. Returns whether it succeeded; a failure raises the blessing.</summary>
    private static bool Recast(Player player, CSFaBaoNewEntry treasure, uint partner)
    {
        // The new partner needn't be owned, but the treasure must have a resonance already.
        Refusal.Unless(treasure.ResonanceID != 0 && BaseRow(partner).CiTiaoWeight > 0, RefusalReason.NoSuchThing);
        Refusal.Unless(treasure.ResonanceID != partner, RefusalReason.DoneAlready);
        // Takes the first row whose Bless reaches the treasure's, so rows must be in ascending
        // order. With rows at 100 and 200, a blessing of 150 uses the second, and so does 250, as
        // the last row serves everything above.
        var step = Tables<FaBaoNewRebuildConfig>.Rows.Find(row => row.Bless >= treasure.Bless) ?? Tables<FaBaoNewRebuildConfig>.Rows[^1];
        player.Pay(step.CostItemID, step.CostItemCnt);
        // Next gives 0 to 9999, so a SucceProbable of 2500 succeeds in 25 % of tries, and 10000 in
        // all. The price is paid either way.
        var isLucky = ServerRandom.Instance.Next(ServerRandom.Certain) < step.SucceProbable;
        treasure.Bless = isLucky ? 0 : treasure.Bless + Param(FABAONEW_FUNC_WASH_RESONANCE_FAIL);
        if (isLucky)
            treasure.ResonanceID = partner;

        return isLucky;
    }

    /// <summary>Exchanges the fragments of a treasure with all stars for general ones.</summary>
    private static void Exchange(Player player, CSFaBaoNewEntry treasure, int count)
    {
        // Fragments can be exchanged only when no row with a higher star is left, thus when the
        // treasure itself needs no more.
        Refusal.Unless(!Tables<FaBaoNewUpStarConfig>.Rows.Exists(row => row.FaBaoID == treasure.FaBaoID && row.Star > treasure.Star), RefusalReason.NotYet);
        // Rejects zero and negative counts before the casts to uint, which would turn -1 into
        // 4294967295.
        Refusal.Unless(count > 0 && count <= treasure.ChipCnt, RefusalReason.NotEnough);
        treasure.ChipCnt -= (uint)count;
        player.Give(StarRow(treasure).GenChipID, (uint)count);
    }
}
