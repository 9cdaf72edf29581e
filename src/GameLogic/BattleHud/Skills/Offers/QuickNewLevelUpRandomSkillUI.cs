using Engine;

namespace Q9Game;

/// <summary>
/// The skill choice beside which the battle goes on: nobody keeps his teammates waiting. Its cards lie low, and make room for a
/// hero who goes there.
/// </summary>
public sealed class QuickNewLevelUpRandomSkillUI : SkillOfferUI<QuickNewLvUpSkillItem>
{
    /// <summary>Shares of the screen's height: the hero is lower than the first, or higher than the second; how far the cards then rise.</summary>
    private const float c_low = 0.37f, c_high = 0.5f, c_rise = 0.45f;

    private const float c_riseTime = 0.2f;

    private RectTransform m_tfOffer;
    private bool m_isRaised;

    protected override bool PausesBattle => false;

    /// <summary>The battle runs beside it, and can be paused.</summary>
    public override void Dismiss() => UISys.Mgr.GetWindow<BattleMainUI>()?.Dismiss();

    public override ModalType GetModalType() => ModalType.NoneType;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Battle.GetMainPlayerEntity() is not { } hero) return;
        var height = ScreenEdge.ViewportOf(BattleCoreUtil.TsToVec(hero.Position)).Y;
        var isRaised = height < (m_isRaised ? c_high : c_low);
        if (isRaised == m_isRaised) return;
        m_isRaised = isRaised;
        Tweens.MoveAnchored(m_tfOffer, new(0, isRaised ? c_rise * m_tfOffer.Height : 0), c_riseTime).Unscaled();
    }
}
