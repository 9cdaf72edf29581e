using net;

namespace Q9Game;

/// <summary>A player or a robot with a rank in a lineup mode.</summary>
/// <param name="ShowData">A copy, since messages are reused.</param>
/// <param name="MapStarFightVal">Power added by the season's blessing.</param>
public sealed record LineupRival(CSRoleBaseShowData ShowData, int Rank, bool IsRobot, bool CanSaoDang = false, uint MapStarFightVal = 0)
{
    public ulong RoleId => ShowData.RoleID;

    public bool IsSelf => ActorHelper.IsSelfRoleId(RoleId);

    public uint FightVal => ShowData.FightVal + MapStarFightVal;

    /// <summary>Sprite of the player's portrait; null for a robot.</summary>
    public string? HeadIcon => IsRobot ? null : (HeadConfigMgr.Instance.GetHeadCfg(ResBinUtil.Make64Key(ShowData.Head, ShowData.HeadSex))
        ?? HeadConfigMgr.Instance.GetDefHeadCfg(ShowData.BodyType))?.Icon;

    /// <summary>The local player; null when nobody is logged in.</summary>
    public static LineupRival? CreateSelf(int rank) => DataCenterSys.Instance.m_curPlayerData is not { } player ? null : new(
        new()
        {
            RoleID = player.roleid, RoleName = player.roleName, FightVal = player.FightVal, BodyType = (byte)player.BodyType, WorldID = (ushort)player.WorldID,
            // The id of a head has its number in the upper half, and its sex in the lower one.
            Head = (ushort)(player.HeadInfo.HeadID >> 32), HeadSex = (byte)player.HeadInfo.HeadID,
        },
        rank, IsRobot: false);

    public void ShowHead(PlayerHeadItem head)
    {
        if (IsSelf)
            head.SetSelfValue(showLevel: false);
        else
            head.SetValue(IsRobot ? new CSRoleBaseShowData { BodyType = (byte)ResDef.RoleBodyType.ROLE_BODY_MALE } : ShowData, showLevel: false);
    }

    public void ShowDetail(TextDefine robotTip)
    {
        if (IsRobot || IsSelf)
            UISys.Mgr.ShowTipMsg(IsRobot ? robotTip : TextDefine.ID_LABLE_CHAT_CLICK_SELF_TIPS);
        else
            GameEvent.Get<IChatUI>().ShowPlayerDetail(RoleId, ShowData.RoleName, ShowData.WorldID);
    }
}
