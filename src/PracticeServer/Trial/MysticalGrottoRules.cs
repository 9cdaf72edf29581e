/*
 * Runs a seasonal trial in which a hero spends stamina to open the cells of a tier's board,
 * collects what they hold, and fights the boss once his cell is shown and reachable. Client
 * requests pass through one wrapper that checks the event, rolls the season and day over, applies
 * the rule and pushes the new state. A battle takes another path: Admit checks the boss's cell,
 * FillEntry hands over skills and buffs, and Finish records the win that lets the hero move on.
 * The state lives in GrottoRun for the season and GrottoDay for the day, so BeginSeasonAndDay must
 * run before either is used.
 */
using net;
using ResDef;
using static net.MysticalGrottoGridState;
using static net.MysticalGrottoGridType;
using static ResDef.MysticalGrottoParam;

namespace PracticeServer;

/// <summary>A hero's run of a season. Tier 0: not started.</summary>
public sealed class GrottoRun
{
    /// <summary>The season of this run, and how often its skills were drawn anew for a price.</summary>
    public int Season, Draws;

    /// <summary>Counts how often skills were drawn or learned. When it changes, the skill list is marked as changed in the next push.</summary>
    public int Learned;
    /// <summary>The current tier, and the last one whose boss was beaten.</summary>
    public uint Tier, Deepest;

    /// <summary>The deepest tier of earlier seasons whose boss was beaten.</summary>
    public uint Record;

    /// <summary>Level of the weapon.</summary>
    public int Weapon = 1;
    /// <summary>
    /// Set by a win in Finish and cleared by EnterTier. While it is set, the boss can't be fought
    /// again and the next tier may be entered.
    /// </summary>
    public bool IsBossBeaten;
    public GrottoBoard Board = new();

    /// <summary>Skill levels, by id in the skill library.</summary>
    public Dictionary<uint, int> Skills = [];

    /// <summary>The deepest tier of all seasons whose boss was beaten.</summary>
    public int DeepestEver() => (int)Math.Max(Record, Deepest);
}

/// <summary>What a hero has done in the grotto today.</summary>
public sealed class GrottoDay
{
    /// <summary>Whether he has got the day's stamina.</summary>
    public bool HasStamina;
    /// <summary>How often he has bought stamina, and begun again at the first tier.</summary>
    public uint Bought, Resets;
    /// <summary>
    /// Claims of free gifts today, by GoodID. Packs that cost money are counted in WaresBought, and
    /// Push adds the two.
    /// </summary>
    public Dictionary<uint, int> FreeGifts = [];
}

/// <summary>Grotto (Trial/Grotto). Opens the cells of a board for stamina until the tier's boss is found. His defeat unlocks the next tier.</summary>
public sealed class MysticalGrottoRules : BattleMode
{
    /// <summary>
    /// Opening a cell costs one of these. Using an item that was found, or being hit by a bomb,
    /// costs none.
    /// </summary>
    private const CurrencyType c_stamina = CurrencyType.CURRENCY_MYSTICAL_GROTTO_STMA;
    /// <summary>Type of a special item. The other one shows the boss.</summary>
    private const int c_bomb = 1;
    /// <summary>Flags that tell the client which lists have changed.</summary>
    private const int c_skills = 1, c_cells = 2, c_gifts = 4, c_everything = 255;
    /// <summary>Number of skills that a hero can learn, and of buffs that the message to a battle holds.</summary>
    private const int c_mostSkills = 4, c_mostBuffs = 10;
    /// <summary>
    /// Ranks by this season's Deepest, not by Record, so a hero's rank starts from nothing after a
    /// season change.
    /// </summary>
    private static readonly Board s_board = Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_MYSTICAL_GROTTO, static role => (int)role.Get<GrottoRun>().Deepest, 11) with { EndOfRound = Season.LastDayOf };

    public MysticalGrottoRules()
    {
        // A hero who starts still has tier 0, so the check for a run must be off here.
        OnGrottoRequest<CSMysticalGrottoStartReq, CSMysticalGrottoStartRes>(Start, needsRun: false);
        OnGrottoRequest<CSMysticalGrottoSmashGridReq, CSMysticalGrottoSmashGridRes>(static (player, run, req, res) =>
        {
            // The cell is looked up before stamina is paid, so a wrong position or an opened cell
            // is refused at no cost.
            var cell = FindReachableCell(run, req.PosX, req.PosY, MYSTICAL_GROTTO_GRID_STATE_CLOSE);
            player.Pay(c_stamina, 1);
            OpenCell(player, run, cell, res.BootyAwardList);
        });
        OnGrottoRequest<CSMysticalGrottoUseItemReq, CSMysticalGrottoUseItemRes>(UseItem);
        OnGrottoRequest<CSMysticalGrottoNextTierReq, CSMysticalGrottoNextTierRes>(static (_, run, _, _) =>
        {
            Refusal.Unless(run.IsBossBeaten, RefusalReason.NotYet);
            // The number of rows serves as the number of the last tier, so tiers must be numbered
            // from 1 without gaps. With 10 rows, a hero on tier 9 may go on and one on tier 10 may
            // not.
            Refusal.Unless(run.Tier < Tables<MysticalGrottoBaseConfig>.Rows.Count, RefusalReason.GrottoBottom);
            EnterTier(run, run.Tier + 1);
        });
        OnGrottoRequest<CSMysticalGrottoResetReq, CSMysticalGrottoResetRes>(static (player, run, _, _) =>
        {
            // The count is compared before it grows: with a limit of 2, the resets that find 0 and
            // 1 pass, and the one that finds 2 is refused.
            Refusal.Unless(player.Role.GetToday<GrottoDay>().Resets++ < Param(MYSTICAL_GROTTO_PARAM_DAY_GET_RESET_NUM), RefusalReason.TooMany);
            // Deepest stays as it is, so tiers that are climbed again don't bring their
            // first-victory prizes again.
            EnterTier(run, 1);
        });
        OnGrottoRequest<CSMysticalGrottoRandomSkillReq, CSMysticalGrottoRandomSkillRes>(static (player, run, _, _) =>
        {
            // Skills can be drawn anew just on tiers where EnterTier has drawn a fresh set. It
            // also sets Draws to 0 there, so the limit holds for each such visit.
            Refusal.Unless(TierOf(run).IsReset != 0 && run.Draws < Param(MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_NUM), RefusalReason.TooMany);
            PayStep(player, MYSTICAL_GROTTO_PARAM_RANDOM_SKILL_PRICEID, ++run.Draws);
            DrawSkills(run);
        });
        OnGrottoRequest<CSMysticalGrottoBuyStmaReq, CSMysticalGrottoBuyStmaRes>(static (player, _, _, _) =>
        {
            var today = player.Role.GetToday<GrottoDay>();
            Refusal.Unless(today.Bought < Param(MYSTICAL_GROTTO_PARAM_DAY_BUY_STMA_NUM), RefusalReason.TooMany);
            // Raises the count first because price steps begin at 1: the first purchase of a day
            // looks up step 1.
            PayStep(player, MYSTICAL_GROTTO_PARAM_BUY_STMA_PRICEID, (int)++today.Bought);
            player.Role.Money(c_stamina) += Param(MYSTICAL_GROTTO_PARAM_BUY_STMA);
        });
        OnGrottoRequest<CSMysticalGrottoBuyFreeGiftReq, CSMysticalGrottoBuyFreeGiftRes>(static (player, _, req, res) =>
        {
            // The price is part of the search, so the id of a pack that costs money doesn't match
            // here.
            var gift = Tables<MysticalGrottoGiftConfig>.Get(row => row.GoodID == req.GoodID && row.Price == 0);
            var taken = player.Role.GetToday<GrottoDay>().FreeGifts;
            taken[req.GoodID] = taken.GetValueOrDefault(req.GoodID) + 1;
            // The count already includes this claim, hence "at most": with a limit of 1 the first
            // claim gives 1 and passes, the second gives 2 and is refused.
            Refusal.Unless(taken[req.GoodID] <= gift.LimitCnt, RefusalReason.DoneAlready);
            player.Reward(res.BootyAwardList, Prize.Booty(gift.BootyID));
        }, needsRun: false);
    }

    public override ActivityType[] Festivals => [ActivityType.ACTIVITY_TYPE_MYSTICAL_GROTTO];

    public override uint ResultTime => LastEvening;

    public override IEnumerable<Board> Boards => [s_board];

    public override IEnumerable<Ware> Wares(Role role) => Tables<MysticalGrottoGiftConfig>.Rows.Where(static gift => gift.Price != 0).Select(WareOf);

    /// <summary>
    /// A purchase doesn't come through OnGrottoRequest, so Paid has to push the new gift counts
    /// itself.
    /// </summary>
    private static Ware WareOf(MysticalGrottoGiftConfig gift) =>
        new((uint)gift.GoodID, ChargeGoods.GrottoPack, "洞天礼包|Grotto pack", (int)gift.Price, Prize.Booty(gift.BootyID))
        {
            DailyLimit = gift.LimitCnt,
            Paid = static player => Push(player, c_gifts),
        };

    public override bool HasLevel(LevelBaseConfig level) => level.LogicType == (int)BattleCore.LevelLogicType.MysticalGrottoLevelType;

    public override void OnRoleLogin(Player player)
    {
        BeginSeasonAndDay(player);
        Push(player, c_everything);
        player.Push<CSNotifyGrottoNextOpenTime>(push => push.NextOpenTime = Season.Of(player.Role).End + 1);
    }

    public override void OnCurrencyChanged(Player player, CurrencyType currency)
    {
        // Both amounts are part of the grotto message. Flag 0 sends them without marking a list as
        // changed.
        if (currency is c_stamina or CurrencyType.CURRENCY_MYSTICAL_GROTTO_CRYSTAL)
            Push(player, 0);
    }

    public override void Admit(Player player, LevelBaseConfig level)
    {
        CheckRunning(player);
        // May replace the board, so a boss found last season no longer admits anybody.
        BeginSeasonAndDay(player);
        Refusal.Unless(
            player.Role.Get<GrottoRun>() is { IsBossBeaten: false, Board: var board }
            && board.Boss() is { } boss
            && boss.IsShown()
            && board.IsReachable(boss)
            && boss.Content().ConcreteID == level.LevelID,
            RefusalReason.LevelClosed);
    }

    public override void FillEntry(Player player, CSNotifyEnterLevel push)
    {
        var (run, data) = (player.Role.Get<GrottoRun>(), push.MysticalGrottoData);
        push.HasMysticalGrotto = 1;
        data.Tier = run.Tier;
        data.WeaponLevel = (uint)run.Weapon;
        var power = player.Role.Base.FightVal;
        // Both ends of a band count as inside, and the first matching row wins. Without a match
        // the id is 0.
        data.FightRatioID = Tables<MysticalGrottoFightRatioConfig>.Rows.Find(row => row.FightMin <= power && power <= row.FightMax)?.ID ?? 0;
        foreach (var (id, level) in run.Skills)
            data.SkillList.Add(new() { SkillID = (int)id, Level = level });

        foreach (var cell in run.Board.Cells.Where(static cell => cell.IsOpen() && cell.Is(MYSTICAL_GROTTO_GRID_TYPE_BUFF)).Take(c_mostBuffs))
            data.BuffList.Add(cell.Content().ConcreteID);
    }

    public override Action<CSFinLevelRes> Finish(Player player, LevelBaseConfig level, CSFinLevelReq req)
    {
        // The season may have changed during the fight. The tier is then 0, which differs from the
        // one the fight began with, and the win is ignored.
        BeginSeasonAndDay(player);
        var run = player.Role.Get<GrottoRun>();
        // A win counts once, and for the tier it was fought on. If a fight began on tier 3 and the
        // hero has gone back to tier 1 since, 1 differs from 3 and he gets nothing.
        var isOver = run.IsBossBeaten || run.Tier != req.ClientData.StartParam.MysticalGrottoData.Tier;
        if (req.IsWin == 0 || isOver)
            return static _ => { };

        // Must be worked out before Deepest is raised below, or no victory would look like the
        // first. With Deepest 4, a win on tier 5 adds the tier's prize; a later win on tier 3
        // brings the level's own booty alone.
        var first = run.Tier > run.Deepest ? Prize.Booty((uint)Tables<MysticalGrottoTierBootyConfig>.Get(row => row.Tier == run.Tier).BootyID) : [];
        Prize[] prizes = [.. first, .. Prize.Booty((uint)level.BaseBooty)];
        run.IsBossBeaten = true;
        run.Deepest = Math.Max(run.Deepest, run.Tier);
        player.Give(prizes);
        Push(player, c_cells);
        // The prizes have been given above; this just lists them in the response.
        return res => res.BootyList.AddPrizes(prizes);
    }

    /// <summary>Registers a handler that is refused when the grotto is closed, and pushes the changes.</summary>
    /// <param name="needsRun">Whether the hero must have started a run.</param>
    private void OnGrottoRequest<TReq, TRes>(Action<Player, GrottoRun, TReq, TRes> rule, bool needsRun = true)
        where TReq : ProtoBase.ProtoBaseMessage where TRes : ProtoBase.ProtoBaseMessage =>
        On<TReq, TRes>((player, req, res) =>
        {
            CheckRunning(player);
            BeginSeasonAndDay(player);
            var run = player.Role.Get<GrottoRun>();
            // Copied before the rule runs. Comparing the counter also detects a redraw that leaves
            // as many skills as before.
            var skills = run.Learned;
            Refusal.Unless(!needsRun || run.Tier > 0, RefusalReason.NotYet);
            rule(player, run, req, res);
            Push(player, run.Learned == skills ? c_cells | c_gifts : c_cells | c_gifts | c_skills);
        });

    private static void Start(Player player, GrottoRun run, CSMysticalGrottoStartReq req, CSMysticalGrottoStartRes res)
    {
        Refusal.Unless(run.Tier == 0, RefusalReason.DoneAlready);
        player.Role.Money(c_stamina) += Param(MYSTICAL_GROTTO_PARAM_INIT_STMA);
        // The initial stamina replaces the daily amount on the first day. Without this, the next
        // request would add the daily amount as well.
        player.Role.GetToday<GrottoDay>().HasStamina = true;
        EnterTier(run, 1);
    }

    private static void EnterTier(GrottoRun run, uint tier)
    {
        // Must come first, since TierOf and the skill pool go by run.Tier.
        run.Tier = tier;
        run.IsBossBeaten = false;
        run.Board = GrottoBoard.Make(TierOf(run));
        // On a tier without a reset the hero keeps his skills, weapon level and count of redraws;
        // the board alone is new.
        if (TierOf(run).IsReset == 0)
            return;

        run.Draws = 0;
        run.Weapon = 1;
        DrawSkills(run);
    }

    private static void DrawSkills(GrottoRun run)
    {
        run.Learned++;
        // Replaces all skills with new ones at level 1. A small pool gives fewer than SkillNum,
        // and an id that is drawn twice would make ToDictionary throw, so a pool must list each id
        // once.
        run.Skills = Pool(run).Shuffled().Take((int)TierOf(run).SkillNum).ToDictionary(static id => id, static _ => 1);
    }

    /// <summary>Gives a new or upgraded skill; when there is none, a better weapon.</summary>
    private static void LearnSkill(GrottoRun run)
    {
        run.Learned++;
        // A skill qualifies if the library has its next level and the hero either knows it or has
        // room. With four skills learned, one at level 2 qualifies if there is a row for level 3,
        // and unknown ones don't. FirstOrDefault gives 0 when nothing qualifies, so 0 can't be a
        // skill's id.
        var id = Pool(run).Shuffled().FirstOrDefault(id =>
            (run.Skills.ContainsKey(id) || run.Skills.Count < c_mostSkills) && Entry(id, run.Skills.GetValueOrDefault(id) + 1) is not null);
        if (id != 0)
            run.Skills[id] = run.Skills.GetValueOrDefault(id) + 1;
        else
            run.Weapon = Math.Min(run.Weapon + 1, (int)Param(MYSTICAL_GROTTO_PARAM_WEAPON_MAX_LEVEL));
    }

    private static void UseItem(Player player, GrottoRun run, CSMysticalGrottoUseItemReq req, CSMysticalGrottoUseItemRes res)
    {
        var cell = FindReachableCell(run, req.PosX, req.PosY, MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE);
        var item = Tables<MysticalGrottoSpecialItemConfig>.Get(row => row.SpecialItemID == cell.Content().ConcreteID);
        // Marks the item as used first, so a repeated request no longer finds it in the state that
        // it needs.
        cell.State = MYSTICAL_GROTTO_GRID_STATE_ITEM_ALREADY_USE;
        if (item.SpecialItemType == c_bomb)
        {
            // FindAll builds the whole list before the first cell is blasted, so opening one cell
            // doesn't affect which others are hit. Cells already shown are left alone and pay
            // nothing twice.
            var hits = run.Board.GetBlastArea(cell, (int)item.Param1, (int)item.Param2).FindAll(static hit => !hit.IsShown());
            hits.ForEach(hit => BlastCell(player, run, hit, res.BootyAwardList));
        }
        else if (run.Board.Boss() is { } boss && !boss.IsShown())
        {
            // This shows the boss but clears no way to him: Admit still asks for a reachable cell.
            boss.State = MYSTICAL_GROTTO_GRID_STATE_USE_ITEM_OPEN;
        }
    }

    private static void OpenCell(Player player, GrottoRun run, GrottoBoard.Cell cell, CSBootyAwardList found)
    {
        // A special item is just uncovered here. It takes effect with a separate request, which
        // looks for this state.
        cell.State = cell.Is(MYSTICAL_GROTTO_GRID_TYPE_SPECIAL_ITEM) ? MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE : MYSTICAL_GROTTO_GRID_STATE_COMMON_OPEN;
        if (cell.Is(MYSTICAL_GROTTO_GRID_TYPE_BOOTY))
            player.Reward(found, Prize.Booty(cell.Content().ConcreteID));

        if (cell.Is(MYSTICAL_GROTTO_GRID_TYPE_SKILL))
            LearnSkill(run);
    }

    /// <summary>Destroys the cells around a bomb. A destroyed rock still doesn't open a path.</summary>
    private static void BlastCell(Player player, GrottoRun run, GrottoBoard.Cell cell, CSBootyAwardList found)
    {
        // Opens the cell first, so the hero gets its booty or skill, and then adjusts the state.
        // Special items stay usable, and a boss's cell stays normally opened so that he can still
        // be fought.
        OpenCell(player, run, cell, found);
        if (cell.Is(MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE))
            cell.State = MYSTICAL_GROTTO_GRID_STATE_OBSTACLE_OPEN;
        else if (cell.State == MYSTICAL_GROTTO_GRID_STATE_COMMON_OPEN && !cell.Is(MYSTICAL_GROTTO_GRID_TYPE_LEVEL))
            cell.State = MYSTICAL_GROTTO_GRID_STATE_USE_BOMB_OPEN;
    }

    private static GrottoBoard.Cell FindReachableCell(GrottoRun run, int x, int y, MysticalGrottoGridState state) =>
        run.Board.Cells.Find(cell => (cell.X, cell.Y, cell.State) == (x, y, state) && run.Board.IsReachable(cell))
            ?? throw new Refusal(RefusalReason.NoSuchThing);

    /// <summary>In a new season mails last season's rank reward and ends the run; on a new day adds stamina.</summary>
    private static void BeginSeasonAndDay(Player player)
    {
        var run = player.Role.Get<GrottoRun>();
        var season = Season.Of(player.Role).Number;
        var today = player.Role.GetToday<GrottoDay>();
        if (run.Season != season)
        {
            var bands = Tables<MysticalGrottoRankBootyConfig>.Rows.Select(static row => (row.RankMin, row.RankMax, (uint)row.BootyID));
            // Has to come before Deepest is cleared below, because the board ranks by it.
            s_board.MailPrize(player, "洞天|Grotto", bands);
            run.Season = season;
            run.Tier = 0;
            run.Record = Math.Max(run.Record, run.Deepest);
            run.Deepest = 0;
            run.Board = new();
            run.Skills = [];
        }

        // Running this again on the same day adds nothing. A hero without a run gets no daily
        // stamina, and his flag stays unset until he starts.
        if (run.Tier > 0 && !today.HasStamina)
            player.Role.Money(c_stamina) += Param(MYSTICAL_GROTTO_PARAM_DAY_GET_STMA_NUM);

        today.HasStamina |= run.Tier > 0;
    }

    private static void PayStep(Player player, MysticalGrottoParam priceList, int purchase)
    {
        // Each purchase has its own row, so the table needs one for every step up to the limit: a
        // third redraw looks for Num 3.
        var price = Tables<LadderPriceConfig>.Get(row => row.PriceID == Param(priceList) && row.Num == purchase);
        player.Pay((CurrencyType)price.CurrencyType, (uint)price.CurrencyNum);
    }

    /// <summary>Ids of the skills that can be learned on this tier.</summary>
    private static IEnumerable<uint> Pool(GrottoRun run) =>
        Tables<RandomSkillConfig>.Rows.Where(row => row.RandomSkiilPoolID == TierOf(run).SkillGroupID).Select(static row => (uint)row.RandomSkillLibraryId);

    /// <summary>
    /// Null when the library has no such level. LearnSkill takes that as the end of a skill's
    /// upgrades.
    /// </summary>
    private static RandomSkillLibraryConfig? Entry(uint id, int level) => Tables<RandomSkillLibraryConfig>.Rows.Find(row => row.ID == id && row.Level == level);

    private static MysticalGrottoBaseConfig TierOf(GrottoRun run) => Tables<MysticalGrottoBaseConfig>.Get(row => row.Tier == run.Tier);

    private static uint Param(MysticalGrottoParam id) => (uint)Tables<MysticalGrottoParamConfig>.Get(row => row.ParamID == (uint)id).ParamValue;

    /// <param name="changed">Flags of the lists that have changed. All lists are sent.</param>
    private static void Push(Player player, int changed)
    {
        var run = player.Role.Get<GrottoRun>();
        var role = player.Role;
        var today = player.Role.GetToday<GrottoDay>();
        player.Push<CSNotifyMysticalGrottoData>(push =>
        {
            push.DirtyBit = (byte)changed;
            push.IsStart = Convert.ToByte(run.Tier > 0);
            push.IsSucc = Convert.ToByte(run.IsBossBeaten);
            push.Tier = run.Tier;
            push.GridID = run.Board.Layout;
            push.WeaponLevel = (uint)run.Weapon;
            push.RandomSkillCnt = (uint)run.Draws;
            push.Stma = role.Money(c_stamina);
            push.Crystal = role.Money(CurrencyType.CURRENCY_MYSTICAL_GROTTO_CRYSTAL);
            push.BuyStmaCnt = today.Bought;
            push.ResetCnt = Param(MYSTICAL_GROTTO_PARAM_DAY_GET_RESET_NUM) - today.Resets;
            // Stays 0 until the boss's cell is shown, so the client doesn't learn the level early.
            push.LevelID = run.Board.Boss() is { } boss && boss.IsShown() ? (int)boss.Content().ConcreteID : 0;
            foreach (var (id, level) in run.Skills)
            {
                // The client's list needs the SkillID of the entry for this level, while FillEntry
                // sends the library id and the level.
                if (Entry(id, level) is { } skill)
                    push.SkillList.Add((uint)skill.SkillID);
            }

            // Cells that aren't shown are left out, so their contents aren't given away.
            foreach (var cell in run.Board.Cells.Where(static cell => cell.IsShown()))
                push.GridList.Add(new() { PosX = cell.X, PosY = cell.Y, ID = cell.Id, Type = cell.Content().Type, State = (int)cell.State });

            foreach (var id in Tables<MysticalGrottoGiftConfig>.Rows.Select(static gift => (uint)gift.GoodID))
            {
                var bought = today.FreeGifts.GetValueOrDefault(id) + role.GetToday<WaresBought>()[id];
                push.GiftList.Add(new() { GoodsID = id, BuyCnt = (uint)bought });
            }
        });
    }
}
