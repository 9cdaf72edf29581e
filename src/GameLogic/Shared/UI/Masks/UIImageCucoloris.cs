using Engine;

namespace Q9Game;

/// <summary>Darkens an image to a silhouette with a moving light on it, for a boss that isn't revealed yet.</summary>
public sealed class UIImageCucoloris(Image? image)
{
    private const string c_material = "Mat/UIMatCucoloris", c_keyword = "Cucoloris_ON";

    private static Material? s_material;

    public void ApplyChange(bool cucoloris)
    {
        if (image.OrNull() is not { } shown)
            return;

        // The shader needs the corners' positions in the sprite, which UIImageEffect provides.
        shown.SceneObject.GetOrAdd<UIImageEffect>();
        shown.Material = cucoloris ? GetMat() : null;
    }

    private static Material? GetMat()
    {
        if (s_material is null && DResources.LoadResourceAsset<Material>(c_material) is { } source)
        {
            s_material = new(source);
            s_material.SetKeyword(c_keyword, true);
        }

        return s_material;
    }
}
