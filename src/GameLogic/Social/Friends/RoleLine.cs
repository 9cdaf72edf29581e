/*
 * Fills the part of a row that describes a player. ShowRole is enough where the online state is
 * unknown; ShowContact builds on it and adds that state. The stored role is what a tap on the head
 * reads later.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A player's head, name and power at the left of a row. Belongs to a <c>RoleLine</c> element of the template.</summary>
public sealed class RoleLine : UIWindowWidget
{
    [Child] private PlayerHeadItem m_itemHead;
    private Image m_imgSex, m_dimgonline;
    private ZorText m_textRoleName, m_textFighting, m_textOnline;
    private CSRoleBaseShowData? m_role;

    /// <param name="role">A copy, because the widget stores it.</param>
    public void ShowRole(CSRoleBaseShowData role)
    {
        m_role = role;
        m_itemHead.SetValue(role, showLevel: true);
        UICommonCfg.SetSprite(m_imgSex, UICommonCfg.GetSexIcon((RoleBodyType)role.BodyType));
        m_textRoleName.Text = UITextFormatHelper.SetPlayerNameFormat(role.RoleName, role.WorldID);
        m_textFighting.Text = $"{role.FightVal}";
        m_textOnline.Text = "";
        m_dimgonline.SceneObject.SetActive(false);
    }

    /// <summary>
    /// ShowRole must run first, because it clears the online text and hides the dot that are set
    /// here.
    /// </summary>
    public void ShowContact(ContactsData contact)
    {
        ShowRole(contact.Role);
        m_dimgonline.SceneObject.SetActive(true);
        m_dimgonline.Color = contact.isOnline ? UICommonCfg.ParseColor("58c030") : Color.White;
        m_textOnline.Text = contact.isOnline
            ? $"<color=#489F17>{G.R(TextDefine.ID_LABEL_COMM_ONLINE)}</color>"
            : $"<color=#7A7373>{FormatOfflineTime(TimeUtil.GetServerSeconds() - (long)contact.Role.LastLogoutTime)}</color>";
    }

    /// <summary>
    /// The first matching range wins and divisions round down: 600 seconds gives the first text,
    /// 601 gives 10 minutes, 7,200 gives 2 hours. A negative span, with the logout ahead of the
    /// server clock, gives the plain offline text.
    /// </summary>
    public static string FormatOfflineTime(long seconds) => seconds switch
    {
        < 0 => G.R(TextDefine.ID_LABEL_COMM_OFFLINE),
        <= 10 * 60 => G.R(TextDefine.ID_LABEL_FRIEND_OFFLINE_TIPS_ONE),
        <= TimeUtil.HourSeconds => G.R(TextDefine.ID_LABEL_FRIEND_OFFLINE_TIPS_TWO, seconds / 60),
        <= TimeUtil.DaySeconds => G.R(TextDefine.ID_LABEL_FRIEND_OFFLINE_TIPS_THREE, seconds / TimeUtil.HourSeconds),
        <= 10 * TimeUtil.DaySeconds => G.R(TextDefine.ID_LABEL_FRIEND_OFFLINE_TIPS_FOUR, seconds / TimeUtil.DaySeconds),
        _ => G.R(TextDefine.ID_LABEL_FRIEND_OFFLINE_TIPS_FIVE),
    };

    /// <summary>Makes a tap on the head open the player's details.</summary>
    public void OpenDetailsOnTap() => m_itemHead.BinkAction(() =>
    {
        // Checked at the tap, so the action can be bound before ShowRole and follows the role
        // shown last.
        if (m_role is null || ActorHelper.IsSelfRoleId(m_role.RoleID))
            return;

        GameEvent.Get<IChatUI>().ShowPlayerDetail(m_role.RoleID, m_role.RoleName, m_role.WorldID);
    });
}
