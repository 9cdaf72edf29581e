/*
 * Checks that logging out leaves nothing of one hero in the client's data for the next. A second
 * account gets a hero directly on the server, and the running game switches to it after opening
 * the windows as the first hero. A snapshot taken then is compared with one taken after a restart
 * into the same hero.
 */
using GameLogic.Tests.UI;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Session;

public sealed class NextHeroTests : SampleTest
{
    private const string c_next = "next";

    /// <summary>Fields that belong to the login or the machine, not to the hero, so they aren't compared.</summary>
    private static readonly string[] s_sessionFields =
    [
        "DiamondGifts.m_isSeen", "PersonalGifts.m_isSeen", "JiangHuBossDataMgr.m_nowAllShowMonsterData", "FriendMgr.m_recommendFriendList",
        "MysticalGrottoDataMgr.BoardNumber", "ShopDataMgr.QuickBuyItemDatas",
        "ShopDataMgr.m_knownGoods", // keeps the prices of all goods; the server tells which of them the hero is offered
        "PlayerData.LastLoginTime", "PlayerData.RenameRedState", "UnlockUIController.", "XDXDDataMgr.XianDaoLevelType",
        "ZaiXianQiQianDataMgr.m_receivedAt", "JiangHuAnswerDataMgr.m_lastUpdateTime", // seconds at which data arrived
    ];

    [Fact]
    public void After_a_logout_no_data_of_the_previous_hero_remains()
    {
        var game = StartGame();
        game.Server.RunLocked(() =>
        {
            var (book, world, wish) = (game.Server.Save.Accounts, Worlds.All[0].Id, new CSRoleCreateReq { RoleName = "Next", BodyType = 1 });
            // Raising LastRoleId while making the hero keeps role ids unique.
            book.LogInOrRegister(c_next, GameSession.Password)!.Roles[world] = NewHero.Make(++book.LastRoleId, world, wish, GameServer.Now);
        });
        // Opening the windows loads the first hero's data, so there is something that could be
        // left behind.
        foreach (var window in Windows)
            game.Show(window);

        DataCenterSys.Instance.AuthMgr.OnLogoutSuccess(changeAccount: true);
        game.Session.Enter(c_next);
        game.Settle();
        var kept = new ClientSnapshot().Values;
        game.Restart(c_next);
        game.Settle();
        var told = new ClientSnapshot().Values;

        // The union includes paths found in only one snapshot; the missing side reads as null.
        // Exclusions match substrings, so "UnlockUIController." covers each path containing it.
        var paths = kept.Keys.Union(told.Keys).Where(static path => !s_sessionFields.Any(path.Contains));
        var differences = paths.Where(path => !Equals(kept.GetValueOrDefault(path), told.GetValueOrDefault(path)))
            .Select(path => $"{path}: {kept.GetValueOrDefault(path)}, afresh {told.GetValueOrDefault(path)}").ToArray();
        Assert.True(differences.Length == 0, string.Join('\n', differences));
    }
}
