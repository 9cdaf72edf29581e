/*
 * Shows one wheel, the one LuckWheelDataMgr names as ShownType, with its cells, boxes and draw
 * offers. A draw passes CanDraw, goes out through LuckWheelNetMgr and comes back as
 * TurntableTurnSucc, whose handler gives the rewards and the Spin sequence to RevealRewards. The
 * charge wheel takes another path through offers, icon and checks, as it is paid with earned turns
 * instead of money. The window itself remembers just the pointer's angle; the rest is read from
 * the data manager anew.
 */
using System.Collections;
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>The wheel of luck, with a spinning pointer. Turns of the charge wheel are earned by topping up.</summary>
public sealed class LuckWheelUI() : DrawUI(ActivityType.ACTIVITY_TYPE_TURNTABLE)
{
    /// <summary>
    /// The pointer's angles assume 12 evenly spaced cells, 30 degrees each, with slot 0 at angle 0.
    /// </summary>
    private const int c_slots = 12, c_wholeTurns = 5;
    private const float c_radius = 236, c_spinTime = 3, c_slotAngle = 360f / c_slots;

    /// <summary>Values of CellType.</summary>
    private const int c_bigPrize = 1, c_rarePrize = 2;

    private RectTransform m_tfPoint;
    [Child("title/words")] private ZorText m_textTitle;

    /// <summary>The pointer's angle after the last spin, clockwise in degrees.</summary>
    private float m_lastAngle;

    /// <summary>
    /// Without parameters for the wheel there is nothing to offer. The order of the arms matters,
    /// as the last one takes every wheel that isn't paid with earned turns. There, just the single
    /// turn gets a time at which it is free.
    /// </summary>
    protected override DrawOffer[] Offers => Data.GetCurTurnTableParamCfg(Type) switch
    {
        null => [],
        var param when UsesEarnedTurns => [MakeEarnedOffer(1), MakeEarnedOffer(param.MultyTurnCnt)],
        var param =>
        [
            new(1, Cost.Money(param.CostMoneyType, param.CostMoneyCntOnce), Data.FreeAt(param)),
            new(param.MultyTurnCnt, Cost.Money(param.CostMoneyType, param.CostMoneyCntMulty)),
        ],
    };

    protected override int[] Events => [ILuckWheelUI_Event.ReFreshTableCellData, ILuckWheelUI_Event.ReFreshBoxData];

    protected override uint Held => UsesEarnedTurns ? Data.ChargeTurnsLeft : base.Held;

    protected override CurrencyEffectType GainEffect => CurrencyEffectType.Hide;

    private static LuckWheelDataMgr Data => LuckWheelDataMgr.Instance;

    private static TurnTableType Type => Data.ShownType;

    private static bool UsesEarnedTurns => Type == TurnTableType.TURN_TABLE_TYPE_CHARGE;

    /// <summary>
    /// The part about topping up is left out when NeedBuyDiamondVal is 0, so it never asks for 0
    /// diamonds.
    /// </summary>
    private static string ChargeTip => G.R(TextDefine.ID_LABEL_LUCKWHELL_LEFT_TIME, Data.ChargeTurnsLeft)
        + (Data.NeedBuyDiamondVal() is > 0 and var lack ? $" · {G.R(TextDefine.ID_LABEL_LUCKWHELL_Charge_Award_TIME, lack)}" : "");

    protected override void RegisterEvent()
    {
        base.RegisterEvent();
        // Taps on boxes are checked against the event's running time, as the window can still be
        // open when the event ends.
        Boxes.MayTouch = CheckOpen;
        AddUIEvent<CSTurntableTurnRes>(ILuckWheelUI_Event.TurntableTurnSucc, res => RevealRewards(res.BootyAwardList, Spin(res.HitCellList)));
    }

    protected override void ShowState()
    {
        var cells = Data.GetCurTableCellList(Type);
        var state = Data.GetCurTurnTableTurnData(Type);
        // Cells beyond the twelfth have no place on the circle; they get no widget, and the Zip
        // below drops them.
        PlaceCells(Math.Min(cells.Length, c_slots), static i => OnCircle(i, c_slots, c_radius));
        foreach (var (cell, prize) in Cells.Zip(cells))
        {
            cell.ShowPrize(prize.BootyList, TagOf(prize));
            cell.ShowGlowFrom(ColorQuality.COLOR_CHEN);
            cell.IsGrand = prize.IsFinalReward != 0;
        }

        m_textTitle.Text = G.R(Type switch
        {
            TurnTableType.TURN_TABLE_TYPE_CHARGE => TextDefine.ID_LABEL_LUCKWHELL_TAB_TIANXUAN,
            TurnTableType.TURN_TABLE_TYPE_DAREN => TextDefine.ID_LABEL_LUCKWHELL_TAB_DAREN,
            _ => TextDefine.ID_LABEL_LUCKWHELL_TAB_LUCKLY,
        });
        // The line about earned turns is added on the charge wheel alone, where the player pays
        // with them.
        Note = GrandPrizeTip(cells, state) + (UsesEarnedTurns ? $"\n{ChargeTip}" : "");
    }

    protected override void ShowClaims()
    {
        // Boxes count all turns taken on this wheel, so one draw of several turns can reach more
        // than one box.
        var state = Data.GetCurTurnTableTurnData(Type);
        var boxes = Data.GetCurBoxBootyCfgList(Type).Select(box => new CountBox(
            box.NeedTurnCnt,
            box.BoxIcon,
            box.BootyList,
            IsReached: state.TotalTurnCnt >= box.NeedTurnCnt,
            IsTaken: Data.GetBoxIsAward(Type, box.NeedTurnCnt),
            Claim: () => LuckWheelNetMgr.Instance.SendTableBoxAwardReq(Type, box.NeedTurnCnt))
        {
            IsGreyUntilReached = true,
        });
        ShowBoxes(G.R(TextDefine.ID_LABEL_LUCKWHELL_CURRENT_TOTAL_TURN_COUNT, state.TotalTurnCnt), state.TotalTurnCnt, [.. boxes]);
    }

    protected override string? IconOf(DrawOffer offer) => UsesEarnedTurns ? "draw_icon_wheel" : base.IconOf(offer);

    protected override bool CanDraw(DrawOffer offer)
    {
        // Wheels paid with money leave the check to the base class; the rest of the method is
        // about earned turns.
        if (!UsesEarnedTurns)
            return base.CanDraw(offer);

        if (Held >= offer.Count)
            return true;

        // For a single turn the tip tells how many diamonds lead to the next one; for several it
        // shows a general limit text.
        UISys.Mgr.ShowTipMsg(offer.Count > 1 ? G.R(TextDefine.ID_LABEL_WELFARE_MAX_CNT) : ChargeTip);

        // The reward window offers another draw, which isn't possible.
        if (offer.Count > 1)
            UISys.Mgr.CloseWindow<GetRewardUI>();

        return false;
    }

    protected override void Draw(uint count) => LuckWheelNetMgr.Instance.SendTurntableTurnReq(Type, count);

    protected override void OpenRules() =>
        ChanceUI.Open(Data.GetCurTableCellList(Type).Select(static cell => cell.BootyList.WithChance(cell.ShowRate)));

    private static DrawOffer MakeEarnedOffer(uint turns)
    {
        // Too few turns are marked by a special text: with 3 left and 10 needed, the 3 is wrapped
        // in it before "/10". With 12 left the price is plain "12/10".
        var left = Data.ChargeTurnsLeft < turns ? G.R(TextDefine.ID_LABEL_COST_LACKING, Data.ChargeTurnsLeft) : $"{Data.ChargeTurnsLeft}";
        return DrawOffer.FromCounter(turns) with { Price = $"{left}/{turns}" };
    }

    /// <summary>Text in the corner of a cell whose prize is the big one, or rare.</summary>
    private static string TagOf(CSTurnTableCellEntry cell) => cell.CellType switch
    {
        c_bigPrize => G.R(TextDefine.ID_LABEL_LUCKWHELL_AWARD_BIG_PRIZE),
        c_rarePrize => G.R(TextDefine.ID_LABEL_LUCKWHELL_AWARD_RARE),
        _ => "",
    };

    /// <summary>
    /// Counts down to the guaranteed grand prize while it isn't won: with a limit of 50 and 42
    /// turns taken, 8 are left.
    /// </summary>
    private static string GrandPrizeTip(CSTurnTableCellEntry[] cells, CSTurnTableEntry state) =>
        state.IsHitFinalReward == 0 && cells.FirstOrDefault(static cell => cell.IsFinalReward != 0) is { } grand
            ? G.R(TextDefine.ID_LABEL_LUCKWHELL_FINAL_REWARD_TIP, Math.Max(0, grand.MinimumCntMax - state.TotalTurnCnt), grand.BootyList.Name())
            : G.R(TextDefine.ID_LABEL_LUCKWHELL_FINAL_REWARD_RECEIVED_TIP);

    /// <summary>Returns whether the event is running, and otherwise tells the player.</summary>
    private static bool CheckOpen()
    {
        if (ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_TURNTABLE))
            return true;

        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD);
        return false;
    }

    /// <summary>Spins the pointer to the first hit. Cells light up as it passes.</summary>
    private IEnumerable Spin(CSTurnTableHitCellList hits)
    {
        // A draw of several turns still spins once, to its first hit. The count is checked before
        // the list is read. Slot is -1 if there is no hit or its cell isn't found, and then no win
        // effect plays.
        var slot = Array.FindIndex(Data.GetCurTableCellList(Type), cell => hits.HitCellCnt > 0 && cell.CellID == hits.HitCellID[0]);
        // Remembers the cell lit last, so that a cell flashes once as the pointer enters it, not
        // on every frame.
        var lit = -1;
        // The tween runs beside this sequence, which goes on at once. From slot 3 to slot 1 the
        // angle goes from 90 to 30 + 1800 = 1830, so the pointer moves forward even when the new
        // slot comes earlier.
        Tweens.Value(m_tfPoint, m_lastAngle, (slot * c_slotAngle) + (c_wholeTurns * 360), c_spinTime, angle =>
        {
            m_tfPoint.LocalEuler = new Vector3(0, 0, -angle);
            // Rounds to the nearest cell, whose area reaches 15 degrees to either side: 44 gives 1
            // and 46 gives 2. The remainder wraps 350, which rounds to 12, back to 0.
            var under = (int)MathF.Round(angle / c_slotAngle) % c_slots;
            if (under == lit)
                return;

            lit = under;
            Cells.ElementAtOrDefault(under)?.Flash();
        }).Eased(Ease.OutExpo);
        // Stored without the whole turns. With 1830 kept instead of 30, the next spin would start
        // near its target and hardly move.
        m_lastAngle = slot * c_slotAngle;

        // The win effect starts while the pointer still moves a little.
        yield return Wait.Seconds(c_spinTime - WinEffectTime);
        if (Cells.ElementAtOrDefault(slot) is { } hit)
            PlayWinEffect(hit);

        // Both waits add up to c_spinTime, so the sequence ends as the pointer comes to rest.
        yield return Wait.Seconds(WinEffectTime);
    }
}
