namespace BattleCore;

/// <summary>Knows what each player sees, which is part of the simulation.</summary>
public sealed class BattleCameraMgr : BattleSystem
{
    private readonly Dictionary<uint, BattleCameraEntity> m_cameras = [];

    public BattleCameraEntity? GetBattleCameraEntity(uint actorId) => m_cameras.GetValueOrDefault(actorId);

    public void SetCameraEntity(uint actorId, BattleCameraEntity camera) => m_cameras[actorId] = camera;

    /// <summary>False, and the zero point, for an actor without a camera.</summary>
    public bool GetCurScreenViewMinPos(uint actorId, out TSVector2 minPos)
    {
        minPos = GetBattleCameraEntity(actorId)?.Min ?? TSVector2.zero;
        return m_cameras.ContainsKey(actorId);
    }

    /// <inheritdoc cref="GetCurScreenViewMinPos"/>
    public bool GetCurScreenViewMaxPos(uint actorId, out TSVector2 maxPos)
    {
        maxPos = GetBattleCameraEntity(actorId)?.Max ?? TSVector2.zero;
        return m_cameras.ContainsKey(actorId);
    }

    /// <summary>Zooms every player's view. The cameras have one size only, so far.</summary>
    public void ChangeLevelView(uint viewChgId)
    {
    }

    public override void OnDestroy() => m_cameras.Clear();
}
