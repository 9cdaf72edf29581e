using net;
using ResDef;

namespace Q9Game;

/// <summary>The emotes that the player may send during a level.</summary>
public sealed class LevelEmjioDataMgr : BaseLogicSys<LevelEmjioDataMgr>
{
    private readonly HashSet<uint> m_unlockEmjioList = [];

    /// <summary>Adds the unlocked emotes; none is ever removed.</summary>
    public void UpdataEmjioList(CSNotifyGifData data)
    {
        foreach (var emote in data.GifList)
        {
            if (emote.IsActive == 1)
                m_unlockEmjioList.Add(emote.GifID);
        }

        GameEvent.Get<IBattleUI>().UpdateLevelEmjioData();
    }

    /// <summary>Whether the player may send an emote. Those without an unlock condition are always available.</summary>
    public bool IsUnLockEmojio(MultiplayerExpressionConfig cfg) => cfg.ActiveType == 0 || m_unlockEmjioList.Contains((uint)cfg.GifID);

    public override void OnRoleLogout() => m_unlockEmjioList.Clear();
}
