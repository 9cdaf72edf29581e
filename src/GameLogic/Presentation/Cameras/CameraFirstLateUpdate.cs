namespace Q9Game;

/// <summary>Runs the scrolling scene ahead of everyone's late update.</summary>
public sealed class CameraFirstLateUpdate : BaseLogicSys<CameraFirstLateUpdate>;
