/*
 * Keeps a pet near its master by sending it a short step towards him whenever it is more than 200
 * away.
 */
using System.Numerics;

namespace Q9Game;

/// <summary>A pet that follows its master on the world map.</summary>
public sealed class JianghuActorPet(JiangHuActor master, uint modelId) : JiangHuWalker(master.GetActorPos() - new Vector2(c_leash, 0))
{
    private const float c_leash = 200, c_step = 20;

    public uint GetModelId() => modelId;

    public override void OnUpdate(float seconds)
    {
        base.OnUpdate(seconds);
        var toMaster = master.GetActorPos() - GetActorPos();
        // From 260 away it heads for a point 240 away; at exactly 200 it gets no new target.
        if (toMaster.Length() > c_leash) WalkTo(GetActorPos() + (Vector2.Normalize(toMaster) * c_step));
    }
}
