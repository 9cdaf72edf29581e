using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows a player's model, or the picture of a robot. Belongs on a <c>LineupFigure</c> of the template.</summary>
public sealed class LineupFigure : UIWindowWidget
{
    [Child] private UIActorWidget m_model;
    private SceneObject m_goNpc;

    /// <param name="rival">Null shows nothing.</param>
    /// <param name="isMounted">Shows the player on his mount, if he has one.</param>
    public void ShowRival(LineupRival? rival, bool isMounted = false, bool showFaBao = true)
    {
        m_goNpc.SetActive(rival is { IsRobot: true });
        m_model.Show(rival is { IsRobot: false });
        if (rival is not { IsRobot: false, ShowData: var role })
            return;

        m_model.SetSortingOrder(1);
        if (isMounted)
            m_model.UpdatePlayerModel(role, showFaBao: showFaBao);
        else if (rival.IsSelf)
            ShowSelf(DataCenterSys.Instance.m_curPlayerData!, showFaBao);
        else
            m_model.UpdatePlayerModel(role, horseID: 0, GetWingId(role), showFaBao);
    }

    /// <summary>The player's wings. Where the server names none, those of the local player's stage stand in.</summary>
    private static uint GetWingId(CSRoleBaseShowData role) =>
        role.WingID != 0 ? role.WingID : (uint)(WingDataMgr.Instance.GetCurWingStageCfg()?.WingFashionID ?? 0);

    /// <summary>Shows the local player without his mount, as the others are shown.</summary>
    private void ShowSelf(PlayerData player, bool showFaBao) => m_model.UpdatePlayerModel(
        player.BodyType, player.FashionData.GetShownCloth(player.EquipData.GetEquippedItemId(EquipPosDefine.EquipCloth)),
        player.FashionData.GetShownWeapon(player.GetWeaponAtHand()), horseID: 0, equipSuitStarLv: 0, player.WingFashionID,
        showFaBao ? FaBaoNewDataMgr.Instance.GetFaBaoBattleDataByColor() : []);
}
