/*
 * Shows one difficulty's number, or a lock in its place, and passes taps to the action given to
 * Init.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A difficulty in the carousel.</summary>
public sealed class GodTreeDifficultyItem : UIEventItem<GodTreeDifficultyItem>
{
    private ZorText m_textIndex;
    private SceneObject m_goLock, m_goHeight;

    public void Init(GodTreeMapBaseConfig row, bool isChosen, bool isLocked, Action choose)
    {
        m_textIndex.Text = G.R(TextDefine.ID_LABEL_GODTREE_DIFFICULTY, row.Difficult);
        m_textIndex.SetActive(!isLocked);
        m_goLock.SetActive(isLocked);
        SelectDifficulty(isChosen);
        BindClickEvent(_ => choose());
    }

    /// <summary>
    /// Also called by the carousel, which clears all marks when a drag starts and restores one at
    /// its end.
    /// </summary>
    public void SelectDifficulty(bool isChosen) => m_goHeight.SetActive(isChosen);
}
