using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Leaderboards behind tabs. Where several share a tab, a button turns from one to the next.</summary>
public abstract class RankTabsWindow : UIWindow
{
    private readonly List<RankTabItem> m_tabs = [];
    [Child] private RankBoard m_board;
    [Child("bkg/title/m_textTitle")] private ZorText m_textTitle;
    private ZorText m_textGroup;
    private Transform m_tfTabs;
    private SceneObject m_goTabs, m_itemTab;
    private Button m_btnClose, m_btnGroup;
    private RankConfig? m_nextOfGroup;

    protected abstract List<RankConfig> Boards { get; }

    public override ModalType GetModalType() => ModalType.NormalHaveClose;

    public override bool NeedBlur() => true;

    public void Init(CSRankIDCommonList type, bool canChangeType)
    {
        m_goTabs.SetActive(canChangeType);
        AdjustIconNum(m_tabs, Boards.Count, m_tfTabs, m_itemTab);
        Turn(type);
    }

    protected override void BindMemberProperty()
    {
        m_btnClose.Clicked.Add(Close);
        m_btnGroup.Clicked.Add(() => Turn((CSRankIDCommonList)m_nextOfGroup!.RankID));
    }

    private void Turn(CSRankIDCommonList type)
    {
        m_board.ShowBoard(type);
        var shown = RankConfigMgr.Instance.GetRankCfgById(type);
        foreach (var (tab, board) in m_tabs.Zip(Boards)) tab.Refresh(board.RankName, board.RankSort == shown?.RankSort, () => Turn((CSRankIDCommonList)board.RankID));
        var group = RankConfigMgr.Instance.GetMultiPlayerRankcfg(type);
        m_btnGroup.SceneObject.SetActive(group.Count > 1);
        if (shown is null) return;
        (m_textTitle.Text, m_textGroup.Text) = (shown.RankName, RankTexts.SubName(shown));
        m_nextOfGroup = group.ElementAtOrDefault(group.IndexOf(shown) + 1) ?? group.FirstOrDefault();
    }
}

/// <summary>The tab of a leaderboard.</summary>
public sealed class RankTabItem : UIEventItem<RankTabItem>
{
    private ZorText m_textOn, m_textOff;
    private SceneObject m_goOn;

    public void Refresh(string title, bool isOn, Action turn)
    {
        m_textOn.Text = m_textOff.Text = title;
        m_goOn.SetActive(isOn);
        BindClickEvent(_ => turn());
    }
}
