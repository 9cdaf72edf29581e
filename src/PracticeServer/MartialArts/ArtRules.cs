/*
 * Keeps a hero's martial arts, as levels by art and equipped arts by slot, and lets him learn,
 * upgrade and equip them. Requests change the MartialArts record and then push all of it to the
 * client. Learning and upgrading also push his strength, since each learned art adds attributes,
 * equipped or not. In battle only the slots count, and FillBattleData looks up their levels, so an
 * equipped art must also be in Levels.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>The arts that a hero has learned, and those that he has equipped.</summary>
public sealed class MartialArts
{
    /// <summary>Levels by art.</summary>
    public Dictionary<uint, uint> Levels = [];

    /// <summary>Ids of the equipped arts, by slot.</summary>
    public Dictionary<byte, uint> Slots = [];

    /// <summary>Whether he has got the pages of his first move.</summary>
    public bool HasGift;

    public void FillArts(CSNotifyWuXueData data)
    {
        data.IsTotal = 1;
        data.HaveInstallData = 1;
        foreach (var (id, level) in Levels)
            data.WuXueList.Add(new() { WuXueID = id, WuXueLevel = level });

        foreach (var (pos, id) in Slots)
            data.WuXuePosData.WuXuePosList.Add(new() { Pos = pos, WuXueID = id });
    }
}

/// <summary>Martial arts (MartialArts/Arts). Teaches and upgrades martial arts, and equips two moves for battle.</summary>
public sealed class ArtRules : Feature
{
    /// <summary>Reward id of the gift that comes when moves open: the pages of the first one.</summary>
    private const uint c_gift = 24022;

    private static readonly byte[] s_slots = [1, 2];

    public ArtRules()
    {
        On<CSStudyWuXueReq, CSStudyWuXueRes>(static (player, req, _) => BuyArt(player, req.WuXueID));
        On<CSUpWuXueLvReq, CSUpWuXueLvRes>(static (player, req, _) => RaiseArt(player, req.WuXueID));
        On<CSInstallWuXueReq, CSInstallWuXueRes>(static (player, req, _) =>
        {
            var arts = player.Role.Get<MartialArts>();
            Refusal.Unless(s_slots.Contains(req.Pos) && arts.Levels.ContainsKey(req.WuXueID), RefusalReason.NotOwned);
            // Only an art whose row at the current level has a skill can be equipped. The others
            // work through their attributes alone.
            Refusal.Unless(Step(req.WuXueID, arts.Levels[req.WuXueID]).SkillID != 0, RefusalReason.NotOwned);
            // The key is 0 if the art is in no slot, which is unambiguous because slots start at
            // 1.
            var left = arts.Slots.FirstOrDefault(slot => slot.Value == req.WuXueID).Key;
            var replaced = arts.Slots.GetValueOrDefault(req.Pos);
            arts.Slots = arts.Slots.Where(slot => slot.Value != req.WuXueID).ToDictionary();
            // An art that is already equipped trades places, so it never fills two slots. With A
            // in 1 and B in 2, putting A in 2 gives left = 1 and replaced = B; A is removed, B
            // goes to 1 and A to 2. A newly equipped art has left = 0 and simply pushes out the
            // old one.
            if (left != 0 && replaced != 0)
                arts.Slots[left] = replaced;

            arts.Slots[req.Pos] = req.WuXueID;
            Push(player);
        });
        On<CSUninstallWuXueReq, CSUninstallWuXueRes>(static (player, req, _) =>
        {
            player.Role.Get<MartialArts>().Slots.Remove(req.Pos);
            Push(player);
        });
    }

    /// <summary>Teaches an art free of charge.</summary>
    public static void Teach(Player player, uint artId)
    {
        Refusal.Unless(player.Role.Get<MartialArts>().Levels.TryAdd(artId, 1), RefusalReason.DoneAlready);
        Push(player);
        player.PushStrength();
    }

    /// <summary>Learns an art at level 1 and equips it.</summary>
    public static void LearnAndEquip(Role role, uint artId)
    {
        var arts = role.Get<MartialArts>();
        arts.Levels[artId] = 1;
        arts.Slots[1] = artId;
    }

    public override void OnRoleLogin(Player player)
    {
        Push(player);
        GiveOpeningGift(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            GiveOpeningGift(player);
    }

    public override IEnumerable<ResAttrImpactData> Attributes(Role role) =>
        role.Get<MartialArts>().Levels.SelectMany(static art => Step(art.Key, art.Value).ImpactData).Where(static impact => impact.DataType != 0);

    public override void FillBattleData(Role role, CSActorBattleData fighter)
    {
        var arts = role.Get<MartialArts>();
        var data = fighter.PlayerData.BaseData;
        foreach (var (pos, id) in arts.Slots)
        {
            // Extra levels from MoveLevels may not lead past the art's last row, or Step would
            // look for a level that the table doesn't have. Level 9 with 3 more and a last row of
            // 10 gives 10.
            var last = Tables<WuXueLevelUpConfig>.Rows.Where(row => row.ID == id).Max(static row => row.Level);
            var level = Math.Min((uint)last, arts.Levels[id] + role.MoveLevels(id));
            var move = new ZhaoShiSkillEntry { ZhaoShiID = (int)id, Level = (int)level, Pos = pos, SkillID = Step(id, level).SkillID };
            data.ZhaoShiSkillList.Add(move);
            data.ZhaoShiTotalList.Add(move);
        }

        // A hero enters the battle with his skills ready.
        if (arts.Slots.Count > 0)
            fighter.PlayerData.ActorRunData.Mp = fighter.PlayerData.AttrData.MaxMP;
    }

    /// <summary>Exchanges books for what they contain.</summary>
    public override Prize[]? Use(Player player, GoodsConfig goods, uint count) =>
        IsBook(goods) ? [.. Prize.Booty((uint)goods.Func.ArrFuncParam[1]).Select(prize => prize with { Count = prize.Count * count })] : null;

    /// <summary>
    /// The first parameter of a book is the art it teaches, which BuyArt compares, and the second
    /// is the reward that Use pays out.
    /// </summary>
    private static bool IsBook(GoodsConfig goods) => goods.Func.FuncValue == (byte)GoodsFuncType.GOODS_FUNCTYPE_WUXUE;

    /// <summary>
    /// Called at login and at each new level. The flag goes by reference so that GiveOnce can set
    /// it, which is why HasGift has to stay a field.
    /// </summary>
    private static void GiveOpeningGift(Player player) =>
        OpeningGift.GiveOnce(player, FuncType.FUNC_TYPE_BATTLE_SKILL, c_gift, ref player.Role.Get<MartialArts>().HasGift);

    private static WuXueLevelUpConfig Step(uint id, uint level) => Tables<WuXueLevelUpConfig>.Get(row => row.ID == id && row.Level == level);

    private static void BuyArt(Player player, uint id)
    {
        var art = Tables<WuXueBaseConfig>.Get(row => row.WuXueID == id);
        // A book in the bag is used before any other price or condition. The stack is asked for
        // last, so GetOrAddStack runs only for books of this art.
        var book = Tables<GoodsConfig>.Rows.Find(goods => IsBook(goods) && goods.Func.ArrFuncParam[0] == id && player.GetOrAddStack(goods.ItemID).Count > 0);
        if (book is not null)
            player.Pay(book.ItemID, 1);
        else if (art.ActiveType == (byte)WuXueActiveType.SuiPianActive)
            player.Pay((uint)art.ActiveCostItemID, (uint)art.ActiveCostItemNum);
        else if (art.ActiveType == (byte)WuXueActiveType.MenPaiActive)
            Refusal.Unless(Membership.SectTeaches(player.Role, id), RefusalReason.NotYet);
        else
            Refusal.Unless(art.ActiveType == (byte)WuXueActiveType.DianCangActive && KnowsPartsOf(player.Role, art), RefusalReason.NotYet);

        Teach(player, id);
    }

    /// <summary>Whether the hero knows all arts that a classic collects.</summary>
    private static bool KnowsPartsOf(Role role, WuXueBaseConfig classic) =>
        classic.CollectWuXue.All(part => part <= 0 || role.Get<MartialArts>().Levels.ContainsKey((uint)part));

    private static void RaiseArt(Player player, uint id)
    {
        var known = player.Role.Get<MartialArts>().Levels;
        Refusal.Unless(known.TryGetValue(id, out var level), RefusalReason.NotOwned);
        // The required hero level stands in the row of the level he is going to, the cost in the
        // row of the one he has. From 4 to 5, row 5 sets the requirement and row 4 the price.
        Refusal.Unless(player.Role.Base.Level >= Step(id, level + 1).NeedRoleLevel, RefusalReason.NotYet);
        var step = Step(id, level);
        if (step.LevelUpType == (byte)WuXueLevelUpType.ItemLevelUp)
            player.Pay((uint)step.CostItemID, (uint)step.CostItemNum);
        else
            player.Pay(CurrencyType.CURRENCY_GOLD, (uint)step.CostGoldNum);

        known[id]++;
        Push(player);
        player.PushStrength();
    }

    private static void Push(Player player) => player.Push<CSNotifyWuXueData>(player.Role.Get<MartialArts>().FillArts);
}
