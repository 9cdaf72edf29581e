using Engine;

namespace Q9Game;

/// <summary>Skill choice for teams, whose battle goes on meanwhile. Its cards lie low and move up while the hero walks behind them.</summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    /// <summary>
    /// The cards move up when the hero is below the first height, and back when he is above the second; both are shares of the screen. The third is the
    /// distance, as a share of the cards' height.
    /// </summary>
    private const float c_low = 0.37f, c_high = 0.5f, c_rise = 0.45f;

    private const float c_riseTime = 0.2f;

    private RectTransform m_tfOffer;
    private bool m_isRaised;

    protected override bool PausesBattle => false;

    /// <summary>Escape pauses the battle, which goes on behind this window.</summary>
    public override void Dismiss() => UISys.Mgr.GetWindow<BattleMainUI>()?.Dismiss();

    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Battle.GetMainPlayerEntity() is not { } hero) return;
        var height = ScreenEdge.GetViewportPos(BattleCoreUtil.TsToVec(hero.Position)).Y;
        var isRaised = height < (m_isRaised ? c_high : c_low);
        if (isRaised == m_isRaised) return;
        m_isRaised = isRaised;
        Tweens.MoveAnchored(m_tfOffer, new(0, isRaised ? c_rise * m_tfOffer.Height : 0), c_riseTime).Unscaled();
    }
}
