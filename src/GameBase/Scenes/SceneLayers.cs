using Engine;

namespace Q9Game;

/// <summary>The layers that the game's scenes, cameras and casts know by name.</summary>
public static class SceneLayers
{
    // What battles sort by, from back to front. Windows and all else are on the default layer, before them.
    public const string Scene = "Scene", BehindActors = "Reserve_2", Actors = "Actor", BeforeActors = "Reserve_3";

    /// <summary>Loot lies on it.</summary>
    public const string Ground = "Shadow";

    /// <summary>Sorting layers of experience on the ground: one for each kind, so that a kind is drawn in one batch.</summary>
    public static readonly string[] Experience = ["Exp_1", "Exp_2", "Exp_3", "Exp_other"];

    private static readonly string[] s_names =
    [
        "Default", "UI", "Effect", "Actor_None", "Actor_Atk", "Actor_Def", "UI_Actor", "UI_Shenqi", "Collider_Walk", "Collider_Boundary",
        "Collider_Scene_Box", "Collider_Scene_Water", "Collider_Atk_Box", "Collider_Def_box", "Collider_Special_Block",
    ];

    /// <summary>Before the first scene is loaded.</summary>
    public static void Define()
    {
        for (var i = 0; i < s_names.Length; i++) Layers.Define(i, s_names[i]);
        SortingLayers.Define([Scene, BehindActors, Ground, .. Experience, Actors, BeforeActors, SortingLayers.Default]);
    }
}
