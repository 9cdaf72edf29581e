/*
 * Checks the lists of heads, frames and titles in HeadDataMgr: what they hold, what is owned or
 * worn, when a red dot shows and when a head runs out. Server messages are built by hand and
 * passed straight to the manager, with the login data applied before or after them. The manager is
 * a shared instance, so the constructor initialises it and Dispose logs the role out again. Its UI
 * events are recorded in Calls, where their order and number count.
 */
using GameLogic.Tests.Frame;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Player;

/// <summary>
/// Uses the game's own tables: heads 1001 to 1007, frames 2001 to 2004, titles 1 to 4. The last frame and title are listed only when the
/// player has their items.
/// </summary>
public class HeadDataMgrTests : PlayerTest
{
    private const uint c_paidFrame = 2002;

    private readonly HeadDataMgr m_heads = HeadDataMgr.Instance;

    public HeadDataMgrTests()
    {
        EventRecorder.Record<IHeadSettingUI>(Calls);
        m_heads.OnInit();
        // The listed heads depend on the body type, so it is set before any list is built.
        Player.BodyType = RoleBodyType.ROLE_BODY_MALE;
    }

    [Fact]
    public void Head_data_applies_before_and_after_the_login_data()
    {
        m_heads.UpdataPlayerHeadInfo(CreateHeadInfo());
        Check();
        m_heads.OnLoginData();
        m_heads.UpdataPlayerHeadInfo(CreateHeadInfo());
        Check();
        // One event for each head message and none for the login data, which would show up here as
        // a third.
        Assert.Equal(["UpdateHeadInfo", "UpdateHeadInfo"], Calls);

        void Check()
        {
            // Those from 1101 on belong to people of the town.
            Assert.Equal(
                [1001u, 1002, 1003, 1004, 1005, 1006, 1007, 0],
                m_heads.GetPlayerIconList().Select(static head => (uint)(head.m_id >> 32)).Where(static id => id < 1101));
            Assert.Equal("/a.png", m_heads.GetCurUseHeadParamByType(HeadUIType.Head_IconPage)?.m_photoEntry?.URL);
            Assert.Equal(new uint[] { 2001, c_paidFrame, 2003 }, m_heads.ListHeadFrame.Select(static frame => (uint)frame.m_id).Order());
            Assert.Equal([c_paidFrame], m_heads.ListHeadFrame.Where(static frame => frame.IsActive).Select(static frame => (uint)frame.m_id));
            Assert.True(m_heads.IsCurUseHeadIcon(m_heads.GetHeadFrameParamById((int)c_paidFrame)));
        }
    }

    [Fact]
    public void The_listed_heads_depend_on_the_body_type()
    {
        m_heads.OnLoginData();
        // The body type has to change before the head info arrives, as the check reads the list
        // after that message.
        Player.UpdateRoleBaseData(new() { BodyType = (int)RoleBodyType.ROLE_BODY_FEMALE }, isDirty: true);
        m_heads.UpdataPlayerHeadInfo(CreateHeadInfo());
        Assert.Equal("head_02", m_heads.GetPlayerIconList()[0].m_headConfig!.Icon);
    }

    [Fact]
    public void A_title_stays_owned_until_a_complete_list_lacks_it()
    {
        m_heads.OnLoginData();
        // Without IsAll the message only adds to what is known, so title 2 becomes active and the
        // others stay as they were.
        m_heads.UpdataPlayerTitleInfo(new() { WearTitleID = 2, TitleList = [new() { TitleID = 2, IsUnlock = 1 }] });
        Assert.Equal([false, true, false], m_heads.ListTitleFrame.Select(static title => title.IsActive));
        Assert.Equal(2u, m_heads.GetWearTitleID);

        // IsAll with no titles says that the player owns none. WearTitleID is left at 0, which
        // also takes off title 2 and raises the second TitleIdChange.
        m_heads.UpdataPlayerTitleInfo(new() { IsAll = 1 });
        Assert.DoesNotContain(m_heads.ListTitleFrame, static title => title.IsActive);
        Assert.Equal(["TitleIdChange 2", "UpdateHeadInfo", "TitleIdChange 0", "UpdateHeadInfo"], Calls);
    }

    [Fact]
    public void An_item_in_the_bag_lights_the_red_dot_of_what_it_unlocks()
    {
        // These are item IDs, not head or frame IDs: item 1101 is what makes frame 2003 ready to
        // activate below.
        const uint bambooFrame = 1101, strawHatPortrait = 1103;
        m_heads.OnLoginData();
        m_heads.UpdataPlayerHeadInfo(CreateHeadInfo());
        Assert.False(m_heads.HaveCanActiveIcon());
        Give(strawHatPortrait);
        Assert.True(m_heads.HaveCanActiveIcon());

        // The function of frames is still locked.
        Give(bambooFrame);
        // The frame itself can be activated, yet the red dot also asks whether the function is
        // open.
        Assert.True(m_heads.GetHeadFrameParamById(2003)!.IsCanActive);
        Assert.False(m_heads.HaveCanActiveFrame());
    }

    [Theory]
    [InlineData(0, 0, false)]
    [InlineData(100, 899, false)]
    [InlineData(100, 900, true)]
    public void Limited_heads_expire(int validTime, int secondsAgo, bool isOut)
    {
        TimeUtil.SetServerTime(1000, 0);
        var head = new PlayerHeadItemParam(HeadUIType.Head_IconPage, 1)
        {
            m_headConfig = new() { ValidTime = validTime },
            m_headEntry = new() { IsActive = 1, ActiveTime = (uint)(1800 - secondsAgo) },
        };
        Assert.Equal(isOut, head.OutTime);
    }

    public override void Dispose()
    {
        // Clears what this test put into the shared manager before the base class cleans up.
        m_heads.OnRoleLogout();
        base.Dispose();
    }

    /// <summary>
    /// One photo and one frame, both in use. Frames that aren't in the list, such as 2001, count as
    /// not owned.
    /// </summary>
    private static CSGetHeadInfoRes CreateHeadInfo() => new()
    {
        PhotoList = [new() { GID = 5, URL = "/a.png" }], CurrPhotoGID = 5,
        HeadFrameList = [new() { HeadFrameID = c_paidFrame, IsActive = 1 }], HeadFrameID = c_paidFrame,
    };

    private void Give(uint itemId) =>
        Player.Update(new() { HaveBagData = 1, BagData = new() { ItemData = [UI.ItemSamples.Goods(itemId, itemId, 1)] } }, isDirty: true);
}
