/*
 * Shows one sect of the choice as open or locked, and sends the request to join it. InitItem
 * stores the sect's row and draws it; the tap handler reads the stored row only when tapped, so an
 * item that is filled again acts for the sect it shows now.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A sect in the choice. A tap joins it, or tells which chapter unlocks it.</summary>
public sealed class MenPaiJoinUIItem : UILoopItemWidget
{
    /// <summary>The sect whose red dot leads a player who has never joined one.</summary>
    private const uint c_firstSect = 1;

    private Image m_imgBkg;
    private ZorText m_textName, m_textDesc, m_textOfficeName, m_textLock;
    private SceneObject m_goLockNode, m_goRedNote, m_goJoin;
    private MenPaiBaseConfig m_cfg = new();

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    private string Condition
    {
        get
        {
            var chapter = LevelCfgMgr.Instance.GetChapterCfg((int)m_cfg.UnlockChapter);
            // If the chapter has no row, its number stands in for the name: an UnlockChapter of 7
            // then puts "7" into the text.
            return G.R(TextDefine.ID_LABEL_MENPAI_LOCK, chapter?.Name ?? $"{m_cfg.UnlockChapter}");
        }
    }

    public void InitItem(MenPaiBaseConfig cfg)
    {
        m_cfg = cfg;
        var isOpen = Data.CheckMenPaiUnlock(cfg.MenPaiID);
        UICommonCfg.SetSprite(m_imgBkg, MapBlock.PickForPackage(cfg.IconName));
        UISpriteHelper.Instance.SetGray(m_imgBkg, !isOpen);
        m_textName.Text = cfg.Name;
        m_textDesc.Text = cfg.Desc;
        m_textLock.Text = Condition;
        // The name is empty if the table has no office for the player's level in this sect, which
        // the next line shows as never joined.
        var office = MenPaiCfgMgr.Instance.GetOfficeName(cfg.MenPaiID, Data.GetMenPaiOffice(cfg.MenPaiID));
        m_textOfficeName.Text = office.Length > 0 ? office : G.R(TextDefine.ID_LABEL_MENPAI_NEVER_JOINED);
        m_textOfficeName.SetActive(isOpen);
        m_goLockNode.SetActive(!isOpen);
        m_goJoin.SetActive(isOpen);
        // The role id is cast to long because GongfaSaveData stores it signed; both sides need the
        // same cast to match. Until the player data is there, the dot stays off.
        m_goRedNote.SetActive(cfg.MenPaiID == c_firstSect && !Data.IsInMenPai() && DataCenterSys.Instance.m_curPlayerData is { } player
            && ClientSaveData.Instance.GetSaveData<GongfaSaveData>().m_haveShowRedNoteRoleID != (long)player.roleid);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ =>
    {
        // Read once per tap, so that a confirmation answered later still joins the sect that was
        // tapped, even if the item shows another by then.
        var id = m_cfg.MenPaiID;
        if (!Data.CheckMenPaiUnlock(id))
        {
            UISys.Mgr.ShowTipMsg(Condition);
        }
        else if (!Data.CheckShowAddTip(id))
        {
            Join();
        }
        else
        {
            MenPaiSys.AskToConfirm(
                G.R(TextDefine.ID_LABEL_MENPAI_JOIN_OLD_MENPAI_CONTENT, m_cfg.Name), Join, TextDefine.ID_LABEL_MENPAI_JOIN_OLD_MENPAI_TITLE);
        }

        void Join() => MenPaiNetMsgMgr.Instance.JoinMenPaiReq(id);
    });
}
