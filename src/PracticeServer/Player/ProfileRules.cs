using net;
using ResDef;

namespace PracticeServer;

/// <summary>Profile, name, body (Player/Profile, Player/RoleName). Changes a hero's name, body type and signature.</summary>
public sealed class ProfileRules : Feature
{
    /// <summary>Parts of web addresses, which a player's signature must not contain.</summary>
    private static readonly string[] s_addresses = ["://", "www."];

    /// <summary>The red dot at the hero's name while he can change it for free.</summary>
    private const int c_freeRename = (int)RedNodeType.RedNodeTypeClickFreeRename;

    public ProfileRules()
    {
        On<CSRoleRenameReq, CSRoleRenameRes>(static (player, req, _) =>
        {
            var role = player.Role.Base;
            var today = player.Role.GetToday<NewNames>();
            req.RoleName = req.RoleName.Trim();
            RoleRules.CheckName(player, req.RoleName);
            Refusal.Unless(today.Count < Params.Of(FuncIdDef.RenameCardDailyUseNum), RefusalReason.TooMany);
            if (role.FreeRenameTimes > 0)
                role.FreeRenameTimes--;
            else
                player.Pay(Params.Of(FuncIdDef.RenameCardItemID), 1);

            role.RoleName = req.RoleName;
            role.DailyRoleRenameCount = ++today.Count;
            player.PushBase();
            player.Server.UpdateForFriends(player.Role);
            player.Server.WorldMap.UpdateAppearance(player);
        });
        On<CSRoleModifyBodyTypeReq, CSRoleModifyBodyTypeRes>(static (player, req, _) =>
        {
            RoleRules.CheckBody(req.BodyType);
            var role = player.Role.Base;
            var freeUntil = role.CreateTime + Params.Of(FuncIdDef.ModifyBodyTypeTime);
            if (req.IsUseFreeTime == 0)
                player.Pay(Params.Of(FuncIdDef.ModifyBodyTypeItemID), 1);
            else
                Refusal.Unless(role.IsModifyBodyType == 0 && GameServer.Now <= freeUntil, RefusalReason.TooMany);

            role.BodyType = req.BodyType;
            role.IsModifyBodyType = 1;

            // Photos and portraits for both body types are kept.
            if (role.Head != 0 && role.HeadSex != 0)
            {
                HeadRules.WearDefaultHead(player);
            }
            else
            {
                player.PushBase();
                player.Server.UpdateForFriends(player.Role);
            }

            HeadRules.PushLooks(player);
            player.Server.WorldMap.UpdateAppearance(player);
        });
        On<CSSetPersonalSignReq, CSSetPersonalSignRes>(static (player, req, _) =>
        {
            if (s_addresses.Any(address => req.Sign.Contains(address, StringComparison.OrdinalIgnoreCase)))
            {
                player.Push<CSNotifyCheckResult>(static push => push.Result.Ret = (int)RefusalReason.SignUnfit);
                return;
            }

            player.Role.Base.Sign = req.Sign;
            player.PushBase();
        });
        On<CSClearRedNodeReq, CSClearRedNodeRes>(static (player, req, _) => player.Role.Get<Profile>().KnowsFreeRename |= req.RedNodeType == c_freeRename);
    }

    /// <summary>Shows the red dot at the hero's name.</summary>
    public override void OnRoleLogin(Player player)
    {
        if (player.Role.Base.FreeRenameTimes > 0 && !player.Role.Get<Profile>().KnowsFreeRename)
            player.Push<CSNotifyRedNodeData>(static push => push.RedNodeList.Add(new() { RedNodeType = c_freeRename }));
    }

    /// <summary>Fills in how often the hero was renamed today.</summary>
    public override void FillRoleData(Role role, CSRoleData data) => data.BaseData.DailyRoleRenameCount = role.GetToday<NewNames>().Count;

    /// <summary>How often the hero has been renamed today.</summary>
    private sealed class NewNames
    {
        public int Count;
    }

    private sealed class Profile
    {
        /// <summary>Whether the player has opened the window for a new name.</summary>
        public bool KnowsFreeRename;
    }
}
