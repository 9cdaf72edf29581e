using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Rules;
using PracticeServer.Shop;
using PracticeServer.World;
using ProtoBase;

namespace PracticeServer.Activity;

/// <summary>A feature that begins anew with each season, and tells the game its whole state after every change.</summary>
public abstract class Festival : Feature
{
    /// <summary>What a top-up of 1 counts for.</summary>
    public const int DiamondsForOne = 10;

    /// <summary>What the hero may do for it besides topping up.</summary>
    protected virtual IEnumerable<Chore> Chores => [];

    public static int ToppedUp(Role role) => role.OfSeason<Deeds>()[Deed.Recharge] * DiamondsForOne;

    public override void OnRoleLogin(Player player)
    {
        player.Role.OfToday<FestivalsTold>().Names.Add(GetType().Name);
        PushTerms(player);
        PushState(player);
    }

    /// <summary>A new day has begun under a hero who is in the game.</summary>
    public override void OnTime(Player player)
    {
        if (!player.Role.OfToday<FestivalsTold>().Names.Contains(GetType().Name)) OnRoleLogin(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.Recharge || (deed != Deed.Visit && Chores.Any(chore => chore.Follows(deed)))) PushState(player);
    }

    protected abstract void PushTerms(Player player);

    protected abstract void PushState(Player player);

    /// <param name="rule">Returns what the hero gets.</param>
    protected void OnClaim<TReq, TRes>(Func<Player, TReq, Prize[]> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage, IRewardReply =>
        OnChange<TReq, TRes>((player, req, res) => player.Reward(res.Rewards, rule(player, req)));

    protected void OnChange<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        On<TReq, TRes>((player, req, res) =>
        {
            rule(player, req, res);
            PushState(player);
        });

    /// <param name="bought">Keeps the time of the purchase.</param>
    protected static Ware OnceASeason(Ware ware, Tally bought) => ware with
    {
        Check = player => Refusal.Unless(!bought.Has(player), RefusalReason.DoneAlready),
        Paid = player => bought[player] = (int)GameServer.Now,
    };

    protected static Prize[] Claim(Player player, Tally taken, long id, Chore chore)
    {
        taken.TakeOnce(player, id, chore.IsDone(player));
        return chore.Prizes;
    }

    /// <summary>The entry of a number that counts from 1.</summary>
    protected static T Numbered<T>(IReadOnlyList<T> entries, long number) =>
        number >= 1 && number <= entries.Count ? entries[(int)number - 1] : throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>All entries with their numbers, from 1.</summary>
    protected static IEnumerable<(int Number, T Entry)> Numbered<T>(IEnumerable<T> entries) => entries.Select(static (entry, i) => (i + 1, entry));

    protected static byte Flag(bool isSo) => (byte)(isSo ? 1 : 0);

    private sealed class FestivalsTold
    {
        public HashSet<string> Names = [];
    }
}
