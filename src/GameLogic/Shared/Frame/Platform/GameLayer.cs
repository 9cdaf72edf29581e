/*
 * Resolves layer names to indices once, in static initialisers that run no later than the first
 * access to a field, so a layer defined afterwards keeps the index -1 here.
 */
using Engine;

namespace Q9Game;

/// <summary>Indices of the layers that the code uses; -1 for a layer that the game doesn't define.</summary>
public static class GameLayer
{
    /// <summary>
    /// Rule out -1 before shifting by an index: C# uses the low five bits of the count, so 1
    /// &lt;&lt; -1 sets bit 31.
    /// </summary>
    public static readonly int DefaultLayer = Layers.IndexOf("Default");
    public static readonly int WalkerLayer = Layers.IndexOf("Collider_Walk");
    public static readonly int BounderLayer = Layers.IndexOf("Collider_Boundary");
    public static readonly int ColliderSceneBoxLayer = Layers.IndexOf("Collider_Scene_Box");
    public static readonly int EffectLayer = Layers.IndexOf("Effect");
    public static readonly int UILayer = Layers.IndexOf("UI");
    public static readonly int ActorNoneLayer = Layers.IndexOf("Actor_None");
    public static readonly int ActorAtkLayer = Layers.IndexOf("Actor_Atk");
    public static readonly int ActorDefLayer = Layers.IndexOf("Actor_Def");
    public static readonly int UIActorLayer = Layers.IndexOf("UI_Actor");
    public static readonly int UIShenqiLayer = Layers.IndexOf("UI_Shenqi");
}
