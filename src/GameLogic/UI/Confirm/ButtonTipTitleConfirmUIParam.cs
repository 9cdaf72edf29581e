namespace Q9Game;

/// <summary>A question with up to three buttons; by custom the first declines and the second agrees.</summary>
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
    public int m_btnNum = 2;

    /// <summary>0 leaves both to the window.</summary>
    public int m_oneLineWidth, m_iconSize;

    public TextPivotType m_pivotType;

    /// <summary>Offers not to ask again; the answer is kept under this name.</summary>
    public string? m_showOnceTag;

    public string? m_showOnceText;
    public bool m_defaultIsOn = true;

    /// <summary>Asks again on the next day instead of after the next start.</summary>
    public bool m_isRefreshShowByDay;

    public ButtonTipTitleConfirmUIParam()
    {
        m_arrBtnName[0] = G.R(TextDefine.ID_LABEL_COMM_CANCEL);
        m_arrBtnName[1] = G.R(TextDefine.ID_LABEL_COMM_CONFIRM);
    }

    /// <summary>A notice that can only be agreed to.</summary>
    public ButtonTipTitleConfirmUIParam(string content, string? title = null) : this()
    {
        (m_btnNum, m_content, m_title) = (1, content, title);
        m_arrBtnName[0] = G.R(TextDefine.ID_LABEL_COMM_CONFIRM);
    }

    public void SetClickAction(int btnIndex, Action clickAction)
    {
        if ((uint)btnIndex < (uint)m_btnNum) m_arrBtnAction[btnIndex] = clickAction;
        else DLogger.EditorFatal("invalid btn index: {0},  btn count: {1}", btnIndex, m_btnNum);
    }

    public void SetButtonInfo(int btnIdx, string btnName, string? btnIcon, Action? clickAction)
    {
        if ((uint)btnIdx >= c_buttons) return;
        (m_arrBtnName[btnIdx], m_arrBtnCostIcon[btnIdx], m_arrBtnAction[btnIdx]) = (btnName, btnIcon, clickAction);
    }

    public void SetAllButtonHide(bool isHide)
    {
        if (isHide) m_btnNum = 0;
    }
}
