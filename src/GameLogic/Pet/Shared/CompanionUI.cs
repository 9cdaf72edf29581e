using Engine;
using ResDef;

namespace Q9Game;

/// <summary>A screen on which a creature stands above tabs of pages. Its template is a <c>CompanionScreen</c>; pages fill 680 by 570.</summary>
public abstract class CompanionUI : UIWindow
{
    private const int c_goldAndJade = 24;

    private readonly Dictionary<int, FuncType> m_gates = [];
    private Transform m_tfTabs, m_tfPages, m_tfCurrency;
    private Button m_btnClose;
    private ZorText m_textTitle, m_textPower;

    [Child] protected CompanionFigure m_figure;
    protected Button m_btnPower;
    protected SwitchPageMgr m_pages;

    public override bool IsFullScreen => true;

    protected int CurTab => m_pages.GetCurShowType();

    /// <summary>Shows stage, red dots and the open page as they are now.</summary>
    public void Refresh()
    {
        if (CurTab == SwitchPageMgr.NoPage) return;
        m_pages.RefreshCurrentChildPage();
        RefreshStage();
        foreach (var tab in m_gates.Keys) m_pages.SetTabRedNode(tab, IsRed(tab));
    }

    /// <summary>Calls <see cref="AddPage{T}"/> for each tab; the first is where the window opens.</summary>
    protected abstract void AddPages();

    protected abstract void RefreshStage();

    protected abstract bool IsRed(int tab);

    /// <param name="gate">What must be open for the player to turn to it.</param>
    protected void AddPage<T>(Enum tab, TextDefine name, string icon, FuncType gate = default) where T : ChildPageBase, new()
    {
        var id = Convert.ToInt32(tab);
        m_pages.BindChildPage<T>(id, name);
        m_pages.BindChildIcon(id, icon, icon);
        m_gates[id] = gate;
    }

    protected void TurnTo(int tab)
    {
        if (m_gates.TryGetValue(tab, out var gate) && (gate == default || FuncOpenMgr.Instance.CheckFuncOpen(gate, true))) m_pages.SwichPage(tab);
    }

    /// <param name="power">Null hides its plate.</param>
    protected void ShowPlates(string title, long? power)
    {
        (m_textTitle.Text, m_textPower.Text) = (title, $"{power}");
        m_btnPower.SceneObject.SetActive(power is not null);
    }

    protected void RefreshOn(params ReadOnlySpan<int> events)
    {
        foreach (var id in events) AddUIEvent(id, Refresh);
    }

    protected override void OnCreate()
    {
        m_btnClose.Clicked.Add(Close);
        CreateWidgetByType<CurrencyDisplayBlock>(m_tfCurrency).SetShowType(c_goldAndJade);
        this.OnBelongingsChange(Refresh);
        RefreshOn(IActorLogicEvent_Event.OnMainPlayerLevelChange);

        m_pages = new(m_tfTabs, m_tfPages, this);
        AddPages();
        m_pages.AddSwitchAction((_, _) => Refresh());
        m_pages.CreatTabByType<CompanionTab>(m_gates.Keys.First(), (index, tab) => tab.BindClickEvent(_ => TurnTo(m_gates.Keys.ElementAt(index))), false);
        m_pages.SetTabImageInCache();
    }
}
