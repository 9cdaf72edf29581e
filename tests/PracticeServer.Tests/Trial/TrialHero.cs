using net;
using PracticeServer.Tests.Story;
using ProtoBase;
using ResDef;

namespace PracticeServer.Tests.Trial;

/// <summary>Creates heroes as players have them in the trial modes. All that they own comes from the server's own handlers.</summary>
internal sealed class TrialHero
{
    private const uint c_move = 24021, c_pet = 22004, c_treasure = 23101, c_machine = 20001, c_plenty = 9999, c_rich = 10_000_000;
    private const int c_grown = 20, c_steps = 6, c_beast = 22501, c_form = 1, c_retainer = 21004;

    private TrialHero(GameServer server, Role role)
    {
        Player = new(null!, server);
        Player.LogIn(server.Save.Accounts.LogInOrRegister($"{role.Base.RoleID}", "")!, 1);
        Player.Account.Roles[1] = role;
        Player.Enter(role);
    }

    public Player Player { get; }

    /// <summary>A hero who has just reached the level, with the story's equipment and his first skill.</summary>
    public static TrialHero Newcomer(GameServer server, int level, uint weapon, ulong id = 1)
    {
        var stages = StoryHero.Levels.Select(stage => StoryHero.Before(stage.LevelID, weapon));
        var role = stages.FirstOrDefault(role => role.Base.Level >= level) ?? StoryHero.Before(0, weapon);
        (role.Base.Level, role.Base.RoleID) = ((ushort)level, id);
        ArtRules.LearnAndEquip(role, c_move);
        role.UpdateFightValue();
        return new(server, role);
    }

    /// <summary>A hero of the last level who has upgraded a little of everything.</summary>
    public static TrialHero Grown(GameServer server, uint weapon, ulong id = 1)
    {
        var hero = Newcomer(server, c_grown, weapon, id);
        var (player, role) = (hero.Player, hero.Player.Role);
        foreach (var piece in role.Get<Bag>().Pieces) (piece.Quality, piece.Level) = ((int)ColorQuality.COLOR_LAN, c_grown);
        foreach (var feature in RequestDispatcher.Features) feature.OnDeed(player, Deed.LevelUp, 1);
        foreach (var item in Tables<GoodsConfig>.Rows) player.Give(item.ItemID, c_plenty);
        (role.Base.Gold, role.Base.Diamond) = (c_rich, c_rich);

        hero.Ask<CSPetActiveReq>(static req => req.PetID = c_pet);
        hero.Ask<CSPetBattleReq>(static req => (req.PetID, req.Slot) = (c_pet, 0));
        hero.Ask<CSActivateSummonReq>(static req => req.SummonID = c_beast);
        hero.Ask<CSWearSummonReq>(static req => (req.SummonID, req.Idx) = (c_beast, 0));
        hero.Ask<CSActivateBianShenReq>(static req => req.BianShenType = c_form);
        hero.Ask<CSWearBianShenReq>(static req => req.BianShenType = c_form);
        player.Give(new Prize(BootyItemType.BOOTY_ITEM_TYPE_FABAONEW, c_treasure, 1));
        hero.Ask<CSFaBaoNewBattleReq>(static req => (req.FaBaoID, req.Slot) = (c_treasure, 1));
        hero.Ask<CSMenKeActivateReq>(static req => req.MenKeID = c_retainer);
        hero.Ask<CSMenKeSetStationReq>(static req => (req.MenKeID, req.TargetStationID) = (c_retainer, 1));
        hero.Ask<CSHorseRideOnReq>(static _ => { });
        for (var i = 0; i < c_steps; i++)
        {
            hero.Ask<CSPetUpgradeReq>(static req => req.PetID = c_pet);
            hero.Ask<CSSummonUpLvReq>(static req => req.SummonID = c_beast);
            hero.Ask<CSBianShenUpLvReq>(static req => req.BianShenType = c_form);
            hero.Ask<CSShenJiUpLvReq>(static req => req.ShenJiID = c_machine);
        }

        role.UpdateFightValue();
        return hero;
    }

    public void Ask<T>(Action<T> fill) where T : ProtoBaseMessage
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
