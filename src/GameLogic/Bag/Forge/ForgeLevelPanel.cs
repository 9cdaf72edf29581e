/*
 * Shows level, price and attribute gain for the next upgrade and sends the request for one or ten
 * levels. Refresh and ClickLevelUp both rely on IsAtTop, which must be false before NextTenLevels
 * is read. Prices come from PriceAt, which looks up the step that starts at a given level.
 */
using Engine;

namespace Q9Game;

/// <summary>Forge tab to upgrade a piece by one level or by up to ten.</summary>
public sealed class ForgeLevelPanel : ForgePanel
{
    private const uint c_maxLevelsAtOnce = 10;

    /// <summary>Space below a button's text: for the price, and without one.</summary>
    private const float c_priceHeight = 56, c_edge = 8;

    [Child] private AttrChangeList m_rectLevelUp;
    [Child] private CostRow m_goLevelCost, m_goTenCost;
    private ZorText m_textLevel, m_textPinjie, m_textTen, m_textOne;
    private Button m_btnLevelUpOne, m_btnLevelUpTen;

    public override TextDefine Title => TextDefine.ID_LABEL_EQUIP_LEVELUP;

    private int Tier => Piece.ConfigData!.EquipCfg!.PinJie;

    /// <summary>
    /// Without a configured cap, one level above the current one counts as the cap, so a missing
    /// entry alone never blocks upgrading.
    /// </summary>
    private uint Cap => ItemConfigMgr.Instance.GetEquipMaxUpLevelConfig((uint)Tier, (uint)Piece.EquipQuality)?.MaxLevel ?? Piece.Level + 1;

    private bool IsAtTop => Piece.Level >= Cap || Piece.IsMaxEquipLv;

    private Cost Price => PriceAt(Piece.Level);

    /// <summary>Number and price of the levels that one click on "ten" adds: as many as the cap and the player's money allow, at least one.</summary>
    private (uint Levels, Cost Price) NextTenLevels
    {
        get
        {
            // The first level is included even if it can't be paid. At level 17 with cap 20, the
            // limit is min(10, 3) = 3. If the steps cost 100, 110 and 120 and the player has 215,
            // the sum 210 passes and 330 fails, giving 2 levels for 210. At or above the cap the
            // unsigned subtraction would give 0 or wrap around.
            var levels = 1u;
            var sum = Price;
            for (; levels < Math.Min(c_maxLevelsAtOnce, Cap - Piece.Level); levels++)
            {
                var more = sum with { Need = sum.Need + PriceAt(Piece.Level + levels).Need };
                if (!more.IsMet)
                    break;

                sum = more;
            }

            return (levels, sum);
        }
    }

    protected override void BindMemberProperty()
    {
        m_btnLevelUpOne.Clicked.Add(() => ClickLevelUp(isTen: false));
        m_btnLevelUpTen.AddSingleClick(() => ClickLevelUp(isTen: true));
    }

    protected override void Refresh()
    {
        var level = $"{Piece.Level}/{Cap}";
        // A piece at level 23 with cap 20 is shown as 23/20 in the warning colour, but its
        // attributes are computed for level 20.
        var counted = Math.Min(Piece.Level, Cap);
        m_textLevel.Text = G.R(TextDefine.ID_LABEL_COMM_LEVEL, Piece.Level > Cap ? G.R(TextDefine.ID_COLOR_COMM_CURRENCY_NOT_ENOUGH, level) : level);
        m_textPinjie.Text = G.R(TextDefine.ID_LABEL_FORGE_TIER, UICommonCfg.GetEquipPinJieName(Tier));
        m_goLevelCost.ShowCosts(IsAtTop ? [] : [Price]);
        var (levels, price) = IsAtTop ? (c_maxLevelsAtOnce, default) : NextTenLevels;
        m_textTen.Text = G.R(TextDefine.ID_BTN_FORGE_TEN, levels);
        m_goTenCost.ShowCosts(IsAtTop ? [] : [price]);
        // The texts move down when the price rows below them are empty.
        foreach (var text in new[] { m_textOne, m_textTen })
            text.Rect.OffsetMin = text.Rect.OffsetMin with { Y = IsAtTop ? c_edge : c_priceHeight };

        m_rectLevelUp.ShowLines([.. BaseAttrs.Select(attr =>
        {
            var now = new EquipAttr(Piece, attr, counted);
            // At the top both values use the same level, so the line shows no gain.
            var next = new EquipAttr(Piece, attr, IsAtTop ? counted : counted + 1);
            return CreateLine(EquipAttrLines.CreateLine(attr.DataType, now.OfLevel), next.OfLevel);
        })]);
    }

    private Cost PriceAt(uint level) =>
        ItemConfigMgr.Instance.GetEquipUpLevelCfg((uint)Piece.EquipPos, level) is { } step ? Cost.Money(step.MoneyType, step.MoneyNum) : default;

    private void ClickLevelUp(bool isTen)
    {
        // Both buttons check only the price of the next level. The request carries the ten flag,
        // not the number of levels shown.
        if (IsAtTop)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LEVEL_UP_MAX);
        else if (Price.Check())
            EquipNetMgr.Instance.RequestLevelUp(Piece.ItemGID, isTen);
        else
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
    }
}
