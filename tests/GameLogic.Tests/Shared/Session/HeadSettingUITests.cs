/*
 * Plays through the window for head frames, titles and photos with simulated taps against the
 * practice server. OpenTab logs in, gives the player what the items cost and opens a tab. The
 * tests then select an item, tap a button and wait until the client's data shows the result. Items
 * are selected through the IHeadSettingUI event, not by a tap in the list.
 */
using Engine;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Session;

public class HeadSettingUITests : SessionTest
{
    private const string c_bonuses = "m_itemAttributeBonusTipsWidget", c_buttons = "m_goButtomButton";

    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    private PlayerData Player => Center.m_curPlayerData!;

    [Fact]
    public void Head_frames_can_be_bought_worn_and_taken_off()
    {
        OpenTab(HeadUIType.head_BorderPage);
        SelectItem(HeadUIType.head_BorderPage, 2002);
        Tap($"{c_bonuses}/m_btnUnlock");

        // Another frame is selected before the player confirms.
        SelectItem(HeadUIType.head_BorderPage, 2003);
        // This confirms the purchase of 2002, although 2003 is selected by now. The purchase must
        // keep the item it was opened for, and 2003 must stay locked.
        Tap("btn2");
        Until(static () => Heads.GetHeadFrameParamById(2002)!.IsActive, "the frame that was bought");
        Assert.False(Heads.GetHeadFrameParamById(2003)!.IsActive);

        SelectItem(HeadUIType.head_BorderPage, 2003);
        Tap($"{c_bonuses}/m_btnUnlock");
        Until(static () => Heads.GetHeadFrameParamById(2003)!.IsActive, "the frame that was paid with an item");
        SelectItem(HeadUIType.head_BorderPage, 2003);
        Tap($"{c_bonuses}/m_btnUse");
        Until(() => Player.HeadInfo.HeadFrameiD == 2003, "the frame on the head");
        Tap($"{c_bonuses}/m_btnDelete");
        // Taking off a frame puts on the plain one, 2001, and not none at all. A title differs:
        // taking it off leaves TitleID at 0.
        Until(() => Player.HeadInfo.HeadFrameiD == 2001, "the plain frame");
        Assert.Empty(Errors);
    }

    [Fact]
    public void Titles_can_be_unlocked_worn_and_taken_off()
    {
        OpenTab(HeadUIType.Title_IconPage);
        SelectItem(HeadUIType.Title_IconPage, 2);
        Tap("m_btnUnlockTitle");
        Until(static () => Heads.GetTitleParamById(2)!.IsActive, "the title");
        SelectItem(HeadUIType.Title_IconPage, 2);
        Tap("m_btnWearTitle");
        Until(() => Player.TitleID == 2, "the worn title");
        SelectItem(HeadUIType.Title_IconPage, 2);
        Tap("m_btnUnWearTitle");
        Until(() => Player.TitleID == 0, "no title");
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_photo_can_be_uploaded_worn_and_deleted()
    {
        OpenTab(HeadUIType.Head_IconPage);
        Tap($"{c_buttons}/m_btnUpload");
        Until(static () => Mgr.GetWindow<PlayerChooseLocalPhotoUI>() is not null, "the photos");
        Tap("PlayerChooseLocalPhotoUI/m_btnSelect");
        Tap("PlayerChooseLocalPhotoUI/m_btnConfirm");
        // Both conditions are needed: the photo must have arrived and the chooser must be closed,
        // or it could still take the next taps.
        Until(static () => Photo is not null && Mgr.GetWindow<PlayerChooseLocalPhotoUI>() is null, "the photo on the server");

        // The photo arrives before it is approved, so the head info is requested again before the
        // wait for the verdict.
        HeadNetMgr.Instance.SendHeadInfoReq();
        Until(static () => Photo!.IsVerified, "the approval");
        GameEvent.Get<IHeadSettingUI>().SelectHeadItem(Photo!);
        Tap($"{c_buttons}/m_btnChange");
        Until(() => Player.HeadInfo.IsCustom, "the photo on the head");
        GameEvent.Get<IHeadSettingUI>().SelectHeadItem(Photo!);
        Tap($"{c_buttons}/m_btnDelete");
        // Deleting the photo that is being worn must also take it off the head.
        Until(() => Photo is null && !Player.HeadInfo.IsCustom, "the head without it");
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_photo_that_is_too_small_is_refused()
    {
        OpenTab(HeadUIType.Head_IconPage);
        // A picture of 2 by 2 pixels goes straight to the upload, without the chooser window.
        var dot = Path.GetTempFileName();
        File.WriteAllBytes(dot, PictureCodec.EncodePng(2, 2, new Color32[4]));
        PhotoUpload.Upload(dot);
        Until(static () => Photo is not null, "the photo on the server");
        // The file may go only once the photo has arrived, because the upload needs it until then.
        File.Delete(dot);
        HeadNetMgr.Instance.SendHeadInfoReq();
        Until(static () => Photo!.m_photoEntry!.IsVerified == 2, "the review");
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Looked up anew at each use, so the waits notice when the photo appears or is gone. It is
    /// null while the player has none.
    /// </summary>
    private static PlayerHeadItemParam? Photo => Heads.GetList(HeadUIType.Head_IconPage).Find(static head => head.m_isCustom);

    /// <summary>
    /// The id must be in the list of this page; otherwise the event is sent with null.
    /// </summary>
    private static void SelectItem(HeadUIType page, ulong id) =>
        GameEvent.Get<IHeadSettingUI>().SelectHeadItem(Heads.GetList(page).Find(thing => thing.m_id == id)!);

    /// <summary>Opens the tab for a player who can pay for its items.</summary>
    private void OpenTab(HeadUIType tab)
    {
        Enter();
        OnServer(static player => player.GrowTo(5)); // Titles are unlocked at this level.
        SettingNetMgr.Instance.ExchangeGiftReq("JIANGHU");
        SettingNetMgr.Instance.ExchangeGiftReq("YUNSHAN");
        // The gifts and the new level arrive from the server later. Without this wait the window
        // could open before the player can pay or before titles are available.
        Until(() => Player.GetItemNum(1101) == 1 && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_TITLE), "the gifts");
        GameEvent.Get<ICommUI>().CloseLoadingUI();
        GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI();
        Until(static () => Mgr.GetWindow<HeadSettingUI>() is not null, "the window");
        // The enum value is used as the child's index, so the tabs must stand in the order of
        // HeadUIType.
        Tap(() => InputSimulator.Find("m_tfTabNode")!.Transform.Children[(int)tab].SceneObject, "the tab");
    }

    private void Tap(string path) => Tap(() => InputSimulator.Find(path), path);

    /// <summary>
    /// Looks the object up again on each try, because it may appear only after some frames. The
    /// wait ends when the tap hits it, and fails with the given text if it never does.
    /// </summary>
    private void Tap(Func<SceneObject?> find, string what)
    {
        Until(() => InputSimulator.Tap(find()), $"a press on {what}");
        Step(0);
    }
}
