using net;
using PracticeServer.Tests.Story;
using ProtoBase;
using ResDef;

namespace PracticeServer.Tests.Trial;

/// <summary>Creates heroes for the trial modes, by requests to the server's own handlers.</summary>
internal sealed class TrialHero
{
    private const uint c_move = 24021, c_pet = 22004, c_treasure = 23101, c_machine = 20001, c_plenty = 9999, c_rich = 10_000_000;
    private const int c_maxLevel = 20, c_upgrades = 6, c_beast = 22501, c_form = 1, c_retainer = 21004;

    private TrialHero(GameServer server, Role role)
    {
        Player = new(null!, server);
        Player.LogIn(server.Save.Accounts.LogInOrRegister($"{role.Base.RoleID}", "")!, 1);
        Player.Account.Roles[1] = role;
        Player.Enter(role);
    }

    public Player Player { get; }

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

    /// <summary>Creates a hero of the highest level who has upgraded a little of everything.</summary>
    public static TrialHero CreateVeteran(GameServer server, uint weapon, ulong id = 1)
    {
        var hero = CreateNewcomer(server, c_maxLevel, weapon, id);
        var (player, role) = (hero.Player, hero.Player.Role);
        foreach (var piece in role.Get<Bag>().Pieces) (piece.Quality, piece.Level) = ((int)ColorQuality.COLOR_LAN, c_maxLevel);
        foreach (var feature in RequestDispatcher.Features) feature.OnDeed(player, Deed.LevelUp, 1);
        foreach (var item in Tables<GoodsConfig>.Rows) player.Give(item.ItemID, c_plenty);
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
        hero.Call<CSHorseRideOnReq>(static _ => { });
        for (var i = 0; i < c_upgrades; i++)
        {
            hero.Call<CSPetUpgradeReq>(static req => req.PetID = c_pet);
            hero.Call<CSSummonUpLvReq>(static req => req.SummonID = c_beast);
            hero.Call<CSBianShenUpLvReq>(static req => req.BianShenType = c_form);
            hero.Call<CSShenJiUpLvReq>(static req => req.ShenJiID = c_machine);
        }

        role.UpdateFightValue();
        return hero;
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
}
