/*
 * Shows the eggs, the stage rewards and the rocket's flight from the state in FireworksDataMgr. A
 * draw goes out through FireworksNetMgr and comes back as the ChouJiangSuccess event, on which
 * ShowDraw finds the egg to stop at and hands the rewards and the animation to RevealRewards. The
 * stage part rests on two fields, m_group for the page and m_stage for the selected box. The
 * arrows change the first and the boxes the second, and both end in ShowGroup, which repaints that
 * part.
 */
using System.Collections;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Rocket night: a draw among nine eggs. A rocket flies up, then a light runs over the eggs.</summary>
public sealed class FireworksUI() : DrawUI(ActivityType.ACTIVITY_TYPE_YANHUA)
{
    /// <summary>
    /// The small eggs and the big one make nine cells. PlaceOf relies on two rows of four, so these
    /// counts must change together with its formulas.
    /// </summary>
    private const int c_smallEggs = 8, c_eggsInRow = 4, c_boxPictures = 6;
    private const float c_bigEggScale = 1.4f, c_flightTime = 0.45f;

    /// <summary>Heights of the rows of small eggs, and the distances between their eggs.</summary>
    private const float c_upperRow = -40, c_lowerRow = -254, c_upperGap = 164, c_lowerGap = 176;

    /// <summary>Heights at which the rocket starts and bursts.</summary>
    private const float c_ground = -400, c_sky = 440;

    private static readonly Vector2 s_bigEgg = new(0, 215);

    [Child] private RowList<RewardLine> m_stageRewards;
    private Button m_btnChangeAward, m_btnGetFire, m_btnLeft, m_btnRight, m_btnBoxReward;
    private SceneObject m_goFireRed, m_goLeftRed, m_goRightRed;
    private RectTransform m_tfRocket;
    private Image m_imgStage;
    private ZorText m_textClaim;

    /// <summary>The group of stages that is shown.</summary>
    private int m_group = Data.GetNowShowGroup();

    /// <summary>The selected stage, from 1.</summary>
    private uint m_stage;

    /// <summary>
    /// There is no offer until the settings name a rocket item. Each draw costs one rocket, so an
    /// offer of 10 draws costs 10.
    /// </summary>
    protected override DrawOffer[] Offers => Data.Param is { YanHuaItemID: > 0 and var rocket, ChouJiangMulCnt: var many }
        ? [new(1, Cost.Item(rocket, 1)), new(many, Cost.Item(rocket, many))]
        : [];

    protected override int[] Events => [IFireworksUI_Event.FireworksDataChange];

    /// <summary>
    /// Kept in the data manager, so that the choice outlasts this window until the player logs out.
    /// </summary>
    protected override bool IsSkipping
    {
        get => Data.IsJumpAni;
        set => Data.IsJumpAni = value;
    }

    protected override DrawControls LockedWhileDrawing => DrawControls.All;

    protected override TextDefine? BusyTip => TextDefine.ID_LABEL_MYSTICAL_TREASURE_WAIT_TIPS;

    protected override TextDefine OverTip => TextDefine.ID_LABEL_FIREWORKS_ACTIVITY_FINISH;

    private static FireworksDataMgr Data => FireworksDataMgr.Instance;

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        m_btnChangeAward.Clicked.Add(ChoosePrize);
        BindWhileIdle(m_btnGetFire, OfferMore);
        BindWhileIdle(m_btnBoxReward, ClaimStage);
        // The arrows may ask for a group out of range, as ShowGroup clamps it.
        m_btnLeft.Clicked.Add(() => ShowGroup(m_group - 1));
        m_btnRight.Clicked.Add(() => ShowGroup(m_group + 1));
        AddUIEvent<CSYanHuaActChouJiangRes>(IFireworksUI_Event.ChouJiangSuccess, ShowDraw);
    }

    protected override void ShowState()
    {
        // PlaceOf has places only for the eggs 0 to 8, so further cells are not shown. Before the
        // settings arrive there are no cells at all.
        PlaceCells(Math.Min(Data.Cells.Length, 1 + c_smallEggs), PlaceOf);
        foreach (var (i, egg) in Cells.Index())
            egg.ShowPrize(PrizeIn(i));

        if (Cells.Count > 0)
            Cells[0].transform.LocalScale = new Vector3(c_bigEggScale);

        // ChoosePrize reads the first cell and its prize without a check, so the button shows only
        // if that cell exists, is optional and has at least two prizes.
        m_btnChangeAward.SceneObject.SetActive(Data.Cells is [{ IsOptional: > 0, OptionalBootyCnt: > 1 }, ..]);
        m_goFireRed.SetActive(Data.CheckCanGetItem());
    }

    protected override void ShowClaims()
    {
        // Zero means that no stage is selected yet, and the last one of the shown group is taken.
        // If that is at index 5, m_stage becomes 6. If none is found, -1 is cast to uint and the
        // added 1 wraps it to 0, so the next call tries again.
        if (m_stage == 0)
            m_stage = (uint)Array.FindLastIndex(Data.Stages, stage => stage.GroupID == m_group) + 1;

        ShowGroup(m_group);
    }

    protected override string PriceOf(DrawOffer offer) => $"x{offer.Price}";

    protected override bool IsRed(DrawOffer offer) => FireworksDataMgr.IsOpen && offer.Cost.IsMet;

    protected override bool CanDraw(DrawOffer offer)
    {
        if (offer.Cost.IsMet)
            return true;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ITEM_NOT_ENOUGH);
        OfferMore();
        return false;
    }

    protected override void OfferMore()
    {
        if (FireworksDataMgr.IsOpen)
            GameEvent.Get<IFireworksUI>().ShowFireworksGetGoodsUI();
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_FIREWORKS_ACTIVITY_FINISH);
    }

    /// <summary>
    /// Only sends the request. The animation waits for the answer, because that decides the egg.
    /// </summary>
    protected override void Draw(uint count) => FireworksNetMgr.Instance.YanHuaActChouJiangReq(count);

    protected override void OpenRules()
    {
        // Uses PrizeOf and not PrizeIn, so a small cell whose egg stays empty is still listed with
        // its chance.
        var chances = Data.Cells.Select(static cell => (Data.PrizeOf(cell)?.BootyList).WithChance(cell.ShowRate));
        ChanceUI.Open(G.R(TextDefine.ID_LABEL_FIREWORKS_INTRODUCE_CONTENT), chances);
    }

    /// <summary>The eggs 1 to 4 form the upper row and 5 to 8 the lower one, from right to left, so that the light runs in a circle.</summary>
    private static Vector2 PlaceOf(int egg) => egg switch
    {
        0 => s_bigEgg,
        <= c_eggsInRow => new((egg - 2.5f) * c_upperGap, c_upperRow),
        _ => new((6.5f - egg) * c_lowerGap, c_lowerRow),
    };

    /// <summary>Index of the first cell that shows the last reward; -1 if there is none.</summary>
    private static int EggOf(CSBootyAwardList rewards) => rewards.Awards().LastOrDefault() is { } last
        ? Enumerable.Range(0, Data.Cells.Length).FirstOrDefault(egg => PrizeIn(egg).FirstAward() is { } prize
            && (prize.AwardItemType, prize.AwardItemID) == (last.AwardItemType, last.AwardItemID), -1)
        : -1;

    /// <summary>The prize in an egg. Only the big one can hold a prize of the player's choice; a small one for which that is set stays empty.</summary>
    private static CSBootyAwardList? PrizeIn(int egg) => egg > 0 && Data.Cells[egg].IsOptional != 0 ? null : Data.PrizeOf(Data.Cells[egg])?.BootyList;

    private static string FormatCount(uint count) => TextConfigMgr.Instance.GetThousandFormatStr(count);

    /// <summary>
    /// A count equal to its target has the colour of a reached one, in line with the &gt;= in
    /// GetStageRewardState.
    /// </summary>
    private static string FormatProgress(uint count, uint target) =>
        $"<color=#{(count < target ? "ffd06c" : "9dfbcd")}>{FormatCount(count)}</color>/<color=#efe2c2>{FormatCount(target)}</color>";

    private static void ChoosePrize()
    {
        var cell = Data.Cells[0];
        var prizes = cell.OptionalBootyList.Select(static prize => new PropSelectData(prize.BootyID, prize.BootyList));
        // The choice is only sent here. The egg changes when the server's notice has updated the
        // data manager.
        PropSelectUI.Open(Data.PrizeOf(cell)!.BootyID, [.. prizes], bootyId =>
            FireworksNetMgr.Instance.YanHuaActOptionalBootyReq((int)cell.CellID, bootyId), marksChosen: false);
    }

    private void ShowGroup(int group)
    {
        var last = Data.GetNowMaxGroup();
        // GetNowMaxGroup returns at least 1, even without stages, so the range is valid;
        // Math.Clamp throws if the minimum exceeds the maximum.
        m_group = Math.Clamp(group, 1, last);
        m_btnLeft.SceneObject.SetActive(m_group > 1);
        m_btnRight.SceneObject.SetActive(m_group < last);
        m_goLeftRed.SetActive(Data.CheckIsleftOfRightRed(m_group, isLeft: true));
        m_goRightRed.SetActive(Data.CheckIsleftOfRightRed(m_group, isLeft: false));
        // Stages are indexed before they are filtered, so their numbers run on across groups: if
        // group 2 starts at index 3, its first box is stage 4.
        ShowBoxes(G.R(TextDefine.ID_DRAW_FIREWORKS_OF_ALL, Data.SvrTotalItemCnt), Data.SvrTotalItemCnt,
            [.. Data.Stages.Index().Where(stage => stage.Item.GroupID == m_group).Select(stage => BoxOf((uint)stage.Index + 1, stage.Item))]);
        // With m_stage at 0 the index is -1, which yields null, and the details below stay as they
        // are. The selected stage need not be in the shown group, since paging keeps m_stage.
        if (Data.Stages.ElementAtOrDefault((int)m_stage - 1) is not { } chosen)
            return;

        var (ofAll, own) = (FormatProgress(Data.SvrTotalItemCnt, chosen.SvrTarget), FormatProgress(Data.PlayerItemCnt, chosen.PersonalTarget));
        Note = G.R(TextDefine.ID_DRAW_FIREWORKS_TARGETS, ofAll, own);
        UICommonCfg.SetSprite(m_imgStage, BoxOf(m_stage, chosen).Icon);
        RewardLine.Fill(m_stageRewards, chosen.BootyList);
        var state = Data.GetStageRewardState(m_stage);
        m_textClaim.Text = G.R(state == FireworksRewardState.HasGet ? TextDefine.ID_LABEL_REWARD_TAKEN : TextDefine.ID_LABEL_ACHIEVE_GET);
        UISpriteHelper.Instance.SetGray(m_btnBoxReward.SceneObject, state != FireworksRewardState.NotGet);
    }

    private CountBox BoxOf(uint number, CSYanHuaActStageBootyCfgEntry stage)
    {
        var state = Data.GetStageRewardState(number);
        // The pictures repeat after six stages: stage 6 gets picture 6, and stage 7 gets (6 % 6) +
        // 1 = 1.
        var icon = $"qr_icon_baoxiang_0{((number - 1) % c_boxPictures) + 1}";
        // ClaimStage claims m_stage and not this box's number. Touch is therefore null only for
        // the selected box with a reward waiting; on the others a touch selects the stage first.
        return new(stage.SvrTarget, icon, stage.BootyList, state == FireworksRewardState.NotGet, state == FireworksRewardState.HasGet, ClaimStage)
        {
            Label = G.R(TextDefine.ID_DRAW_FIREWORKS_NEED, FormatCount(stage.SvrTarget), FormatCount(stage.PersonalTarget)),
            IsChosen = number == m_stage,
            Touch = number == m_stage && state == FireworksRewardState.NotGet ? null : () => ChooseStage(number),
        };
    }

    private void ChooseStage(uint number)
    {
        m_stage = number;
        // Repaints the whole group, because the old box must lose its mark as the new one gains
        // it.
        ShowGroup(m_group);
    }

    private void ClaimStage() => FireworksNetMgr.Instance.YanHuaActStageAwardReq(m_stage);

    /// <summary>Shows a draw and its rewards. If no egg shows the last one, only the bag shows them, unless the animation is skipped.</summary>
    private void ShowDraw(CSYanHuaActChouJiangRes res)
    {
        var egg = EggOf(res.BootyList);
        // PlayDraw is an iterator, so this call moves nothing yet; its body starts when it is
        // first stepped through. An egg of -1 reaches it only while skipping.
        if (IsSkipping || egg >= 0)
            RevealRewards(res.BootyList, PlayDraw(egg));
    }

    private IEnumerable PlayDraw(int egg)
    {
        m_tfRocket.SceneObject.SetActive(true);
        // The last flight left the rocket at c_sky, so it must return to the ground before the new
        // tween starts.
        m_tfRocket.AnchoredPosition = new(0, c_ground);
        Tweens.MoveAnchored(m_tfRocket, new(0, c_sky), c_flightTime).Eased(Ease.InQuad).Then(() => m_tfRocket.SceneObject.SetActive(false));
        // RunLight is entered right after the tween starts, without a wait here for the 0.45
        // seconds of flight.
        foreach (var wait in RunLight(RunningLight.Usual, Cells, egg))
            yield return wait;
    }
}
