/*
 * Holds the player's fashion and equipment data, null until assigned.
 */
namespace Q9Game;

public sealed partial class PlayerData
{
    public PlayerFashionData? m_fashionData;
    public PlayerEquipData? m_equipData;
}
