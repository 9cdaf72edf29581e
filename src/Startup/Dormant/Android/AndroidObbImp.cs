/*
 * Passes each request for the expansion file to a Java manager, which does the download and is
 * asked again for its state and progress at each call. GetAndroidJO finds the manager at first use
 * and keeps it. Without it, texts are empty, starting gives -1 and commands do nothing.
 */
using ZorGame;

namespace Q9Game;

/// <summary>The download of an expansion file by the phone's store. Without the Java manager its state is always failed.</summary>
public sealed class AndroidObbImp : IObbInterface
{
    private readonly IAndroidInterop m_interop;
    private readonly ObbDownloadProgress m_progress = new();
    private IAndroidObject? m_jo;

    public AndroidObbImp(IAndroidInterop interop, IAndroidObject? activity)
    {
        m_interop = interop;
        // The manager gets the activity only here. If the activity is null, OnCreate isn't called
        // later either.
        if (activity is not null)
            GetAndroidJO()?.Call("OnCreate", activity);
    }

    public string GetMainObbFileName(int obbVer) => GetAndroidJO()?.Call<string>("GetMainObbFileName", obbVer) ?? "";

    public string GetMainObbFilePath(int obbVer) => GetAndroidJO()?.Call<string>("GetMainObbFilePath", obbVer) ?? "";

    public int StartDownLoadObb() => GetAndroidJO()?.Call<int>("StartDownLoadObb") ?? -1;

    public void ContinueDownLoadObb(bool downOverCell) => GetAndroidJO()?.Call("ContinueDownLoadObb", downOverCell);

    public void PauseDownload() => GetAndroidJO()?.Call("PauseDownload");

    public ObbDownloadState GetState()
    {
        // Without a manager the call gives null, which becomes the failed state.
        var state = (ObbDownloadState?)GetAndroidJO()?.Call<int>("GetState") ?? ObbDownloadState.STATE_FAILED;
        if (state is >= ObbDownloadState.STATE_IDLE and < ObbDownloadState.STATE_MAX)
            return state;

        // STATE_MAX is only the upper bound and no state itself, so it is rejected like a negative
        // number.
        BLogger.Warning("invalid android obb download state: {0}", (int)state);
        return ObbDownloadState.STATE_FAILED;
    }

    public string GetStateString(ObbDownloadState state) => GetAndroidJO()?.Call<string>("GetStateString", (int)state) ?? "";

    public ObbDownloadProgress GetProgress()
    {
        // If there is no progress at the moment, the values of the last call stay.
        if (GetAndroidJO() is { } manager && manager.Call<bool>("IsHaveProgress") && manager.Call<IAndroidObject>("GetProgress") is { } progress)
        {
            m_progress.mOverallTotal = progress.Get<long>("mOverallTotal");
            m_progress.mOverallProgress = progress.Get<long>("mOverallProgress");
            m_progress.mTimeRemaining = progress.Get<long>("mTimeRemaining");
            m_progress.mCurrentSpeed = progress.Get<float>("mCurrentSpeed");
        }

        // A finished download counts as complete even if the last values read were lower, such as
        // 90 of 100.
        if (GetState() == ObbDownloadState.STATE_COMPLETED)
            m_progress.mOverallProgress = m_progress.mOverallTotal;

        // The same object is returned each time, so a later call changes what an earlier caller
        // holds.
        return m_progress;
    }

    private IAndroidObject? GetAndroidJO()
    {
        // A failed lookup isn't remembered: the next call tries again, and warns again.
        m_jo ??= m_interop.FindClass(AndroidJavaClassDefine.OBB_MGR)?.CallStatic<IAndroidObject>("Instance");
        if (m_jo is null)
            BLogger.Warning("Get Android java class failed: {0}", AndroidJavaClassDefine.OBB_MGR);

        return m_jo;
    }
}
