using net;

namespace PracticeServer;

/// <summary>
/// Chooses the heroes who are suggested as friends. A row of the page stays in its place while the player may be about to tap it, also when the hero on it has
/// become a friend.
/// </summary>
public static class FriendSuggestions
{
    /// <summary>Suggests the next heroes who aren't friends yet: players online, other players, bots; of each, similar levels first.</summary>
    public static void SuggestNextPage(this Player player)
    {
        var circle = player.Role.Get<Circle>();
        var strangers = player.Server.Everybody().Where(role => role != player.Role && !circle.Knows(role.Base.RoleID));
        var nearest = strangers.OrderBy(RoleLookup.IsBot).ThenByDescending(player.Server.IsOnline)
            .ThenBy(role => Math.Abs(role.Base.Level - player.Role.Base.Level)).Select(static role => role.Base.RoleID).ToList();
        var next = nearest.FindLastIndex(circle.Suggested.Contains) + 1;
        circle.Suggested = [.. nearest.Skip(next < nearest.Count ? next : 0).Take(FriendLists.Limits.RecommendPlayerCnt)];
    }

    /// <summary>
    /// Sends the page again, as its heroes are now, and the first one if somebody on it is a friend or blocked by now. Called when the player can't see it.
    /// </summary>
    public static void ReplaceSuggestedFriends(this Player player)
    {
        var circle = player.Role.Get<Circle>();
        if (circle.Suggested.Count == 0)
            return;

        if (circle.Suggested.Exists(circle.Knows))
        {
            circle.Suggested.Clear();
            player.SuggestNextPage();
        }

        player.Push<CSFriendRecommendRes>(player.FillSuggestions);
    }

    /// <summary>Shows a hero who has come online in the place of the last bot, because games ask for suggestions only when they start.</summary>
    public static void SuggestNewcomer(this Player player, ulong newcomer)
    {
        var circle = player.Role.Get<Circle>();
        if (!circle.Suggested.Contains(newcomer))
        {
            var place = circle.Suggested.FindLastIndex(Bots.IsBot);
            if (place < 0 || circle.Knows(newcomer))
                return;

            circle.Suggested[place] = newcomer;
        }

        player.Push<CSFriendRecommendRes>(player.FillSuggestions);
    }

    public static void FillSuggestions(this Player player, CSFriendRecommendRes res) =>
        player.FillFriendEntries(res.RecommendFriendList, CSFriendRecommendRes.RecommendFriendListMax, player.FindRoles(player.Role.Get<Circle>().Suggested));
}
