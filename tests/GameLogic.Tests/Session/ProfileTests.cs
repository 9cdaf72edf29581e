/*
 * Plays through changes to a hero's profile (heads, frames, titles, body and name) with requests
 * to the practice server. Replies arrive later, so the tests send a request and then use Until to
 * wait for the client's own data to show the result. Every test first calls Enter, which logs a
 * new account in, and ends by checking that no errors were collected.
 */
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Session;

public class ProfileTests : SessionTest
{
    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    private PlayerData Player => Center.m_curPlayerData!;

    [Fact]
    public void A_hero_buys_wears_and_changes_what_others_see_of_him()
    {
        Enter();
        Until(static () => Heads.GetCurUseHeadParamByType(HeadUIType.Head_IconPage) is not null, "the heads");
        // The head's ID is in the upper 32 bits and a number for the body in the lower ones: 1
        // here, and 2 once the body is female.
        Assert.Equal((1001UL << 32) | 1, Player.HeadInfo.HeadID);

        SettingNetMgr.Instance.ExchangeGiftReq("yunshan");
        Until(() => Player.GetItemNum(1101) == 1, "the gift");
        HeadNetMgr.Instance.SendUnlockHeadFrameReq(2003);
        Until(static () => Heads.GetHeadFrameParamById(2003)!.IsActive, "the frame");
        // The one item from the gift was the price of the frame, so none is left.
        Assert.Equal(0u, Player.GetItemNum(1101));
        HeadNetMgr.Instance.SendSetHeadFrameReq(2003);
        Until(() => Player.HeadInfo.HeadFrameiD == 2003, "the frame on the head");

        HeadNetMgr.Instance.TitleUnlockReq(1);
        // Sent without waiting for the unlocking, so the server has to handle the two requests in
        // order.
        HeadNetMgr.Instance.TitleWearReq(1);
        Until(() => Player.TitleID == 1 && Heads.GetWearTitleID == 1, "the title");

        SettingNetMgr.Instance.RoleModifyBodyTypeReq(RoleBodyType.ROLE_BODY_FEMALE, isUseFreeTime: true);
        Until(() => Player.BodyType == RoleBodyType.ROLE_BODY_FEMALE, "the other body");
        Assert.Equal((1001UL << 32) | 2, Player.HeadInfo.HeadID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_head_for_every_body_stays_on_another_body()
    {
        const uint head = 1002;
        Enter();
        SettingNetMgr.Instance.ExchangeGiftReq("jianghu");
        HeadNetMgr.Instance.SendUnlockHeadReq(head, 0);
        HeadNetMgr.Instance.SendSetHeadReq(head, 0, 0);
        // The lower half is 0 for this head, as it is not tied to a body. The change of body below
        // therefore leaves the whole ID as it is, unlike that of head 1001.
        Until(() => Player.HeadInfo.HeadID == (ulong)head << 32, "the head");
        SettingNetMgr.Instance.RoleModifyBodyTypeReq(RoleBodyType.ROLE_BODY_FEMALE, isUseFreeTime: true);
        Until(() => Player.BodyType == RoleBodyType.ROLE_BODY_FEMALE, "the other body");
        Assert.Equal((ulong)head << 32, Player.HeadInfo.HeadID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_day_later_a_title_is_over_and_can_be_had_again_and_names_change_anew()
    {
        const uint forADay = 3;
        Enter();
        GameClient.Instance.SendRequest<CSRoleRenameReq, CSRoleRenameRes>(static req => req.RoleName = $"N{Random.Shared.Next(999999)}");
        HeadNetMgr.Instance.TitleUnlockReq(forADay);
        HeadNetMgr.Instance.TitleWearReq(forADay);
        Until(() => Player.TitleID == forADay && Player.DailyRoleRenameCount == 1, "the title and the name");

        // A full day on the server's clock ends the title, which is also taken off, and sets the
        // count of renames back to 0.
        Pass(ServerClock.DaySeconds);
        Until(() => Player.TitleID == 0 && Player.DailyRoleRenameCount == 0, "the end of the day");
        Until(static () => Heads.GetTitleParamById(forADay) is { IsActive: false, IsCanActive: true }, "the title on offer");
        Assert.Empty(Errors);
    }
}
