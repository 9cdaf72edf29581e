namespace Q9Game;

/// <summary>
/// A question with up to three buttons; by convention the first declines and the second agrees. Buttons with an action are shown.
/// <see cref="Question"/> shows the usual ones.
/// </summary>
public sealed class ButtonTipTitleConfirmUIParam
{
    private const int c_buttons = 3;

    public readonly string?[] m_arrBtnName = new string?[c_buttons];
    public readonly string?[] m_arrBtnOutLineColor = new string?[c_buttons], m_arrBtnIcon = new string?[c_buttons], m_arrBtnCostIcon = new string?[c_buttons];
    public readonly string?[] m_arrExtraImg = new string?[c_buttons], m_arrExtraText = new string?[c_buttons], m_arrBtnTip = new string?[c_buttons];

    /// <summary>For each button, whether the question stays open when it is clicked.</summary>
    public readonly bool[] m_clickNoClose = new bool[c_buttons];

    public readonly bool[] m_isGray = new bool[c_buttons];
    public readonly Action?[] m_arrBtnAction = new Action?[c_buttons];
    public string? m_content, m_title;
    public bool m_showCloseButton; // nothing reads it: there always is one

    /// <summary>Called when the question is closed or replaced without an answer, but not when it is withdrawn or all windows close.</summary>
    public Action? m_onUnanswered;

    /// <summary>0 uses the window's own values.</summary>
    public int m_oneLineWidth, m_iconSize;

    public TextPivotType m_pivotType;

    /// <summary>Key of "don't ask again"; null doesn't offer it.</summary>
    public string? m_showOnceTag;

    public string? m_showOnceText;
    public bool m_defaultIsOn = true;

    /// <summary>Called when the player doesn't want to be asked again today. The asking feature saves that, and doesn't ask until the next day.</summary>
    public Action? m_onSkippedForToday;

    private int m_leastButtons = 2;

    public ButtonTipTitleConfirmUIParam()
    {
        m_arrBtnName[0] = G.R(TextDefine.ID_LABEL_COMM_CANCEL);
        m_arrBtnName[1] = G.R(TextDefine.ID_LABEL_COMM_CONFIRM);
    }

    /// <summary>Whether "don't ask again" holds for the day, instead of until the next start.</summary>
    public bool m_isRefreshShowByDay => m_onSkippedForToday is not null;

    public int m_btnNum => Math.Max(m_leastButtons, Array.FindLastIndex(m_arrBtnAction, static action => action is not null) + 1);

    /// <summary>Makes a notice with a single button. Closing it counts as clicking that button.</summary>
    public static ButtonTipTitleConfirmUIParam Notice(string content, Action? onRead = null)
    {
        var notice = new ButtonTipTitleConfirmUIParam { m_content = content, m_leastButtons = 1, m_onUnanswered = onRead };
        notice.SetButtonInfo(0, G.R(TextDefine.ID_LABEL_COMM_CONFIRM), null, onRead);
        return notice;
    }

    public void SetClickAction(int btnIndex, Action clickAction) => m_arrBtnAction[btnIndex] = clickAction;

    /// <param name="btnIcon">Picture of the currency or goods that a click costs; the button's own picture is in <see cref="m_arrBtnIcon"/>.</param>
    public void SetButtonInfo(int btnIdx, string btnName, string? btnIcon, Action? clickAction)
    {
        m_arrBtnName[btnIdx] = btnName;
        m_arrBtnCostIcon[btnIdx] = btnIcon;
        m_arrBtnAction[btnIdx] = clickAction;
    }

    /// <summary>Hides the two usual buttons if they have no action. They can't be shown again.</summary>
    public void SetAllButtonHide(bool isHide)
    {
        if (isHide)
            m_leastButtons = 0;
    }
}
