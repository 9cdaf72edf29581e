namespace BattleCore;

/// <summary>Where the players of a level start.</summary>
public sealed class LevelPlayerBornPosMgr
{
    private PlayerBornPosConfig? m_bornPosConfig;

    public void InitLevel(uint positionId, int playerCount) =>
        m_bornPosConfig = LevelCfgMgr.Instance.GetPlayerBornPosConfig(positionId, playerCount);

    /// <summary>The middle of the map for a player without a place.</summary>
    public TSVector GetPlayerBornPos(int index)
    {
        if (m_bornPosConfig is not { } cfg || index < 0 || index >= cfg.Num || index >= cfg.BornPosList.Length)
            return TSVector.zero;
        LevelPos pos = cfg.BornPosList[index];
        return new TSVector(pos.X, FP.Zero, pos.Y);
    }
}
