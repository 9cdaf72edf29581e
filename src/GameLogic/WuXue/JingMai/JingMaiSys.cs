using ResDef;

namespace Q9Game;

/// <summary>The hero's meridians, of which the game shows only the title.</summary>
public sealed class JingMaiSys : BaseLogicSys<JingMaiSys>
{
    public uint CurJingMaiScore { get; set; }

    public JingMaiChengHaoConfig? GetCurChengHao() => JingMaiCfgMgr.Instance.GetCurChengHao(CurJingMaiScore);

    public override void OnRoleLogout() => CurJingMaiScore = 0;
}
