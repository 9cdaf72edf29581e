/*
 * Keeps the quiz's host in step with the quiz's phase. Init shows him at his start position and
 * sets the callback that opens the quiz window; without a configuration it stops, and OnUpdate
 * then does nothing. OnUpdate asks for the next opening time, refreshes his text and, while the
 * quiz is on, walks him between two limits.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The quiz's host on the world map. He paces while it is on, and else tells when it will be.</summary>
public sealed class JiangHuAnswerNpc : JiangHuUINpc
{
    private const uint c_npcId = 121001;

    private JiangHuNpcConfig? m_cfg;
    private float m_paceTime;
    /// <summary>
    /// OnUpdate passes only 0 or more, so -1 makes the first Say set the text.
    /// </summary>
    private int m_shownLeft = -1;
    private bool m_goesLeft = true, m_isMove, m_hasAsked;

    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    protected override void Init()
    {
        if ((m_cfg = JiangHuConfigMgr.Instance.GetJiangHuNpcCfgByID(c_npcId)) is null) return;
        SetCallBack(static () => GameEvent.Get<IJiangHuAnswerUI>().ShowJiangHuAnswerUI());
        ShowActor(m_cfg.ModelID, m_cfg);
        UpdateActorPos(m_cfg.StartPosX, m_cfg.StartPosY);
        ShowQiPao(true);
    }

    protected override void OnUpdate()
    {
        if (m_cfg is null) return;
        var isOpen = Quiz.Moment.Phase != QuizPhase.Closed;
        if (!isOpen && !m_hasAsked) WelfareNetMgr.Instance.ReqGetActiveNextOpenTime((int)ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ);
        // Falls back to false while the quiz is on, so each closed spell sends one request, not
        // one per frame.
        m_hasAsked = !isOpen;
        Say(isOpen ? int.MaxValue : (int)Math.Max(0, Quiz.NextOpenTime - (long)TimeUtil.GetServerSeconds()));
        // With IdelTime 3 and MoveTime 2, he stands for the first 3 seconds of a 5-second round
        // and walks for the rest.
        m_paceTime = (m_paceTime + GameTime.deltaTime) % (m_cfg.IdelTime + m_cfg.MoveTime);
        if (m_isMove != (isOpen && m_paceTime > m_cfg.IdelTime)) SetMoving(m_isMove = !m_isMove);
        if (!m_isMove) return;
        // He keeps his direction until he reaches or passes the limit ahead, then turns.
        m_goesLeft = m_goesLeft ? Place.X > m_cfg.LeftLimitX : Place.X >= m_cfg.RightLimitX;
        Turn(m_goesLeft);
        UpdateActorPos(Place.X + ((m_goesLeft ? -1 : 1) * m_cfg.MoveSpeed * GameTime.deltaTime), Place.Y);
    }

    private void Say(int left)
    {
        if (left == m_shownLeft) return;
        m_shownLeft = left;
        SetQiPaoText(left == int.MaxValue ? G.R(TextDefine.LabelId21180733) : G.R(TextDefine.LabelId21180734, JiangHuAnswerDataMgr.Clock(left)));
    }
}
