namespace Q9Game;

/// <summary>The usual question, with a no that does nothing.</summary>
public static class Question
{
    public static void Ask(TextDefine title, TextDefine content, Action onYes)
    {
        var param = new ButtonTipTitleConfirmUIParam { m_title = G.R(title), m_content = G.R(content) };
        param.SetClickAction(1, onYes);
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(param);
    }
}
