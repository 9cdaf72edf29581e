namespace Q9Game;

/// <summary>Events of the reward for binding a phone number to the account.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMobileBindAwardUI
{
    void OnShowMobileBindAwardUI();

    void OnShowMobileBindUI();

    void UpdateMobileBindData();

    /// <param name="recoverTime">Seconds until another code may be sent.</param>
    void UpdateCountDown(int recoverTime);
}
