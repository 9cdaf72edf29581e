/*
 * Checks how PlayerData takes over role data, attributes and photos from server messages and which
 * events it raises on the way. The constructor records three event interfaces in Calls before
 * anything is updated, and the tests compare whole lists, so a missing, extra or reordered event
 * fails them. Most tests send m_role once as the first data, then change some of its fields and
 * send it again to see only the difference.
 */
using GameLogic.Tests.Frame;
using net;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.Player;

public class PlayerDataTests : PlayerTest
{
    /// <summary>
    /// The tests change this object between updates. Every field has a value of its own where it
    /// matters, so a mix-up of two fields shows.
    /// </summary>
    private readonly CSRoleBaseData m_role = new()
    {
        RoleID = 7, RoleNO = 70, RoleName = "冲", Level = 4, Exp = 30, Diamond = 5, Gold = 600, Stma = 100, ExtraStma = 2, Merit = 3,
        LastAddStmaTime = 1000, DailyBuyStmaCount = 1, FightVal = 9000, Sign = "剑", Head = 1, HeadSex = 1, HeadURL = "", BodyType = 1, TitleID = 9,
    };

    public PlayerDataTests()
    {
        EventRecorder.Record<IActorLogicEvent>(Calls);
        EventRecorder.Record<IHeadSettingUI>(Calls);
        EventRecorder.Record<IBattleUI>(Calls);
    }

    [Fact]
    public void The_first_hero_data_raises_all_events_and_unchanged_data_none()
    {
        Player.UpdateRoleBaseData(m_role, isDirty: false);
        // Events follow the order in which the fields are applied. The currency events carry the
        // old value and the new one, and the old one is 0 for a new hero.
        Assert.Equal(
            [
                "OnMainPlayerNameChange", $"{SdkMessage.Level} 4", "OnMainPlayerLevelChange", "OnMainPlayerExpChange",
                $"{SdkMessage.Diamond} 5", "OnMainPlayerDiamondChange 0 5", "OnMainPlayerCurrencyChange CURRENCY_DIAMOND 0 5",
                "OnMainPlayerGoldChange 0 600", "OnMainPlayerCurrencyChange CURRENCY_GOLD 0 600",
                "OnMainPlayerSTMAChange", "OnMainPlayerCurrencyChange CURRENCY_STMA 0 100", "OnMainPlayerExtraSTMAChange",
                "OnMainPlayerGongXunCntChange", "OnMainPlayerLastAddStmaTimeChange", "OnMainPlayerBuyStmaCntChange",
                "OnMainPlayerFightValChange", $"{SdkMessage.FightVal} 9000", "OnMainPlayerSignDataChange", "HeadInfoChange", "OnMainPlayerChangeSex",
            ],
            Calls);
        // There is no earlier value on the first update, so the last level and exp start out equal
        // to the current ones.
        Assert.Equal((4u, 30u), (Player.LastLevel, Player.LastExp));

        Calls.Clear();
        (m_role.TitleID, m_role.LastLoginTime) = (10, 5);
        // The title and login time are taken over silently, and the other fields are unchanged, so
        // nothing may be recorded.
        Player.UpdateRoleBaseData(m_role, isDirty: true);
        Assert.Empty(Calls);
        Assert.Equal((10u, 5), (Player.TitleID, Player.LastLoginTime));
    }

    [Fact]
    public void Level_and_power_gains_raise_milestones_and_animate_from_the_old_value()
    {
        // The milestone messages in this test are those for the KR area, so it is set before the
        // first update.
        BaseConfigInfo.LocalAreaType = LocalAreaType.KR;
        Player.UpdateRoleBaseData(m_role, isDirty: false);
        Calls.Clear();
        // Going from 4 to 16 jumps over level 15, and the power jumps from 9000 to 60000.
        // Milestones that are passed and not hit exactly must still be raised.
        m_role.Level = 16;
        m_role.Exp = 10;
        m_role.FightVal = 60000;
        Player.UpdateRoleBaseData(m_role, isDirty: true);
        Assert.Equal(
            [
                Milestone("level_achieved"), Milestone("level_achieved15"), $"{SdkMessage.Level} 16", "OnMainPlayerLevelChange", "OnMainPlayerExpChange",
                Milestone("power_1w"), Milestone("power_5w"), "OnShowFigthChange 9000 60000", "OnMainPlayerFightValChange", $"{SdkMessage.FightVal} 60000",
            ],
            Calls);
        // The last level and exp keep the values from before the gain, which is where an animation
        // starts.
        Assert.Equal((4u, 30u), (Player.LastLevel, Player.LastExp));

        Calls.Clear();
        // A drop in power raises only the plain change events, with no milestone and no
        // OnShowFigthChange.
        m_role.FightVal = 500;
        Player.UpdateRoleBaseData(m_role, isDirty: true);
        Assert.Equal(["OnMainPlayerFightValChange", $"{SdkMessage.FightVal} 500"], Calls);

        // With two dollar signs, single braces are plain JSON text and only the double ones insert
        // the name.
        static string Milestone(string name) => $$"""1000 {"CustomDataType":"Q9KRCustomEvents","CustomDataValue":"{{name}}"}""";
    }

    [Fact]
    public void Change_events_are_raised_before_later_values_are_set()
    {
        // Starts at -1 to tell a listener that never ran from one that saw the level still at 0.
        var seen = -1L;
        GameEvent.AddListener(IActorLogicEvent_Event.OnMainPlayerNameChange, () => seen = Player.Level);
        Player.UpdateRoleBaseData(m_role, isDirty: false);
        Assert.Equal(0, seen);
    }

    [Fact]
    public void A_photo_replaces_the_head_icon()
    {
        (m_role.Head, m_role.HeadURL) = (0, "/a.png");
        Player.UpdateRoleBaseData(m_role, isDirty: false);
        // The expected ID of 1 is what head 0 in the upper 32 bits and HeadSex 1 in the lower ones
        // give.
        Assert.Equal((true, "/a.png", 1UL), (Player.HeadInfo.IsCustom, Player.HeadInfo.IconUrl, Player.HeadInfo.HeadID));
    }

    [Fact]
    public void Attributes_keep_their_exact_values_and_repeated_pushes_dont_add_up()
    {
        // 16777217 is 2^24 + 1, the first whole number a float can't hold. On a detour through
        // float it would turn into 16777216.
        var push = new CSActorAttrKvData
        {
            AttrItem = [new() { AttrID = 1, Value = 16777217 }, new() { AttrID = 52, Value = 1 }],
            AttrFloatItem = [new() { AttrID = 32, Value = 99.99f }],
        };
        // The same push is sent twice. If it were added and not replaced, the values would double.
        for (var i = 0; i < 2; i++)
            Player.Update(new() { HaveKvAttrData = 1, KvAttrData = push }, isDirty: true);

        Assert.Equal((16777217, 99f), (Player.AttrData.MaxHP, Player.AttrData.MaxMP));
        // The shown MaxMP is cut to 99, while the impact manager keeps the full 99.99.
        Assert.Equal(99.99f, Player.AttrImpactMgr.GetOneTypeData(ActorAttrDataType.MaxMp)!.m_value);
    }

    [Fact]
    public void The_players_attributes_are_converted_for_battles()
    {
        Player.SetAttrData(new() { MaxHP = 900, Damage = 0.5f, SelectTargetRangeIncrease = 2, XiuLianXiuWeiRatio = 3 });
        var battle = new BattleCore.ActorAttrData();
        Player.AttrData.GameAttrToBattleAttr(ref battle);
        // Battle values are fixed-point with 32 fraction bits, so 0.5 becomes 1 << 31 and 2
        // becomes 2 << 32. MaxHP stays a plain number, and XiuLianXiuWeiRatio isn't carried over,
        // so it remains 0.
        Assert.Equal((900, 1L << 31), (battle.MaxHP, battle.Damage.RawValue));
        Assert.Equal((2L << 32, 0), (battle.SelectTargetRangeIncrease.RawValue, battle.XiuLianXiuWeiRatio.RawValue));
    }
}
