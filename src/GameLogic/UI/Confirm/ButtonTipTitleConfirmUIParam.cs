namespace Q9Game;

/// <summary>
/// A question with up to three buttons; by custom the first declines and the second agrees. A button that has an action is shown.
/// <see cref="Question"/> has the usual forms.
/// </summary>
public sealed class ButtonTipTitleConfirmUIParam
{
    private const int c_buttons = 3;

    public readonly string?[] m_arrBtnName = new string?[c_buttons];
    public readonly string?[] m_arrBtnOutLineColor = new string?[c_buttons], m_arrBtnIcon = new string?[c_buttons], m_arrBtnCostIcon = new string?[c_buttons];
    public readonly string?[] m_arrExtraImg = new string?[c_buttons], m_arrExtraText = new string?[c_buttons], m_arrBtnTip = new string?[c_buttons];

    /// <summary>The question stays when that button is pressed.</summary>
    public readonly bool[] m_clickNoClose = new bool[c_buttons];

    public readonly bool[] m_isGray = new bool[c_buttons];
    public readonly Action?[] m_arrBtnAction = new Action?[c_buttons];
    public string? m_content, m_title;
    public bool m_showCloseButton;

    /// <summary>Runs when the question is closed or replaced without an answer; not when it is withdrawn, or when all windows close.</summary>
    public Action? m_onUnanswered;

    /// <summary>0 leaves both to the window.</summary>
    public int m_oneLineWidth, m_iconSize;

    public TextPivotType m_pivotType;

    /// <summary>Offers not to ask again; the answer is kept under this name.</summary>
    public string? m_showOnceTag;

    public string? m_showOnceText;
    public bool m_defaultIsOn = true;

    /// <summary>Asks again on the next day instead of after the next start.</summary>
    public bool m_isRefreshShowByDay;

    private int m_leastButtons = 2;

    public ButtonTipTitleConfirmUIParam()
    {
        m_arrBtnName[0] = G.R(TextDefine.ID_LABEL_COMM_CANCEL);
        m_arrBtnName[1] = G.R(TextDefine.ID_LABEL_COMM_CONFIRM);
    }

    public int m_btnNum => Math.Max(m_leastButtons, Array.FindLastIndex(m_arrBtnAction, static action => action is not null) + 1);

    /// <summary>A notice that can only be agreed to; closing it agrees as well.</summary>
    public static ButtonTipTitleConfirmUIParam Notice(string content, Action? onRead = null)
    {
        var notice = new ButtonTipTitleConfirmUIParam { m_content = content, m_leastButtons = 1, m_onUnanswered = onRead };
        notice.SetButtonInfo(0, G.R(TextDefine.ID_LABEL_COMM_CONFIRM), null, onRead);
        return notice;
    }

    public void SetClickAction(int btnIndex, Action clickAction) => m_arrBtnAction[btnIndex] = clickAction;

    public void SetButtonInfo(int btnIdx, string btnName, string? btnIcon, Action? clickAction) =>
        (m_arrBtnName[btnIdx], m_arrBtnCostIcon[btnIdx], m_arrBtnAction[btnIdx]) = (btnName, btnIcon, clickAction);

    public void SetAllButtonHide(bool isHide)
    {
        if (isHide) m_leastButtons = 0;
    }
}
