using ResDef;

namespace Q9Game;

/// <summary>Page to upgrade a machine's stage, which raises its time in a battle and its health.</summary>
public sealed class ShenJiStagePage : ShenJiStepPage
{
    protected override void ShowMachine(ShenJiData machine, AttrChangeList own, AttrChangeList bonus)
    {
        var (now, next) = (machine.CurStarUpCfg, machine.NextStarUpCfg);
        own.ShowLines(
            (G.R(TextDefine.ID_LABEL_SHENJI_STAYS_FOR), FormatTime(now) ?? "", FormatTime(next)),
            (G.R(TextDefine.ID_LABEL_SHENJI_HEALTH_SHARE), FormatShare(now) ?? "", FormatShare(next)));
        bonus.ShowAttrs(now?.Attr, next?.Attr);
        // At the highest stage the button stays, and the server says that there is no next one.
        var limit = now is null ? G.R(TextDefine.ID_LABEL_SHENJI_HIGHEST_TIER)
            : machine.StrongLv < now.NeedShenJiLevel ? G.R(TextDefine.ID_LABEL_SHENJI_LEVEL_FIRST, now.NeedShenJiLevel) : null;
        ShowStep(G.R(TextDefine.ID_LABEL_SHENJI_TIER, now?.StarName ?? ""), machine.StageCosts, limit, machine.CanStageUp);
    }

    protected override void RequestUpgrade(ShenJiData machine) => ShenJiNetMgr.Instance.ShenJiUpStarReq(machine.ID);

    private static string? FormatTime(ShenJiUpStarConfig? stage) => stage is null ? null : G.R(TextDefine.ID_LABEL_SHENJI_SECONDS, stage.KeepTime);

    private static string? FormatShare(ShenJiUpStarConfig? stage) => stage is null ? null : $"{stage.InheritHpVal * 100:0.##}%";
}
