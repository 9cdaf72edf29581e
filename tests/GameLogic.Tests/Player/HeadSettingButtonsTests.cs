using Engine;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Player;

public class HeadSettingButtonsTests : PlayerTest
{
    private const uint c_photo = 7, c_newPhoto = 8;

    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    [Theory]
    [InlineData(HeadUIType.Head_IconPage, 1001UL << 32 | 1, "m_btnUpload")]
    [InlineData(HeadUIType.Head_IconPage, 1002UL << 32, "m_btnUpload m_btnUnLock")]
    [InlineData(HeadUIType.Head_IconPage, c_photo, "m_btnUpload m_btnDelete m_btnChange")]
    [InlineData(HeadUIType.Head_IconPage, c_newPhoto, "m_btnUpload m_btnDelete")]
    [InlineData(HeadUIType.head_BorderPage, 2001, "m_btnChange")]
    [InlineData(HeadUIType.head_BorderPage, 2002, "m_btnUnlock")]
    [InlineData(HeadUIType.head_BorderPage, 2003, "m_btnDelete")]
    [InlineData(HeadUIType.Chat_IconPage, 3001, "")]
    [InlineData(HeadUIType.Title_IconPage, 2, "m_btnUnlockTitle m_btnUnlockItem")]
    public void Each_head_frame_and_title_shows_only_its_possible_actions(HeadUIType page, ulong id, string expected)
    {
        Open(FuncType.FUNC_TYPE_HEAD_CHAT_BOX, FuncType.FUNC_TYPE_TITLE);
        OpenTab(page);
        GameEvent.Get<IHeadSettingUI>().SelectHeadItem(Heads.GetList(page).Find(thing => thing.m_id == id)!);
        Assert.Equal(expected, GetShownButtons());
    }

    [Fact]
    public void A_locked_tab_returns_to_the_first_one()
    {
        Open();
        OpenTab(HeadUIType.Title_IconPage);
        Assert.Equal("m_btnUpload", GetShownButtons());
        Assert.NotNull(InputSimulator.Find("HeadSettingPage"));
        Assert.Null(InputSimulator.Find("TitleSettingPage"));
    }

    private static void OpenTab(HeadUIType page)
    {
        InputSimulator.Tap(InputSimulator.Find("m_tfTabNode")!.Transform.Children[(int)page].SceneObject);
        Frame();
    }

    private static string GetShownButtons() => string.Join(' ', Mgr.GetWindow<HeadSettingUI>()!.gameObject.GetAllInChildren<Button>()
        .Where(static button => button.SceneObject.ActiveInHierarchy && button.SceneObject.Name.StartsWith("m_btn", StringComparison.Ordinal))
        .Select(static button => button.SceneObject.Name).Except(["m_btnClose", "m_btnClickHead", "m_btnClickIcon"]));

    private void Open(params FuncType[] functions)
    {
        Player.BodyType = RoleBodyType.ROLE_BODY_MALE;
        DataCenterSys.Instance.OnInit();
        var open = new CSGuideFuncOpenedRes { FuncOpenedCnt = (ushort)functions.Length };
        for (var i = 0; i < functions.Length; i++)
            open.FuncOpenedList[i] = (uint)functions[i];

        FuncOpenMgr.Instance.CheckOpenList(open);

        Heads.OnLoginData();
        var info = new CSGetHeadInfoRes
        {
            HeadID = 1001, Sex = 1, HeadFrameID = 2003, ChatFrameID = 3001,
            HeadCnt = 1, PhotoCnt = 2, HeadFrameCnt = 2, ChatFrameCnt = 1,
        };
        info.HeadList[0].HeadID = 1001;
        info.HeadList[0].Sex = 1;
        info.HeadList[0].IsActive = 1;
        info.PhotoList[0].GID = c_photo;
        info.PhotoList[0].IsVerified = 1;
        info.PhotoList[1].GID = c_newPhoto;
        (info.HeadFrameList[0].HeadFrameID, info.HeadFrameList[0].IsActive) = (2001, 1);
        (info.HeadFrameList[1].HeadFrameID, info.HeadFrameList[1].IsActive) = (2003, 1);
        (info.ChatFrameList[0].ChatFrameID, info.ChatFrameList[0].IsActive) = (3001, 1);
        Heads.UpdataPlayerHeadInfo(info);
        GameEvent.Get<IHeadSettingUI>().ShowHeadSettingUI();
        Frame();
    }
}
