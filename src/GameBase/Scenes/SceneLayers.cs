using Engine;

namespace Q9Game;

/// <summary>Names of the layers for scenes, cameras and ray casts, and of the sorting layers.</summary>
public static class SceneLayers
{
    // Sorting layers of battles, from back to front. Everything else, such as windows, is on the default layer in front of them.
    public const string Scene = "Scene", BehindActors = "Reserve_2", Actors = "Actor", BeforeActors = "Reserve_3";

    /// <summary>Sorting layer of items on the ground.</summary>
    public const string Ground = "Shadow";

    /// <summary>Sorting layers of experience on the ground: one for each kind, so that a kind is drawn in one batch.</summary>
    public static readonly string[] Experience = ["Exp_1", "Exp_2", "Exp_3", "Exp_other"];

    private static readonly string[] s_names =
    [
        "Default", "UI", "Effect", "Actor_None", "Actor_Atk", "Actor_Def", "UI_Actor", "UI_Shenqi", "Collider_Walk", "Collider_Boundary",
        "Collider_Scene_Box", "Collider_Scene_Water", "Collider_Atk_Box", "Collider_Def_box", "Collider_Special_Block",
    ];

    /// <summary>Defines the layers. Call it before the first scene is loaded.</summary>
    public static void Define()
    {
        for (var i = 0; i < s_names.Length; i++)
            Layers.Define(i, s_names[i]);

        SortingLayers.Define([Scene, BehindActors, Ground, .. Experience, Actors, BeforeActors, SortingLayers.Default]);
    }
}
