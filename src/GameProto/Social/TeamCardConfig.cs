namespace ResDef;

[Record]
public partial class TeamCardParamConfig
{
    public uint FuncID; // `TeamCardFuncID`
    public uint FuncParam;
}

public enum TeamCardFuncID
{
    SendTeamCardDuration = 1, // seconds until the next card can be sent
    TeamCardEffectTime = 2, // seconds for which a card can be accepted
    SendCardRoomEffectTime = 3,
}
