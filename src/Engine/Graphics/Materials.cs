namespace Engine;

/// <summary>Materials that come with the engine, by the names that the game asks for.</summary>
public static class Materials
{
    private static readonly Dictionary<string, Material> s_named = new[]
    {
        Make("Mat/UIMat", "Orvel/UI/Image"),
        Make("Mat/UIMatCucoloris", "Orvel/UI/Cucoloris"),
        Make("Mat/MonsterMat", "Orvel/Actor/ZorSpine"),
        Make("Mat/MonsterMat_outline", "Orvel/Actor/ZorSpine", ("_OutLineOpen", 1)),
    }.ToDictionary(m => m.Name);

    /// <summary>What everything is drawn with unless told otherwise.</summary>
    public static Material Sprite { get; } = Make("Sprite", "Sprite");

    /// <summary>The shared material of that name, or null.</summary>
    public static Material? Find(string name) => s_named.GetValueOrDefault(name);

    private static Material Make(string name, string shader, params ReadOnlySpan<(string Name, float Value)> values)
    {
        var material = new Material(Shader.Find(shader)!) { Name = name };
        foreach (var (value, number) in values)
        {
            material.Values.Set(value, number);
        }

        return material;
    }
}
