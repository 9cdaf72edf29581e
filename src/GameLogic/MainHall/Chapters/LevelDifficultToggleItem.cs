/*
 * Tab item that marks its difficulty as locked, as the current one, or both.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The tab of a difficulty: chosen, to be chosen, or locked.</summary>
public sealed class LevelDifficultToggleItem : UIEventItem<LevelDifficultToggleItem>
{
    private SceneObject m_goSelectNode, m_goLockNode;

    public LevelDifficultType Difficulty { get; set; }

    /// <summary>
    /// The normal difficulty is never locked; any other one depends on the elite function being
    /// open.
    /// </summary>
    public bool GetLockState(bool isTip) => Difficulty != LevelDifficultType.DifficultNormal && !FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_LV_ELITE, isTip);

    public void RefreshDifficult(LevelDifficultType current)
    {
        m_goLockNode.SetActive(GetLockState(isTip: false));
        m_goSelectNode.SetActive(Difficulty == current);
    }
}
