using net;
using ResDef;

namespace PracticeServer;

/// <summary>
/// Soul refining (HeroGrowth/RefineSoul). Raises a hero's realm for cultivation points, which he gets with levels, victories and pills. The step into
/// the next realm can fail.
/// </summary>
public sealed class RefineSoulRules : Feature
{
    private const CurrencyType c_points = CurrencyType.CURRENCY_XIUWEI;
    /// <summary>Cultivation points for a level and for a victory.</summary>
    private const uint c_pointsADeed = 20;

    /// <summary>The best state of training, after which it falls back to the first.</summary>
    private const byte c_bestState = 5;

    /// <summary>How long the client shows lightning after a breakthrough.</summary>
    private static readonly TimeSpan s_lightning = TimeSpan.FromSeconds(10);

    public RefineSoulRules()
    {
        On<CSJingJiePracticeReq, CSJingJiePracticeRes>((player, req, _) =>
        {
            var soul = player.Role.Get<RefinedSoul>();
            Refusal.Unless(soul.CanPractice(), soul.IsDue() ? RefusalReason.NotYet : RefusalReason.HighestLevel);
            var cost = 0u;
            for (var i = 0; i < req.Num && soul.CanPractice() && (i == 0 || cost + soul.Row().UpCost <= player.Role.Money(c_points)); i++)
            {
                cost += soul.Row().UpCost;
                soul.Practice();
            }

            player.Pay(c_points, cost);
            player.PushStrength();
        });
        On<CSJingJiePojingReq, CSJingJiePojingRes>((player, req, res) =>
        {
            var soul = player.Role.Get<RefinedSoul>();
            Refusal.Unless(soul.IsDue(), RefusalReason.NotYet);
            var trial = Tables<DuJieConfig>.Get(row => row.JingJieID == soul.Row().JingJieID);
            var odds = trial.TupoRate;
            foreach (var aid in req.ItemList)
            {
                odds += (Array.Find(trial.TupoCfg, entry => entry.ItemID == aid.ItemID) ?? throw new Refusal(RefusalReason.NoSuchThing)).AddRate * aid.ItemNum;
                player.Pay(aid.ItemID, aid.ItemNum);
            }

            res.IsSucc = (byte)(ServerRandom.Instance.Next(100) < MathF.Round(odds * 100) ? 1 : 0);
            if (res.IsSucc == 1)
            {
                soul.Level++;
                soul.Exp = 0;
            }
            else
            {
                soul.Exp -= Math.Min(soul.Exp, trial.TupoFailSubExp);
            }

            OnRoleLogin(player);

            // The game shows lightning before it tells the outcome, and a notice of new power would give that away.
            if (res.IsSucc == 1)
            {
                player.Server.RunDelayed(s_lightning, () =>
                {
                    if (player.HasRole)
                        player.PushStrength();
                });
            }
        });
        On<CSJingJieDanYaoUseCustomReq, CSJingJieDanYaoUseCustomRes>(static (player, req, res) =>
        {
            var points = 0u;
            foreach (var pill in req.DanYaoList)
            {
                player.Pay(pill.DanYaoItemID, pill.UseCnt);
                points += PointsOf(pill.DanYaoItemID) * pill.UseCnt ?? throw new Refusal(RefusalReason.NoSuchThing);
            }

            Refusal.Unless(points > 0, RefusalReason.NotEnough);
            player.Reward(res.BootyAwardList, Points(points));
        });
    }

    public override IEnumerable<Board> Boards =>
        [Board.Of(CSRankIDCommonList.RANKID_PLAYER_JINGJIE, static role => (int)role.Get<RefinedSoul>().Level, Tables<JingJieExpConfig>.Rows.Count * 2 / 3)];

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<RefinedSoul>().Row().Attr;

    public override void OnRoleLogin(Player player) => player.Push<CSJingJieDataNotify>(push =>
    {
        var soul = player.Role.Get<RefinedSoul>();
        push.XiuWei = player.Role.Money(c_points);
        push.Exp = soul.Exp;
        push.State = soul.State;
        push.Level = soul.Level;
    });

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        if (currency == c_points)
            OnRoleLogin(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed is Deed.LevelUp or Deed.WinLevel or Deed.BeatLord)
            player.Give(c_points, c_pointsADeed * (uint)amount);
    }

    private static Prize Points(uint count) => new(BootyItemType.BOOTY_ITEM_TYPE_XIUWEI, 0, count);

    /// <summary>Cultivation points of a pill; null for any other item.</summary>
    private static uint? PointsOf(uint pill)
    {
        if (!Tables<JingJieUseQuickConfig>.Rows.Exists(row => row.ItemID == pill))
            return null;

        return (uint)Tables<GoodsConfig>.Get(row => row.ItemID == pill).Func.ArrFuncParam[0];
    }

    internal sealed class RefinedSoul
    {
        public uint Level = 1, Exp;
        /// <summary>State of training, from 1. Better ones bring more experience.</summary>
        public byte State = 1;

        public JingJieExpConfig Row() => Tables<JingJieExpConfig>.Get(row => row.Level == Level);

        /// <summary>Whether the level is full and the next one begins a new realm, so that only a breakthrough leads on.</summary>
        public bool IsDue() => Row().Operate == 1 && Exp >= Row().UpNeed;

        public bool CanPractice() => !IsDue() && Tables<JingJieExpConfig>.Rows.Exists(row => row.Level > Level);

        /// <summary>Adds the experience of the current state. Then the state rises by luck, or falls back to the first.</summary>
        public void Practice()
        {
            var level = Row();
            var state = Tables<JingJieStateConfig>.Get(row => row.JingJieID == Row().JingJieID && row.StatusID == State);
            Exp += state.Exp;
            State = (byte)(State < c_bestState && ServerRandom.Instance.NextSingle() < state.UpRate ? State + 1 : 1);
            if (Exp < level.UpNeed)
                return;

            if (level.Operate == 1)
            {
                // A full level at the end of a realm waits for the breakthrough.
                Exp = level.UpNeed;
                return;
            }

            Level++;
            Exp -= level.UpNeed;
        }
    }
}
