/*
 * Gives the rest of the battle code its layer numbers by property. Each property reads a
 * BattleLayerCache, which asks the shared driver for the number on the first read and keeps it
 * afterwards. The driver must therefore be set, and know these names, before the first read.
 */
namespace BattleCore;

/// <summary>Collision layers of the battle. The host assigns their numbers; a mask is 1 shifted left by the number.</summary>
public static class BattleLayer
{
    private static readonly BattleLayerCache s_walker = new("Collider_Walk");
    private static readonly BattleLayerCache s_bounder = new("Collider_Boundary");
    private static readonly BattleLayerCache s_sceneBox = new("Collider_Scene_Box");
    private static readonly BattleLayerCache s_sceneWater = new("Collider_Scene_Water");
    private static readonly BattleLayerCache s_actorAtk = new("Actor_Atk");
    private static readonly BattleLayerCache s_actorDef = new("Actor_Def");
    private static readonly BattleLayerCache s_atkBox = new("Collider_Atk_Box");
    private static readonly BattleLayerCache s_defBox = new("Collider_Def_box");
    private static readonly BattleLayerCache s_specialBlock = new("Collider_Special_Block");

    /// <summary>
    /// This is the plain number, as the collider calls of LevelItemMgr take it. For a mask, number
    /// 3 would become 1 &lt;&lt; 3 = 8.
    /// </summary>
    public static int WalkerLayer => s_walker.LayerId;
    public static int BounderLayer => s_bounder.LayerId;
    public static int ColliderSceneBoxLayer => s_sceneBox.LayerId;
    public static int ColliderSceneWater => s_sceneWater.LayerId;
    public static int ActorAtkLayer => s_actorAtk.LayerId;
    public static int ActorDefLayer => s_actorDef.LayerId;
    public static int ColliderAtkBox => s_atkBox.LayerId;
    public static int ColliderDefBox => s_defBox.LayerId;
    public static int ColliderSpecialBlock => s_specialBlock.LayerId;
}
