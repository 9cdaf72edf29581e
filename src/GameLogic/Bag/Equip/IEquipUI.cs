namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IEquipUI
{
    /// <summary>Open tips of items show themselves anew.</summary>
    void RefreshEquipTips();
}
