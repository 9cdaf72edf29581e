namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISpiritUI
{
    void SpiritDataChange();
}
