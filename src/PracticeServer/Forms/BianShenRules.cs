/*
 * Handles the client's requests about forms and keeps their results in the hero's FormBook. A
 * request that changes an owned form goes through ChangeForm, which finds the form, runs one step
 * such as RaiseLevel or Smelt on it, then pushes the forms and the hero's strength. Activate makes
 * those pushes itself because the form isn't in the book yet, and Claim works on a collection of
 * forms instead of one. The steps check their conditions with Refusal.Unless and read conditions
 * and costs from the config rows that match the form's current state. Attributes and
 * FillBattleData carry that state into the hero's stats and battles.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>Forms (Forms). Unlocks, upgrades and deploys a hero's transformations. Each deployed one can be used once in a battle.</summary>
public sealed class BianShenRules : Feature
{
    /// <summary>Reward id of the gift that comes when forms open.</summary>
    private const uint c_gift = 23003;

    /// <summary>Number of times that the button for many refines a form.</summary>
    private const int c_manySmelts = 5;

    public BianShenRules()
    {
        On<CSActivateBianShenReq, CSActivateBianShenRes>(static (player, req, _) => Activate(player, (uint)req.BianShenType));
        On<CSWearBianShenReq, CSWearBianShenRes>(static (player, req, _) => ChangeForm(player, req.BianShenType, form => Deploy(player, form, req.iIdx)));
        On<CSUnWearBianShenReq, CSUnWearBianShenRes>(static (player, req, _) => ChangeForm(player, req.BianShenType, form => Withdraw(player, form)));
        On<CSBianShenUpLvReq, CSBianShenUpLvRes>(static (player, req, _) => ChangeForm(player, req.BianShenType, form => RaiseLevel(player, form)));
        On<CSBianShenUpStarLvReq, CSBianShenUpStarLvRes>(static (player, req, _) =>
            ChangeForm(player, req.BianShenType, form => RaiseStar(player, form, req.UseItemID)));
        On<CSBianShenSkillUpLvReq, CSBianShenSkillUpLvRes>(static (player, req, _) =>
            ChangeForm(player, req.BianShenType, form => RaiseSkill(player, form, (uint)req.SkillPos)));
        On<CSBianShenSmeltReq, CSBianShenSmeltRes>(static (player, req, _) => ChangeForm(player, req.BianShenType, form => Smelt(player, form, req)));
        On<CSBianShenSmeltTuPoReq, CSBianShenSmeltTuPoRes>(static (player, req, _) => ChangeForm(player, req.BianShenType, form => BreakThrough(player, form)));
        On<CSBianShenCollectAwardReq, CSBianShenCollectAwardRes>(Claim);
    }

    public override void OnRoleLogin(Player player)
    {
        PushForms(player);
        PushClaimed(player);
        GiveOpeningGift(player);
    }

    /// <summary>
    /// Login alone isn't enough for the opening gift, since a hero can reach the needed level while
    /// playing.
    /// </summary>
    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            GiveOpeningGift(player);
    }

    /// <summary>
    /// Owned forms count whether they are deployed or not, so deploying changes no attributes.
    /// </summary>
    public override IEnumerable<ResAttrImpactData> Attributes(Role role) => role.Get<FormBook>().Forms.SelectMany(static form => form.Attributes());

    /// <summary>
    /// Fills two lists: the owned forms with their skills, and the uses left for the deployed ones.
    /// IndexOf gives -1 for a form that isn't deployed, so those sort first. With Deployed [7, 0,
    /// 3] and the forms 3, 5 and 7, the order is 5, 7, 3.
    /// </summary>
    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var book = role.Get<FormBook>();
        var data = fighter.PlayerData.BaseData;
        var run = fighter.PlayerData.ActorRunData;

        // The battle uses the deployed forms in the order of this list.
        foreach (var form in book.Forms.OrderBy(form => book.Deployed.IndexOf(form.Type)))
        {
            var entry = data.BianShenList.AddNew();
            entry.BianShenType = (int)form.Type;
            entry.StarLevel = form.Star;
            entry.BianShenSkillList.AddRange(form.OpenSkills().SelectMany(static row => row.BianShenSkillList).Where(static id => id != 0));
        }

        // Free slots hold 0 and must not become entries.
        foreach (var type in book.Deployed.Where(static type => type != 0))
            run.BianShenList.Add(new() { BianShenType = (int)type, LeftBianShenCount = 1 });
    }

    /// <summary>
    /// HasGift is passed by reference so that GiveOnce can read and set the flag in the book
    /// itself. It has to stay a field, as a property can't be passed this way.
    /// </summary>
    private static void GiveOpeningGift(Player player) =>
        OpeningGift.GiveOnce(player, FuncType.FUNC_TYPE_BIANSHEN, c_gift, ref player.Role.Get<FormBook>().HasGift);

    private static void Activate(Player player, uint type)
    {
        var forms = player.Role.Get<FormBook>().Forms;
        var row = Tables<BianShenBaseConfig>.Get(row => row.BianShenType == type);
        Refusal.Unless(!forms.Exists(form => form.Type == type), RefusalReason.DoneAlready);
        player.Pay(row.ActivateItemID, row.ActivateItemCnt);
        forms.Add(new() { Type = type });
        PushForms(player);
        player.PushStrength();
    }

    /// <summary>Changes a form and sends the new state. Refuses the request when the hero doesn't have it.</summary>
    private static void ChangeForm(Player player, int type, Action<OwnedForm> change)
    {
        // The uint and the int are compared as long, so a negative type from the client matches no
        // form. When the change throws a Refusal, the pushes below are skipped.
        change(player.Role.Get<FormBook>().Forms.Find(form => form.Type == type) ?? throw new Refusal(RefusalReason.NotOwned));
        PushForms(player);
        player.PushStrength();
    }

    /// <summary>
    /// Slots count from 0 here but from 1 in the config, so slot 0 takes its required hero level
    /// from the row with Index 1.
    /// </summary>
    private static void Deploy(Player player, OwnedForm form, uint slot)
    {
        Refusal.Unless(player.Role.Base.Level >= Tables<BianShenFightConfig>.Get(row => row.Index == slot + 1).PlayerLevel, RefusalReason.NotYet);
        var deployed = player.Role.Get<FormBook>().Deployed;
        // The list grows only when a slot is first used. Deploying to slot 2 of an empty list
        // makes it [0, 0, 0], so that the indexing below is valid.
        while (deployed.Count <= slot)
            deployed.Add(0);

        // A form that is already deployed swaps places with whatever is in the target slot, so no
        // form stands in two slots. Moving 3 to slot 0 of [7, 3] gives [3, 7]; if slot 0 was free,
        // the old slot becomes free.
        if (deployed.IndexOf(form.Type) is >= 0 and var old)
            deployed[old] = deployed[(int)slot];

        deployed[(int)slot] = form.Type;
    }

    /// <summary>
    /// Writes 0 instead of removing the entry, because removal would shift the later forms to other
    /// slots. Does nothing to a form that isn't deployed.
    /// </summary>
    private static void Withdraw(Player player, OwnedForm form)
    {
        var deployed = player.Role.Get<FormBook>().Deployed;
        if (deployed.IndexOf(form.Type) is >= 0 and var slot)
            deployed[slot] = 0;
    }

    private static void RaiseLevel(Player player, OwnedForm form)
    {
        // Must be read before Level changes, since LevelRow looks up the current level. Going from
        // 4 to 5 uses the condition and costs in row 4.
        var row = form.LevelRow();
        Refusal.Unless(player.Role.Base.Level >= row.MinPlayerLv, RefusalReason.NotYet);
        form.Level = form.LevelRow(ahead: 1).BianShenLevel;
        player.Pay(row.NeedItemID, row.NeedItemCnt);
        player.Pay((CurrencyType)row.NeedMoneyType, row.NeedMoneyCnt);
    }

    private static void RaiseStar(Player player, OwnedForm form, uint itemId)
    {
        var row = form.StarRow();
        Refusal.Unless(form.Level >= row.MinBianShenLv, RefusalReason.NotYet);
        // The stars are summed over the collection named by the row, which can include this form's
        // own.
        Refusal.Unless(player.Role.Get<FormBook>().StarsOf(row.UpStarLvCollectType) >= row.UpStarLvMinStarNum, RefusalReason.NotYet);
        // The client picks one of the row's alternative costs by item id. An id of 0 is refused
        // even if an entry has ItemID 0.
        var cost = Array.Find(row.UpStarCostList, cost => itemId != 0 && cost.ItemID == itemId) ?? throw new Refusal(RefusalReason.NoSuchThing);
        form.Star = form.StarRow(ahead: 1).StarLv;
        player.Pay(cost.ItemID, cost.ItemCnt);
    }

    /// <summary>
    /// The cost comes from the current skill row, but the required form level comes from the next
    /// one. A skill without an entry counts as level 1, so its first raise stores the level of row
    /// 2.
    /// </summary>
    private static void RaiseSkill(Player player, OwnedForm form, uint slot)
    {
        var (row, next) = (form.SkillRow(slot), form.SkillRow(slot, ahead: 1));
        Refusal.Unless(form.OpenSkills().Contains(row) && form.Level >= next.NeedBianShenLv, RefusalReason.NotYet);
        player.Pay(row.NeedItemID, row.NeedItemCnt);
        form.SkillLevels[slot] = next.SkillLv;
    }

    /// <summary>Refines a form once or five times. Five stop early when the material runs out or nothing is left to gain.</summary>
    private static void Smelt(Player player, OwnedForm form, CSBianShenSmeltReq req)
    {
        var material = Array.Find(form.SmeltRow().SmeltItemList, item => req.ItemID != 0 && item.ItemID == req.ItemID)
            ?? throw new Refusal(RefusalReason.NoSuchThing);
        Refusal.Unless(form.Unsmelted().Length > 0, RefusalReason.DoneAlready);
        var left = req.IsFive == 1 ? c_manySmelts : 1;
        // The first round goes straight to Pay. Later rounds first check the stack and the open
        // attributes, so five rounds can end after fewer payments.
        do
        {
            player.Pay(material.ItemID, (uint)material.ItemCnt);
            // The open attributes are looked up again for each roll, because the previous roll may
            // have filled one. A round may thus make fewer than AddAttrCnt rolls.
            for (var i = 0; i < material.AddAttrCnt && form.Unsmelted() is { Length: > 0 } open; i++)
            {
                var attr = open[ServerRandom.Instance.Next(open.Length)];
                // Next excludes its upper bound, so the 1 makes RandMaxValue reachable.
                var gained = form.Smelted.GetValueOrDefault(attr.DataType) + ServerRandom.Instance.Next(attr.RandMinValue, attr.RandMaxValue + 1);
                // The cap is what makes an attribute count as full in Unsmelted. With a MaxValue
                // of 100, a gain of 8 on 95 gives 100, not 103.
                form.Smelted[attr.DataType] = Math.Min(attr.MaxValue, gained);
            }
        }
        while (--left > 0 && form.Unsmelted().Length > 0 && player.GetOrAddStack(material.ItemID).Count >= material.ItemCnt);
    }

    /// <summary>
    /// Moves to the next refining level once each attribute of the current one is full.
    /// </summary>
    private static void BreakThrough(Player player, OwnedForm form)
    {
        var row = form.SmeltRow();
        Refusal.Unless(form.Unsmelted().Length == 0 && form.Level >= row.NeedBianShenLevel && form.Star >= row.NeedBianShenStarLv, RefusalReason.NotYet);
        player.Pay(row.NeedItemID, row.NeedItemCnt);
        form.SmeltLevel = form.SmeltRow(ahead: 1).SmeltLevel;
        // Gains belong to one refining level. Kept ones would count towards the caps of the new
        // row and be added to its base values.
        form.Smelted = [];
    }

    /// <summary>
    /// Stars are only compared, not spent, and each step is checked by itself, so steps can be
    /// claimed in any order. The pair of collection and step is the key, as the same SortID may
    /// occur in several collections.
    /// </summary>
    private static void Claim(Player player, CSBianShenCollectAwardReq req, CSBianShenCollectAwardRes res)
    {
        var book = player.Role.Get<FormBook>();
        var step = Tables<BianShenCollectConfig>.Get(row => row.CollectType == req.CollectType && row.SortID == req.SortID);
        Refusal.Unless(book.StarsOf(step.CollectType) >= step.NeedStarNum, RefusalReason.NotYet);
        Refusal.Unless(!book.Claimed.Contains((step.CollectType, step.SortID)), RefusalReason.DoneAlready);
        book.Claimed.Add((step.CollectType, step.SortID));
        player.Reward(res.BootyAwardList, Prize.Booty(step.BootyID));
        PushClaimed(player);
    }

    /// <summary>
    /// Sends the whole state each time, not just the changed form. The fight list keeps its zeros,
    /// so that a position in it is still the slot.
    /// </summary>
    private static void PushForms(Player player)
    {
        var book = player.Role.Get<FormBook>();
        player.Push<CSNotifyBianShenData>(push =>
        {
            push.IsTotal = 1;
            foreach (var form in book.Forms)
                FillEntry(form, book.Deployed.Contains(form.Type), push.BianShenList.AddNew());
        });
        player.Push<CSNotifyBianShenFightData>(push => push.FightList.AddRange(book.Deployed));
    }

    private static void FillEntry(OwnedForm form, bool isDeployed, CSBianShenEntry entry)
    {
        entry.BianShenType = form.Type;
        entry.IsWear = Convert.ToByte(isDeployed);
        entry.Level = form.Level;
        entry.StarLevel = form.Star;
        entry.SmeltLevel = form.SmeltLevel;
        foreach (var skill in form.OpenSkills())
            entry.BianShenSkillList.Add(new() { SkillPos = skill.SkillPos, Level = skill.SkillLv });

        var smelted = entry.SmeltAttrData;
        // Goes through the row's attributes, not through Smelted, so those without a gain are sent
        // with 0.
        foreach (var attr in form.SmeltRow().SmeltAttr)
            smelted.AttrItem.Add(new() { AttrID = (ushort)attr.DataType, Value = form.Smelted.GetValueOrDefault(attr.DataType) });
    }

    private static void PushClaimed(Player player) => player.Push<CSNotifyBianShenCollectData>(push =>
    {
        foreach (var (collection, step) in player.Role.Get<FormBook>().Claimed)
            push.CollectAwardList.Add(new() { CollectType = collection, SortID = step });
    });
}
