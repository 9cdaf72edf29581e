namespace Q9Game;

/// <summary>Questions that the player doesn't want to see again until the next start.</summary>
public sealed class ButtonConfirmUIMgr : Singleton<ButtonConfirmUIMgr>
{
    private readonly HashSet<string> m_skipList = [];

    /// <summary>If the player doesn't want to see the question again, runs the action of its last button and returns true.</summary>
    public bool CheckSkip(ButtonTipTitleConfirmUIParam param)
    {
        if (string.IsNullOrEmpty(param.m_showOnceTag) || !m_skipList.Contains(param.m_showOnceTag))
            return false;

        if (param.m_btnNum > 0)
            param.m_arrBtnAction[param.m_btnNum - 1]?.Invoke();

        return true;
    }

    public void AddSkip(string tag)
    {
        if (tag.Length > 0)
            m_skipList.Add(tag);
    }
}
