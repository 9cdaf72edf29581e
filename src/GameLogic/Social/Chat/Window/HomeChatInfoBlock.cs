/*
 * Refreshes its whole content in UpdateInfo, once on creation and then after each watched event
 * about chat, red packets, team cards or the quiz. A running quiz takes precedence: it hides the
 * chat line and the red packet button.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The chat's part of the home screen: the newest message and a button for an open red packet, or the running quiz.</summary>
public sealed class HomeChatInfoBlock : UIWindowWidget
{
    [Child] private ChatLine m_chat;
    private Button m_btnChat, m_btnRedBag;
    private ZorText m_textAnswer;

    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    private static bool IsQuizOn => Quiz.Moment.Phase == QuizPhase.Answering;

    protected override void BindMemberProperty()
    {
        // During the quiz this opens the global channel, where ChatUI shows the quiz. Otherwise it
        // opens the channel of the message on display, or the world channel if there is none.
        m_btnChat.Clicked.Add(() => ChatUI.Open(IsQuizOn ? new(CS_CHAT_TYPE.CS_CHAT_GLOBAL) : m_chat.Message?.Channel ?? new(CS_CHAT_TYPE.CS_CHAT_WORLD)));
        m_btnRedBag.Clicked.Add(static () => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_WORLD), static _ => RedBagDataMgr.Instance.ReceiveLatestValidRedBag()));
    }

    protected override void RegisterEvent() => WatchUIEvents(UpdateInfo,
        IChatUI_Event.AddChatDetailMsg, IHolidayActUI_Event.OnRedBagDataChange, ITeamUI_Event.OnTeamCardDataChange, IJiangHuAnswerUI_Event.UpdateQuestionData);

    protected override void OnCreate() => UpdateInfo();

    private void UpdateInfo()
    {
        m_textAnswer.SetActive(IsQuizOn);
        m_textAnswer.Text = G.R(TextDefine.ID_LABEL_QUIZ_PROGRESS, Quiz.Moment.Number, Quiz.QuestionCount);
        // A gid of 0 means that no red packet can be received.
        m_btnRedBag.SceneObject.SetActive(!IsQuizOn && RedBagDataMgr.Instance.GetFirstCanReceiveRedBagGid() != 0);
        m_chat.Show(!IsQuizOn);
        m_chat.ShowLine(ChatSys.Instance.GetHomePageChatData().LastOrDefault());
    }
}
