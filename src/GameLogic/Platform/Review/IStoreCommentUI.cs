namespace Q9Game;

/// <summary>Events of the request for a store review.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IStoreCommentUI
{
    void UpdateStoreCommentConfig();

    void UpdateStoreCommentData();

    void ShowStoreCommentUI();

    void OnStoreCommentUIClose();
}
