namespace Q9Game;

/// <summary>Page of the home screen: the player's sect, or the choice of one if he has none.</summary>
public sealed class MenPaiPage : HomeChildPage
{
    private MenPaiMainUI? m_menPaiMainUI;
    private MenPaiJoinUI? m_menPaiJoinUI;

    public override void OnCenterOn(bool isSelf)
    {
        if (!isSelf)
            m_menPaiMainUI?.HandleCloseMenPaiInfo();
    }

    protected override void RegisterEvent() => AddUIEvent(IMenPaiLogic_Event.OnMenPaiBaseDataChange, RefreshUI);

    protected override void OnCreate() => RefreshUI();

    private void RefreshUI()
    {
        var isMember = MenPaiDataMgr.Instance.IsInMenPai();
        if (isMember)
            m_menPaiMainUI ??= CreateWidgetByType<MenPaiMainUI>(transform);
        else
            m_menPaiJoinUI ??= CreateWidgetByType<MenPaiJoinUI>(transform);

        m_menPaiMainUI?.Show(isMember);
        m_menPaiJoinUI?.Show(!isMember);
    }
}
