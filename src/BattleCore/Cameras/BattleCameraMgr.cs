namespace BattleCore;

/// <summary>Knows what each player sees, which is part of the simulation.</summary>
public sealed class BattleCameraMgr : BattleSystem
{
    private readonly Dictionary<uint, BattleCameraEntity> m_cameras = [];

    public BattleCameraEntity? GetBattleCameraEntity(uint actorId) => m_cameras.GetValueOrDefault(actorId);

    public void SetCameraEntity(uint actorId, BattleCameraEntity camera) => m_cameras[actorId] = camera;

    public override void OnDestroy() => m_cameras.Clear();
}
