using BattleCore;

namespace Q9Game;

/// <summary>
/// Hides the magic treasures at the caster's left and right for a while after each shot. No actor has models of these two types, so nothing changes on the
/// screen.
/// </summary>
public sealed class SkillRepeatHideObjHandleVisual(uint handleId, SkillElemHideObj elem) : SkillRepeatHandleVisual(handleId)
{
    private const float c_minTime = 0.001f;

    private GameTimer? m_gameTimer;
    private GameActor? m_caster;

    public override void OnShootTarget(GameActor caster, GameActor target)
    {
        var time = elem.m_hideInfo.m_durationTime.AsFloat();
        if (time < c_minTime || caster == null)
            return;

        m_caster = caster;
        SetVisible(false);

        // A shot while they are hidden doesn't hide them any longer.
        m_gameTimer ??= GameTimerMgr.Instance.CreateOnceTimer(nameof(SkillRepeatHideObjHandleVisual), time, RecoveryVisible);
    }

    public override void OnDestroy() => RecoveryVisible();

    private void RecoveryVisible()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        if (m_caster != null)
            SetVisible(true);

        m_caster = null;
    }

    private void SetVisible(bool visible)
    {
        m_caster!.Display.SetModelVisibleByType(visible, ModelType.FaBaoModelTypeLeft);
        m_caster.Display.SetModelVisibleByType(visible, ModelType.FaBaoModelTypeRight);
    }
}
