namespace ResDef;

[Record]
public partial class TeamCardParamConfig
{
    public uint FuncID; // `TeamCardFuncID`
    public uint FuncParam;
}

public enum TeamCardFuncID
{
    SendTeamCardDuration = 1,
    TeamCardEffectTime = 2,
    SendCardRoomEffectTime = 3,
}
