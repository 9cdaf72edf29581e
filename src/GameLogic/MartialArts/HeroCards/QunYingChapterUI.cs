/*
 * Lists the chapters held by QunYingDataMgr, with the total score below a common format. Refresh
 * fills both on creation and after each change of bonds or cards. The detail button opens a window
 * that shows the same Score text.
 */
using Engine;

namespace Q9Game;

/// <summary>Page with the chapters of hero cards and the total score of their bonds.</summary>
public sealed class QunYingChapterUI : ChildPageBase
{
    [Child] private UILoopListViewWidget<QunYingChapterItem> m_list;
    private ZorText m_textFight;
    private Button m_btnHelp, m_btnDetail;

    /// <summary>
    /// Static, because KaPaiPropertyDetailUI reads it without a page instance.
    /// </summary>
    public static string Score
    {
        get
        {
            var data = QunYingDataMgr.Instance;
            // MathF.Round takes halves to the even number, so 2.5 becomes 2.
            return G.R(TextDefine.ID_LABEL_QYL_FIGHT_ADN_FATE_INTEGRAL, MathF.Round(data.FightVal), data.YuanFenJiFen);
        }
    }

    protected override void BindMemberProperty()
    {
        m_btnHelp.Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HELP_FENGSHENBANG_CONTENT));
        m_btnDetail.Clicked.Add(static () => UISys.Mgr.ShowWindowAsync<KaPaiPropertyDetailUI>());
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh, IQunYingLuUI_Event.UpdateQunYingChapeterData, IQunYingLuUI_Event.UpdateQunYingBagUI);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        var chapters = QunYingDataMgr.Instance.GetQunyingChapterList;
        // The callback finds the chapter by index, so count and lookup must use the same list.
        m_list.SetItems(chapters.Count, (item, index) => item.SetValue(chapters[index]));
        m_textFight.Text = Score;
    }
}
