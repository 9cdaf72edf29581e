using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The tab of a difficulty: chosen, to be chosen, or locked.</summary>
public sealed class LevelDifficultToggleItem : UIEventItem<LevelDifficultToggleItem>
{
    private SceneObject m_goSelectNode, m_goLockNode;
    private ZorText m_textSelect2, m_textNoSelect2;

    public LevelDifficultType Difficulty { get; set; }

    public bool GetLockState(bool isTip) =>
        Difficulty != LevelDifficultType.DifficultNormal && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_LV_ELITE, isTip);

    public void RefreshDifficult(LevelDifficultType current)
    {
        m_goLockNode.SetActive(GetLockState(isTip: false));
        m_goSelectNode.SetActive(Difficulty == current && !GetLockState(isTip: false));
    }

    /// <summary>Longer words leave no room for a second line.</summary>
    protected override void BindMemberProperty()
    {
        var hasTwoLines = TextConfigMgr.IsChinese || LocalizationManager.Instance.CurrentLanguageSign is not ("en" or "th");
        m_textSelect2.SceneObject.SetActive(hasTwoLines);
        m_textNoSelect2.SceneObject.SetActive(hasTwoLines);
    }
}
