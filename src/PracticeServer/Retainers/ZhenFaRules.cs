/*
 * Lets a player activate formations, fill the slots of their current stage with volumes, and pay
 * to move on to the next stage or a higher wake-up level. The state is in the role's Formations:
 * the active ones, and a count of loose volumes by volume id. Requests that alter a formation go
 * through ChangeFormation, which finds it, applies the change and then sends it with the new
 * strength. Loose volumes change through ChangeVolumeCount, whether they come from prizes, chips
 * or filled slots. Formation works out stage, empty slots and attributes from the tables.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Formations (Retainers/Formations). Activates and upgrades formations, and fills them with volumes, which are stored here and not in the bag.
/// </summary>
public sealed class ZhenFaRules : Feature
{
    private const CurrencyType c_chips = CurrencyType.CURRENCY_VOLUME_CHIP;

    public ZhenFaRules()
    {
        On<CSZhenFaActivateReq, CSZhenFaActivateRes>(static (player, req, _) =>
        {
            var row = Tables<ZhenFaBaseConfig>.Get(row => row.ZhenFaID == req.ZhanFaID && row.IsHide != 1);
            var active = player.Role.Get<Formations>().Active;
            Refusal.Unless(active.TrueForAll(other => other.Id != row.ZhenFaID), RefusalReason.DoneAlready);
            // If the formation required before this one isn't active, its star level is null and
            // the comparison is false. A row with PreID 0 skips this check altogether.
            var isDue = player.Role.Base.Level >= row.NeedLevel && active.Find(other => other.Id == row.PreID)?.Stage().StarLevel >= row.PreStarLevel;
            Refusal.Unless(row.PreID == 0 || isDue, RefusalReason.NotYet);
            active.Add(new() { Id = row.ZhenFaID });
            // The empty change is there for the messages that ChangeFormation sends. It has to
            // follow the Add, because the formation is looked up among the active ones.
            ChangeFormation(player, row.ZhenFaID, static _ => { });
        });
        On<CSZhenFaInsetReq, CSZhenFaInsetRes>(static (player, req, _) =>
            ChangeFormation(player, req.ZhanFaID, formation => Inlay(player, formation, req.Slot)));
        On<CSZhenFaAutoInsetReq, CSZhenFaAutoInsetRes>(static (player, req, _) => ChangeFormation(player, req.ZhanFaID, formation =>
        {
            // EmptySlots returns a new list, so Inlay can add to Inlaid while the loop runs.
            foreach (var slot in formation.EmptySlots())
            {
                // The count is read again for each slot, as earlier slots may have used up the
                // volume. If two slots want the same one and a single one is held, the first slot
                // takes it and the second is composed for chips.
                if (player.Role.Get<Formations>().Volumes.GetValueOrDefault(formation.Stage().Slot[slot]) == 0)
                    Compose(player, formation.Stage().Slot[slot]);

                Inlay(player, formation, slot);
            }
        }));
        On<CSZhenFaEnhanceReq, CSZhenFaEnhanceRes>(static (player, req, _) => ChangeFormation(player, req.ZhanFaID, formation =>
        {
            // Read before Passed rises, since the price is that of the stage being left.
            var stage = formation.Stage();
            // A complete formation has no empty slots either, so IsComplete must be checked as
            // well.
            Refusal.Unless(!formation.IsComplete() && formation.EmptySlots().Count == 0, RefusalReason.NotYet);
            player.MustHaveReached(stage.NeedLevel);
            new Price(stage.ItemID, stage.ItemNum, stage.CurrencyType, stage.CurrencyNum).Charge(player);
            formation.Passed++;
            // Inlaid holds slot numbers of the current stage only. The volumes of the finished
            // stage still count, because Attributes takes the slots of passed stages as filled.
            formation.Inlaid = [];
        }));
        On<CSZhenFaWakeUpReq, CSZhenFaWakeUpRes>(static (player, req, _) => ChangeFormation(player, req.ZhanFaID, formation =>
        {
            // WakeUp reads the row of the current level, so the level is raised first to get the
            // conditions and the price of the new one.
            formation.WakeUpLevel++;
            var row = formation.WakeUp();
            Refusal.Unless(player.Role.Base.Level >= row.NeedLevel && formation.Stage().StarLevel >= row.PreStarLevel, RefusalReason.NotYet);
            player.Pay(row.ItemID, row.ItemNum);
        }));
        On<CSZhenFaComposeReq, CSZhenFaComposeRes>(static (player, req, _) => Compose(player, req.VolumeID));
        On<CSZhenFaDecomposeReq, CSZhenFaDecomposeRes>(static (player, req, _) =>
        {
            foreach (var entry in req.DecomposeList)
            {
                // The number is negated below, so a negative one would add volumes instead of
                // removing them.
                Refusal.Unless(entry.VolumeNum > 0, RefusalReason.NoSuchThing);
                // Comes before the chips are given, so decomposing more than is held is refused
                // without a payout.
                ChangeVolumeCount(player, entry.VolumeID, -entry.VolumeNum);
                player.Give(c_chips, (uint)(Volume(entry.VolumeID).DecomposeObtainChipNum * entry.VolumeNum));
            }
        });
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) =>
        role.Get<Formations>().Active.SelectMany(static formation => formation.Attributes());

    public override void OnRoleLogin(Player player)
    {
        Push(player, player.Role.Get<Formations>().Active, isAll: 1);
        PushVolumes(player);
        OnCurrencyChanged(player, c_chips);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_chips)
            player.Push<CSNotifyVolumeChipData>(push => push.VolumeChip = player.Role.Money(c_chips));
    }

    /// <summary>
    /// True means that the prize was a volume and has been stored here; false leaves it to the
    /// caller.
    /// </summary>
    public override bool TryGive(Player player, Prize prize)
    {
        if (prize.Type != BootyItemType.BOOTY_ITEM_TYPE_GOODS)
            return false;

        if (Tables<ZhenFaVolumeBaseConfig>.Rows.Find(row => row.ItemID == prize.Item) is not { } volume)
            return false;

        // Prizes carry the item id, but the store is keyed by volume id, hence the lookup above.
        ChangeVolumeCount(player, volume.VolumeID, (int)prize.Count);
        return true;
    }

    private static ZhenFaVolumeBaseConfig Volume(uint id) => Tables<ZhenFaVolumeBaseConfig>.Get(row => row.VolumeID == id);

    /// <summary>
    /// Works on active formations only. A change that throws skips the messages.
    /// </summary>
    private static void ChangeFormation(Player player, uint id, Action<Formation> change)
    {
        var formation = player.Role.Get<Formations>().Active.Find(formation => formation.Id == id) ?? throw new Refusal(RefusalReason.NotOwned);
        change(formation);
        Push(player, [formation], isAll: 0);
        player.PushStrength();
    }

    private static void Inlay(Player player, Formation formation, int slot)
    {
        // Refuses more than filled slots: numbers outside the stage, slots that want no volume,
        // and any slot of a complete formation are missing from EmptySlots too.
        Refusal.Unless(formation.EmptySlots().Contains(slot), RefusalReason.DoneAlready);
        ChangeVolumeCount(player, formation.Stage().Slot[slot], -1);
        formation.Inlaid.Add(slot);
    }

    private static void Compose(Player player, uint volumeId)
    {
        player.Pay(c_chips, Volume(volumeId).ComposeNeedChipNum);
        ChangeVolumeCount(player, volumeId, 1);
    }

    private static void ChangeVolumeCount(Player player, uint volumeId, int change)
    {
        var volumes = player.Role.Get<Formations>().Volumes;
        // A count may fall to 0 but not below: with 2 held, a change of -3 gives -1 and is
        // refused. An entry of 0 stays in the dictionary.
        Refusal.Unless((volumes[volumeId] = volumes.GetValueOrDefault(volumeId) + change) >= 0, RefusalReason.NotEnough);
        PushVolumes(player);
    }

    private static void PushVolumes(Player player) => player.Push<CSNotifyVolumeData>(push =>
    {
        // Used-up volumes are left out, so the client gets a list of what is held and not a list
        // of changes.
        foreach (var (id, count) in player.Role.Get<Formations>().Volumes.Where(static held => held.Value > 0))
            push.VolumeList.Add(new() { VolumeID = id, VolumeNum = (uint)count });
    });

    private static void Push(Player player, List<Formation> formations, byte isAll) => player.Push<CSNotifyZhenFaData>(push =>
    {
        push.IsAll = isAll;
        foreach (var formation in formations)
        {
            var entry = push.ZhenFaList.AddNew();
            var stage = formation.Stage();
            entry.ZhenFaID = formation.Id;
            entry.WakeUpLevel = formation.WakeUpLevel;
            entry.StarLevel = stage.StarLevel;
            entry.EnhanceLevel = stage.EnhanceLevel;
            entry.FightVal = Strength.FightValue(formation.Attributes());
            // Slot numbers are resolved against the current stage, so Inlaid must never outlive a
            // change of stage.
            foreach (var slot in formation.Inlaid)
                entry.InsetList.Add(new() { Slot = slot, VolumeID = stage.Slot[slot] });
        }
    });

    internal sealed class Formations
    {
        public List<Formation> Active = [];
        public Dictionary<uint, int> Volumes = [];
    }

    internal sealed class Formation
    {
        public uint Id, WakeUpLevel;

        /// <summary>Number of completed stages.</summary>
        public int Passed;
        /// <summary>Slots of the current stage that are filled.</summary>
        public List<int> Inlaid = [];

        /// <summary>The current stage; the last one when all are completed.</summary>
        public ZhenFaEnhanceConfig Stage() =>
            Stages() is [_, ..] and var stages ? stages[Math.Clamp(Passed, 0, stages.Count - 1)] : throw new Refusal(RefusalReason.NoSuchThing);

        /// <summary>
        /// A new formation starts at wake-up level 0, and Attributes reads this row even then, so
        /// the table needs one for level 0.
        /// </summary>
        public ZhenFaWakeUpConfig WakeUp() => Tables<ZhenFaWakeUpConfig>.Get(row => row.ZhenFaID == Id && row.WakeUpLevel == WakeUpLevel);

        /// <summary>Whether the last stage is reached, which has no slots to fill.</summary>
        public bool IsComplete() => Passed >= Stages().Count - 1;

        public List<int> EmptySlots()
        {
            if (IsComplete())
                return [];

            // An id of 0 marks a slot that takes no volume. With slots 7, 0, 9 and slot 0 filled,
            // only slot 2 is left.
            var slots = Stage().Slot.Index().Where(static slot => slot.Item != 0).Select(static slot => slot.Index);
            return [.. slots.Except(Inlaid)];
        }

        public IEnumerable<ResAttrImpactData> Attributes()
        {
            // With 2 stages passed, the slots of the first two stages count in full, and of the
            // third only those in Inlaid.
            var passed = Stages().Take(Passed).SelectMany(static stage => stage.Slot);
            var volumes = passed.Concat(Inlaid.Select(slot => Stage().Slot[slot])).Where(static id => id != 0);
            // The ratio raises volumes and stage bonus alike: 0.1 makes a value of 50 into 55. The
            // results go into new objects, because writing to the attributes themselves would
            // change the table rows.
            var factor = 1 + WakeUp().WakeUpRatio;
            return volumes.Select(static id => Volume(id).VolumeAttr).Concat(Stage().EnhanceAttr)
                .Select(attr => new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value * factor });
        }

        /// <summary>
        /// Stages are counted by position and not by a level number, so the table order of the rows
        /// is the order in which they are passed.
        /// </summary>
        private List<ZhenFaEnhanceConfig> Stages() => Tables<ZhenFaEnhanceConfig>.Rows.FindAll(row => row.ZhenFaID == Id);
    }
}
