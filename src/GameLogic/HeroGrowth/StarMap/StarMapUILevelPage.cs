/*
 * Shows the level, stars, attributes and upgrade costs of the map that the owner window displays.
 * Costs of null mean that there is no further level, which swaps the button for the maximum mark.
 * The button only sends a request; the page redraws when the data change event arrives.
 */
using Engine;

namespace Q9Game;

/// <summary>Page to light a star map and upgrade its level.</summary>
public sealed class StarMapUILevelPage : GrowthPage
{
    [Child] private FashionStarNode m_goStarNode;
    [Child] private AttrChangeList m_tfAttrContent;
    [Child] private CostRow m_goCostNode;
    private ZorText m_textLv, m_textBtnLvUp;
    private SceneObject m_goUpLvRedPoint, m_goMax;
    private Button m_btnUpLv;

    protected override int[] Events => [IStarMapUI_Event.StarMapDataChange];

    private static StarMapDataMgr Data => StarMapDataMgr.Instance;

    private int MapId => (OwnerWindow as StarMapUI)?.StarMapId ?? 0;

    protected override void BindMemberProperty() => m_btnUpLv.Clicked.Add(() =>
    {
        // The pattern also fails on null, so nothing is sent at the top level. The item is checked
        // before the money, so a missing item ends the attempt first.
        if (Data.GetLevelCosts(MapId) is not [var item, var money] || !item.Check())
            return;

        // The message is also shown over an offer to buy gold.
        if (money.Check())
            StarMapNetMgr.Instance.StarMapLvUpReq(MapId);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_NOT_ENOUGH_MONEY);
    });

    protected override void RefreshUI()
    {
        var config = StarMapConfigMgr.Instance;
        var level = Data.GetLevel(MapId);
        var costs = Data.GetLevelCosts(MapId);
        // Without a row for this level the page keeps what it showed before.
        if (config.GetStarMapLvUpConfig(MapId, level) is not { } now)
            return;

        var (lit, all) = config.GetStars(MapId, level);
        m_textLv.Text = G.R(TextDefine.ID_LABEL_STARMAP_NAME, now.Name, now.LevelName);
        m_goStarNode.SetStar(lit, all);
        m_tfAttrContent.ShowAttrs(now.AttrList, config.GetStarMapLvUpConfig(MapId, level + 1)?.AttrList);
        m_goCostNode.ShowCosts(costs ?? []);
        m_btnUpLv.SceneObject.SetActive(costs is not null);
        m_goMax.SetActive(costs is null);
        // Level 0 reads as lighting the map, whatever the stars. Above it, 3 of 5 lit stars offer
        // a level-up and 5 of 5 a breakthrough.
        var step = lit == all ? TextDefine.ID_LABEL_STAR_MAP_BREAK_THROUGH : TextDefine.ID_BTN_STARMAP_LEVEL_UP;
        m_textBtnLvUp.Text = G.R(level == 0 ? TextDefine.ID_BTN_STARMAP_LIGHT : step);
        m_goUpLvRedPoint.SetActive(Data.StarMapCanLvUp(MapId));
    }
}
