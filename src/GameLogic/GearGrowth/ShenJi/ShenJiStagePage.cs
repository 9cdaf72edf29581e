/*
 * Sets the machine's current star row beside the next one, and passes the costs and any barrier of
 * the step to ShowStep. Step only sends the request for the machine's id.
 */
using ResDef;

namespace Q9Game;

/// <summary>Raises a machine's stage, with which it stays longer in a battle and takes more blows.</summary>
public sealed class ShenJiStagePage : ShenJiStepPage
{
    protected override void Fill(ShenJiData machine, AttrChangeList own, AttrChangeList bonus)
    {
        var (now, next) = (machine.CurStarUpCfg, machine.NextStarUpCfg);
        own.ShowLines((G.R(TextDefine.LabelId21180325), Time(now) ?? "", Time(next)), (G.R(TextDefine.LabelId21180327), Share(now) ?? "", Share(next)));
        bonus.ShowAttrs(now?.Attr, next?.Attr);
        // A missing row comes first, since without both rows there is no step. The level needed
        // stands in the current row, not the next.
        var limit = now is null || next is null ? G.R(TextDefine.LabelId21180329)
            : machine.StrongLv < now.NeedShenJiLevel ? G.R(TextDefine.LabelId21180328, now.NeedShenJiLevel) : null;
        ShowStep(G.R(TextDefine.LabelId21180324, now?.StarName ?? ""), next is null ? [] : machine.StageCosts, limit, machine.CanStageUp);
    }

    protected override void Step(uint shenJiId) => ShenJiNetMgr.Instance.ShenJiUpStarReq(shenJiId);

    private static string? Time(ShenJiUpStarConfig? stage) => stage is null ? null : G.R(TextDefine.LabelId21180326, stage.KeepTime);

    /// <summary>
    /// The value is a fraction: 0.125 reads "12.5%".
    /// </summary>
    private static string? Share(ShenJiUpStarConfig? stage) => stage is null ? null : $"{stage.InheritHpVal * 100:0.##}%";
}
