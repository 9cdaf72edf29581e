namespace BattleCore;

/// <summary>Start positions of a level's players.</summary>
public sealed class LevelPlayerBornPosMgr
{
    private PlayerBornPosConfig? m_bornPosConfig;

    public void InitLevel(uint positionId, int playerCount) =>
        m_bornPosConfig = LevelCfgMgr.Instance.GetPlayerBornPosConfig(positionId, playerCount);

    /// <summary>Returns a player's start position; the centre of the map if he has none.</summary>
    public TSVector GetPlayerBornPos(int index)
    {
        if (m_bornPosConfig is not { } cfg || index < 0 || index >= cfg.Num || index >= cfg.BornPosList.Length)
            return TSVector.zero;

        var pos = cfg.BornPosList[index];
        return new TSVector(pos.X, FP.Zero, pos.Y);
    }
}
