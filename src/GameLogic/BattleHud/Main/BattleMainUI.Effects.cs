using System.Numerics;
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The hero rises; monsters change their shape.</summary>
public sealed partial class BattleMainUI
{
    private const uint c_levelUpEffect = 3;

    private static void Replace(ref ulong effectId, ulong next)
    {
        EffectSys.Instance.DestroyEffect(effectId);
        effectId = next;
    }

    private void OnInsideExpChange(AddExpParam param)
    {
        m_battleMainExpDIsplay.RefreshExp(param);
        if (param.Count > 0) PlayLevelUp();
    }

    private void PlayLevelUp()
    {
        Battle.CameraMgr.Shake(CameraShakeType.eUnderAtk);
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundInsideLvUp);
        if (ActorManager.Instance.CtrlActor is not { } hero || CommonEffectConfigMgr.Instance.GetCommonEffectConfig(c_levelUpEffect) is not { } config) return;
        var place = new EffectPos();
        place.Init(hero, new(DummyPoint.DM_ACTOR_S_ROOT, Vector3.Zero));
        Replace(ref m_lvUpEffectGoId, EffectSys.Instance.CreateFollowingEffect(
            config.EffectPath, place, hero.Forward, config.Scale, config.DurTime, config.DelayDestroyTime, false, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP, default));
    }

    private void ShowModelTranslataEffect(uint effectID, Vector3 pos)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectID) is not null)
            Replace(ref m_effBossGoID, EffectSys.Instance.CreateCommonEffect(effectID, pos, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP));
    }
}
