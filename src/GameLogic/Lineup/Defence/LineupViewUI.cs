/*
 * Init draws a player's figure, rank, income and strength, then his units. The player's own units
 * come from the roster at once, while those of others are requested from the server and drawn when
 * the reply arrives. ShowUnits does the drawing in both cases and adds the lord in royal mode.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Shows a player, the income of his rank, and his defence.</summary>
public abstract class LineupViewUI(LineupMode mode) : UIWindow
{
    private readonly List<LineupTile> m_lineupList = [];
    [Child] private LineupFigure m_figure;
    private ZorText m_textRank, m_textIncome, m_textWho, m_textFight;
    private Image m_imgIncome, m_imgStand;
    private Button m_btnModify, m_btnPlayInfo;
    private SceneObject m_goRedDot;
    private Transform m_tfUnits;
    private LineupRival? m_rival;

    public override bool NeedBlur() => true;

    public void Init(LineupRival rival)
    {
        // Must be set before ShowUnits, which reads it to decide whether a lord is shown.
        m_rival = rival;
        m_figure.ShowRival(rival, showFaBao: false);
        var (currency, perHour) = mode.Tables.GetIncome(rival.Rank);
        UICommonCfg.SetSprite(m_imgIncome, UICommonCfg.GetCurrencyIconName(currency));
        UICommonCfg.SetSprite(m_imgStand, mode.Tables.GetPlace(rival.Rank)?.Icon);
        m_textRank.Text = G.R(TextDefine.ID_LABEL_LINEUP_RANK, mode.GetRankStr(rival.Rank));
        m_textIncome.Text = G.R(TextDefine.ID_LABEL_LINEUP_AN_HOUR, perHour);
        m_textWho.Text = mode.GetName(rival);
        m_textFight.Text = $"{rival.FightVal}";
        m_btnModify.SceneObject.SetActive(rival.IsSelf);
        m_goRedDot.SetActive(mode.Roster.CheckHaveUnitCanUnLock());
        // For others the list starts empty, so the units of a player shown before don't stay while
        // the request runs.
        ShowUnits(rival.IsSelf ? LineupRoster.GetUnitIds(mode.Roster.Current) : []);
        if (rival.IsSelf)
            return;

        mode.Net.QueryDefenseListReq(rival.RoleId, slots =>
        {
            // Init may have been called for another player since the request, and a late reply
            // would then put the wrong units under his name. An empty reply stands for the default
            // units.
            if (!IsDestroyed && m_rival == rival)
                ShowUnits(slots.Length == 0 ? mode.Roster.DefaultUnits : slots.Select(static slot => slot.ID));
        });
    }

    protected override void BindMemberProperty()
    {
        m_btnPlayInfo.Clicked.Add(() => m_rival?.ShowDetail(mode.Texts.RobotTip));
        m_btnModify.Clicked.Add(() =>
        {
            mode.Windows.Open<LineupUnitUI>();
            Close();
        });
    }

    private void ShowUnits(IEnumerable<int> unitIds)
    {
        // An id without a table row gives null, which OfType drops, so it takes no tile.
        var units = unitIds.Select(WuGuanCfgMgr.Instance.GetWuGuanUnitCfg).OfType<WuGuanUnitConfig>().ToList();
        // Robots have no lord. With four units a player in royal mode gets five tiles: Zip fills
        // the first four, and the lord takes the last.
        var hasLord = mode.IsRoyal && m_rival is { IsRobot: false };
        AdjustIconNum(m_lineupList, units.Count + (hasLord ? 1 : 0), m_tfUnits);
        foreach (var (tile, unit) in m_lineupList.Zip(units))
        {
            tile.ShowPortrait(LineupWave.Of(unit), mode.Texts.TypeName(unit.UnitType));
            tile.BindClickEvent(_ => mode.Windows.Open<LineupUnitInfoUI>(window => window.RefreshUI(unit, isForceHide: true)));
        }

        if (hasLord)
            RoyalBattleLord.ShowOn(m_lineupList[^1], m_rival!);
    }
}
