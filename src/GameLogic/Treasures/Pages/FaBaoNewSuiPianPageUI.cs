/*
 * Splits the treasures of the chosen type into those ready to unlock and the rest. FaBaoShelfPage
 * does the layout, and a part without entries gets no heading.
 */
using Engine;

namespace Q9Game;

/// <summary>The page with all treasures and the player's fragments of them.</summary>
public sealed class FaBaoNewSuiPianPageUI : FaBaoShelfPage
{
    private Button m_btnChange;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnChange.Clicked.Add(static () => UI.ShowSuiPianChangeUI());
    }

    protected override void RefreshUI()
    {
        var (ready, other) = Data.GetFaBaoSuiPianData(Filter);
        ShowSections((G.R(TextDefine.ID_LABEL_FABAO_READY_TO_UNLOCK), ready), (G.R(TextDefine.ID_LABEL_FABAO_SHARDS_ALL), other));
    }
}
