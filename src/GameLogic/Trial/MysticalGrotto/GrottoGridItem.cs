/*
 * Draws one place of the grotto's board and turns a tap on it into the fitting request.
 * RefreshData takes the cell from MysticalGrottoDataMgr and, if the same board was dug further and
 * this cell's state changed, plays an effect and lets the find fly to its button. OnClick changes
 * nothing on the board itself: it asks the server to smash, use an item, fight or descend, and the
 * result comes back through the next RefreshData.
 */
using Engine;
using net;
using ResDef;
using static net.MysticalGrottoGridState;
using static net.MysticalGrottoGridType;

namespace Q9Game;

/// <summary>A stone of the board, or what lay under it.</summary>
public sealed class GrottoGridItem : UIEventItem<GrottoGridItem>
{
    private const uint c_bomb = 1, c_crumbleEffect = 125;
    private const float c_fuse = 0.5f, c_flight = 0.55f, c_rest = 0.25f;

    private Image m_imgTopImg, m_imgIcon, m_imgFlying;
    private Transform m_tfEffRoot;
    private CSMysticalGrottoGridEntry? m_gridData;
    private UIEffectGo? m_effect;
    private int m_x, m_y;
    private bool m_isBurning;

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    private static MysticalGrottoNetMgr Server => MysticalGrottoNetMgr.Instance;

    /// <summary>
    /// The cell's ID leads to its content row, and that row's ConcreteID to the special item. A
    /// place without a cell looks for ID 0.
    /// </summary>
    private MysticalGrottoCostConfig? Content => MysticalGrottoConfigMgr.Instance.GetGrottoCostCfgByID(m_gridData?.ID ?? 0);

    private MysticalGrottoSpecialItemConfig? Item => MysticalGrottoConfigMgr.Instance.GetGrottoSpecialItemConfig(Content?.ConcreteID ?? 0);

    private MysticalGrottoGridState State => (MysticalGrottoGridState)(m_gridData?.State ?? 0);

    private MysticalGrottoGridType Type => (MysticalGrottoGridType)(m_gridData?.Type ?? 0);

    /// <param name="isDugFurther">It is the same board as before, so what has changed is shown happening.</param>
    /// <param name="pack">Where rewards fly; skills and buffs fly to <paramref name="skills"/>.</param>
    public void RefreshData(MysticalGrottoGridContentConfig place, bool isDugFurther, Transform pack, Transform skills)
    {
        // Has to be read before m_gridData is replaced, as State is worked out from it.
        var before = State;
        (m_x, m_y) = ((int)place.GridXPos, (int)place.GridYPos);
        m_gridData = Grotto.GetGridData(m_x, m_y);
        m_imgTopImg.SceneObject.SetActive(State == MYSTICAL_GROTTO_GRID_STATE_CLOSE);
        // The stone's picture tells whether it can be reached, by the same check that OnClick
        // makes.
        UICommonCfg.SetSprite(m_imgTopImg, Grotto.CheckGridCanClick(m_x, m_y) ? place.CanBrickGridImg : place.UnBrickGridImg);
        ShowContent();
        // A board seen for the first time, or a cell whose state is unchanged, is drawn without
        // effects; otherwise old finds would fly again at each refresh.
        if (!isDugFurther || State == before) return;
        // Leaving the unused state means that an item was used, which has its own effect. Any
        // other change is a stone that crumbles.
        Play(before == MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE ? (uint)(Item?.SpecialItemEff1 ?? 0) : c_crumbleEffect);
        if (Type is MYSTICAL_GROTTO_GRID_TYPE_BOOTY or MYSTICAL_GROTTO_GRID_TYPE_SKILL or MYSTICAL_GROTTO_GRID_TYPE_BUFF) Fly(Type == MYSTICAL_GROTTO_GRID_TYPE_BOOTY ? pack : skills);
    }

    protected override void BindMemberProperty() => BindClickEvent(_ => OnClick());

    private void ShowContent()
    {
        // Boss, entrance and rock show their icon in every state, the boss a different one once
        // beaten. Anything else shows one only while it is an item waiting to be used; other finds
        // are seen just in flight.
        var icon = Type switch
        {
            MYSTICAL_GROTTO_GRID_TYPE_LEVEL when Grotto.Data.IsSucc != 0 => Content?.ChangeIcon,
            MYSTICAL_GROTTO_GRID_TYPE_LEVEL or MYSTICAL_GROTTO_GRID_TYPE_ENTRANCE or MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE => Content?.GridIcon,
            _ => State == MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE ? Content?.GridIcon : null,
        };
        m_imgIcon.SceneObject.SetActive(icon is not null);
        if (icon is not null) UICommonCfg.SetSprite(m_imgIcon, icon);
    }

    private void Play(uint effectId)
    {
        // The previous effect goes first, so a cell holds one at most. ID 0 only clears it.
        DestroyUIEffect(m_effect);
        m_effect = effectId == 0 ? null : CreateUIEffect(effectId, m_tfEffRoot, m_tfEffRoot.SceneObject.Get<UIEffectSortingLayer>());
    }

    private void Fly(Transform target)
    {
        if (Content is not { } content) return;
        // Content without an icon of its own borrows that of the first reward in its booty.
        var icon = content.GridIcon.Length > 0 ? content.GridIcon : LevelRewards.OfBooty(content.ConcreteID).AwardItem.Select(BootyHelper.GetBaseShowData).FirstOrDefault()?.Icon;
        // An earlier flight is stopped before the picture is reused, or its end would hide the new
        // one midway. The position is reset because the last flight left it at the target.
        Tweens.CancelAll(m_imgFlying.SceneObject);
        UICommonCfg.SetSprite(m_imgFlying, icon);
        m_imgFlying.Rect.AnchoredPosition = default;
        m_imgFlying.SceneObject.SetActive(true);
        Tweens.MoveWorld(m_imgFlying.Transform, target.Position, c_flight).After(c_rest).Eased(Ease.InOutQuad).Then(() => m_imgFlying.SceneObject.SetActive(false));
    }

    private void OnClick()
    {
        var isBoss = Type == MYSTICAL_GROTTO_GRID_TYPE_LEVEL;
        // Only a boss out of reach explains itself; other unreachable places ignore the tap.
        if (!Grotto.CheckGridCanClick(m_x, m_y))
        {
            if (isBoss) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180291);
            return;
        }

        // The order matters: a closed stone is smashed whatever its type, so a boss or rock
        // answers as such only once open. A cell without a content row is also sent as a smash.
        if (State == MYSTICAL_GROTTO_GRID_STATE_CLOSE || Content is not { } content) Server.MysticalGrottoSmashGridReq(m_x, m_y);
        else if (State == MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE) UseItem();
        else if (Type == MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE) UISys.Mgr.ShowTipMsg(TextDefine.LabelId21180290);
        else if (isBoss && Grotto.Data.IsSucc != 0) Server.MysticalGrottoNextTierReq();
        else if (isBoss) LevelNetMsgMgr.Instance.StartLevelReq((int)content.ConcreteID, 1);
    }

    /// <summary>A bomb swells before it goes off.</summary>
    private void UseItem()
    {
        // During the half second of swelling further taps are dropped, so one bomb sends one
        // request.
        if (m_isBurning) return;
        // Items other than bombs are used at once, without the swelling.
        if (Item is not { SpecialItemType: c_bomb })
        {
            Server.MysticalGrottoUseItemReq(m_x, m_y);
            return;
        }

        m_isBurning = true;
        Tweens.Scale(m_imgIcon.Transform, new(1.35f), c_fuse).Then(() =>
        {
            (m_isBurning, m_imgIcon.Transform.LocalScale) = (false, new(1));
            Server.MysticalGrottoUseItemReq(m_x, m_y);
        });
    }
}
