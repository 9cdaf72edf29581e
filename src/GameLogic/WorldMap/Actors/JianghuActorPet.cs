using System.Numerics;

namespace Q9Game;

/// <summary>A pet that follows its master on the world map.</summary>
public sealed class JianghuActorPet(JiangHuActor master, uint modelId) : JiangHuWalker(master.GetActorPos() - new Vector2(c_followDistance, 0))
{
    /// <summary>Distance from which the pet follows its master, and the length of each of its steps.</summary>
    private const float c_followDistance = 200, c_step = 20;

    public uint GetModelId() => modelId;

    public override void OnUpdate(float seconds)
    {
        base.OnUpdate(seconds);
        var toMaster = master.GetActorPos() - GetActorPos();
        if (toMaster.Length() > c_followDistance)
            WalkTo(GetActorPos() + (Vector2.Normalize(toMaster) * c_step));
    }
}
