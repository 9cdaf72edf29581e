namespace Q9Game;

/// <summary>The grotto.</summary>
public sealed class MysticalGrottoDataMgr : BaseLogicSys<MysticalGrottoDataMgr>;
