/*
 * Connects the review window with the code that requests and follows it.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IStoreCommentUI
{
    void UpdateStoreCommentConfig();

    void UpdateStoreCommentData();

    void ShowStoreCommentUI();

    void OnStoreCommentUIClose();
}
