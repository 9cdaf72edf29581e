/*
 * Fills the player's card from the current player data, and does so again in full after each event
 * that can change a part of it, such as name, power, equipment, avatar or privileges.
 */
using Engine;

namespace Q9Game;

/// <summary>The player's card on the home screen, with avatar, name and power. A tap opens the profile.</summary>
public sealed class LevelPageRoleInfoUI : UIWindowWidget
{
    private const ulong c_abbreviatedAbove = 1_000_000;
    private const string c_nameColor = "f4ecd8", c_tokenHolderColor = "ffcf5c";

    private Transform m_tfHeadIcon;
    private ZorText m_textName, m_textFighting;
    private PlayerHeadItem m_playerHeadItem = null!;

    /// <summary>
    /// Looked up at each use, so the card keeps no reference to the data of a role that has logged
    /// out.
    /// </summary>
    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    protected override void BindMemberProperty() => m_playerHeadItem = CreateWidgetByType<PlayerHeadItem>(m_tfHeadIcon);

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerNameChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerFightValChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerChangeSex, Refresh);
        WatchUIEvents(Refresh, IXiaKeXingLogic_Event.OnPrivilegeDataChange, IXiaKeXingLogic_Event.OnXiaKeXingDataChange);
        AddUIEvent(IHeadSettingUI_Event.UpdateHeadInfo, Refresh);
    }

    protected override void OnCreate()
    {
        Refresh();
        // Comes after the avatar widget exists, because the host's button is placed by the
        // position of this transform.
        HostHeadButton.CreateOver(m_tfHeadIcon);
    }

    /// <summary>
    /// The host draws its button outside this widget, so it doesn't follow the card's visibility
    /// and has to be shown and hidden by hand.
    /// </summary>
    protected override void OnVisible() => MiniGameLib.ShowUserInfoButton();

    protected override void OnHidden() => MiniGameLib.HideUserInfoButton();

    private void Refresh()
    {
        // Without a logged-in role the card keeps its last contents.
        if (Player is null)
            return;

        m_textName.Text = Player.roleName;
        m_textName.Color = UICommonCfg.ParseColor(XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing() ? c_tokenHolderColor : c_nameColor);
        m_textFighting.Text = TextConfigMgr.Instance.GetThousandFormatStr(Player.FightVal, c_abbreviatedAbove, decimals: 1);
        m_playerHeadItem.SetSelfValue(showLevel: false);
        // One dot stands for two things: an avatar that can be activated, or a pending rename
        // hint.
        m_playerHeadItem.SetRedPoint(HeadDataMgr.Instance.HaveCanActiveAny() || Player.RenameRedState);
    }
}
