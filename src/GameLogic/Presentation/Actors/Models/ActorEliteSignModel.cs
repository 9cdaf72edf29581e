/*
 * Loads the badge and, once it is shown on a body, sets its icon and hangs it on the head point.
 * Icon and height come from the retainer or the monster config, depending on the owner's type, and
 * an empty icon leaves the badge inactive.
 */
using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The badge over the heads of elites and retainers.</summary>
public sealed class ActorEliteSignModel : ActorModelInterface
{
    protected override string GetModelResPath() => "Model/Player/ActorEliteSignCmpt";

    protected override void OnShow(bool show)
    {
        if (!show || BodyGo is null || ModelGo is not { } go)
            return;

        var (icon, height) = m_ownActor.GetActorType() == ActorType.eMenKe ? GetMenKeSign() : GetMonsterSign();
        go.SetActive(icon.Length > 0);
        if (icon.Length == 0)
            return;

        UISpriteHelper.Instance.SetSprite(go.GetInChildren<SpriteRenderer>(true), icon);
        if (m_ownActor.Display.ActorDummy.GetDummyPoint(DummyPoint.DM_ACTOR_S_HEAD) is not { } head)
            return;

        go.Transform.SetParent(head, false);
        // Only Z is replaced, so the badge keeps its own X and Y.
        go.Transform.LocalPosition = go.Transform.LocalPosition with { Z = height };
        go.Transform.LocalRotation = Quaternion.Identity;
        go.Transform.LocalScale = Vector3.One;
    }

    private (string Icon, float Height) GetMenKeSign() =>
        ("zd_icon_mk", MenKeConfigMgr.Instance.GetMenKeBaseConfig((int)m_ownActor.GetActorConfigId())?.EliteIconShifting ?? 1);

    private (string Icon, float Height) GetMonsterSign()
    {
        var config = MonsterCfgMgr.Instance.GetMonsterCfg(m_ownActor.GetActorConfigId());
        // A missing config counts as 0 and gives no badge. Values without an icon of their own,
        // such as 1 or 4, get the common one.
        var icon = (config?.ShowEliteIcon ?? 0) switch
        {
            0 => "",
            2 => "zd_icon_jy2",
            3 => "zd_icon_jy3",
            _ => "zd_icon_jy",
        };
        return (icon, config?.EliteIconShifting ?? 1);
    }
}
