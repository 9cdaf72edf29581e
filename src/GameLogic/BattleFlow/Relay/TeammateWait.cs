using BattleCore;

namespace Q9Game;

/// <summary>Notices that a team's battle stands still because somebody else chooses a skill: the relay sends no frames meanwhile.</summary>
public sealed class TeammateWait
{
    /// <summary>Seconds without a new frame after which the battle counts as standing still.</summary>
    private const float c_delay = 1;

    private uint m_lastFrame;
    private float m_lastFrameTime;

    public bool IsOn { get; private set; }

    private static bool IsFighting => BattleSys.Instance.m_levelMgr is { Status: LevelStatus.StatusLoaded, LearnSkillCtrl: var offers }
        && !offers.IsShowing() && !BattleCoreSys.Instance.IsCurrBattleFinish();

    /// <summary>Checks whether a new frame has come. Called every frame of a battle over the relay.</summary>
    public void Update(BattleClient client)
    {
        var now = GameTime.unscaledTime;
        if (client.SvrRunFrameId() != m_lastFrame || client.Status != BattleClientStatus.StatusBattle || !IsFighting)
            m_lastFrameTime = now;

        m_lastFrame = client.SvrRunFrameId();
        IsOn = now > m_lastFrameTime + c_delay;
    }

    public void Reset() => IsOn = false;
}
