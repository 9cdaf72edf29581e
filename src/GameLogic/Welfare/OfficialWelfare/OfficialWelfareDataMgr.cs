namespace Q9Game;

/// <summary>Welfare by the game's makers.</summary>
public sealed class OfficialWelfareDataMgr : BaseLogicSys<OfficialWelfareDataMgr>;
