namespace BattleCore;

/// <summary>Drops items to collect around the caster.</summary>
public sealed class SkillSummonDropItemHandle(SkillElemSummonDropItem elemData) : SkillShootBaseHandle<SkillElemSummonDropItem>(elemData)
{
    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => SummonDropItem(CasterActor, ElemData, CasterActor.Position);

    internal static void SummonDropItem(ActorEntity caster, SkillElemSummonDropItem elemData, in TSVector position)
    {
        BattleContext context = caster.Context;
        if (context.logic is not { } logic)
            return;
        uint count = (uint)Math.Max(elemData.m_dropItemCount, 0);
        foreach (CollectItemPoolConfig row in LevelCollectItemHelp.GetRandomItemParam(logic, elemData.m_dropPoolID, count, static row => row.Param1))
        {
            TSVector2 offset = context.random.RandomInsideCircle(elemData.m_range);
            var place = new TSVector(position.x + offset.x, position.y, position.z + offset.y);
            logic.CreateCollectItem(row.ItemID, place, caster, (uint)row.BronID.AsInt());
        }
    }
}
