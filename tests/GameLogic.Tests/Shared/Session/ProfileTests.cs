/*
 * Changes a hero's head, frame, title, body type and name through the client's request managers,
 * and waits until the server's answers show up in the player data. Steps that depend on an earlier
 * result either wait for it or rely on requests being handled in the order sent.
 */
using net;
using PracticeServer;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Session;

public class ProfileTests : SessionTest
{
    private static HeadDataMgr Heads => HeadDataMgr.Instance;

    /// <summary>
    /// Read anew on each use, so polling sees a replaced object; valid only after Enter.
    /// </summary>
    private PlayerData Player => Center.m_curPlayerData!;

    [Fact]
    public void A_heros_frame_title_and_body_type_can_be_changed()
    {
        const int frameItem = 1101, frame = 2003;
        Enter();
        Until(static () => Heads.GetCurUseHeadParamByType(HeadUIType.Head_IconPage) is not null, "the heads");
        // The icon's id sits in the upper 32 bits. The lower bits are 1 here and become 2 after
        // the change to the female body.
        Assert.Equal((1001UL << 32) | 1, Player.HeadInfo.HeadID);

        SettingNetMgr.Instance.ExchangeGiftReq("yunshan");
        Until(() => Player.GetItemNum(frameItem) == 1, "the gift");
        HeadNetMgr.Instance.SendUnlockHeadFrameReq(frame);
        Until(static () => Heads.GetHeadFrameParamById(frame)!.IsActive, "the frame");
        // Unlocking the frame uses up the item from the gift: the count goes from 1 to 0.
        Assert.Equal(0u, Player.GetItemNum(frameItem));
        HeadNetMgr.Instance.SendSetHeadFrameReq(frame);
        Until(() => Player.HeadInfo.HeadFrameiD == frame, "the frame on the head");

        HeadNetMgr.Instance.TitleUnlockReq(1);
        HeadNetMgr.Instance.TitleWearReq(1);
        Until(() => Player.TitleID == 1 && Heads.GetWearTitleID == 1, "the title");

        SettingNetMgr.Instance.RoleModifyBodyTypeReq(RoleBodyType.ROLE_BODY_FEMALE, isUseFreeTime: true);
        Until(() => Player.BodyType == RoleBodyType.ROLE_BODY_FEMALE, "the other body");
        Assert.Equal((1001UL << 32) | 2, Player.HeadInfo.HeadID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_neutral_head_icon_stays_when_the_body_type_changes()
    {
        const uint head = 1002;
        Enter();
        SettingNetMgr.Instance.ExchangeGiftReq("jianghu");
        HeadNetMgr.Instance.SendUnlockHeadReq(head, 0);
        HeadNetMgr.Instance.SendSetHeadReq(head, 0, 0);
        // The lower 32 bits are 0 for this icon, so the later change of body type has nothing to
        // alter in the id.
        Until(() => Player.HeadInfo.HeadID == (ulong)head << 32, "the head");
        SettingNetMgr.Instance.RoleModifyBodyTypeReq(RoleBodyType.ROLE_BODY_FEMALE, isUseFreeTime: true);
        Until(() => Player.BodyType == RoleBodyType.ROLE_BODY_FEMALE, "the other body");
        Assert.Equal((ulong)head << 32, Player.HeadInfo.HeadID);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Whoever_has_won_the_story_may_unlock_its_title()
    {
        const int lamplighter = 5;
        Enter();
        HeadNetMgr.Instance.TitleUnlockReq(lamplighter);
        // A refused request changes nothing that could be awaited, so the test lets traffic settle
        // and then checks that the title is still absent.
        Settle();
        Assert.Null(Heads.GetTitleParamById(lamplighter));

        OnServer(static player =>
        {
            // Writes the victory straight into the records, so the titles are pushed explicitly
            // afterwards for the client to learn of the offer.
            player.Role.Get<Progress>().Won[Progress.LastOfStory.LevelID] = 1;
            TitleRules.Push(player);
        });
        Until(static () => Heads.GetTitleParamById(lamplighter) is { IsCanActive: true }, "the title on offer");
        HeadNetMgr.Instance.TitleUnlockReq(lamplighter);
        Until(static () => Heads.GetTitleParamById(lamplighter) is { IsActive: true }, "the title");
    }

    [Fact]
    public void Limited_titles_and_the_rename_count_end()
    {
        const uint forAWeek = 3;
        Enter();
        // The blanks around the name are deliberate: the server has to store it trimmed, as
        // checked below.
        GameClient.Instance.SendRequest<CSRoleRenameReq, CSRoleRenameRes>(static req => req.RoleName = " Renamed ");
        HeadNetMgr.Instance.TitleUnlockReq(forAWeek);
        HeadNetMgr.Instance.TitleWearReq(forAWeek);
        Until(() => Player.TitleID == forAWeek && Player.DailyRoleRenameCount == 1, "the title and the name");
        Assert.Equal("Renamed", Player.roleName);

        AdvanceTime(7 * ServerClock.DaySeconds);
        Until(() => Player.TitleID == 0 && Player.DailyRoleRenameCount == 0, "the end of the week");
        // An expired title isn't removed but returns to the state in which it can be unlocked
        // again.
        Until(static () => Heads.GetTitleParamById(forAWeek) is { IsActive: false, IsCanActive: true }, "the title on offer");
        Assert.Empty(Errors);
    }
}
