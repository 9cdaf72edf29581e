using Engine;

namespace Q9Game;

/// <summary>Skill choice for teams, whose battle goes on meanwhile. Its cards lie low and move up while the hero walks behind them.</summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    /// <summary>The cards move up when the hero is lower than this fraction of the screen's height.</summary>
    private const float c_raiseBelow = 0.37f;

    /// <summary>The cards move back down when the hero is higher than this fraction of the screen's height.</summary>
    private const float c_lowerAbove = 0.5f;

    /// <summary>Distance that the cards move, as a fraction of their height.</summary>
    private const float c_raiseDistance = 0.45f;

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
        if (Battle.GetMainPlayerEntity() is not { } hero)
            return;

        var height = BattleView.GetViewportPos(BattleCoreUtil.TsToVec(hero.Position)).Y;
        var isRaised = height < (m_isRaised ? c_lowerAbove : c_raiseBelow);
        if (isRaised == m_isRaised)
            return;

        m_isRaised = isRaised;
        Tweens.MoveAnchored(m_tfOffer, new(0, isRaised ? c_raiseDistance * m_tfOffer.Height : 0), c_riseTime).Unscaled();
    }
}
