/*
 * Keeps a hero's friendships with sect members and answers the requests that change them. The
 * constructor registers the handlers. Friendships last in SectFriends, while the day's talks,
 * gifts and encounters are counted in SectDay, which MenPaiRules uses too. Talks, gifts,
 * encounters, introductions and companion requests go through AddAffinity, which checks that the
 * hero may deal with the person, raises the level and sends the new state. Reached levels then
 * feed Attributes and the rewards that Reward hands out.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>The sect members whom a hero has met, by id.</summary>
public sealed class SectFriends
{
    /// <summary>
    /// An entry appears with the first successful AddAffinity or through Introduce, and starts at
    /// level 0. Having one is enough to deal with that person later, whatever the hero's sect.
    /// </summary>
    public Dictionary<uint, Friendship> Met = [];

    public sealed class Friendship
    {
        /// <summary>Friendship level, affinity towards the next one, and the time of the last gift.</summary>
        public uint Level, Affinity, LastGift;
        public bool IsCompanion;
        /// <summary>Friendship levels whose reward was taken.</summary>
        public HashSet<uint> Rewarded = [];
    }
}

/// <summary>
/// Sect friends (Sect/People, Sect/Album). Raises the affection of sect members with talks and gifts. Each day one of them offers an encounter.
/// </summary>
public sealed class MenPaiPeopleRules : Feature
{
    /// <summary>Jade from a sect friend who becomes a companion.</summary>
    private const uint c_keepsake = 100;

    public MenPaiPeopleRules()
    {
        On<CSMenPaiNpcTalkReq, CSMenPaiNpcTalkRes>(static (player, req, res) =>
        {
            // The limit is tested before the id is added, so a member beyond it doesn't enter the
            // set. With a limit of 3, the fourth member gets a normal reply without affinity or
            // loot, and isn't counted in Push.
            var talked = player.Role.GetToday<SectDay>().TalkedTo;

            // The client doesn't save whom the hero has talked to. A second talk is allowed, but gives nothing.
            if (talked.Count >= Tables<MenPaiParamConfig>.Rows[0].DailyTalkCnt || !talked.Add(req.MenPaiNpcID))
                return;

            Talk(player, req.MenPaiNpcID, MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK, res.BootyList);
        });
        On<CSMenPaiNpcQingAnReq, CSMenPaiNpcQingAnRes>(static (player, req, res) =>
        {
            // The flag belongs to the day, not to a member: after greeting one, the hero can't
            // greet another until tomorrow.
            Refusal.Unless(!player.Role.GetToday<SectDay>().HasGreeted, RefusalReason.DoneAlready);
            player.Role.GetToday<SectDay>().HasGreeted = true;
            Talk(player, req.MenPaiNpcID, MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_QINGAN, res.BootyList);
        });
        On<CSMenPaiSendNpcGiftReq, CSMenPaiSendNpcGiftRes>(GiveGift);
        On<CSMakeXiaLvReq, CSMakeXiaLvRes>(static (player, req, _) =>
        {
            // Adding 0 leaves the affinity as it is, but runs the check on the person and returns
            // the friendship, creating it at level 0 if needed.
            var friend = AddAffinity(player, req.MenPaiNpcID, 0);
            Refusal.Unless(friend.Level >= Tables<MenPaiParamConfig>.Rows[0].XiaLvMinHaoGanLevel, RefusalReason.FriendFirst);
            Refusal.Unless(!friend.IsCompanion, RefusalReason.CompanionsAlready);
            friend.IsCompanion = true;
            player.Mail("侠侣信物|A keepsake", "山高水长，彼此照应。|From now on you look out for each other.", Prize.Diamond(c_keepsake));
        });
        On<CSMenPaiNpcAcquaintanceReq, CSMenPaiNpcAcquaintanceRes>(static (player, req, _) => Introduce(player, req.MenPaiNpcID));
        On<CSGetHaoGanDuAwardReq, CSGetHaoGanDuAwardRes>(static (player, req, res) =>
            Reward(player, res.BootyList, row => row.NpcID == req.MenPaiNpcID && row.HaoGanDuLv == req.HaoGanDuLevel));
        On<CSGetAllHaoGanDuAwardReq, CSGetAllHaoGanDuAwardRes>(static (player, _, res) => Reward(player, res.BootyList, static _ => true));
        On<CSMenPaiQiYuSelectReq, CSMenPaiQiYuSelectRes>(static (player, req, res) =>
        {
            // Shortly after midnight the client still shows yesterday's.
            var encounter = GetEncounterOfDay(player.Role);
            Refusal.Unless(encounter is not null && encounter.QiYuID == req.QiYuID, RefusalReason.EventOver);
            // Options are numbered from 1 in the request, so option 2 is Options[1]. The check
            // also keeps the index below within 0 and 1.
            Refusal.Unless(req.OptionID is 1 or 2, RefusalReason.NoSuchThing);
            var option = encounter.Options[req.OptionID - 1];
            if (option.NeedItemCnt > 0)
                player.Pay(option.NeedItemID, option.NeedItemCnt);

            if (option.NeedMoneyCnt > 0)
                player.Pay((CurrencyType)option.NeedMoneyType, option.NeedMoneyCnt);

            // Has to come before PushEncounters: GetEncounterOfDay returns null as soon as this
            // set has an entry, so the push then carries an empty list and the client drops the
            // answered encounter.
            player.Role.GetToday<SectDay>().Encounters.Add(req.QiYuID);
            player.Reward(res.BootyList, Prize.Booty(option.BootyID));
            AddAffinity(player, encounter.NpcID, option.HaoGanDu);
            PushEncounters(player);
        });
    }

    public static void PushEncounters(Player player) => player.Push<CSNotifyMenPaiQiYu>(push =>
    {
        // Marks the list as complete, so an empty one means that there is no encounter now.
        push.IsTotal = 1;
        if (GetEncounterOfDay(player.Role) is not { } encounter)
            return;

        var entry = push.QiYuList.AddNew();
        entry.QiYuID = encounter.QiYuID;
        // The start of tomorrow, because GetEncounterOfDay picks by the day number and moves on at
        // that moment.
        entry.ExpiredTime = Season.StartOf(Season.Today.AddDays(1));
        entry.BootyList.AddNew().AddPrizes(Prize.Booty(encounter.Options[0].BootyID));
    });

    public override void OnRoleLogin(Player player)
    {
        Push(player);
        PushEncounters(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        // Whether encounters are open is asked again after a level-up, so that one that has just
        // become available shows up without a new login.
        if (deed == Deed.LevelUp)
            PushEncounters(player);
    }

    /// <summary>
    /// Rows add up: a friend at level 3 contributes the rows of all levels up to 3, not just the
    /// last. For a member whom the hero hasn't met, the level is null and the comparison false, so
    /// not even a row for level 0 counts.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => ReachedAffinities(role).SelectMany(static row => row.Attr);

    /// <summary>The rows of all friendship levels that the hero has reached with anybody.</summary>
    private static IEnumerable<MenPaiNpcHaoGanConfig> ReachedAffinities(Role role) =>
        Tables<MenPaiNpcHaoGanConfig>.Rows.Where(row => role.Get<SectFriends>().Met.GetValueOrDefault(row.NpcID)?.Level >= row.HaoGanDuLv);

    private static MenPaiNpcConfig Npc(uint id) => Tables<MenPaiNpcConfig>.Get(row => row.NpcID == id);

    /// <summary>The encounter that a member of the hero's sect offers today, another one each day; null once the hero has answered it.</summary>
    private static MenPaiQiYuConfig? GetEncounterOfDay(Role role)
    {
        // Goes by the present sect, so joining another one can change today's encounter.
        // Encounters counts for the whole day, though: once one is answered, a change of sect
        // brings no second.
        var ofSect = Tables<MenPaiQiYuConfig>.Rows.FindAll(row => Npc(row.NpcID).MenPaiID == role.Get<Membership>().Sect);
        var isOffered = ofSect.Count > 0 && role.GetToday<SectDay>().Encounters.Count == 0 && FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_MEN_PAI_QI_YU);
        // The day number walks through the rows in table order: with 5 rows, day 12 gives index 2
        // and day 13 index 3. The test for an empty list also prevents a division by zero.
        return isOffered ? ofSect[Season.Today.DayNumber % ofSect.Count] : null;
    }

    private static void Talk(Player player, uint npcId, MenPaiNpcFuncType func, CSBootyAwardList rewards)
    {
        // One row per member and kind of talk holds both affinity and loot. AddAffinity comes
        // first, so that a person whom the hero may not deal with is refused before anything is
        // handed out.
        var line = Tables<MenPaiTalkConfig>.Get(row => row.MenPaiNpcID == npcId && row.FuncType == (byte)func);
        AddAffinity(player, npcId, line.HaoGanDu);
        player.Reward(rewards, Prize.Booty(line.BootyID));
    }

    private static void GiveGift(Player player, CSMenPaiSendNpcGiftReq req, CSMenPaiSendNpcGiftRes res)
    {
        var gift = Tables<MenPaiNpcGiftConfig>.Get(row => row.ItemID == req.ItemID);
        var given = player.Role.GetToday<SectDay>().Gifts;
        var limit = Npc(req.MenPaiNpcID).DailySendGiftCnt;
        var count = req.SendGiftCnt;
        player.Pay(gift.ItemID, count);
        var toHim = given[req.MenPaiNpcID] = given.GetValueOrDefault(req.MenPaiNpcID) + count;
        // The sum includes this request, so the limit itself is still allowed: with a limit of 5
        // and 3 already given, 2 more pass and 3 are refused. A limit of 0 means none for this
        // member, but the total over all members below still applies.
        Refusal.Unless(count > 0 && (limit == 0 || toHim <= limit), RefusalReason.TooMany);
        Refusal.Unless(given.Values.Sum(static count => count) <= Params.Of(FuncIdDef.TotalDailySendGiftCnt), RefusalReason.TooMany);
        AddAffinity(player, req.MenPaiNpcID, gift.HaoGanDu * count).LastGift = GameServer.Now;
        // The loot is determined once and its counts multiplied: if one gift yields 2 of an item,
        // 3 gifts yield 6.
        player.Reward(res.BootyList, [.. Prize.Booty(gift.BootyID).Select(prize => prize with { Count = prize.Count * count })]);
        player.PushesFirst = true;
    }

    /// <summary>Makes the hero known to a member of another sect, for a price that is higher the later that sect is unlocked.</summary>
    private static void Introduce(Player player, uint npcId)
    {
        // Serves as both permission and price per step: 0 refuses the introduction.
        var step = RequestDispatcher.Privilege(player.Role, PrivilegeType.PRIVILEGE_MEN_PAI_NPC);
        var chapter = player.Role.Get<Progress>().LastOpenChapter();
        var sect = Tables<MenPaiBaseConfig>.Get(row => row.MenPaiID == Npc(npcId).MenPaiID);
        // TryAdd fails for somebody already known, so nobody pays twice. The new entry is also
        // what lets AddAffinity below accept a member of a sect that the hero has never joined.
        Refusal.Unless(step > 0 && player.Role.Get<SectFriends>().Met.TryAdd(npcId, new()), RefusalReason.NotYet);
        // With chapter 4 open and a sect unlocked by chapter 6, it's 6 + 2 - 4 = 4 steps. The
        // result is at least 1, and always 1 while only chapter 1 is open.
        var steps = chapter == 1 ? 1 : Math.Max(1, sect.UnlockChapter + 2 - chapter);
        player.Pay((CurrencyType)Params.Of(FuncIdDef.MenPaiNpcAcquaintanceMoneyType), (uint)step * (uint)steps);
        AddAffinity(player, npcId, Params.Of(FuncIdDef.MenPaiNpcAcquaintanceHaoGD));
    }

    /// <summary>
    /// Raises a person's affinity and friendship level. Rejects persons whom the hero hasn't met and whose sect he has never joined.
    /// </summary>
    private static SectFriends.Friendship AddAffinity(Player player, uint npcId, uint affinity)
    {
        var met = player.Role.Get<SectFriends>().Met;
        // Offices keeps sects that the hero has left, so their members stay reachable even if he
        // never met them.
        Refusal.Unless(met.ContainsKey(npcId) || player.Role.Get<Membership>().Offices.ContainsKey(Npc(npcId).MenPaiID), RefusalReason.NotYet);
        met.TryAdd(npcId, new());
        var friend = met[npcId];
        // One gain can cross several levels. If level 2 needs 100 and level 3 needs 150, a friend
        // at level 2 with 80 who gains 200 ends at level 4 with 30 left. Need() reads the row of
        // the current level, so the subtraction must precede Level++. A need of 0 ends the climb,
        // and further affinity just piles up.
        for (friend.Affinity += affinity; Need() is > 0 and var need && friend.Affinity >= need; friend.Level++)
            friend.Affinity -= need;

        Push(player);
        // Reached levels give attributes, so the hero's strength may have changed.
        player.PushStrength();
        return friend;

        uint Need() => Tables<MenPaiNpcHaoGanConfig>.Get(row => row.NpcID == npcId && row.HaoGanDuLv == friend.Level).NeedHaoGanDu;
    }

    private static void Reward(Player player, CSBootyAwardList rewards, Func<MenPaiNpcHaoGanConfig, bool> isMeant)
    {
        var friends = player.Role.Get<SectFriends>().Met;
        // Rewarded.Add both filters and marks: it returns false for a level already taken. ToList
        // makes this run exactly once; a lazy query would find nothing left when it is read again
        // for the prizes. The lookup in friends can't miss, because reached rows belong to people
        // he has met.
        var due = ReachedAffinities(player.Role)
            .Where(row => isMeant(row) && row.HaoGanBootyID != 0 && friends[row.NpcID].Rewarded.Add(row.HaoGanDuLv))
            .ToList();
        Refusal.Unless(due.Count > 0, RefusalReason.NotYet);
        player.Reward(rewards, [.. due.SelectMany(static row => Prize.Booty(row.HaoGanBootyID))]);
        Push(player);
    }

    private static void Push(Player player) => player.Push<CSNotifyMenPaiData>(push =>
    {
        var npcs = push.MenPaiNpcData;
        var day = player.Role.GetToday<SectDay>();
        // Fills just the part about members. MenPaiRules.Push sends the same message with the
        // other parts, and the Have flags tell which are present.
        push.HaveNpcData = 1;
        npcs.IsTotal = 1;
        npcs.TodayTalkCnt = (uint)day.TalkedTo.Count;
        npcs.TodayQingAnCnt = day.HasGreeted ? 1u : 0;
        foreach (var (id, friend) in player.Role.Get<SectFriends>().Met)
        {
            var entry = npcs.MenPaiNpcList.AddNew();
            entry.MenPaiNpcID = id;
            entry.HaoGanDuLv = friend.Level;
            entry.HaoGanDu = friend.Affinity;
            entry.LastSendGiftTimestamp = friend.LastGift;
            entry.TodaySendGiftCnt = day.Gifts.GetValueOrDefault(id);
            entry.TodayTalkCnt = day.TalkedTo.Contains(id) ? 1u : 0;
            entry.IsXiaLv = Convert.ToByte(friend.IsCompanion);
            foreach (var level in friend.Rewarded)
                entry.HaoGanDuAwardList.Add(new() { HaoGaoDuLevel = level });
        }
    });
}
