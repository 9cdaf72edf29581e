/*
 * Draws rows from a drop pool and creates one collectable item per row, each at its own random
 * place around a given centre, which is the caster's position when the timeline starts the
 * element.
 */
namespace BattleCore;

/// <summary>Drops items to collect around the caster.</summary>
public sealed class SkillSummonDropItemHandle(SkillElemSummonDropItem elemData) : SkillShootBaseHandle<SkillElemSummonDropItem>(elemData)
{
    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => SummonDropItem(CasterActor, ElemData, CasterActor.Position);

    internal static void SummonDropItem(ActorEntity caster, SkillElemSummonDropItem elemData, in TSVector position)
    {
        var context = caster.Context;
        if (context.logic is not { } logic)
            return;

        // A negative count must become 0 before the cast, which would turn -1 into 4294967295.
        var count = (uint)Math.Max(elemData.m_dropItemCount, 0);
        foreach (var row in LevelCollectItemHelp.GetRandomItemParam(logic, elemData.m_dropPoolID, count, static row => row.Param1))
        {
            // The circle is flat: its y is added to the world's z.
            var offset = context.random.RandomInsideCircle(elemData.m_range);
            var place = new TSVector(position.x + offset.x, position.y, position.z + offset.y);
            logic.CreateCollectItem(row.ItemID, place, caster, (uint)row.BronID.AsInt());
        }
    }
}
