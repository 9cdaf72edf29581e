using BattleCore;
using net;

namespace PracticeServer.Tests.Trial;

/// <summary>What the simulated player does in a battle: walk, choose skills, both or neither.</summary>
[Flags]
internal enum PlayerActions
{
    Nothing = 0,
    Walks = 1,
    Chooses = 2,
    Everything = Walks | Chooses,

    /// <summary>Walks in circles without looking.</summary>
    Circles = 4,

    /// <summary>Takes the first skill offered instead of the best.</summary>
    TakesFirst = 8,
    Careless = Circles | Chooses | TakesFirst,
}

/// <summary>Simulates a battle of a mode, started as the server starts it. It needs a thread of <see cref="BattleHost"/>.</summary>
internal sealed class TrialBattle : IEntityVisual
{
    public const int Fps = 30;

    /// <summary>Frames between two choices of a direction.</summary>
    private const int c_reaction = 12;

    /// <summary>Frames for which a careless player walks in one direction, and how far he turns then, in hundredths of a degree.</summary>
    private const int c_side = 27, c_quarter = 9000;

    private readonly BattleRuntimeInput m_input = new();
    private readonly BattleStep m_step = new();
    private readonly PlayerActions m_actions;
    private readonly List<Fighter> m_fighters = [];
    private Entity m_level = null!;

    /// <summary>Frame at which he goes on if nothing has come of his purchase; 0 while no shop is open.</summary>
    private uint m_shopEnd;

    public TrialBattle(uint levelId, int seed, PlayerActions play, TrialHero hero, params Role[] mates)
    {
        m_actions = play;
        Start = Open(levelId, seed, hero, mates).BuildStartParam();
        Battle = BattleHost.Start(Start, m_input, m_step, ObserveLevel)!;
        foreach (var role in mates.Prepend(hero.Player.Role))
        {
            var entity = Battle.Context.actorMgr.FindPlayerEntityByRoleId(role.Base.RoleID)!;
            m_fighters.Add(new(entity, role.IsBot() ? null : new(entity), new(entity), new(entity, m_input)));
        }
    }

    /// <summary>Number of waves after which a battle of the endless mode counts as won.</summary>
    public int EndlessWaves { get; init; } = 3;

    public CSBattleLevelStartParam Start { get; }

    public Battle Battle { get; }

    public PlayerEntity Hero => m_fighters[0].Hero;

    public bool IsOver => Battle.Context.IsBattleFinish || HasPassedEnough || m_fighters.TrueForAll(static fighter => fighter.Hero.IsDied);

    public bool IsWon => (Battle.IsBattleWin || HasPassedEnough) && !Hero.IsDied;

    public int Seconds => (int)(m_step.CurrFrameId / Fps);

    /// <summary>Remaining health in percent.</summary>
    public int Health => (int)(Hero.ActorData.HpPercent * 100);

    public static OpenBattle Open(uint levelId, int seed, TrialHero hero, params Role[] mates)
    {
        var level = Tables<ResDef.LevelBaseConfig>.Get(row => row.LevelID == levelId);
        var entry = new CSNotifyEnterLevel { LevelID = (int)levelId, LevelDiffcult = 1, RandSeed = seed, SkipFrameMode = 1 };
        hero.FillBattleData(entry.PlayerData.AddNew());
        foreach (var mate in mates)
            mate.FillBattleData(entry.PlayerData.AddNew());

        hero.Player.Server.RunLocked(() => BattleMode.Of(level)?.FillEntry(hero.Player, entry));
        return new() { Level = levelId, Entry = RecordSerializer.Serialize(entry) };
    }

    public void Step()
    {
        foreach (var (index, fighter) in m_fighters.Index())
            ControlHero(fighter, index);

        m_step.StepNext();
        m_step.SchedureFrameJob(false);
    }

    public TrialBattle RunToEnd()
    {
        while (!IsOver)
            Step();

        return this;
    }

    /// <summary>Waits for the first foe and returns his health times his attack.</summary>
    public double MeasureFirstFoe()
    {
        var foes = Battle.Context.logic!.m_monsterMgr!.GetMonsterList();
        while (foes.Count == 0)
            Step();

        var attributes = foes[0].ActorData.AttrData;
        return attributes.MaxHP * attributes.Damage.AsFloat();
    }

    /// <summary>Total damage dealt.</summary>
    public long Damage => (Hero.RealTotalDamageCnt * (long)Params.Of(ResDef.FuncIdDef.RecordMaxDamage)) + Hero.RealTotalDamage;

    public override string ToString() => $"{(IsWon ? "won" : "lost")} with {Health} % after {Seconds} s, dealt {Damage}";

    void IEntityVisual.OnEntityEvent(EntityVisualEvent eventId)
    {
        var param = m_level.EventParam.GetCurrentParam(eventId);
        if (param is LevelSkillShopEventParam shop)
        {
            BuyOrContinue(FindHero(shop.RoleId), shop);
            return;
        }

        if (!m_actions.HasFlag(PlayerActions.Chooses))
            return;

        switch (param)
        {
            case LevelEventParam offer:
                var hero = FindHero(offer.RoleId);
                var isCareless = m_actions.HasFlag(PlayerActions.TakesFirst);
                m_input.SendSelectRandomSkillCmd(hero, offer.GID, isCareless ? offer.SkillList[0] : offer.SkillList.MaxBy(skill => RateSkill(hero, skill)));
                break;
            case LevelBoxEventParam box:
                m_input.SendSelectBoxSkillCmd(FindHero(box.RoleId), box.GID, box.WillLearnSkillList.Count);
                break;
        }
    }

    /// <summary>Buys one item at a time, because the shop is updated after each; then starts the next stage.</summary>
    private void BuyOrContinue(PlayerEntity hero, LevelSkillShopEventParam shop)
    {
        var purse = (int)hero.GetBootyMgr()!.ShowKuangShi;
        var goods = m_actions.HasFlag(PlayerActions.Chooses) ? shop.SkillList.FindAll(piece => !piece.IsBuy && piece.Price <= purse) : [];
        m_shopEnd = goods.Count > 0 ? m_step.CurrFrameId + Fps : 0;
        if (goods.Count > 0)
            m_input.SendSelectRandomSkillCmd(hero, shop.GID, goods.MaxBy(piece => RateSkill(hero, piece.SkillId))!.SkillId);
        else
            m_input.ReSetWaveStartPlayCmd(hero, 0);
    }

    private PlayerEntity FindHero(ulong roleId) => m_fighters.Find(fighter => fighter.Hero.m_roleId == roleId)!.Hero;

    private void ControlHero(Fighter fighter, int index)
    {
        var (hero, feet, bot, orders) = fighter;
        if (hero.IsDied)
            return;

        var frame = m_step.CurrFrameId + (uint)(index * 7);
        if (m_shopEnd > 0 && m_step.CurrFrameId > m_shopEnd)
        {
            m_shopEnd = 0;
            m_input.ReSetWaveStartPlayCmd(hero, 0);
        }

        if (feet is null)
            fighter.Direction = bot.FindWay();
        else if (m_actions.HasFlag(PlayerActions.Walks) && frame % c_reaction == 0)
            fighter.Direction = feet.ChooseDirection();
        else if (m_actions.HasFlag(PlayerActions.Walks) && feet.HasReachedSafety)
            fighter.Direction = null;
        else if (m_actions.HasFlag(PlayerActions.Circles))
            fighter.Direction = (ushort)(frame / c_side % 4 * c_quarter);

        if (fighter.Direction is { } way)
            Walk(hero, way);

        // The immortal path has no buttons for moves and transformations.
        if (Battle.Context.logic is BattleXianDaoLevelLogic)
            return;

        if (frame % Fps == 0 && frame > 2 * Fps)
            UseSkills(hero);

        if (feet is null || m_actions.HasFlag(PlayerActions.Chooses))
            orders.SendNextCommand(m_step.CurrFrameId);
    }

    private void Walk(PlayerEntity hero, ushort way)
    {
        var move = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE);
        move.Data.Move!.MoveDegree = way;
        m_input.AddInputCmd(move, hero);
    }

    /// <summary>
    /// Uses moves that he can pay for, and transformations that are left. The battle counts all commands, and would ignore who keeps trying after two minutes.
    /// </summary>
    private void UseSkills(PlayerEntity hero)
    {
        foreach (var move in hero.CreateData.m_playerParam!.m_zhaoShiList)
        {
            if (SkillConfigMgr.Instance.GetSkillBaseConfig(move.m_skillID)?.CostMP <= hero.ActorData.MP)
                m_input.SendSkillCmd(hero, move.m_skillID);
        }

        foreach (var form in hero.ActorData.BianShenEntrys.Where(static form => form is { m_leftBianShenCount: > 0 }))
            m_input.SendBianShenCmd(hero, (uint)form!.m_bianShenType);
    }

    private bool HasPassedEnough => Battle.Context.logic is WuJinLevelLogic endless && endless.GetCurLevelPlayWaveCount() >= EndlessWaves;

    private TrialBattle ObserveLevel(Entity level)
    {
        m_level = level;
        return this;
    }

    private static int GetSkillLevel(PlayerEntity hero, int skill) => hero.RandomSkillCmpt!.GetSkillLv((uint)skill);

    /// <summary>
    /// Rates an offered skill: upgrades of the weapon first, then what it needs to become a super weapon, then attacks, preferring known ones.
    /// </summary>
    private static int RateSkill(PlayerEntity hero, int skill)
    {
        var library = Tables<ResDef.RandomSkillLibraryConfig>.Rows;
        if (skill == hero.WeaponSkillId)
            return 100;

        if (GetSkillLevel(hero, skill) == 0 && library.Exists(row => row.ID == hero.WeaponSkillId && row.DependSkills[0].ID == skill))
            return 50;

        var isAttack = library.Find(row => row.ID == skill)!.ClasifyType == (int)BattleCore.RandomSkillClasifyType.RandomSkillFuncATKType;
        return (isAttack ? 10 : 0) + GetSkillLevel(hero, skill);
    }

    private sealed record Fighter(PlayerEntity Hero, TrialSteering? Steering, BotMovement BotMovement, BotActions BotActions)
    {
        public ushort? Direction { get; set; }
    }
}
