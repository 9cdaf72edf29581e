namespace BattleCore;

/// <summary>The positions of an actor's attachment points. The simulation only knows the centre of the body.</summary>
public sealed class EntityDummyPoint : ActorEntityCmpt
{
    public TSVector GetDummyPosition(DummyPoint dmPoint)
    {
        var position = OwnActor.Position;
        position.y += OwnActor.ConfigData.RuntimeCapusHeight * FP.Half;
        return position;
    }

    public TSVector GetDummyPosition(DummyPoint dmPoint, in TSVector offset, bool isGlobal) =>
        isGlobal ? OwnActor.Position + offset : OwnActor.transform.TransformPoint(offset);
}
