/*
 * Fills the shelf with the player's treasures of the chosen type, under a heading that compares
 * their number with all that exist.
 */
using Engine;

namespace Q9Game;

/// <summary>The page with the player's active treasures.</summary>
public sealed class FaBaoNewMainPageUI : FaBaoShelfPage
{
    private ZorText m_textFight;
    private Button m_btnAttrDetail;

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        m_btnAttrDetail.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<FaBaoNewPropertyDetailUI>());
    }

    protected override void RefreshUI()
    {
        var mine = Data.GetMyFaBao(Filter);
        // Without treasures there are no rows, so the heading disappears too and the empty text
        // takes its place.
        ShowSections((G.R(TextDefine.ID_LABEL_FABAO_COUNT, FilterName, mine.Count, Configs.GetAllFaBaoCount(Filter)), mine));
        m_textFight.Text = G.R(TextDefine.ID_LABEL_FABAO_POWER, Data.FaBaoFightVal);
    }
}
