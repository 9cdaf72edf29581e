using System.Numerics;
using BattleCore;

namespace Q9Game;

/// <summary>Effects of a level-up and of monsters that change their model.</summary>
public sealed partial class BattleMainUI
{
    private void OnInsideExpChange(AddExpParam param)
    {
        m_battleMainExpDIsplay.RefreshExp(param);
        if (param.Count > 0)
            PlayLevelUp();
    }

    /// <summary>Shows an effect over the actors, when a monster changes its shape or a machine is upgraded. It replaces the last one.</summary>
    private void ShowModelTranslataEffect(uint effectID, Vector3 pos)
    {
        if (CommonEffectConfigMgr.Instance.GetCommonEffectConfig(effectID) is not null)
            ReplaceEffect(ref m_effBossGoID, EffectSys.Instance.CreateCommonEffect(effectID, pos, Vector3.UnitZ, SkillEffectSortlayer.SORTLAYER_ACTOR_TOP));
    }
}
