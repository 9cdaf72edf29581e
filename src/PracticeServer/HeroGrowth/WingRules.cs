/*
 * Holds the level, stage, awakening and worn state of a hero's wings in the role's Wings, and
 * handles the requests that change them. The handlers go through ChangeWings, which checks the
 * function in question, applies the change, and pushes strength and wing data. The class also acts
 * as owner of the wing souls: it supplies their limits and the attributes of level and stage, and
 * sends everything anew once souls are upgraded. LookOf decides which wings are seen, and battle
 * data uses it as well.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Wings (HeroGrowth/Wings). Upgrades the wings that every hero has: their level, stage and awakening. They are visible while he wears them.</summary>
public sealed class WingRules : Feature, ISoulOwner
{
    public WingRules()
    {
        On<CSWingEquipReq, CSWingEquipRes>(static (player, _, _) => ChangeWings(player, FuncType.FUNC_TYPE_WING, static wings => wings.IsWorn = true));
        On<CSWingEquipUnloadReq, CSWingEquipUnloadRes>(static (player, _, _) =>
            ChangeWings(player, FuncType.FUNC_TYPE_WING, static wings => wings.IsWorn = false));
        On<CSWingLevelUpReq, CSWingLevelUpRes>(static (player, _, _) => ChangeWings(player, FuncType.FUNC_TYPE_WING, wings =>
        {
            // The price is that of the level being left, so this row is fetched before the
            // increment.
            var row = wings.LevelRow();
            wings.Level++;
            // LevelRow now gives the new level's row. At stage 2, a new level whose row says stage
            // 3 has to wait for the stage upgrade.
            Refusal.Unless(wings.LevelRow().Stage <= wings.Stage, RefusalReason.NotYet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
        }));
        On<CSWingStageUpReq, CSWingStageUpRes>(static (player, _, _) => ChangeWings(player, FuncType.FUNC_TYPE_WING, wings =>
        {
            var row = wings.StageRow();
            wings.Stage++;
            // The counterpart of the level check: the new stage's row says which wing level it
            // takes. Levels and stages thus hold each other back in turn.
            Refusal.Unless(wings.Level >= wings.StageRow().BreakLevel, RefusalReason.NotYet);
            player.MustHaveReached(wings.StageRow().MinPlayerLv);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
        }));
        On<CSWingAwakeLevelUpReq, CSWingAwakeLevelUpRes>(static (player, _, _) => ChangeWings(player, FuncType.FUNC_TYPE_WING_AWAKE, wings =>
        {
            var row = wings.AwakeRow();
            wings.Awake++;
            // The wing level needed is in the current row, not in the next one. The last awakening
            // has no next row and is refused with NotYet, too.
            Refusal.Unless(wings.Level >= row.MinLevel && Tables<WingAwakeConfig>.Rows.Exists(next => next.AwakeLevel == wings.Awake), RefusalReason.NotYet);
            player.PayStep(row.CostItemID, row.CostItemCnt, row.CostMoneyType, row.CostMoneyCnt);
        }));
    }

    public ResSoulType SoulType => ResSoulType.SOUL_RES_WING;

    /// <summary>Id of the wings' appearance; 0 while the hero wears none.</summary>
    public static uint LookOf(Role role) =>
        role.Get<Wings>() is not { IsWorn: true } wings ? 0
        : role.IsBot() ? Bots.WingsOf(role)
        : role.WornFashion(FashionType.WingFashionType)?.Id ?? wings.StageRow().WingFashionID;

    /// <summary>
    /// Sets the flag directly, without the check that the function is open and without a push.
    /// </summary>
    public static void WearWings(Role bot) => bot.Get<Wings>().IsWorn = true;

    public (uint Level, uint AwakeLimit) SoulLimits(Role role) => (role.Get<Wings>().Level, role.Get<Wings>().AwakeRow().AwakeUseLimitNum);

    /// <summary>
    /// Leaves out the awakening, which Wings.Attributes includes.
    /// </summary>
    public IEnumerable<ResAttrImpactData> LevelAttributes(Role role) => [.. role.Get<Wings>().LevelRow().AttrList, .. role.Get<Wings>().StageRow().AttrList];

    /// <summary>
    /// The change is empty because the souls are already upgraded. The call is for what follows it:
    /// strength and fight value are worked out and sent again.
    /// </summary>
    public void OnSoulsUpgraded(Player player) => ChangeWings(player, FuncType.FUNC_TYPE_WING_SOUL, static _ => { });

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<Wings>().Attributes();

    public override void FillBattleData(Role role, CSActorBattleData fighter) => fighter.PlayerData.BaseData.WingData.WingID = LookOf(role);

    public override void OnRoleLogin(Player player) => Push(player);

    public override void OnFashion(Player player, FashionType type)
    {
        // The fight value in the push includes wing fashions, so it must be sent again when one
        // changes. Other types don't affect it.
        if (type == FashionType.WingFashionType)
            Push(player);
    }

    /// <summary>Changes the wings and sends the new state. Refuses the request until the function is open.</summary>
    private static void ChangeWings(Player player, FuncType func, Action<Wings> change)
    {
        // The function varies with the caller, as awakening and souls have function types of their
        // own.
        player.MustHaveOpened(func);
        change(player.Role.Get<Wings>());
        player.PushStrength();
        Push(player);
    }

    private static void Push(Player player)
    {
        var wings = player.Role.Get<Wings>();
        // Counts souls and wing fashions along with the wings, so it covers more than this
        // feature's Attributes, which has the wings alone.
        var power = Strength.FightValue(
        [
            .. wings.Attributes(),
            .. SoulRules.AttributesOf(player.Role, ResSoulType.SOUL_RES_WING),
            .. FashionRules.AttributesOf(player.Role, FashionType.WingFashionType),
        ]);
        player.Push<CSWingData>(push =>
        {
            push.Stage = wings.Stage;
            push.Level = wings.Level;
            push.AwakeLevel = wings.Awake;
            push.FightVal = (int)power;
        });

        // This message is about the wings, not about the mount.
        player.Push<CSNotifyHorseIsEquip>(push => push.IsEquip = (byte)(wings.IsWorn ? 1 : 0));
    }

    internal sealed class Wings
    {
        /// <summary>
        /// Heroes start at level 0, stage 1 and awakening 0. The tables need rows for these,
        /// because the attributes are looked up before any upgrade.
        /// </summary>
        public uint Level, Stage = 1, Awake;
        public bool IsWorn;

        public WingLevelConfig LevelRow() => Tables<WingLevelConfig>.Get(row => row.Level == Level);

        public WingStageConfig StageRow() => Tables<WingStageConfig>.Get(row => row.Stage == Stage);

        public WingAwakeConfig AwakeRow() => Tables<WingAwakeConfig>.Get(row => row.AwakeLevel == Awake);

        public IEnumerable<ResAttrImpactData> Attributes() => [.. LevelRow().AttrList, .. StageRow().AttrList, .. AwakeRow().AttrList];
    }
}
