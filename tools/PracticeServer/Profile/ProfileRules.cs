/*
 * Handles changes of name, body type and personal sign, and remembers which red dots a hero has
 * followed. Each change is written to the role's base data and then pushed to the game, while the
 * private Profile record keeps the last rename and the followed dots. At login that record decides
 * whether the dot for a free rename is shown.
 */
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Login;
using PracticeServer.Rules;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Profile;

/// <summary>Lets heroes change their names, bodies and signs.</summary>
public sealed class ProfileRules : Feature
{
    private const uint c_day = 86400;

    public ProfileRules()
    {
        On<CSRoleRenameReq, CSRoleRenameRes>(static (player, req, _) =>
        {
            var (role, profile) = (player.Role.Base, player.Role.Of<Profile>());
            RoleRules.CheckName(player, req.RoleName);
            // Whole division turns seconds into day numbers. Seconds 86399 and 86400 lie on days 0
            // and 1, so the count starts anew at the day's border and not 24 hours after the last
            // rename.
            if (GameServer.Now / c_day != profile.LastRename / c_day) role.DailyRoleRenameCount = 0;
            if (role.DailyRoleRenameCount >= Params.Of(FuncIdDef.RenameCardDailyUseNum)) throw new Refusal(RefusalReason.TooMany);
            // Free renames go first, and the item is asked for only when none is left. A free one
            // still counts towards the daily limit.
            if (role.FreeRenameTimes > 0) role.FreeRenameTimes--;
            else player.Pay(Params.Of(FuncIdDef.RenameCardItemID), 1);
            (role.RoleName, profile.LastRename) = (req.RoleName, GameServer.Now);
            role.DailyRoleRenameCount++;
            player.PushBase();
        });
        On<CSRoleModifyBodyTypeReq, CSRoleModifyBodyTypeRes>(static (player, req, _) =>
        {
            var role = player.Role.Base;
            // The free change needs an unset IsModifyBodyType and a hero still within the allowed
            // time since his creation. A paid change sets the mark too, so it ends the free offer.
            if (req.IsUseFreeTime == 0) player.Pay(Params.Of(FuncIdDef.ModifyBodyTypeItemID), 1);
            else if (role.IsModifyBodyType != 0 || GameServer.Now > role.CreateTime + Params.Of(FuncIdDef.ModifyBodyTypeTime)) throw new Refusal(RefusalReason.TooMany);
            (role.BodyType, role.IsModifyBodyType) = (req.BodyType, 1);
            if (role.Head == 0) player.PushBase();
            else HeadRules.WearDefaultHead(player);
            HeadRules.PushLooks(player);
        });
        On<CSSetPersonalSignReq, CSSetPersonalSignRes>(static (player, req, _) =>
        {
            player.Role.Base.Sign = req.Sign;
            player.PushBase();
        });
        On<CSClearRedNodeReq, CSClearRedNodeRes>(static (player, req, _) => player.Role.Of<Profile>().SeenNodes.Add(req.RedNodeType));
    }

    public override void OnRoleLogin(Player player)
    {
        const int freeRename = (int)RedNodeType.RedNodeTypeClickFreeRename;
        // The dot appears only while a free rename is left and until the hero has followed it
        // once, which CSClearRedNodeReq records.
        if (player.Role.Base.FreeRenameTimes == 0 || player.Role.Of<Profile>().SeenNodes.Contains(freeRename)) return;
        player.Push<CSNotifyRedNodeData>(static push => push.RedNodeList[push.RedNodeCount++].RedNodeType = freeRename);
    }

    private sealed class Profile
    {
        public uint LastRename;

        /// <summary>Red dots that the hero has followed.</summary>
        public HashSet<int> SeenNodes = [];
    }
}
