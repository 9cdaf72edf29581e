using ResDef;

namespace Q9Game;

/// <summary>Sprites and colours of a tower.</summary>
/// <param name="Plate">Sprite behind a floor's number.</param>
/// <param name="Seal">Sprite over a locked floor.</param>
/// <param name="Ground">Colour of the background around the floors.</param>
/// <param name="Passed">Colour of the text on a passed floor.</param>
/// <param name="PassedEdge">Colour of that text's outline.</param>
/// <param name="Name">Colour of the tower's name on a light background.</param>
public sealed record ElementTowerLook(string Plate, string Seal, string Ground, string Passed, string PassedEdge, string Name)
{
    private static readonly ElementTowerLook
        s_dragon = new("bosspt_frame_cs_01", "bosspt_bg_05", "1a2512", "d3ddb7", "5d684e", "77e092"),
        s_tiger = new("bosspt_frame_cs_02", "bosspt_bg_06", "2a2119", "ebe2b6", "7b5644", "f1dd7b"),
        s_peacock = new("bosspt_frame_cs_03", "bosspt_bg_07", "2c1b1f", "ebcab6", "79433a", "f48f79"),
        s_tortoise = new("bosspt_frame_cs_04", "bosspt_bg_08", "1e262f", "b3d6dc", "444e63", "a2d0fe");

    public static ElementTowerLook Of(int towerType) => (ElementTowerType)towerType switch
    {
        ElementTowerType.ELEMENT_TOWER_TIGER => s_tiger,
        ElementTowerType.ELEMENT_TOWER_PEACOCK => s_peacock,
        ElementTowerType.ELEMENT_TOWER_TORTOISE => s_tortoise,
        _ => s_dragon,
    };
}
