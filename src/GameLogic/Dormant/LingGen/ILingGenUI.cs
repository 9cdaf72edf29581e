/*
 * Signals a LingGen update without arguments; listeners must fetch the data themselves.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ILingGenUI
{
    void UpdateLingGenData();
}
