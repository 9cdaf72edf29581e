using net;
using ProtoBase;
using ResDef;

namespace PracticeServer;

/// <summary>
/// The rules of one feature, in a file of their own. A request without a rule is refused. A feature keeps nothing itself: what it knows stands in the
/// hero's records.
/// </summary>
public abstract class Feature
{
    /// <summary>A <see cref="ResultTime"/> of six hours: the festival ends at 18:00 on the season's last day.</summary>
    protected const uint LastEvening = 6 * 3600;

    internal Dictionary<int, (int Reply, Action<Player, ProtoBaseMessage, ProtoBaseMessage?> Rule)> Handlers { get; } = [];

    /// <summary>The requests that it answers.</summary>
    public IEnumerable<int> Commands => Handlers.Keys;

    /// <summary>Its activities that never end.</summary>
    public virtual ActivityType[] Activities => [];

    /// <summary>Those of them that this player's game is told of.</summary>
    public virtual ActivityType[] ActivitiesFor(Player player) => Activities;

    /// <summary>Its activities that begin and end with the hero's <see cref="Season"/>. The <see cref="Calendar"/> says with which.</summary>
    public virtual ActivityType[] Festivals => [];

    /// <summary>Its activities wait until this function is open to the hero.</summary>
    public virtual FuncType? Gate => null;

    /// <summary>Whether the feature is offered to this player. If not, it is left out at login and in the activity schedule.</summary>
    public virtual bool IsFor(Player player) => true;

    /// <summary>When its festivals run: in the hero's own season, or in one for all.</summary>
    public virtual Season SeasonOf(Role role) => Season.Of(role);

    /// <summary>Seconds between the end of its festivals and the end of the season. Meanwhile results are shown and rewards can be claimed.</summary>
    public virtual uint ResultTime => 0;

    /// <summary>Whether its festivals stay visible during <see cref="ResultTime"/>.</summary>
    public virtual bool ShowsResult => true;

    /// <summary>Whether it handles requests of players who haven't entered with a hero yet.</summary>
    protected virtual bool ServesNewcomers => false;

    /// <summary>Its leaderboards.</summary>
    public virtual IEnumerable<Board> Boards => [];

    /// <summary>Out of season it tells nothing, sells nothing, hears of no deeds and refuses all but queries.</summary>
    public bool IsInSeason(Role role) => Festivals is not [var festival, ..] || Season.Of(role).SeasonsUntil(festival) == 0;

    /// <summary>Its festivals have ended, and the season hasn't.</summary>
    public bool IsInResultTime(Role role) => ServerClock.Now > SeasonOf(role).End - ResultTime;

    /// <summary>Sends what the game must know once a role is logged in.</summary>
    public virtual void OnRoleLogin(Player player)
    {
    }

    /// <summary>The day, and maybe the season, has turned under a hero who is in the game. He must end up knowing what a login would tell him.</summary>
    public virtual void OnNewDay(Player player) => OnRoleLogin(player);

    /// <summary>
    /// Mails the reward for the hero's rank in a period that has ended. Runs first at login and on a new day, also when the festival is out of
    /// season.
    /// </summary>
    public virtual void MailRanks(Player player)
    {
    }

    /// <summary>Fills its part of the data that a hero logs in with.</summary>
    public virtual void FillRoleData(Role role, CSRoleData data)
    {
    }

    /// <summary>What it adds to the hero's attributes. After a change it calls <see cref="Strength.PushStrength"/>.</summary>
    public virtual IEnumerable<ResAttrImpactData> Attributes(Role role) => [];

    /// <summary>Adds this feature's part to the data with which the hero enters any battle.</summary>
    public virtual void FillBattleData(Role role, CSActorBattleData fighter)
    {
    }

    /// <returns>True when this feature stores prizes of this kind and has added it. Otherwise the prize goes to the bag or the currencies.</returns>
    public virtual bool TryGive(Player player, Prize prize) => false;

    /// <summary>The hero uses goods from his bag; they are taken already.</summary>
    /// <returns>What he gets for them, if anything; null when they aren't of its kind.</returns>
    public virtual Prize[]? Use(Player player, GoodsConfig goods, uint count) => null;

    /// <summary>What it sells for money. After a change it calls <see cref="ChargeRules.PushWares"/>.</summary>
    public virtual IEnumerable<Ware> Wares(Role role) => [];

    /// <summary>What it entitles the hero to. After a change it calls <see cref="PrivilegeRules.Push"/>.</summary>
    public virtual IEnumerable<(PrivilegeType Type, float Value)> Privileges(Role role) => [];

    /// <summary>Draws from a box of its own, which is paid already.</summary>
    /// <returns>Null leaves it to the box's pool.</returns>
    public virtual Prize[]? Draw(Player player, BuyBoxConfig box) => null;

    /// <summary>The hero has got, raised, put on or taken off a fashion of a kind.</summary>
    public virtual void OnFashion(Player player, FashionType type)
    {
    }

    /// <summary>Called when the hero's amount of a currency has changed. Pushes the new amount if this feature displays it.</summary>
    public virtual void OnCurrencyChanged(Player player, CurrencyType currency)
    {
    }

    /// <summary>The hero's attributes or his fighting power have changed.</summary>
    public virtual void OnStrength(Player player)
    {
    }

    /// <summary>Called with each heartbeat of the hero's client, to push what has changed with time.</summary>
    public virtual void OnHeartbeat(Player player)
    {
    }

    /// <summary>The hero has done something that tasks count; it is counted already.</summary>
    public virtual void OnDeed(Player player, Deed deed, int amount)
    {
    }

    /// <param name="rule">Fills the reply. Any exception takes back what it has changed and pushed, whoever's it is; see <see cref="Rollback"/>.</param>
    protected void On<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (Command<TRes>.Id, (player, req, res) =>
        {
            CheckSeason(player);
            rule(player, (TReq)req, (TRes)res!);
        }));

    /// <summary>For a request that only asks, which a game may do at any time. Out of season its reply is empty.</summary>
    protected void OnQuery<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (Command<TRes>.Id, (player, req, res) =>
        {
            if (IsInSeason(player.Role)) rule(player, (TReq)req, (TRes)res!);
        }));

    /// <summary>For a request without a reply.</summary>
    protected void On<TReq>(Action<Player, TReq> rule) where TReq : ProtoBaseMessage =>
        Handlers.Add(Command<TReq>.Id, (0, (player, req, _) =>
        {
            CheckSeason(player);
            rule(player, (TReq)req);
        }));

    /// <summary>For what ends with the festival, before its <see cref="ResultTime"/>.</summary>
    protected void CheckRunning(Player player) => Refusal.Unless(!IsInResultTime(player.Role), RefusalReason.EventOver);

    private void CheckSeason(Player player) =>
        Refusal.Unless((ServesNewcomers && !player.HasRole) || IsInSeason(player.Role), RefusalReason.EventOver);
}
