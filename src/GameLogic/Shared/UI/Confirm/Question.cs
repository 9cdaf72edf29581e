namespace Q9Game;

/// <summary>Asks the usual question, with a confirming and a declining button.</summary>
public static class Question
{
    public static void Ask(TextDefine title, TextDefine content, Action onYes) => Ask(title, G.R(content), onYes);

    /// <param name="showOnceTag">Key of "don't ask again"; null doesn't offer it.</param>
    public static void Ask(TextDefine title, string content, Action onYes, string? showOnceTag = null, Action? onNo = null)
    {
        var param = new ButtonTipTitleConfirmUIParam { m_title = G.R(title), m_content = content, m_showOnceTag = showOnceTag, m_defaultIsOn = false };
        param.m_showOnceText = G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE);
        param.SetClickAction(1, onYes);
        if (onNo is not null)
            param.SetClickAction(0, onNo);

        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }
}
