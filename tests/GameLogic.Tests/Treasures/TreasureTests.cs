/*
 * Checks treasure upgrades, draws, resonance, the development window and spirit pushes as the
 * client's data manager sees them. Tests that need a server enter a session, change the player
 * through OnServer and call Settle before they read client data. Others hand a hand-built push to
 * UpdateFaBaoData, which lets them set exact stars and links without earning them.
 */
using Engine;
using GameLogic.Tests.Session;
using net;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.Treasures;

public class TreasureTests : SessionTest
{
    private const uint c_gourd = 23101, c_gourdShard = 23201, c_wildShard = 23211, c_bell = 23103, c_pagoda = 23107, c_lotus = 23108;

    private static FaBaoNewDataMgr Data => FaBaoNewDataMgr.Instance;

    [Fact]
    public void Wild_shards_only_replace_missing_shards()
    {
        Enter();
        Give(Prize.Goods(c_gourd), Prize.Goods(c_gourdShard, 3), Prize.Goods(c_wildShard), Prize.Gold(5000));
        // Three own shards and one wild shard make four, one short of the five that the star-up
        // below consumes.
        Assert.False(Data.CanStarUp(c_gourd));
        Give(Prize.Goods(c_wildShard, 3));
        Assert.True(Data.CanStarUp(c_gourd));

        FaBaoNewNetMgr.Instance.FaBaoNewStarUpReq(c_gourd);
        Settle();
        // The star-up uses all three own shards first and only then two of the four wild ones,
        // which leaves two.
        Assert.Equal((2u, 0u, 2u), (Data.GetShownStar(c_gourd), Data.GetFaBaoNewData(c_gourd)!.ChipCnt, ActorHelper.GetItemNum(c_wildShard)));
        var level = FaBaoNewConfigMgr.Instance.GetFaBaoUpgradeConfig(c_gourd, Data.GetFaBaoNewData(c_gourd)!.Quality)!;
        // The gourd is the only treasure given, so the active attributes must be worth just what
        // its config row grants. The row is looked up after the star-up, with the quality it has
        // by then.
        Assert.Equal(Strength.FightValue(level.FaBaoAttr), Strength.FightValue(Data.GetActiveFaBaoAttrList().listEffect.Select(AttrHelper.ToRecord)));
    }

    [Fact]
    public void Ten_draws_always_include_a_complete_treasure()
    {
        Enter();
        OnServer(player => player.GrowTo(12));
        Settle();
        BoxDraws.Treasures.DrawTen();
        Settle();
        Assert.True(Data.GetActiveFaBaoCount() > 0 && Data.FaBaoNewRecordList.Count > 0);
        // Another ten can't be paid for now, yet the free single draw must not have been used up
        // by the ten.
        Assert.Equal((false, true), (BoxDraws.Treasures.CanPayTen, BoxDraws.Treasures.IsOneFree));
    }

    /// <summary>
    /// The pagoda sits in slot 1 and resonates with the bell. Putting the bell or the lotus, which
    /// shares that resonance, into slot 2 keeps the pagoda, so the effect is doubled. The lotus in
    /// slot 1 pushes the pagoda out, and the gourd has no link, so both give false.
    /// </summary>
    [Theory]
    [InlineData(c_bell, 2u, true)]
    [InlineData(c_lotus, 2u, true)]
    [InlineData(c_lotus, 1u, false)]
    [InlineData(c_gourd, 2u, false)]
    public void Only_treasures_that_stay_equipped_count_as_having_the_same_effect(uint chosen, uint slot, bool isDoubled)
    {
        var push = new CSNotifyFaBaoNewData { IsAll = 1, BattleList = [new() { FaBaoID = c_pagoda, SlotID = 1 }] };
        foreach (var (id, resonance) in new[] { (c_pagoda, c_bell), (c_lotus, c_bell), (c_bell, 0u), (c_gourd, 0u) })
            push.FaBaoList.Add(new() { FaBaoID = id, IsActive = 1, ResonanceID = resonance });

        Data.UpdateFaBaoData(push);
        Assert.Equal(isDoubled, Data.CheckHasSameEffectByFaBaoId(chosen, slot));
    }

    /// <summary>
    /// A nextStar of 0 means that there is no higher star, and the window must then show the text
    /// for none.
    /// </summary>
    [Theory]
    [InlineData(3, 4)]
    [InlineData(5, 0)]
    public void The_next_star_of_a_treasure_improves_only_its_own_effect(uint star, uint nextStar)
    {
        Enter();
        Data.UpdateFaBaoData(new()
        {
            IsAll = 1,
            FaBaoList = [new() { FaBaoID = c_pagoda, IsActive = 1, Star = star, ResonanceID = c_bell }, new() { FaBaoID = c_bell, IsActive = 1, Star = 1 }],
        });
        GameEvent.Get<IFaBaoNewUI>().ShowFaBaoNewDevelopUI(c_pagoda);
        Settle();
        var window = Mgr.GetWindow<FaBaoNewDevelopUI>()!.transform;
        // The page's enum value serves as the index, so the menu's buttons must stay in enum
        // order.
        window.FindDeep("m_tfMenu")!.SceneObject.GetAllInChildren<Button>()[(int)FaBaoNewDevelopUIPageType.StarUp].Clicked.Raise();

        // The bell is at star 1, and its description stays at that star while the pagoda's own
        // effect moves on, for example from 3 to 4.
        var resonance = FaBaoNewConfigMgr.Instance.GetEffectDesc(c_bell, 1);
        var next = nextStar == 0 ? FaBaoTexts.None : FaBaoTexts.FormatEffects(c_pagoda, nextStar, resonance);
        var text = window.FindDeep("m_textEffects")!.Get<ZorText>()!.Text;
        // The tags on both sides pin the whole text after the label, so anything extra in it
        // fails.
        Assert.Contains($"{G.R(TextDefine.ID_LABEL_FABAO_NEXT_STAR)}</b>\n{next}</color>", text);
    }

    [Fact]
    public void Treasure_spirits_are_added_and_removed_by_pushes()
    {
        Enter();
        Tell(1, 30, [7, 8]);
        // This push isn't total: it adds 9 and removes 7 but must keep 8. Its 20 crystals replace
        // the earlier 30 instead of being added to them.
        Tell(0, 20, [9], gone: 7);
        var spirits = Center.m_curPlayerData!.FaBaoData;
        Assert.Equal(20u, Center.m_curPlayerData.HunLingJieJing);
        Assert.Equal([8u, 9u], new[] { 7u, 8u, 9u }.Where(gid => spirits.GetFaBaoHunLingInfo(gid) is not null));

        void Tell(byte isTotal, int crystals, uint[] gids, uint gone = 0) => OnServer(player => player.Push<CSNotifyFaBaoSpiritBagData>(push =>
        {
            push.IsTotal = isTotal;
            push.SpiritCrystal = crystals;
            if (gone != 0)
                push.DelFaBaoSpiritGidList.Add(gone);

            foreach (var gid in gids)
                push.FaBaoSpiritList.Add(new() { GID = gid });
        }));
    }

    private void Give(params Prize[] prizes)
    {
        OnServer(player => player.Give(prizes));
        Settle();
    }
}
