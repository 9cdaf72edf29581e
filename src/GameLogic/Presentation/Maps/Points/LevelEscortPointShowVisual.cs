/*
 * Shows the state of an escort point by polling its entity on the base class's timer. Update
 * writes the point's number, lets ShowProgress display how far the stop has come, and then picks
 * the ring: red while the stop runs, green if it doesn't run but players are near, otherwise
 * hidden. Progress appears on "item2" and as a text, so the ring's own progress stays 0.
 */
using System.Globalization;
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>Shows a point on the route of an escort: its number, the progress of the car's stop there, and whether players are near.</summary>
public sealed class LevelEscortPointShowVisual : LevelItemInfoShowVisual
{
    private readonly EscortPointEntity m_escortPointEntity;

    public LevelEscortPointShowVisual(EscortPointEntity entity, Transform fatherRoot)
        : base(fatherRoot)
    {
        m_escortPointEntity = entity;
        // Without a config there is no ring, but the number and the progress are still updated.
        if (BountyConfigMgr.Instance.GetEscortCarConfigByLevelID(entity.Context.logic?.LevelID ?? 0) is not { } config)
            return;

        m_occupyCircleProgress.OnInit(
            config.EscortPointRangeEffect, fatherRoot.Position + new Vector3(config.EscortPointRangeEffectOffsetX, 0, config.EscortPointRangeEffectOffsetY));
    }

    /// <summary>Points at which the car doesn't stop have no number, and show nothing.</summary>
    protected override void Update()
    {
        if (m_escortPointEntity.m_configInfo is not { m_diaplayIndex: not 0, m_isBorthPoint: false } point)
        {
            m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_Hide, 0, 1);
            return;
        }

        SetText("pointName", point.m_diaplayIndex.ToString(CultureInfo.InvariantCulture));
        var size = 2 * m_escortPointEntity.GetArriveRange().AsFloat();
        var info = m_escortPointEntity.GetRuntimeInfo();
        // Also true once the stop is over, so the final progress stays visible.
        if (info.m_state != EscortPointState.OCCUPY_NONE)
            ShowProgress(info);

        if (info.m_state == EscortPointState.OCCUPY_RUNNING)
            m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_RED, 0, size);
        else if (m_escortPointEntity.IsHasPlayerArround())
            m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_GREEN, 0, size);
        else
            m_occupyCircleProgress.OnSetProgress(OccupyCircleState.CIRCLE_Hide, 0, 1);
    }

    private void ShowProgress(EscortPointRuntimeInfo info)
    {
        var passed = m_escortPointEntity.Context.time - info.m_occupyStartTime;
        // Started at 10 with a total of 8, the time 13 gives 3 / 8 = 0.375, shown as "38%" since
        // the text rounds up. A total of 0 counts as complete.
        var progress = info.m_occupyTotleTime > 0 ? Math.Clamp((passed / info.m_occupyTotleTime).AsFloat(), 0, 1) : 1;
        if (m_fatherRoot.Find("item2")?.SceneObject.Get<Renderer>() is { } renderer)
            (renderer.Block ??= new()).Set("_DissPower", progress);

        SetText("back/progressText", string.Create(CultureInfo.InvariantCulture, $"{MathF.Ceiling(progress * 100)}%"));
    }

    private void SetText(string path, string text)
    {
        // A template without this child or its text is left as it is.
        if (m_fatherRoot.Find(path)?.SceneObject.Get<TextRenderer>() is { } renderer)
            renderer.Text = text;
    }
}
