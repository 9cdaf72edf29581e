using ResDef;

namespace Q9Game;

/// <summary>Score of the hero's meridians, of which only the title is shown. Nothing raises it, so that is always the first one.</summary>
public sealed class JingMaiSys : BaseLogicSys<JingMaiSys>
{
    public uint CurJingMaiScore { get; set; }

    public JingMaiChengHaoConfig? GetCurChengHao() => JingMaiCfgMgr.Instance.GetCurChengHao(CurJingMaiScore);

    public override void OnRoleLogout() => CurJingMaiScore = 0;
}
