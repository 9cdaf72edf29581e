/*
 * Runs a season pass on the HeroPass record of the current season, which holds spent stamina, the
 * token and the rewards taken. OnDeed adds stamina, from which Level is worked out, and Due
 * derives the open reward ids from level, token and Taken. Both the award request and
 * TakeUnclaimed add those ids to Taken, so a reward isn't given twice. Buying the ware from Wares
 * sets the token, which opens the second row and the privileges. Push sends the resulting state to
 * the client after a change.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Hero pass (Retainers/HeroPass). A season pass whose level rises with spent stamina. Its token unlocks a second row of rewards.</summary>
public sealed class XiaKeXingRules : Feature
{
    /// <summary>Levels of the pass, and stamina to spend for each.</summary>
    private const uint c_levels = 10, c_staminaALevel = 20;

    /// <summary>Shop id of the token.</summary>
    private const uint c_token = 21001;

    /// <summary>First ids in the reward table by <see cref="XiaKeXingAwardType"/>. The level is added to them.</summary>
    private static readonly uint[] s_booties = [21100, 21200];

    public XiaKeXingRules() => On<CSXiaKeXingAwardReq, CSXiaKeXingAwardRes>(static (player, req, res) =>
    {
        var pass = player.Role.GetThisSeason<HeroPass>();
        // Keeps all due rewards or just the one asked for: type 1 at level 3 is 21200 + 3 = 21203.
        // An unknown type counts from 0, so level 3 gives id 3, which isn't due. ToList is needed
        // because Due is lazy and leaves out what is in Taken; read again after the next steps, it
        // would be empty.
        var due = pass.Due().Where(booty => req.GetAllAward == 1 || booty == s_booties.ElementAtOrDefault(req.AwardType) + req.XiaKeLevel).ToList();
        Refusal.Unless(due.Count > 0, RefusalReason.NotYet);
        pass.Taken.AddRange(due);
        player.Reward(res.BootyList, [.. due.SelectMany(Prize.Booty)]);
        Push(player);
    });

    public override FuncType? Button => FuncType.FUNC_TYPE_XIA_KE_XING;

    /// <summary>1 if the hero has bought this season's token.</summary>
    public static byte HasToken(Role role) => (byte)(role.ReadThisSeason<HeroPass>().HasToken ? 1 : 0);

    public override IEnumerable<Ware> Wares(Role role) =>
    [
        new(c_token, ChargeGoods.HeroPass, "侠客令|Hero token", 30)
        {
            Check = static player => Refusal.Unless(!player.Role.GetThisSeason<HeroPass>().HasToken, RefusalReason.DoneAlready),
            Paid = static player =>
            {
                // Must be set before the messages go out, as Push reads the token from the same
                // record.
                player.Role.GetThisSeason<HeroPass>().HasToken = true;
                PrivilegeRules.Push(player);
                Push(player);
            },
        },
    ];

    public override IEnumerable<(PrivilegeType Type, float Value)> Privileges(Role role) =>
        role.GetThisSeason<HeroPass>().HasToken ? Tables<XiaKeXingPrivilegeConfig>.Rows.Select(static row => ((PrivilegeType)row.Type, row.Param)) : [];

    public override IEnumerable<Prize> TakeUnclaimed(Player player)
    {
        var pass = player.Role.GetThisSeason<HeroPass>();
        // Fixed as a list before Taken grows, since the prizes are looked up only when the caller
        // reads the result.
        var due = pass.Due().ToList();
        pass.Taken.AddRange(due);
        return due.SelectMany(Prize.Booty);
    }

    public override void OnRoleLogin(Player player)
    {
        player.Push<CSNotifyXiaKeXingCfg>(static push =>
        {
            for (var level = 1u; level <= c_levels; level++)
            {
                var entry = push.XiaKeCfgList.AddNew();
                entry.XiaKeLevel = level;
                // The last level has no next one, so it asks for 0.
                entry.UpNeedStma = level < c_levels ? c_staminaALevel : 0;
                entry.NormalBootyList.AddPrizes(Prize.Booty(s_booties[0] + level));
                entry.LingPaiBootyList.AddPrizes(Prize.Booty(s_booties[1] + level));
            }
        });
        Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed != Deed.SpendStamina)
            return;

        // The sum isn't capped here; only Level stops at the last level.
        player.Role.GetThisSeason<HeroPass>().Stamina += (uint)amount;
        Push(player);
    }

    private static void Push(Player player) => player.Push<CSNotifyXiaKeXingData>(push =>
    {
        var pass = player.Role.GetThisSeason<HeroPass>();
        var season = Season.Of(player.Role);
        push.IsSysOpen = 1;
        push.CurrRound = (uint)season.Number;
        push.CurrRoundEndTime = season.End;
        push.IsCurrRoundBought = HasToken(player.Role);
        push.XiaKeLevel = pass.Level();
        // Stamina within the current level: of 45 spent, 40 went into two levels and 5 are shown.
        push.XiaKeStma = pass.Stamina % c_staminaALevel;
        foreach (var booty in pass.Taken)
        {
            // Finds the row by the last first id below the reward id: 21203 gives type 1 and level
            // 3, 21103 gives type 0 and level 3. This needs the first ids in ascending order and
            // further apart than the number of levels.
            var type = Array.FindLastIndex(s_booties, first => first < booty);

            // The client only checks that the time isn't 0.
            push.XiaKeAwardList.Add(new() { XiaKeLevel = booty - s_booties[type], XiaKeAwardType = (byte)type, AwardTime = season.Begin });
        }
    });

    private sealed class HeroPass
    {
        public uint Stamina;
        public bool HasToken;
        /// <summary>Reward ids that were taken.</summary>
        public List<uint> Taken = [];

        /// <summary>
        /// The pass starts at level 1, so 19 stamina is still level 1, 20 is level 2, and level 10
        /// is reached at 180.
        /// </summary>
        public uint Level() => Math.Min(c_levels, 1 + (Stamina / c_staminaALevel));

        /// <summary>Reward ids that are earned and not taken.</summary>
        public IEnumerable<uint> Due() =>
            s_booties.Take(HasToken ? 2 : 1).SelectMany(first => Enumerable.Range(1, (int)Level()).Select(level => first + (uint)level))
                .Except(Taken).Where(static booty => Prize.Booty(booty).Length > 0);
    }
}
