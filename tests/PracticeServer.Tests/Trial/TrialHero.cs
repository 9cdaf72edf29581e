using net;
using PracticeServer.Tests.Story;
using ProtoBase;
using ResDef;

namespace PracticeServer.Tests.Trial;

/// <summary>Creates heroes for the trial modes, by requests to the server's own handlers.</summary>
internal sealed class TrialHero
{
    private const uint c_move = 24021, c_pet = 22004, c_treasure = 23101, c_machine = 20001, c_plenty = 9999, c_rich = 10_000_000;
    private const int c_tier = 2, c_beast = 22501, c_form = 1, c_retainer = 21004;
    private static readonly uint[] s_innerArts = [24001, 24002, 24003];

    /// <summary>
    /// The rows of the extra attributes on all gear: a little critical chance, dodge, critical damage and defence. If they were drawn, every new row in the
    /// table would change who wins.
    /// </summary>
    private static readonly int[] s_extras = [10, 13, 16, 7];

    private TrialHero(GameServer server, Role role)
    {
        Player = new(null!, server);
        Player.LogIn(server.Save.Accounts.LogInOrRegister($"{role.Base.RoleID}", "")!, 1);
        Player.Account.Roles[1] = role;
        Player.Enter(role);
    }

    /// <summary>Levels of players' heroes after their first evening, and after a month.</summary>
    public const int EveningLevel = 30, MonthLevel = 44;

    public Player Player { get; }

    /// <summary>The share of his attributes with which he fights, as one who has claimed or forged less.</summary>
    public float Strength { get; set; } = 1;

    /// <summary>Creates a hero who has just reached the level, with the story's equipment and his first skill.</summary>
    public static TrialHero CreateNewcomer(GameServer server, int level, uint weapon, ulong id = 1)
    {
        var stages = StoryHero.Levels.Select(stage => StoryHero.CreateForLevel(stage.LevelID, weapon));
        var role = stages.FirstOrDefault(role => role.Base.Level >= level) ?? StoryHero.CreateForStoryEnd(weapon);
        (role.Base.Level, role.Base.RoleID) = ((ushort)level, id);
        ArtRules.LearnAndEquip(role, c_move);
        role.UpdateFightValue();
        return new(server, role);
    }

    /// <summary>
    /// Creates a hero at the end of his first evening, with the story won and all claimed and forged. Players' heroes had a power of 5,400 to 7,600 then.
    /// </summary>
    public static TrialHero CreateEvening(GameServer server, uint weapon, ulong id = 1) =>
        CreateGrown(server, weapon, id, new(EveningLevel, ColorQuality.COLOR_ZI, 30, 0, 6, 1, 0));

    /// <summary>Creates a hero after a month of daily play: his gear has the best colour, and the rest has grown with what each day brings.</summary>
    public static TrialHero CreateMonth(GameServer server, uint weapon, ulong id = 1)
    {
        // The forge's last levels and stars, clothes, formations and a mount, which he doesn't have here, bring players' heroes a fifth more.
        const float rest = 1.2f;
        var hero = CreateGrown(server, weapon, id, new(MonthLevel, ColorQuality.COLOR_HONG, 40, 9, 9, 6, 4));
        hero.Strength = rest;
        return hero;
    }

    private static TrialHero CreateGrown(GameServer server, uint weapon, ulong id, Growth growth)
    {
        var hero = CreateNewcomer(server, growth.Level, weapon, id);
        var (player, role) = (hero.Player, hero.Player.Role);
        var type = Tables<EquipConfig>.Get(row => row.ItemID == weapon).WeaponType;
        var gear = Tables<EquipConfig>.Rows.Where(row => row.PinJie == c_tier && (row.WeaponType == 0 || row.WeaponType == type))
            .DistinctBy(static row => row.Type);
        role.Get<Bag>().Pieces.Clear();
        foreach (var piece in gear.ToList().ConvertAll(row => role.Get<Bag>().Add(row.ItemID, (int)growth.Quality)))
            (piece.IsWorn, piece.Level, piece.Stars, piece.Extras) = (true, growth.Gear, growth.Stars, [.. s_extras.Take(piece.Extras.Count)]);

        foreach (var feature in RequestDispatcher.Features)
            feature.OnDeed(player, Deed.LevelUp, 1);

        foreach (var item in Tables<GoodsConfig>.Rows)
            player.Give(item.ItemID, c_plenty);

        (role.Base.Gold, role.Base.Diamond) = (c_rich, c_rich);

        hero.Call<CSPetActiveReq>(static req => req.PetID = c_pet);
        hero.Call<CSPetBattleReq>(static req => (req.PetID, req.Slot) = (c_pet, 0));
        hero.Call<CSActivateSummonReq>(static req => req.SummonID = c_beast);
        hero.Call<CSWearSummonReq>(static req => (req.SummonID, req.Idx) = (c_beast, 0));
        hero.Call<CSActivateBianShenReq>(static req => req.BianShenType = c_form);
        hero.Call<CSWearBianShenReq>(static req => req.BianShenType = c_form);
        player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_FABAONEW, c_treasure, 1));
        hero.Call<CSFaBaoNewBattleReq>(static req => (req.FaBaoID, req.Slot) = (c_treasure, 1));
        hero.Call<CSMenKeActivateReq>(static req => req.MenKeID = c_retainer);
        hero.Call<CSMenKeSetStationReq>(static req => (req.MenKeID, req.TargetStationID) = (c_retainer, 1));
        for (var i = 0; i < growth.Upgrades; i++)
        {
            hero.Call<CSPetUpgradeReq>(static req => req.PetID = c_pet);
            hero.Call<CSSummonUpLvReq>(static req => req.SummonID = c_beast);
            hero.Call<CSBianShenUpLvReq>(static req => req.BianShenType = c_form);
            hero.Call<CSShenJiUpLvReq>(static req => req.ShenJiID = c_machine);
        }

        role.Get<FormBook>().Forms.ForEach(form => form.Star += growth.FormStars);
        foreach (var art in s_innerArts)
            role.Get<MartialArts>().Levels[art] = growth.Arts;

        role.UpdateFightValue();
        return hero;
    }

    public void FillBattleData(CSActorBattleData fighter)
    {
        Player.Role.FillBattleData(fighter);
        var attributes = fighter.PlayerData.AttrData;
        attributes.MaxHP = fighter.PlayerData.ActorRunData.Hp = (int)(attributes.MaxHP * Strength);
        attributes.Damage = (long)(attributes.Damage * Strength);
        attributes.BulletDamageReduce = (long)(attributes.BulletDamageReduce * Strength);
        attributes.CollisionDamageReduce = (long)(attributes.CollisionDamageReduce * Strength);
    }

    public void Call<T>(Action<T> fill) where T : ProtoBaseMessage
    {
        var request = new CSPkg();
        request.Head.create();
        request.Head.Cmd = (ushort)Command<T>.Id;
        request.Body.create(Command<T>.Id);
        fill((T)request.Body.Find(Command<T>.Id)!);
        var reply = RequestDispatcher.Answer(Player, request)!;
        var result = (reply.Body.Find(reply.Head.Cmd) as IReply)?.Result.Ret ?? 0;
        Assert.True(result == 0, $"{typeof(T).Name}: {(RefusalReason)result}");
    }

    /// <summary>How far a hero has grown: his gear, how often he has upgraded each of his companions and helpers, and the level of his inner arts.</summary>
    private sealed record Growth(int Level, ColorQuality Quality, uint Gear, uint Stars, int Upgrades, uint Arts, uint FormStars);
}
