namespace Q9Game;

/// <summary>Asks the player whether to retry after a window failed to load. Only the latest failure is asked about.</summary>
public sealed class UIPreloadFailConfirmMgr : Singleton<UIPreloadFailConfirmMgr>
{
    private WebGLPreloadFailOper? m_currOper;

    public void OnLoadFailed(WebGLPreloadFailOper failOper)
    {
        m_currOper?.ConfirmRetry(false);
        m_currOper = failOper;
        var question = new ButtonTipTitleConfirmUIParam { m_content = G.R(TextDefine.ID_LABEL_LOAD_AB_FAIL, failOper.m_path) };
        question.SetClickAction(0, () => Answer(failOper, retry: false));
        question.m_onUnanswered = () => Answer(failOper, retry: false);
        question.SetClickAction(1, () => Answer(failOper, retry: true));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }

    private void Answer(WebGLPreloadFailOper failOper, bool retry)
    {
        failOper.ConfirmRetry(retry);
        if (m_currOper == failOper)
            m_currOper = null;
    }
}
