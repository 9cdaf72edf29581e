/*
 * Turns the client's world map requests into changes on the server's shared WorldMap, which holds
 * the visitors and sends most of the news to the others. Entry takes two steps: Enter adds an
 * unseen visitor, and the scene-loaded request then shows him and the others to each other. Moves,
 * emotes and forms need that visitor and are refused without him. The times of forms are kept with
 * the role, so a form and its cooldown survive leaving the map.
 */
using net;
using ResDef;

namespace PracticeServer;

/// <summary>World (WorldMap). Adds players to the world map, and sends their moves, emotes and transformations to the others there.</summary>
public sealed class JiangHuRules : Feature
{
    /// <summary>Type of an emote that uses up an item each time.</summary>
    private const byte c_takesItem = 2;

    public JiangHuRules()
    {
        On<CSEnterJiangHuMapReq, CSEnterJiangHuMapRes>(Enter);
        On<CSMapSceneLoadedReq, CSMapSceneLoadedRes>(static (player, req, res) =>
        {
            var street = player.Server.WorldMap;
            var visitor = GetVisitor(player);

            // The client shows only the first entries, so connected players and friends come first.
            var others = street.Visitors.Where(other => other.IsSeen && other != visitor).OrderBy(IsExtra).ToList();
            // Sets IsSeen, and from then on the map's broadcasts reach this player too.
            street.ShowToOthers(visitor);
            player.Push<CSMapNotifyActorEnterView>(push => others.ForEach(other => other.FillActorData(push.ActorData.AddNew())));
            PushForms(player);
            res.MapGID = req.MapGID;

            // False sorts first, and the sort is stable, so each of the two groups keeps the map's
            // order.
            bool IsExtra(Visitor other) => other.Player is null && !player.Role.Get<Circle>().Friends.Contains(other.Hero.Base.RoleID);
        });
        On<CSQuitJiangHuMapReq, CSQuitJiangHuMapRes>(static (player, _, _) =>
        {
            if (player.Server.WorldMap.FindVisitor(player) is { } visitor)
                player.Server.WorldMap.RemoveVisitor(visitor);
        });
        On<CSMapActorMoveReq>(static (player, req) =>
        {
            // Other kinds of movement, and paths without a point, are dropped without an answer.
            if (req.MoveData is not { MoveType: 1, MoveParam.PathParam: { PathWayPtNum: > 0 } path })
                return;

            // Only the first point of the path counts as the destination; MoveVisitor keeps it
            // within the floor.
            player.Server.WorldMap.MoveVisitor(GetVisitor(player), Visitor.FromWire(path.PathWayPt[0]));
        });
        On<CSSetIsShowHorseInMapReq, CSSetIsShowHorseInMapRes>(static (player, req, _) =>
        {
            var habits = player.Role.Get<StreetHabits>();
            habits.ShowsHorse = req.IsShowHorse;
            habits.ShowsPet = req.IsShowPet;
            player.Server.WorldMap.UpdateAppearance(player);
        });
        On<CSMapSendGifReq, CSMapSendGifRes>(static (player, req, _) =>
        {
            // Looked up before any payment, so a hero who isn't on the map is refused without
            // losing items.
            var gid = GetVisitor(player).Gid;
            var emote = Tables<MultiplayerExpressionConfig>.Get(row => row.GifID == req.GifID && row.CanUseInJiangHu != 0);
            if (!EmojiRules.Has(player.Role, emote))
            {
                Refusal.Unless(emote.ActiveType == c_takesItem, RefusalReason.NotOwned);
                player.Pay((uint)emote.ActiveParam.ArrParam[0], (uint)emote.ActiveParam.ArrParam[1]);
            }

            // Nobody is excepted, so the sender gets his own emote back as well.
            player.Server.WorldMap.Push<CSNotifyMapSendGif>(push => (push.ActorGID, push.GifID) = (gid, emote.GifID));
        });
        On<CSMapBianShenReq, CSMapBianShenRes>(static (player, req, _) => TakeForm(player, (uint)req.BianShenType));
        On<CSGlobalWorldRoleDetailReq, CSGlobalWorldRoleDetailRes>(static (player, req, res) =>
            OtherPlayerRules.FillPublicData(player.Server.GetRole(req.RoleID), res.RoleData));
    }

    public override void OnFashion(Player player, FashionType type) => player.Server.WorldMap.UpdateAppearance(player);

    private static uint FormDuration => WorldMap.Param(JiangHuFuncID.BIANSHENTIME);

    /// <summary>
    /// Counted from the moment of taking the form, not from its end.
    /// </summary>
    private static uint FormCooldown => FormDuration + WorldMap.Param(JiangHuFuncID.BIANSHENCDTIME);

    private static Visitor GetVisitor(Player player) => player.Server.WorldMap.FindVisitor(player) ?? throw new Refusal(RefusalReason.NotYet);

    private static void Enter(Player player, CSEnterJiangHuMapReq req, CSEnterJiangHuMapRes res)
    {
        var street = player.Server.WorldMap;
        res.MapGID = (int)WorldMap.Map.MapID;
        res.ActorData.MoveData.MoveParam.NoneParam = new();
        // Bots count, but the hero himself doesn't, since AddPlayer replaces his earlier visitor.
        // With a limit of 20, he gets in beside 19 others but not beside 20.
        if (street.Visitors.Count(visitor => visitor.Hero != player.Role) >= WorldMap.Param(JiangHuFuncID.PLAYERNUMLIMIT))
        {
            res.MapIsFull = 1;
            return;
        }

        var visitor = street.AddPlayer(player);
        // AddPlayer makes a visitor without a form, so one that is still running is restored here,
        // with its old end. If none was ever taken, the pair is 0 and 0, which counts as long
        // expired.
        var last = player.Role.Get<StreetHabits>().FormsTaken.OrderBy(static taken => taken.Value).LastOrDefault();
        if (last.Value + FormDuration > GameServer.Now)
        {
            visitor.Form = (byte)last.Key;
            visitor.FormEnd = last.Value + FormDuration;
        }

        visitor.FillActorData(res.ActorData);
    }

    /// <summary>
    /// A form left early is backdated so that it ends now. With a duration of 60 and a further
    /// cooldown of 30, a form taken at 1000 and replaced at 1020 is noted as 960: it ends at 1020
    /// and is ready at 1050 instead of 1090. This also leaves the new form with the latest time, by
    /// which Enter finds the one to restore.
    /// </summary>
    private static void TakeForm(Player player, uint type)
    {
        var visitor = GetVisitor(player);
        var taken = player.Role.Get<StreetHabits>().FormsTaken;
        Refusal.Unless(player.Role.Get<FormBook>().Forms.Exists(form => form.Type == type), RefusalReason.NotOwned);
        Refusal.Unless(taken.GetValueOrDefault(type) + FormCooldown <= GameServer.Now, RefusalReason.NotYet);

        // The current form ends now, and its cooldown begins.
        if (visitor.Form != 0)
            taken[visitor.Form] = GameServer.Now - FormDuration;

        taken[type] = GameServer.Now;
        player.Server.WorldMap.ChangeForm(visitor, (byte)type, GameServer.Now + FormDuration);
        PushForms(player);
    }

    private static void PushForms(Player player) => player.Push<CSNotifyMapBianShenData>(push =>
    {
        // Sends expired forms too, with their times in the past.
        foreach (var (type, time) in player.Role.Get<StreetHabits>().FormsTaken)
        {
            push.JiangHuBianShenList.Add(new()
            {
                BianShenType = type,
                BianShenEndTime = time + FormDuration,
                CdEndTime = time + FormCooldown,
            });
        }
    });
}
