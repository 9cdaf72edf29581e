/*
 * Opens the real head settings window with a fixed set of owned things and reads which action
 * buttons it shows. Open fills the managers and shows the window, OpenTab taps a tab as a player
 * would, and GetShownButtons collects the names of the visible buttons. Open has to come first,
 * since the tabs and the things to select exist only after it.
 */
using Engine;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Player;

public class HeadSettingButtonsTests : PlayerTest
{
    /// <summary>
    /// Both photos belong to the player, but only c_photo is verified, so only that one can be put
    /// on.
    /// </summary>
    private const uint c_photo = 7, c_newPhoto = 8;

    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    /// <summary>
    /// Worn things offer no change: head 1001 leaves just the upload, and frame 2003 can only be
    /// taken off. Owned ones such as frame 2001 can be put on, and the rest can be unlocked. The
    /// head and frame pages spell their unlock buttons differently, m_btnUnLock and m_btnUnlock.
    /// </summary>
    [Theory]
    [InlineData(HeadUIType.Head_IconPage, 1001UL << 32 | 1, "m_btnUpload")]
    [InlineData(HeadUIType.Head_IconPage, 1002UL << 32, "m_btnUpload m_btnUnLock")]
    [InlineData(HeadUIType.Head_IconPage, c_photo, "m_btnUpload m_btnDelete m_btnChange")]
    [InlineData(HeadUIType.Head_IconPage, c_newPhoto, "m_btnUpload m_btnDelete")]
    [InlineData(HeadUIType.head_BorderPage, 2001, "m_btnChange")]
    [InlineData(HeadUIType.head_BorderPage, 2002, "m_btnUnlock")]
    [InlineData(HeadUIType.head_BorderPage, 2003, "m_btnDelete")]
    [InlineData(HeadUIType.Chat_IconPage, 3001, "")]
    [InlineData(HeadUIType.Title_IconPage, 2, "m_btnUnlockTitle")]
    public void Each_head_frame_and_title_shows_only_its_possible_actions(HeadUIType page, ulong id, string expected)
    {
        Open(FuncType.FUNC_TYPE_HEAD_CHAT_BOX, FuncType.FUNC_TYPE_TITLE);
        OpenTab(page);
        // The thing is selected by event instead of a tap, so its place in the list doesn't
        // matter.
        GameEvent.Get<IHeadSettingUI>().SelectHeadItem(Heads.GetList(page).Find(thing => thing.m_id == id)!);
        Assert.Equal(expected, GetShownButtons());
    }

    [Fact]
    public void A_locked_tab_returns_to_the_first_one()
    {
        // No function is open here, so the tap on the title tab must lead back to the head page
        // with its worn head.
        Open();
        OpenTab(HeadUIType.Title_IconPage);
        Assert.Equal("m_btnUpload", GetShownButtons());
        Assert.NotNull(InputSimulator.Find("HeadSettingPage"));
        Assert.Null(InputSimulator.Find("TitleSettingPage"));
    }

    private static void OpenTab(HeadUIType page)
    {
        // The page's number is used as the child index, so the tabs must stand in the order of
        // HeadUIType.
        InputSimulator.Tap(InputSimulator.Find("m_tfTabNode")!.Transform.Children[(int)page].SceneObject);
        Frame();
    }

    /// <summary>
    /// Names come in the order of the window's tree, which the expected strings follow. Except
    /// drops the buttons that belong to no action, and also repeated names.
    /// </summary>
    private static string GetShownButtons() => string.Join(' ', Mgr.GetWindow<HeadSettingUI>()!.gameObject.GetAllInChildren<Button>()
        .Where(static button => button.SceneObject.ActiveInHierarchy && button.SceneObject.Name.StartsWith("m_btn", StringComparison.Ordinal))
        .Select(static button => button.SceneObject.Name).Except(["m_btnClose", "m_btnClickHead", "m_btnClickIcon"]));

    private void Open(params FuncType[] functions)
    {
        Player.BodyType = RoleBodyType.ROLE_BODY_MALE;
        DataCenterSys.Instance.OnInit();
        // The open functions are set before the window is shown, because a tab that is locked when
        // tapped falls back to the first.
        FuncOpenMgr.Instance.CheckOpenList(new() { FuncOpenedList = [.. functions.Select(static type => (uint)type)] });

        Heads.OnLoginData();
        // One head, one chat frame and frame 2003 are worn. Frame 2001 is owned but not worn, and
        // 2002 and the titles are missing, so that each state has an example.
        Heads.UpdataPlayerHeadInfo(new()
        {
            HeadID = 1001, Sex = 1, HeadFrameID = 2003, ChatFrameID = 3001,
            HeadList = [new() { HeadID = 1001, Sex = 1, IsActive = 1 }],
            PhotoList = [new() { GID = c_photo, IsVerified = 1 }, new() { GID = c_newPhoto }],
            HeadFrameList = [new() { HeadFrameID = 2001, IsActive = 1 }, new() { HeadFrameID = 2003, IsActive = 1 }],
            ChatFrameList = [new() { ChatFrameID = 3001, IsActive = 1 }],
        });
        GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI();
        Frame();
    }
}
