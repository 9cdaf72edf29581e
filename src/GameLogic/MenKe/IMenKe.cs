namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMenKe
{
    void TriggerEventRule(bool isTrigger);
}
