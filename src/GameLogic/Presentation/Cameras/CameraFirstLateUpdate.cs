namespace Q9Game;

/// <summary>Scrolls the background before all other late updates.</summary>
public sealed class CameraFirstLateUpdate : BaseLogicSys<CameraFirstLateUpdate>
{
    public override void OnLateUpdate() => BattleSys.Instance.m_levelMgr.ScrollScene.FixedUpdate();
}
