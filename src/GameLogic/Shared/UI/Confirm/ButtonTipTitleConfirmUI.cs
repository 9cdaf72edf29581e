/*
 * Shows a question and runs the action of the clicked button, or m_onUnanswered if the question is
 * closed or replaced without a click. BindMemberProperty creates the button widgets once; Init
 * then fills them for each question, also when the window is already open. The field
 * m_onUnanswered holds what is still pending: ClickButton and Withdraw clear it before they close
 * the window, because OnDestroy runs whatever is left in it.
 */
using Engine;

namespace Q9Game;

/// <summary>A question with up to three buttons. "Don't ask again" counts only for buttons after the first, which declines.</summary>
public sealed class ButtonTipTitleConfirmUI : UIWindow
{
    private readonly List<ConfirmUIButton> m_buttons = [];
    private ZorText m_textTitle;
    private RichTextItem m_richTextContent;
    private SceneObject m_goSkipNode;
    [Child("Text_SkipTip")] private ZorText m_textSkip;
    [Child("SelectSkip")] private Toggle m_toggleSkip;
    [Child("BtnGrid")] private Transform m_tfButtons;
    private ButtonTipTitleConfirmUIParam m_param = new();

    /// <summary>Action for a question that is closed without an answer.</summary>
    private Action? m_onUnanswered;

    public void Init(ButtonTipTitleConfirmUIParam uiParam)
    {
        // Kept until the end of Init, because the field is about to take the new question's
        // action.
        var replaced = m_onUnanswered;
        m_param = uiParam;
        m_onUnanswered = uiParam.m_onUnanswered;
        UpdateTitle(uiParam.m_title);
        UpdateContent(uiParam);
        UpdateSkip(uiParam.m_showOnceTag, uiParam.m_showOnceText);
        for (var i = 0; i < m_buttons.Count; i++)
            m_buttons[i].Init(uiParam, i);

        // Runs last, so that the new question is already in place if this action asks another one.
        // Showing a question with the same action again doesn't count as replacing it.
        if (replaced != m_onUnanswered)
            replaced?.Invoke();
    }

    /// <summary>Closes the question without running <see cref="ButtonTipTitleConfirmUIParam.m_onUnanswered"/>.</summary>
    public void Withdraw()
    {
        m_onUnanswered = null;
        Close();
    }

    protected override void BindMemberProperty()
    {
        foreach (var child in m_tfButtons.Children)
        {
            // A new variable for each child, so that each click handler keeps its own number. The
            // first child gets 0, the button that declines.
            var index = m_buttons.Count;
            m_buttons.Add(CreateWidget<ConfirmUIButton>(child.SceneObject));
            child.Get<Button>()!.AddSingleClick(() => ClickButton(index));
        }
    }

    protected override void OnDestroy()
    {
        if (!UISys.Mgr.IsClosingAll)
            m_onUnanswered?.Invoke();
    }

    private void UpdateTitle(string? title) => m_textTitle.Text = string.IsNullOrEmpty(title) ? G.R(TextDefine.ID_LABEL_COMM_TIP) : title;

    private void UpdateContent(ButtonTipTitleConfirmUIParam param)
    {
        var text = m_richTextContent;
        text.SceneObject.SetActive(param.m_content is not null);
        text.UpdateLabel(new RTIParam(param.m_content ?? "")
        {
            PivotType = param.m_pivotType == TextPivotType.None ? TextPivotType.Center : param.m_pivotType,
            OneLineWidth = param.m_oneLineWidth > 0 ? param.m_oneLineWidth : text.m_oneLineWidth,
            IconSize = param.m_iconSize > 0 ? param.m_iconSize : text.m_iconSize,
            FontSize = text.m_fontSize,
            TextColor = text.m_fontColor,
            TextSpaceY = text.m_textSpaceY,
        });
    }

    private void UpdateSkip(string? tag, string? text)
    {
        m_goSkipNode.SetActive(!string.IsNullOrEmpty(tag));
        m_textSkip.Text = string.IsNullOrEmpty(text) ? G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE) : text;
        // Reads m_param, so Init has to assign that first.
        m_toggleSkip.IsOn = m_param.m_defaultIsOn;
    }

    private void ClickButton(int index)
    {
        // Copied first: the answer may show the next question in this same window.
        var param = m_param;
        // Read before the action runs, since the action may call Init, which resets the toggle.
        var isSkipped = m_toggleSkip.IsOn;
        // The question is answered now, so OnDestroy must find nothing to run, even if the window
        // stays open and is closed later.
        m_onUnanswered = null;
        if (!param.m_clickNoClose[index])
            Close();

        param.m_arrBtnAction[index]?.Invoke();
        if (index == 0 || !isSkipped || string.IsNullOrEmpty(param.m_showOnceTag))
            return;

        if (param.m_isRefreshShowByDay)
            param.m_onSkippedForToday!();
        else
            ButtonConfirmUIMgr.Instance.AddSkip(param.m_showOnceTag);
    }
}
