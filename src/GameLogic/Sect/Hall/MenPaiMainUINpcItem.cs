using Engine;
using ResDef;

namespace Q9Game;

/// <summary>An NPC on the sect's page, with buttons for a talk and for his duty.</summary>
public sealed class MenPaiMainUINpcItem : UIWindowWidget
{
    /// <summary>Duties of the first three NPCs, by their place.</summary>
    private static readonly MenPaiNpcFuncType[] s_duties =
        [MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_GONGFA, MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_UPOFFICE, MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_EXCHANGE];

    private Image m_imgIcon;
    private ZorText m_textName, m_textJob, m_textMsg, m_textDuty, m_textTalk;
    private Button m_btnDuty, m_btnNpcTalk;
    private RectTransform m_tfFuncList, m_tfFigure;
    private SceneObject m_goMsgBg, m_goPlate, m_goRed;
    private int m_place;
    private float m_showLeftTime;

    public MenPaiNpcConfig Npc { get; private set; } = new();

    public void Init(MenPaiNpcConfig npc, int place)
    {
        Npc = npc;
        m_place = place;
        m_showLeftTime = 0;
        m_textName.Text = npc.Name;
        m_textJob.Text = npc.Title;
        UICommonCfg.SetSprite(m_imgIcon, npc.WholeBodyIcon);
        transform.AnchoredPosition = new(npc.PosX, npc.PosY);
        m_tfFuncList.AnchoredPosition = new(npc.FuncPosX - npc.PosX, npc.FuncPosY - npc.PosY);
        m_tfFigure.SizeDelta = MenPaiPortrait.FigureSize * npc.Scale;
        m_textTalk.Text = GetDutyName(MenPaiNpcFuncType.MENPAI_NPC_FUNC_TYPE_TALK);
        m_btnDuty.SceneObject.SetActive(place < s_duties.Length);
        if (place < s_duties.Length)
            m_textDuty.Text = GetDutyName(s_duties[place]);
    }

    /// <summary>The first place is the master's, who teaches and is greeted. One talks with the others.</summary>
    public void RefreshRed() => m_goRed.SetActive(m_place == 0
        ? MenPaiSys.Instance.CheckGongFaRedPoint() || MenPaiDataMgr.Instance.IsCanQingAn()
        : MenPaiDataMgr.Instance.CheckTalkRedPoint(Npc.NpcID));

    public void ShowMsg(string text, float seconds)
    {
        m_textMsg.Text = text;
        m_showLeftTime = seconds;
    }

    protected override void BindMemberProperty()
    {
        m_tfFigure.Get<Button>()!.Clicked.Add(OpenTalk);
        m_btnNpcTalk.Clicked.Add(OpenTalk);
        m_btnDuty.Clicked.Add(() => MenPaiSys.Instance.RunNpcFunc(Npc.NpcID, s_duties[m_place]));
    }

    /// <summary>Shows the speech bubble in place of the name while the NPC speaks.</summary>
    protected override void OnUpdate()
    {
        var speaks = (m_showLeftTime -= GameTime.deltaTime) > 0;
        m_goMsgBg.SetActive(speaks);
        m_goPlate.SetActive(!speaks);
    }

    private static string GetDutyName(MenPaiNpcFuncType func) => MenPaiCfgMgr.Instance.GetNpcFuncCfg((uint)func)?.Name ?? "";

    private void OpenTalk() => GameEvent.Get<IMenPaiUI>().ShowMenPaiNpcUI(Npc.NpcID);
}
