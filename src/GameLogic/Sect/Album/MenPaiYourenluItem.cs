/*
 * Draws one NPC as a card with two sides and decides what a click on it does. Init stores the NPC
 * and turns the card to its front, and RefreshView then derives what is visible from the managers'
 * current data. The switch button flips m_isShowAttribute and calls RefreshView again. A click
 * opens the gifts of a known NPC, offers a paid introduction to a player with the pass, and
 * otherwise opens the window that sells the pass.
 */
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A card of the album. Its back lists the attributes of each affinity level.</summary>
public sealed class MenPaiYourenluItem : UIEventItem<MenPaiYourenluItem>
{
    private readonly List<MenpaiYourenluAttrItem> m_attributeGroupList = [];
    [Child] private MenPaiPortrait m_portrait;
    [Child] private MenPaiHaoGanBar m_haoGan;
    private ZorText m_textMenpai, m_textNpc;
    private Transform m_tfAttributeContent;
    private SceneObject m_goScrollAttributes, m_itemAttributeGroup;
    private SceneObject m_goXiakelingLock, m_goCommonLock, m_goYuanman, m_goRedNote, m_goLastGift;
    private Button m_btnSwitch;
    private MenPaiNpcConfig m_npc = new();
    private bool m_isShowAttribute;

    private static MenPaiDataMgr Data => MenPaiDataMgr.Instance;

    /// <summary>
    /// Null if the sect has no config. The name then falls back to an empty text and the unlock
    /// chapter to 0.
    /// </summary>
    private MenPaiBaseConfig? Sect => MenPaiCfgMgr.Instance.GetMenPaiBaseCfg(m_npc.MenPaiID);

    public void Init(MenPaiNpcConfig npc)
    {
        m_npc = npc;
        // A card is reused for another NPC when the filter changes, so the side shown before must
        // not carry over.
        m_isShowAttribute = false;
        m_textMenpai.Text = Sect?.Name ?? "";
        m_textNpc.Text = npc.Name;
        m_portrait.ShowNpc(npc, npc.YourenluPosX);
        m_haoGan.ShowHaoGan(npc.NpcID);
        RefreshView();
    }

    public void RefreshView()
    {
        var isKnown = Data.MenPaiNpcIsUnlock(m_npc.NpcID);
        var hasPass = XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing();
        // An unknown NPC shows exactly one of the two locks, and a known one shows neither. The
        // cases match those in OnClick, so the lock tells what a click will do.
        m_goXiakelingLock.SetActive(!isKnown && !hasPass);
        m_goCommonLock.SetActive(!isKnown && hasPass);
        m_btnSwitch.SceneObject.SetActive(isKnown);
        m_goLastGift.SetActive(Data.MenPaiNpcIsLastGift(m_npc.NpcID));
        m_goRedNote.SetActive(Data.IsShowNpcRed(m_npc.NpcID));
        m_goYuanman.SetActive(!m_isShowAttribute && MenPaiSys.Instance.IsNpcHaoGanMax(m_npc.NpcID));
        m_portrait.Show(!m_isShowAttribute);
        m_goScrollAttributes.SetActive(m_isShowAttribute);
        // The levels are filled in only while the back is visible, so a card that shows its front
        // skips that work.
        if (m_isShowAttribute)
            RefreshAttribute();
    }

    protected override void BindMemberProperty()
    {
        BindClickEvent(_ => OnClick());
        m_btnSwitch.Clicked.Add(() =>
        {
            m_isShowAttribute = !m_isShowAttribute;
            RefreshView();
        });
    }

    private void RefreshAttribute()
    {
        var levels = MenPaiCfgMgr.Instance.GetHaoGanCfgList(m_npc.NpcID);
        AdjustIconNum(m_attributeGroupList, levels.Count, m_tfAttributeContent, m_itemAttributeGroup);
        foreach (var (group, level) in m_attributeGroupList.Zip(levels))
            group.Init(level);
    }

    private void OnClick()
    {
        if (Data.MenPaiNpcIsUnlock(m_npc.NpcID))
        {
            if (Data.MenPaiNpcIsLastGift(m_npc.NpcID))
                Data.HideYourenluRed();

            GameEvent.Get<IMenPaiUI>().ShowNpcGiftUI(m_npc.NpcID, checkGift: false);
        }
        else if (XiaKeXingDataMgr.Instance.HaveBuyXiaKeLing())
        {
            ShowMeetTipUI(m_npc.NpcID);
        }
        else
        {
            GameEvent.Get<IXiaKeXingUI>().ShowBuyXiaKeLingUI();
        }
    }

    private void ShowMeetTipUI(uint npcId)
    {
        var price = Cost.Money(ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MenPaiNpcAcquaintanceMoneyType), AcquaintancePrice());
        // The price and the id are fixed when the question opens, so the amount confirmed is the
        // amount checked. The request is sent only if that check succeeds.
        MenPaiSys.AskToConfirm(G.R(TextDefine.ID_LABEL_XIALV_IS_NOT_FRIEND, price.Need), () =>
        {
            if (price.Check())
                MenPaiNetMsgMgr.Instance.XiaLvAcquaintanceReq(npcId);
        });
    }

    /// <summary>Price for meeting an NPC whose sect the player hasn't joined. It grows with the chapters between the player and the sect.</summary>
    private long AcquaintancePrice()
    {
        // Beginners pay the lowest price: in the first chapter more is subtracted than any sect adds.
        const int atTheStart = 100;
        // Without a config for the privilege the step is 0, and so is the price.
        var step = (long)(XiaKeXingCfgMgr.Instance.GetPrivilegeCfgByType(PrivilegeType.PRIVILEGE_MEN_PAI_NPC)?.Param ?? 0);
        // Without player data the chapter counts as 1, which leads to the lowest price.
        var chapter = DataCenterSys.Instance.m_curPlayerData?.GetCurUnlockChapterID(
            (int)LevelDifficultType.DifficultNormal, (int)ChapterType.CHAPTER_TYPE_NORMAL, isNeedDefault: true) ?? 1;
        // For a sect of chapter 5, a player in chapter 3 pays 5 + 1 - 2 = 4 steps. In chapter 8
        // the sum is -1 and in chapter 1 it is -94, and Math.Max raises both to 1 step.
        return Math.Max(1, (Sect?.UnlockChapter ?? 0) + 1 - (chapter == 1 ? atTheStart : chapter - 1)) * step;
    }
}
