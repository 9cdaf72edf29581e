using ResDef;

namespace Q9Game;

/// <summary>A reward as it is shown, wherever it comes from. What the tables don't know stays empty.</summary>
public sealed class BootyBaseShowData
{
    /// <summary>For a drawn piece of equipment, the piece.</summary>
    public int ItemId;

    public string Icon = "", ItemName = "", Des = "";
    public int Num;

    /// <summary>The frame.</summary>
    public string QualityIconName = "";

    public ColorQuality Quality;
    public BootyItemType type;
    public int Pinjie;

    /// <summary>For equipment whose attributes are settled.</summary>
    public EquipBootyConfig? EqBtyCfg;
}
