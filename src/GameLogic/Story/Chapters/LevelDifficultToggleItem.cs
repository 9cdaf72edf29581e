using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Tab of a difficulty; shows whether it is selected or locked.</summary>
public sealed class LevelDifficultToggleItem : UIEventItem<LevelDifficultToggleItem>
{
    private SceneObject m_goSelectNode, m_goLockNode;
    private ZorText m_textSelect2, m_textNoSelect2;

    public LevelDifficultType Difficulty { get; set; }

    /// <summary>Whether the difficulty is locked.</summary>
    /// <param name="isTip">Whether the player is told how to unlock it.</param>
    public bool GetLockState(bool isTip) =>
        Difficulty != LevelDifficultType.DifficultNormal && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_LV_ELITE, isTip);

    public void RefreshDifficult(LevelDifficultType current)
    {
        m_goLockNode.SetActive(GetLockState(isTip: false));
        m_goSelectNode.SetActive(Difficulty == current && !GetLockState(isTip: false));
    }

    /// <summary>Hides the second caption line in languages whose words are too long for it.</summary>
    protected override void BindMemberProperty()
    {
        var hasTwoLines = TextConfigMgr.IsChinese || LocalizationManager.Instance.CurrentLanguageSign is not ("en" or "th");
        m_textSelect2.SceneObject.SetActive(hasTwoLines);
        m_textNoSelect2.SceneObject.SetActive(hasTwoLines);
    }
}
