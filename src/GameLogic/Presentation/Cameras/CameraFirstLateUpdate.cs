namespace Q9Game;

/// <summary>Runs the scrolling scene ahead of everyone's late update.</summary>
public sealed class CameraFirstLateUpdate : BaseLogicSys<CameraFirstLateUpdate>
{
    public override void OnLateUpdate() => BattleSys.Instance.m_levelMgr.ScrollScene.FixedUpdate();
}
