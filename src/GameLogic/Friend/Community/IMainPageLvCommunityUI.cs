namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMainPageLvCommunityUI
{
    /// <param name="checkFuncOpen">Tells whether the entry is shown.</param>
    void OnCheckFuncOpen(int fType, Func<bool> checkFuncOpen);
}
