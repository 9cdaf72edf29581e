/*
 * Writes the number of monsters, in total and the player's own, to a debug label. Actor events
 * only mark the count as stale; OnUpdate calls RefreshMonsterCounter, which then recounts once,
 * however many actors came or went.
 */
using Engine;
using ZorGame;

namespace Q9Game;

/// <summary>Debug display with the number of monsters.</summary>
public sealed partial class BattleMainUI
{
    private SceneObject m_goDebug;
    private ZorText m_textDebug;
    private bool m_isMonsterCountStale = true;

    private void StartMonsterCounter()
    {
        m_goDebug.SetActive(GameCoreConfig.DeveloperTools);
        var actors = ActorManager.Instance;
        actors.OnActorCreate += OnActorsChange;
        actors.OnActorDestory += OnActorsChange;
        // Otherwise the manager would keep calling a closed window.
        RunOnClose(() =>
        {
            actors.OnActorCreate -= OnActorsChange;
            actors.OnActorDestory -= OnActorsChange;
        });
    }

    private void OnActorsChange(GameActor actor) => m_isMonsterCountStale = true;

    private void RefreshMonsterCounter()
    {
        // A hidden label leaves the flag set.
        if (!m_isMonsterCountStale || !m_goDebug.ActiveSelf)
            return;

        m_isMonsterCountStale = false;
        var all = ActorManager.Instance.GetCurMonsterCount(out var own);
        m_textDebug.Text = $"MonsterNum:{all}\nSelf MonsterNum:{own}";
    }
}
