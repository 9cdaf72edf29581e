using Engine;
using ResDef;

namespace Q9Game;

/// <summary>One of the two modes of the immortal path, with the player's progress in it.</summary>
public sealed class ModeItem : UIEventItem<ModeItem>
{
    private SceneObject m_goSelect, m_goMask, m_goLock, m_goRed;
    private ZorText m_textWave;

    public void SetInfo(XianDaoLevelType mode, XianDaoLevelType chosen)
    {
        var data = XDXDDataMgr.Instance;
        var isAdvanced = mode == XianDaoLevelType.XIANDAO_TYPE_ADVANCE;
        var level = data.GetLevelId(mode);
        var best = data.GetWaveRecord(level);
        var last = LevelCfgMgr.Instance.GetMaxLevelStageByLevelId((uint)level);
        m_textWave.Text = level == 0 ? "" : best >= last ? G.R(TextDefine.ID_LABEL_XIANDAO_CLEARED) : $"{best}/{last}";
        m_goSelect.SetActive(mode == chosen);
        m_goMask.SetActive(!data.IsActivityOpen || (isAdvanced && !data.IsAdventureOpen));
        // The lock is drawn on the mask. It stands for a locked mode, so it is hidden while the whole event is closed.
        m_goLock.SetActive(data.IsActivityOpen);
        m_goRed.SetActive(isAdvanced && data.CheckIsFirstUnLockAdventure());
    }
}
