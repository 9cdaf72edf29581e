namespace Q9Game;

/// <summary>Asks before something that can't be undone.</summary>
internal static class BagQuestion
{
    /// <param name="showOnceTag">Offers not to ask again.</param>
    public static void Ask(TextDefine title, string content, Action onYes, string? showOnceTag = null)
    {
        var question = new ButtonTipTitleConfirmUIParam
        {
            m_title = G.R(title), m_content = content, m_pivotType = TextPivotType.Center,
            m_showOnceTag = showOnceTag, m_showOnceText = G.R(TextDefine.ID_COLOR_COMM_CONFIRM_SHOW_ONCE), m_defaultIsOn = false,
        };
        question.SetClickAction(1, onYes);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
