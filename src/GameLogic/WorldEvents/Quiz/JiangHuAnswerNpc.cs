using System.Numerics;
using ResDef;

namespace Q9Game;

/// <summary>The quiz's host on the world map. During a quiz he walks up and down; before it his speech bubble counts down to the start.</summary>
public sealed class JiangHuAnswerNpc : JiangHuUINpc
{
    /// <summary>Id of the quiz's host in the table of NPCs.</summary>
    private const uint c_npcId = 121001;

    /// <summary>Stands for a running quiz, in place of the seconds until the next one.</summary>
    private const int c_quizIsOn = int.MaxValue;

    private JiangHuNpcConfig? m_cfg;
    private float m_paceTime;
    private int m_shownLeft = -1;
    private bool m_goesLeft = true, m_isMove;

    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    protected override void Init()
    {
        m_cfg = JiangHuConfigMgr.Instance.GetJiangHuNpcCfgByID(c_npcId);
        if (m_cfg is null)
            return;

        SetCallBack(static () => GameEvent.Get<IJiangHuAnswerUI>().ShowJiangHuAnswerUI());
        ShowActor(m_cfg.ModelID, m_cfg);
        UpdateActorPos(m_cfg.StartPosX, m_cfg.StartPosY);
        ShowQiPao(true);
    }

    protected override void OnUpdate()
    {
        if (m_cfg is null)
            return;

        var isOpen = Quiz.Moment.Phase != QuizPhase.Closed;
        Quiz.RequestNextOpenTime();
        ShowTimeLeft(isOpen ? c_quizIsOn : (int)Math.Max(0, Quiz.NextOpenTime - (long)TimeUtil.GetServerSeconds()));
        m_paceTime = (m_paceTime + GameTime.deltaTime) % (m_cfg.IdelTime + m_cfg.MoveTime);
        if (m_isMove != (isOpen && m_paceTime > m_cfg.IdelTime))
            SetMoving(m_isMove = !m_isMove);

        if (m_isMove)
            WalkUpAndDown(m_cfg);
    }

    private void WalkUpAndDown(JiangHuNpcConfig cfg)
    {
        var goal = m_goesLeft ? new Vector2(cfg.LeftLimitX, cfg.LeftLimitY) : new(cfg.RightLimitX, cfg.RightLimitY);
        var step = cfg.MoveSpeed * GameTime.deltaTime;
        var place = Vector2.Distance(Place, goal) <= step ? goal : Place + (Vector2.Normalize(goal - Place) * step);
        Turn(m_goesLeft);
        UpdateActorPos(place.X, place.Y);
        if (place == goal)
            m_goesLeft = !m_goesLeft;
    }

    private void ShowTimeLeft(int left)
    {
        if (left == m_shownLeft)
            return;

        m_shownLeft = left;
        SetQiPaoText(left == c_quizIsOn
            ? G.R(TextDefine.ID_LABEL_QUIZ_IS_ON)
            : G.R(TextDefine.ID_LABEL_QUIZ_IN, JiangHuAnswerDataMgr.FormatHourMinSec(left)));
    }
}
