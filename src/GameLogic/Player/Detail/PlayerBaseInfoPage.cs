/*
 * Fills the profile part of the player detail window from an OtherPlayerData. BindMemberProperty
 * creates the head widget that Init writes to, so binding has to come first. Init sets texts and
 * icons, with substitutes for an empty signature or an unknown sect, and hands the title to
 * ShowTitle.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Profile of another player: head, title, sect, duel rank and story progress.</summary>
public sealed class PlayerBaseInfoPage : UIWindowWidget
{
    private Transform m_tfIcon;
    private Image m_dimgSex;
    private SceneObject m_goDivision;
    private ZorText m_textName, m_textSign, m_textID, m_textmenpai, m_textjindu, m_textbiwu, m_textchenghao;
    [Child] private PlayerTitleItem m_itemTitle;
    private PlayerHeadItem m_headItem = null!;

    public void Init(OtherPlayerData playerData)
    {
        m_textName.Text = playerData.roleName;
        m_textSign.Text = playerData.Sign.Length > 0 ? playerData.Sign : G.R(TextDefine.ID_LABLE_PLAYERDETAIL_SIGN_EMPTY);
        m_headItem.SetValue(playerData, true);
        UICommonCfg.SetSprite(m_dimgSex, UICommonCfg.GetSexIcon(playerData.BodyType));
        m_textID.Text = G.R(TextDefine.ID_LABEL_PROFILE_ID, playerData.roleNO);
        // Null when the table has no entry for the sect id; the profile then shows the text for
        // "none".
        var sect = MenPaiCfgMgr.Instance.GetMenPaiBaseCfg(playerData.MenPaiID)?.Name;
        m_textmenpai.Text = G.R(TextDefine.ID_LABEL_PROFILE_SECT, sect ?? G.R(TextDefine.ID_LABEL_COMM_NONE));
        // Depends on whether the function is open, not on the viewed player. The division name
        // below is set either way.
        m_goDivision.SetActive(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WLMZ));
        m_textbiwu.Text = PvpConfigMgr.Instance.GetDivisionName(playerData.PvpDivisionID);
        m_textjindu.Text = StoryProgress.Format(playerData.LevelData, TextDefine.ID_LABEL_PROFILE_PROGRESS);
        ShowTitle(playerData.TitleId);
    }

    protected override void BindMemberProperty()
    {
        m_headItem = CreateWidgetByType<PlayerHeadItem>(m_tfIcon);
        m_headItem.SetIconBtnCanClick(false);
    }

    private void ShowTitle(uint titleId)
    {
        // Null for an id without a table entry. That selects the caption for no title, and the
        // null is passed on to the title widget too.
        var title = HeadConfigMgr.Instance.GetTitleFrameCfg(titleId);
        m_textchenghao.Text = G.R(title is null ? TextDefine.ID_LABEL_PROFILE_NO_TITLE : TextDefine.ID_LABEL_PROFILE_TITLE);
        m_itemTitle.SetTitleFrame(title);
    }
}
