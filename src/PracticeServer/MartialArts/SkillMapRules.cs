using net;
using ResDef;

namespace PracticeServer;

/// <summary>The groups of skills that a hero has bought and chosen.</summary>
public sealed class SkillGroups
{
    public HashSet<uint> Bought = [];

    /// <summary>Chosen group by set, unless it is the first.</summary>
    public Dictionary<uint, uint> Chosen = [];
}

/// <summary>Skill map (MartialArts/SkillMap). Unlocks sets of skills with the story, and lets heroes choose the group that each offers in battle.</summary>
public sealed class SkillMapRules : Feature
{
    public SkillMapRules()
    {
        On<CSSkillGroupActiveReq, CSSkillGroupActiveRes>(static (player, req, _) =>
        {
            var group = Find(player.Role, req.GroupID);
            Refusal.Unless(!Has(player.Role, group) && player.Role.Get<SkillGroups>().Bought.Add(group.GroupID), RefusalReason.DoneAlready);
            player.Pay(group.ActiveParam[0], group.ActiveParam[1]);
            Push(player, false);
        });
        On<CSSwapSkillGroupReq, CSSwapSkillGroupRes>(static (player, req, _) =>
        {
            var group = Find(player.Role, req.GroupID);
            Refusal.Unless(Has(player.Role, group), RefusalReason.NotOwned);
            player.Role.Get<SkillGroups>().Chosen[group.GroupSetID] = group.GroupID;
            Push(player, false);
        });
    }

    public override void OnRoleLogin(Player player) => Push(player, true);

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.WinLevel)
            Push(player, false);
    }

    public override void FillBattleData(Role role, CSActorBattleData fighter) =>
        fighter.PlayerData.BaseData.SkillGroupList.AddRange(OpenSets(role).Select(set => (int)Current(role, set)));

    private static IEnumerable<uint> OpenSets(Role role) => Tables<GroupUnlockConfig>.Rows
        .Where(set => set.UnlockPassLevelID == 0 || role.Get<Progress>().Won.ContainsKey(set.UnlockPassLevelID)).Select(static set => set.GroupSetID);

    private static GroupSkillBankConfig Find(Role role, uint id) =>
        Tables<GroupSkillBankConfig>.Get(row => row.GroupID == id && OpenSets(role).Contains(row.GroupSetID));

    private static bool Has(Role role, GroupSkillBankConfig group) => group.ActiveParam[0] == 0 || role.Get<SkillGroups>().Bought.Contains(group.GroupID);

    /// <summary>The group that a set offers in battle.</summary>
    private static uint Current(Role role, uint set) =>
        role.Get<SkillGroups>().Chosen.GetValueOrDefault(set, Tables<GroupSkillBankConfig>.Get(row => row.GroupSetID == set).GroupID);

    private static void Push(Player player, bool isAll)
    {
        // Listed now: a set that is unlocked before the push is sent comes with the next one, and the client shows it as new.
        var sets = OpenSets(player.Role).ToList();
        player.Push<CSSkillHandbookData>(push =>
        {
            push.IsAll = (byte)(isAll ? 1 : 0);
            foreach (var id in sets)
            {
                var set = push.GroupSetList.AddNew();
                set.GroupSetID = id;
                set.CurGroupID = Current(player.Role, id);
                foreach (var group in Tables<GroupSkillBankConfig>.Rows.Where(row => row.GroupSetID == id && Has(player.Role, row)))
                    set.GroupList.Add(group.GroupID);
            }
        });
    }
}
