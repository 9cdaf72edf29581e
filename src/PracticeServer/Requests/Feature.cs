using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>
/// The request handlers and hooks of one feature, in a file of their own. A request without a handler is refused. Features have no state: everything
/// is saved in the hero's records.
/// </summary>
public abstract class Feature
{
    /// <summary>A <see cref="ResultTime"/> of six hours: the festival ends at 18:00 on the season's last day.</summary>
    protected const uint LastEvening = 6 * 3600;

    internal Dictionary<int, (int Reply, Action<Player, ProtoBaseMessage, ProtoBaseMessage?> Rule)> Handlers { get; } = [];

    /// <summary>Command numbers of the requests that this feature handles.</summary>
    public IEnumerable<int> Commands => Handlers.Keys;

    /// <summary>Activities without an end that belong to this feature.</summary>
    public virtual ActivityType[] Activities => [];

    /// <summary>Those of <see cref="Activities"/> that are listed for this player.</summary>
    public virtual ActivityType[] ActivitiesFor(Player player) => Activities;

    /// <summary>The activities that run for a <see cref="Season"/>. The <see cref="Calendar"/> defines in which seasons.</summary>
    public virtual ActivityType[] Festivals => [];

    /// <summary>The function that must be unlocked before the hero sees its activities; null for none.</summary>
    public virtual FuncType? Gate => null;

    /// <summary>The function whose button opens the feature's event.</summary>
    public virtual FuncType? Button => Gate;

    /// <summary>Whether the feature is offered to this player. If not, it is left out at login and in the activity schedule.</summary>
    public virtual bool IsFor(Player player) => true;

    /// <summary>The season in which its festivals run: the hero's own, or the one that all heroes share.</summary>
    public virtual Season SeasonOf(Role role) => Season.Of(role);

    /// <summary>Seconds between the end of its festivals and the end of the season. Meanwhile results are shown and rewards can be claimed.</summary>
    public virtual uint ResultTime => 0;

    /// <summary>Whether its festivals stay visible during <see cref="ResultTime"/>.</summary>
    public virtual bool ShowsResult => true;

    /// <summary>Whether it handles requests of players who haven't entered with a hero yet.</summary>
    protected virtual bool ServesNewcomers => false;

    /// <summary>Its leaderboards.</summary>
    public virtual IEnumerable<Board> Boards => [];

    /// <summary>
    /// Whether the feature is active: always without festivals, else in their season. Otherwise it sends, sells and counts nothing, and refuses all
    /// but queries.
    /// </summary>
    public bool IsInSeason(Role role) => Festivals is not [var festival, ..] || Season.Of(role).SeasonsUntil(festival) == 0;

    /// <summary>Whether its festivals have ended while the season is still running.</summary>
    public bool IsInResultTime(Role role) => GameServer.Now > SeasonOf(role).End - ResultTime;

    /// <summary>Sends the feature's data after a login.</summary>
    public virtual void OnRoleLogin(Player player)
    {
    }

    /// <summary>A new day has begun while the hero is online, maybe also a new season. His client must get the same data as after a login.</summary>
    public virtual void OnNewDay(Player player) => OnRoleLogin(player);

    /// <summary>
    /// Claims all that the hero has finished or paid for in a season that is over. Called with his records as they were on his last day in it. May be called
    /// again, so what is returned must be marked as claimed. <see cref="UnclaimedRewards"/> mails it.
    /// </summary>
    public virtual IEnumerable<Prize> TakeUnclaimed(Player player) => [];

    /// <summary>
    /// Mails what a period that has ended still owes the hero without a claim, as the reward for his rank. Runs first at login and on a new day, also when
    /// the festival is out of season.
    /// </summary>
    public virtual void MailWhatIsDue(Player player)
    {
    }

    /// <summary>Fills this feature's part of the data that a client gets at login.</summary>
    public virtual void FillRoleData(Role role, CSRoleData data)
    {
    }

    /// <summary>The attribute bonuses that this feature gives. After a change call <see cref="Strength.PushStrength"/>.</summary>
    public virtual IEnumerable<ResAttrImpactData> Attributes(Role role) => [];

    /// <summary>Adds this feature's part to the data with which the hero enters any battle.</summary>
    public virtual void FillBattleData(Role role, CSActorBattleData fighter)
    {
    }

    /// <returns>True when this feature stores prizes of this kind and has added it. Otherwise the prize goes to the bag or the currencies.</returns>
    public virtual bool TryGive(Player player, Prize prize) => false;

    /// <summary>Called when the hero uses an item from his bag, which is removed already.</summary>
    /// <returns>The rewards, if any; null when the item isn't of this feature's kind.</returns>
    public virtual Prize[]? Use(Player player, GoodsConfig goods, uint count) => null;

    /// <summary>The packs that this feature sells for silver notes. After a change call <see cref="ChargeRules.PushWares"/>.</summary>
    public virtual IEnumerable<Ware> Wares(Role role) => [];

    /// <summary>The privileges that this feature gives. After a change call <see cref="PrivilegeRules.Push"/>.</summary>
    public virtual IEnumerable<(PrivilegeType Type, float Value)> Privileges(Role role) => [];

    /// <summary>Draws the contents of a box that is paid already.</summary>
    /// <returns>Null when the box is drawn from its usual pool.</returns>
    public virtual Prize[]? Draw(Player player, BuyBoxConfig box) => null;

    /// <summary>Called when the hero has unlocked, upgraded, put on or taken off a fashion.</summary>
    public virtual void OnFashion(Player player, FashionType type)
    {
    }

    /// <summary>Called when the hero's amount of a currency has changed. Pushes the new amount if this feature displays it.</summary>
    public virtual void OnCurrencyChanged(Player player, CurrencyType currency)
    {
    }

    /// <summary>Called when the hero's attributes or his fight value have changed.</summary>
    public virtual void OnStrength(Player player)
    {
    }

    /// <summary>Called with each heartbeat of the hero's client, to push what has changed with time.</summary>
    public virtual void OnHeartbeat(Player player)
    {
    }

    /// <summary>Called when the hero has done something that tasks count. It is counted already.</summary>
    public virtual void OnDeed(Player player, Deed deed, int amount)
    {
    }

    /// <param name="rule">Fills the reply. After an exception all its changes and pushes are rolled back; see <see cref="Rollback"/>.</param>
    protected void On<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (Command<TRes>.Id, (player, req, res) =>
        {
            CheckSeason(player);
            rule(player, (TReq)req, (TRes)res!);
        }));

    /// <summary>Registers a handler for a query, which a client may send at any time. Out of season the reply is empty.</summary>
    protected void OnQuery<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (Command<TRes>.Id, (player, req, res) =>
        {
            if (IsInSeason(player.Role))
                rule(player, (TReq)req, (TRes)res!);
        }));

    /// <summary>Registers a handler for a request without a reply.</summary>
    protected void On<TReq>(Action<Player, TReq> rule) where TReq : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (0, (player, req, _) =>
        {
            CheckSeason(player);
            rule(player, (TReq)req);
        }));

    /// <summary>All others who are playing while this festival runs for them.</summary>
    protected IEnumerable<Player> GetOthersInSeason(Player player) => player.Server.Playing.Where(other => other != player && IsInSeason(other.Role));

    /// <summary>Refuses the request once the festival has ended, also during <see cref="ResultTime"/>.</summary>
    protected void CheckRunning(Player player) => Refusal.Unless(!IsInResultTime(player.Role), RefusalReason.EventOver);

    private void CheckSeason(Player player) =>
        Refusal.Unless((ServesNewcomers && !player.HasRole) || IsInSeason(player.Role), RefusalReason.EventOver);
}
