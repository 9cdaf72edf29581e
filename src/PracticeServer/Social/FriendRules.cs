/*
 * Turns friend, blacklist and stamina gift requests into changes of the heroes' stored Circle and
 * of the day's FriendGifts, then pushes the new lists to whoever is online. The constructor binds
 * each request to its handler, which rejects bad input through Refusal. SendRequest and
 * AnswerRequests both lead to AddFriend, which stores a friendship in the circles of both heroes,
 * but only in the player's if the other is a bot. Login, level-up, strength and new-day hooks keep
 * the lists current without a request. Applicants, friends and blocked players are kept apart, and
 * the handlers rely on that.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Friends (Social/Friends). Handles friend requests, blocked players and stamina gifts. Bots accept every request, and return each gift.</summary>
public sealed class FriendRules : Feature
{
    public FriendRules()
    {
        On<CSFriendDataReq, CSFriendDataRes>(static (player, _, res) => player.FillFriends(res));
        On<CSFriendTiLiListReq, CSFriendTiLiListRes>(static (player, _, res) => player.FillGifts(res));
        On<CSFriendApplyListReq, CSFriendApplyListRes>(static (player, _, res) => player.FillApplicants(res));
        On<CSQueryBlackListDataReq, CSQueryBlackListDataRes>(static (player, _, res) => player.FillBlocked(res));
        On<CSFriendRecommendReq, CSFriendRecommendRes>(static (player, _, res) => SuggestFriends(player, res));
        // An empty name is contained in every name, so it lists everybody but the player, up to
        // SearchListMax.
        On<CSFriendSearchReq, CSFriendSearchRes>(static (player, req, res) => player.FillFriendEntries(
            res.SearchList, CSFriendSearchRes.SearchListMax, player.Server.Everybody().Where(role => role != player.Role && HasName(role, req.Name))));
        On<CSFriendApplyReq, CSFriendApplyRes>(static (player, req, _) => SendRequest(player, player.Server.GetRole(req.ApplyRoleID)));
        On<CSFriendApplyProcReq, CSFriendApplyProcRes>(AnswerRequests);
        On<CSFriendDelReq, CSFriendDelRes>(static (player, req, res) =>
        {
            res.DelFriendID = req.DelRoleID;
            EndFriendship(player, player.Server.GetRole(req.DelRoleID));
        });
        On<CSFriendSendTiLiReq, CSFriendSendTiLiRes>(static (player, req, _) => SendStamina(player, req));
        On<CSFriendGetTiLiReq, CSFriendGetTiLiRes>(CollectStamina);
        On<CSAddBlackListReq, CSAddBlackListRes>(static (player, req, _) => BlockPlayer(player, player.Server.GetRole(req.RoleID)));
        // The id is removed without looking up its role. An id that isn't blocked changes nothing,
        // and the list is sent all the same.
        On<CSDelBlackListReq, CSDelBlackListRes>(static (player, req, _) =>
        {
            player.Role.Get<Circle>().Blocked.Remove(req.RoleID);
            player.Push<CSQueryBlackListDataRes>(player.FillBlocked);
        });
    }

    public override void OnRoleLogin(Player player)
    {
        var circle = player.Role.Get<Circle>();
        // The first two bots ask for friendship once. The flag is stored, so they don't ask again
        // at the next login after the hero has refused or removed them.
        if (!circle.IsKnown)
            circle.Applicants.AddRange(player.Server.Bots.Take(2).Select(static role => role.Base.RoleID));

        circle.IsKnown = true;

        // Earlier versions left deleted heroes in the lists.
        circle.Forget(id => player.Server.FindRole(id) is null);
        player.Server.UpdateForFriends(player.Role);
    }

    /// <summary>Lets a friend among the bots invite the hero as soon as the elite stages open to him, which are the first for teams.</summary>
    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp && player.Role.HasJustReached(FuncOpenRules.LevelOf(FuncType.FUNC_TYPE_LV_ELITE), amount))
            LetBotInvite(player, player.FindRoles(player.Role.Get<Circle>().Friends));
    }

    public override void OnStrength(Player player) => player.Server.UpdateForFriends(player.Role);

    /// <summary>
    /// The sent and collected counts in these lists belong to one day, so the client needs them
    /// again when the day changes.
    /// </summary>
    public override void OnNewDay(Player player) => player.Server.PushFriendLists(player.Role);

    /// <summary>Suggests heroes whom the player doesn't know, others each time: players online, other players, bots; of each, similar levels first.</summary>
    private static void SuggestFriends(Player player, CSFriendRecommendRes res)
    {
        var (circle, shown) = (player.Role.Get<Circle>(), player.SuggestedFriends);
        HashSet<ulong> known = [player.RoleId, .. circle.Friends, .. circle.Applicants, .. circle.Blocked];
        var strangers = player.Server.Everybody().Where(role => !known.Contains(role.Base.RoleID)).ToList();
        // Starts over when everyone was shown. With 25 strangers and 10 per page, the pages have
        // 10, 10 and 5 heroes, and the fourth request begins again with the first 10.
        if (strangers.TrueForAll(shown.Contains))
            shown.Clear();

        // False sorts before true, so bots come last, while the descending order puts players
        // online first. For a hero of level 20, level 22 (2 apart) then precedes level 15 (5
        // apart). ToList fixes the choice: a lazy query would run again below, after these heroes
        // were added to the shown ones, and skip them.
        var next = strangers.Except(shown).OrderBy(RoleLookup.IsBot).ThenByDescending(player.Server.IsOnline)
            .ThenBy(role => Math.Abs(role.Base.Level - player.Role.Base.Level)).Take(FriendLists.Limits.RecommendPlayerCnt).ToList();
        shown.UnionWith(next);
        player.FillFriendEntries(res.RecommendFriendList, CSFriendRecommendRes.RecommendFriendListMax, next);
    }

    private static bool HasName(Role role, string part) => role.Base.RoleName.Contains(part, StringComparison.OrdinalIgnoreCase);

    private static void SendRequest(Player player, Role other)
    {
        var (own, theirs) = (player.Role.Get<Circle>(), other.Get<Circle>());
        Refusal.Unless(other != player.Role, RefusalReason.Yourself);
        Refusal.Unless(!own.Friends.Contains(other.Base.RoleID), RefusalReason.FriendsAlready);
        Refusal.Unless(!other.HasBlocked(player.RoleId) && !player.Role.HasBlocked(other.Base.RoleID), RefusalReason.Blocked);
        Refusal.Unless(HasRoom(player.Role) && HasRoom(other), RefusalReason.TooMany);
        // A request to somebody who has already asked the player counts as accepting his, so both
        // are friends at once. Otherwise the request waits in the other's list, and repeating it
        // adds nothing.
        if (other.IsBot() || own.Applicants.Contains(other.Base.RoleID))
        {
            AddFriend(player, other);
        }
        else if (!theirs.Applicants.Contains(player.RoleId))
        {
            theirs.Applicants.Add(player.RoleId);
        }

        player.Server.PushFriendLists(other);
    }

    private static void AnswerRequests(Player player, CSFriendApplyProcReq req, CSFriendApplyProcRes res)
    {
        var kind = (ApplyProcEnum)req.Proc;
        var applicants = player.Role.Get<Circle>().Applicants;
        // Depends on the numeric order of ApplyProcEnum: values up to APPLY_PROC_ALLPASS mean all
        // applicants, higher ones just the one in the request. The list must be a copy, because
        // AddFriend removes entries from the applicants while it is walked through.
        var meant = player.FindRoles(applicants).Where(role => kind <= ApplyProcEnum.APPLY_PROC_ALLPASS || role.Base.RoleID == req.RoleID).ToList();
        var isRefused = kind is ApplyProcEnum.APPLY_PROC_ALLREFUSE or ApplyProcEnum.APPLY_PROC_REFUSE;
        if (isRefused)
            applicants.RemoveAll(id => meant.Exists(role => role.Base.RoleID == id));
        else
            AcceptRequests(player, meant);

        // Only now, because the client removes this applicant even if the answer is refused.
        res.Proc = req.Proc;
        res.RoleID = req.RoleID;
        player.Server.PushFriendLists(player.Role);
    }

    /// <summary>Accepts the friend requests. The first bot among them also invites the player to a battle team.</summary>
    private static void AcceptRequests(Player player, List<Role> applicants)
    {
        // An empty list passes, so accepting when nobody is left isn't an error. Otherwise at
        // least one applicant must fit.
        Refusal.Unless(applicants.Count == 0 || (HasRoom(player.Role) && applicants.Exists(HasRoom)), RefusalReason.TooMany);
        // The filter is evaluated lazily, after each friend added. With a limit of 50 and 49
        // friends, the first of three applicants is accepted, and the other two remain applicants.
        foreach (var role in applicants.Where(role => HasRoom(player.Role) && HasRoom(role)))
            AddFriend(player, role);

        // A hero for whom the elite stages are still closed gets his invitation from OnDeed, when
        // he reaches their level.
        if (FuncOpenRules.IsOpen(player.Role, FuncType.FUNC_TYPE_LV_ELITE))
            LetBotInvite(player, applicants);
    }

    /// <summary>Lets the first bot among the hero's friends who isn't too far above him invite him to an elite stage.</summary>
    private static void LetBotInvite(Player player, IEnumerable<Role> friends)
    {
        if (friends.FirstOrDefault(friend => friend.IsBot() && !TeamRules.AreFarApart(friend, player.Role)) is { } host)
            player.Server.Invite(new(host.Base.RoleID, player.RoleId, (int)Progress.FirstElite.LevelID, 1));
    }

    /// <summary>
    /// AddFriend doesn't write to a bot's circle, so befriending a bot doesn't use up its room.
    /// </summary>
    private static bool HasRoom(Role role) => role.Get<Circle>().Friends.Count < FriendLists.Limits.FriendCntLimit;

    /// <param name="other">The one who has asked, or a bot.</param>
    private static void AddFriend(Player player, Role other)
    {
        // Handles both directions, and drops the one whose owner is a bot. Requests are removed on
        // both sides, as the two may have asked each other. Friends is a plain list without a
        // check for duplicates, so callers must make sure that the two aren't friends yet.
        foreach (var (role, friend) in new[] { (player.Role, other), (other, player.Role) }.Where(static pair => !pair.Item1.IsBot()))
        {
            role.Get<Circle>().Applicants.Remove(friend.Base.RoleID);
            role.Get<Circle>().Friends.Add(friend.Base.RoleID);
            player.Server.PushFriendLists(role);
        }

        player.CountDeed(Deed.MakeFriend);
        // The other side is credited as well: a hero online through his Player, an offline one
        // directly in his stored Deeds. A bot sends a greeting instead.
        if (other.IsBot())
            player.Server.SendMessage(new(CS_CHAT_TYPE.CS_CHAT_PRIATE, other.Base.RoleID, player.RoleId, ChatRules.Greeting, GameServer.Now));
        else if (player.Server.FindPlayer(other.Base.RoleID) is { } asker)
            asker.CountDeed(Deed.MakeFriend);
        else
            other.Get<Deeds>().Add(Deed.MakeFriend);
    }

    private static void EndFriendship(Player player, Role other)
    {
        var id = player.RoleId;
        player.Role.Get<Circle>().Friends.Remove(other.Base.RoleID);
        // False for a bot, whose circle doesn't hold the player, so there is nobody to notify.
        if (!other.Get<Circle>().Friends.Remove(id))
            return;

        // Sent unasked to the other hero if he is online. IsPassive marks that the friendship was
        // ended by the other side, and the id is that of the player who ended it.
        player.Server.FindPlayer(other.Base.RoleID)?.Push<CSFriendDelRes>(push => (push.IsPassive, push.DelFriendID) = (1, id));
    }

    private static void BlockPlayer(Player player, Role other)
    {
        var circle = player.Role.Get<Circle>();
        var id = other.Base.RoleID;
        Refusal.Unless(other != player.Role, RefusalReason.Yourself);
        Refusal.Unless(!circle.Blocked.Contains(id), RefusalReason.DoneAlready);
        // The friendship has to be ended first, which keeps anyone from being both friend and
        // blocked.
        Refusal.Unless(!circle.Friends.Contains(id), RefusalReason.StillFriends);
        Refusal.Unless(circle.Blocked.Count < FriendLists.Limits.BlackCntLimit, RefusalReason.TooMany);
        // Open requests are dropped in both directions, because AnswerRequests doesn't check for
        // blocks and could still make the two friends.
        circle.Applicants.Remove(id);
        other.Get<Circle>().Applicants.Remove(player.RoleId);
        circle.Blocked.Add(id);
        player.Push<CSQueryBlackListDataRes>(player.FillBlocked);
        player.Server.PushFriendLists(player.Role);
        player.Server.PushFriendLists(other);
    }

    private static void SendStamina(Player player, CSFriendSendTiLiReq req)
    {
        var sent = player.Role.GetToday<FriendGifts>().Sent;
        var meant = player.Role.Get<Circle>().Friends.Where(id => req.IsOneClick == 1 || id == req.RoleID);
        var ids = meant.Where(id => sent.GetValueOrDefault(id) < FriendLists.Limits.SendOnePlayerTiLiLimit);
        // Sends at most one gift to each friend per request, within what is left of the day's
        // total: with a limit of 30 and 28 sent, two friends get one. If nothing is left, or the
        // id isn't a friend's, the list is empty and the request is refused. ToList is needed
        // because the loop changes the counts that the query reads.
        var friends = player.FindRoles(ids).Take((int)FriendLists.Limits.DailyTiLiCntLimit - sent.Values.Sum()).ToList();
        Refusal.Unless(friends.Count > 0, RefusalReason.TooMany);
        foreach (var friend in friends)
        {
            var id = friend.Base.RoleID;
            // A gift to a bot comes straight back: it is put among the player's own gifts with the
            // bot as sender. A hero gets it in his circle, under the player's id.
            var (gifts, giver) = friend.IsBot() ? (player.Role.Get<Circle>().Gifts, id) : (friend.Get<Circle>().Gifts, player.RoleId);
            sent[id] = sent.GetValueOrDefault(id) + 1;
            gifts[giver] = gifts.GetValueOrDefault(giver) + 1;
            player.Server.PushFriendLists(friend);
        }

        player.Server.PushFriendLists(player.Role);
    }

    /// <summary>Collects stamina gifts up to the daily limit. The rest can be collected on another day.</summary>
    private static void CollectStamina(Player player, CSFriendGetTiLiReq req, CSFriendGetTiLiRes res)
    {
        var gifts = player.Role.Get<Circle>().Gifts;
        var today = player.Role.GetToday<FriendGifts>();
        var before = today.Taken;
        // Copies the keys, because the loop changes and removes entries.
        foreach (var giver in gifts.Keys.Where(id => req.IsOneClick == 1 || id == req.RoleID).ToList())
        {
            // With a limit of 20 and 18 collected, a sender's 5 gifts yield 2 and leave 3. Later
            // senders yield 0 and keep theirs.
            var count = Math.Min(gifts[giver], (int)FriendLists.Limits.DailyTiLiMaxCnt - today.Taken);
            today.Taken += count;
            if ((gifts[giver] -= count) == 0)
                gifts.Remove(giver);
        }

        // Can follow the loop, because if nothing was collected, each count was 0 and no gift was
        // used up.
        Refusal.Unless(today.Taken > before, RefusalReason.TooMany);
        res.GetedRoleID = req.RoleID;
        // Taken covers the whole day, so only the increase is paid: 2 new gifts worth 5 each give
        // 10 stamina.
        player.Give(CurrencyType.CURRENCY_STMA, (uint)(today.Taken - before) * FriendLists.Limits.SendTiLiVal);
        player.Server.PushFriendLists(player.Role);
    }
}
