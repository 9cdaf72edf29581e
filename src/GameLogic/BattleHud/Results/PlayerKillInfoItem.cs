/*
 * Fills one row with a player's name, kills, head icon and a bar scaled to the best player's
 * kills. BindMemberProperty has to run before SetData, because it records the full width that
 * SetData scales. SetData also keeps the entry, from which the friend button later takes the ids
 * for its request.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Row of a player in the list of kills.</summary>
public sealed class PlayerKillInfoItem : UIEventItem<PlayerKillInfoItem>
{
    private const string c_ownNameColor = "4f7d5c", c_otherNameColor = "8f5c16";

    private ZorText m_textName, m_textKill;
    private Image m_imgIcon, m_imgBar;
    private SceneObject m_goRunAway;
    private Button m_btnAddFriend;
    private CSFinLevelStatDataEntry m_data = new();
    private float m_killBarMaxWidth;

    private bool IsStranger => m_data.RoleID != 0 && !ActorHelper.IsSelfRoleId(m_data.RoleID) && !FriendMgr.Instance.IsFriend(m_data.RoleID);

    /// <param name="maxKillNum">Kills of the best player, which fill the bar.</param>
    public void SetData(CSFinLevelStatDataEntry data, int maxKillNum)
    {
        m_data = data;
        m_textName.Text = data.RoleName;
        m_textName.Color = UICommonCfg.ParseColor(ActorHelper.IsSelfRoleId(data.RoleID) ? c_ownNameColor : c_otherNameColor);
        m_textKill.Text = G.R(TextDefine.ID_LABEL_BATTLE_KILLS, data.KillMonsterNum);
        if (HeadConfigMgr.Instance.GetHeadCfg(data.Head, data.BodyType) is { } head)
            UICommonCfg.SetSprite(m_imgIcon, head.Icon);

        // The float width comes first in the product, so integer division can't cut the fraction
        // to 0: 30 of 40 kills on a bar 200 wide give 150. If nobody has a kill the bar is empty.
        m_imgBar.Rect.SizeDelta = m_imgBar.Rect.SizeDelta with { X = maxKillNum == 0 ? 0 : m_killBarMaxWidth * data.KillMonsterNum / maxKillNum };
        m_goRunAway.SetActive(data.RoleID == 0); // who has left the battle has no id
        m_btnAddFriend.SceneObject.SetActive(IsStranger && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FIREND));
    }

    protected override void BindMemberProperty()
    {
        m_killBarMaxWidth = m_imgBar.Rect.SizeDelta.X;
        m_btnAddFriend.Clicked.Add(OnClickAddFriendBtn);
    }

    private void OnClickAddFriendBtn()
    {
        // IsStranger is worked out anew at the click, as the friend list may have changed since
        // SetData showed the button.
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_FIREND, showTips: true) && IsStranger)
            FriendNetMsgMgr.Instance.FriendAddReq(m_data.RoleID, (uint)m_data.WorldID);
    }
}
