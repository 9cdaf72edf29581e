/*
 * Draws a small debug window whose buttons each run a fixed command line through GmLine. Show adds
 * the component to the debug object or destroys it. While it exists, OnGui draws only during a
 * battle, and only when BattleMainUI is the top window.
 */
using Engine;

namespace Q9Game;

/// <summary>Testers' buttons beside a battle, for the commands that are needed most while it goes on.</summary>
public sealed class BattleGmOverlay : Component
{
    private static readonly (string Name, string Line)[] s_commands =
        [("百万血量", "$maxhp"), ("百万攻击", "$smash"), ("免疫伤害", "$setgod 1"), ("增加mp", "$addmp"), ("加1w经验", "$addexp 10000")];

    public static void Show(bool isShown)
    {
        var host = DebugSys.Instance.GetDebugGo();
        // GetOrAdd keeps a repeated Show(true) from adding a second set of buttons.
        if (isShown)
            host.GetOrAdd<BattleGmOverlay>();
        else
            EngineObject.Destroy(host.Get<BattleGmOverlay>());
    }

    protected override void OnGui()
    {
        if (!BattleSys.Instance.IsInBattle() || UISys.Mgr.GetSeenTopWindow() is not BattleMainUI)
            return;

        using var window = Gui.Window(new(10, 450), 150);
        foreach (var (name, line) in s_commands)
        {
            if (Gui.Button(name, minHeight: 44))
                GmLine.Execute(line);
        }
    }
}
