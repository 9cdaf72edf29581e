/*
 * Draws one row of the reward list: the bead, the progress line to the next reward, and the reward
 * itself. The row's state follows from comparing its wave with the best wave and the highest
 * claimed one, both held by EndlessDataMgr.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The reward for reaching a wave for the first time.</summary>
public sealed class EndlessStageReward : UILoopItemWidget
{
    [Child] private RewardSlot m_reward;
    private Image m_imgLine, m_imgDone, m_imgBead;
    private ZorText m_textWave;
    private SceneObject m_goCur;

    /// <param name="next">The next wave with a reward, to which a line leads; null for the last one.</param>
    public void RefreshUI(TongRenBaseConfig wave, TongRenBaseConfig? next)
    {
        var data = EndlessDataMgr.Instance.Data;
        var isReached = data.HistoryBestWave >= wave.WaveID;
        var isTaken = data.MaxReceiveWave >= wave.WaveID;
        m_textWave.Text = G.R(TextDefine.ID_TIPS_WUJIN_CKALLENGE_PROGRESS, wave.WaveID);
        m_imgLine.SceneObject.SetActive(next is not null);
        m_imgDone.SceneObject.SetActive(data.HistoryBestWave > wave.WaveID);
        // From wave 10 to 20, a best wave of 13 fills 0.3 of the line; 25 gives 1.5, which is cut
        // to 1, and 5 gives -0.5, which becomes 0. The cast prevents an integer division.
        var share = next is null ? 0 : (data.HistoryBestWave - wave.WaveID) / (float)(next.WaveID - wave.WaveID);
        m_imgDone.Rect.Width = m_imgLine.Rect.Width * Math.Clamp(share, 0, 1);
        UICommonCfg.SetSprite(m_imgBead, isReached ? "bead" : "bead_off");
        m_goCur.SetActive(data.HistoryBestWave == wave.WaveID);
        // Only the first reward of the booty is shown; without one, the slot stays as it is.
        if (LevelRewards.OfBooty(wave.WaveBootyID).AwardItem is not [var reward, ..])
            return;

        // The action exists only between reaching and claiming, and its request names no wave.
        Action? claim = isReached && !isTaken ? static () => LevelNetMsgMgr.Instance.WuJingGetWaveBootyReq(Reserve: 0) : null;
        m_reward.ShowAward(reward, isTaken, isLocked: !isReached, claim);
        m_reward.SetIconGray(!isReached, withFrame: false);
    }
}
