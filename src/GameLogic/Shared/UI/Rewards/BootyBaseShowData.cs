using ResDef;

namespace Q9Game;

/// <summary>Display data of a reward from any source. Fields stay empty for items that aren't in the tables.</summary>
public sealed class BootyBaseShowData
{
    /// <summary>For randomly drawn equipment, the id of the piece.</summary>
    public int ItemId;

    public string Icon = "", ItemName = "", Des = "";
    public int Num;

    /// <summary>Sprite of the frame.</summary>
    public string QualityIconName = "";

    public ColorQuality Quality;
    public BootyItemType type;
    public int Pinjie;

    /// <summary>Set for equipment with fixed attributes.</summary>
    public EquipBootyConfig? EqBtyCfg;
}
