using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Base of windows with a model above the pages. Their template is a <c>CompanionScreen</c>; pages fill 680 by 570.</summary>
public abstract class CompanionStageUI : FullScreenUI
{
    private ZorText m_textTitle, m_textPower;
    private int? m_firstTab;

    [Child] protected CompanionFigure m_figure;
    protected Button m_btnPower;

    protected int CurTab => Pages.GetCurShowType();

    /// <summary>Refreshes the model, the red dots and the open page.</summary>
    public void Refresh()
    {
        if (CurTab == SwitchPageMgr.NoPage)
            return;

        Pages.RefreshCurrentChildPage();
        RefreshStage();
        CheckRedNode();
    }

    /// <summary>Adds the pages. The window opens on the first one.</summary>
    protected abstract void AddPages();

    protected abstract void RefreshStage();

    protected abstract bool IsRed(int tab);

    protected void AddPage<T>(Enum tab, TextDefine name, string icon, FuncType gate = default) where T : ChildPageBase, new()
    {
        var id = Convert.ToInt32(tab);
        m_firstTab ??= id;
        AddPage<T>(id, name, icon, () => IsRed(id), gate);
    }

    /// <param name="power">The fight value; null hides it.</param>
    protected void ShowTitleAndPower(string title, long? power)
    {
        m_textTitle.Text = title;
        m_textPower.Text = $"{power}";
        m_btnPower.SceneObject.SetActive(power is not null);
    }

    protected virtual void ShowModelNode(bool isShow) => m_figure.Show(isShow);

    protected void RefreshOn(params ReadOnlySpan<int> events)
    {
        foreach (var id in events)
            AddUIEvent(id, Refresh);
    }

    protected override void OnCreate()
    {
        this.OnBelongingsChange(Refresh);
        RefreshOn(IActorLogicEvent_Event.OnMainPlayerLevelChange);
        AddUIEvent<bool>(IFashionUI_Event.ShowFashionUIModel, ShowModelNode);
        AddPages();
        Pages.AddSwitchAction((_, _) => Refresh());
        CreateTabs(m_firstTab!.Value);
    }
}
