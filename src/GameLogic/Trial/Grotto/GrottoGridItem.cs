/*
 * Draws one cell of the board and turns clicks on it into requests. RefreshData takes over the
 * cell's entry from the data manager, then either animates a change of state or just draws the
 * content. A click doesn't change that entry: it sends a request or starts a bomb's fuse, and the
 * new state comes with a later RefreshData. Fuse and boss run as coroutines that keep IsShowingEff
 * set until EndAnimation or Reset. A new find stays visible through m_canTween until TweenGrid
 * sends it off.
 */
using System.Collections;
using Engine;
using net;
using ResDef;
using static net.MysticalGrottoGridState;
using static net.MysticalGrottoGridType;

namespace Q9Game;

/// <summary>
/// A cell of the board: its stone, or what lay under it. A find stays here until the window with the finds was shown, then it flies to its button.
/// </summary>
public sealed class GrottoGridItem : UIEventItem<GrottoGridItem>
{
    /// <summary>Type of a special item, as the tables number it.</summary>
    private const uint c_bomb = 1;

    /// <summary>Ids of effects.</summary>
    private const uint c_crumbleEffect = 125, c_blastEffect = 127, c_lairEffect = 135, c_revealEffect = 136;

    /// <summary>Seconds between two steps of an animation.</summary>
    private const float c_stepTime = 1;

    /// <summary>Duration of the boss's light in seconds.</summary>
    private const float c_bossLightTime = 3;

    /// <summary>Delay and duration in seconds of a find's flight to its button.</summary>
    private const float c_flightDelay = 0.5f, c_flightTime = 1;

    /// <summary>How much a find grows on its flight.</summary>
    private const float c_swell = 0.3f;

    /// <summary>
    /// Effects that PlayEffect created here. They are only destroyed together, by ClearEffects.
    /// </summary>
    private readonly List<UIEffectGo> m_effects = [];

    /// <summary>Whether the effect of an unused bomb is playing.</summary>
    private bool m_isSmouldering;
    private Image m_imgTopImg, m_imgIcon, m_imgBorder, m_imgFlying;
    private ZorText m_textgrid;
    private Transform m_tfEffRoot, m_tfEffBottomRoot;
    /// <summary>
    /// Null while the data has no entry for this place. State, Type and the content's id then read
    /// as 0.
    /// </summary>
    private CSMysticalGrottoGridEntry? m_gridData;
    private MysticalGrottoUI? m_board;
    private GameCoroutine? m_animation;
    private int m_x, m_y;

    /// <summary>Whether a new find lies here, which hasn't flown to its button yet.</summary>
    private bool m_canTween;

    /// <summary>An animation runs on this cell. The window with the rewards waits for its end.</summary>
    public bool IsShowingEff { get; private set; }

    private static MysticalGrottoDataMgr Grotto => MysticalGrottoDataMgr.Instance;

    private static MysticalGrottoNetMgr Server => MysticalGrottoNetMgr.Instance;

    private MysticalGrottoCostConfig? Content => MysticalGrottoConfigMgr.Instance.GetGrottoCostCfgByID(m_gridData?.ID ?? 0);

    /// <summary>
    /// ConcreteID is a booty, buff or level id on other kinds of cell, and this lookup doesn't
    /// check the kind. Callers therefore look at State first.
    /// </summary>
    private MysticalGrottoSpecialItemConfig? Item => MysticalGrottoConfigMgr.Instance.GetGrottoSpecialItemConfig(Content?.ConcreteID ?? 0);

    private MysticalGrottoGridState State => (MysticalGrottoGridState)(m_gridData?.State ?? 0);

    private MysticalGrottoGridType Type => (MysticalGrottoGridType)(m_gridData?.Type ?? 0);

    private bool IsFind => Type is MYSTICAL_GROTTO_GRID_TYPE_BOOTY or MYSTICAL_GROTTO_GRID_TYPE_SKILL or MYSTICAL_GROTTO_GRID_TYPE_BUFF;

    /// <param name="isDugFurther">The board is the same as before, so changes are animated.</param>
    public void RefreshData(MysticalGrottoUI board, MysticalGrottoGridContentConfig place, bool isDugFurther)
    {
        // Another board reuses this cell. Without the reset, an old animation would run on, and
        // its IsShowingEff would keep the new content from being drawn below.
        if (!isDugFurther)
            Reset();

        // State is computed from m_gridData, so it has to be read before the entry is replaced.
        var before = State;
        m_board = board;
        m_x = (int)place.GridXPos;
        m_y = (int)place.GridYPos;
        m_gridData = Grotto.GetGridData(m_x, m_y);
        m_imgTopImg.SceneObject.SetActive(State == MYSTICAL_GROTTO_GRID_STATE_CLOSE);
        // Opening a neighbour can bring this stone within reach while its own state stays the
        // same, so the picture is chosen at every refresh.
        UICommonCfg.SetSprite(m_imgTopImg, Grotto.CheckGridCanClick(m_x, m_y) ? place.CanBrickGridImg : place.UnBrickGridImg);
        // A refresh without a change of state must not draw over a running animation. RevealBoss,
        // for one, calls ShowContent itself when the boss is due.
        if (isDugFurther && State != before)
            ShowChange(before);
        else if (!IsShowingEff)
            ShowContent();
    }

    /// <summary>Plays the blast of a bomb that reaches this cell.</summary>
    public void ShowBrokenBoomGridEff()
    {
        // This also resets m_isSmouldering, so a bomb here that is still unused starts to smoulder
        // again at the next ShowContent.
        ClearEffects();
        PlayEffect(c_blastEffect, m_tfEffRoot);
    }

    /// <summary>
    /// The right and bottom edges are excluded: left 2 and width 3 cover the columns 2, 3 and 4.
    /// </summary>
    public bool IsWithin(int left, int top, int width, int height) => m_x >= left && m_x < left + width && m_y >= top && m_y < top + height;

    /// <summary>Lets a new find fly to its button.</summary>
    public void TweenGrid()
    {
        if (!m_canTween || m_board is null)
            return;

        // Cleared before ShowContent, which then hides the icon, so that the find is seen only in
        // the flying image.
        m_canTween = false;
        // Copied first, because ShowContent below replaces the icon's sprite with null.
        m_imgFlying.Sprite = m_imgIcon.Sprite;
        m_imgFlying.Rect.AnchoredPosition = default;
        m_imgFlying.SceneObject.SetActive(true);
        ShowContent();
        // The size peaks halfway: 1 at the start, 1.15 after a quarter, 1.3 at half, and 1 again
        // at the end.
        Tweens.MoveWorld(m_imgFlying.Transform, m_board.GetFlightTarget(Type).Position, c_flightTime).After(c_flightDelay).Eased(Ease.InOutQuad)
            .OnStep(part => m_imgFlying.Transform.LocalScale = new(1 + (2 * c_swell * Math.Min(part, 1 - part))))
            .Then(() => m_imgFlying.SceneObject.SetActive(false));
    }

    protected override void BindMemberProperty()
    {
        BindClickEvent(_ => OnClick());
        Touchable.MakeButton(gameObject).IsSingle = static () => true; // who still clicks on the stone hasn't seen the bomb under it
    }

    private void Reset()
    {
        // A stopped coroutine doesn't reach EndAnimation, so the lines below do that work as well.
        if (m_animation is not null)
            StopCoroutine(m_animation);

        m_gridData = null;
        m_animation = null;
        m_canTween = false;
        IsShowingEff = false;
        ClearEffects();
        Tweens.CancelAll(m_imgFlying.SceneObject);
        m_imgFlying.SceneObject.SetActive(false);
    }

    private void ShowChange(MysticalGrottoGridState before)
    {
        if (before == MYSTICAL_GROTTO_GRID_STATE_CLOSE)
            PlayEffect(c_crumbleEffect, m_tfEffRoot);

        // Set before ShowContent, which draws a find's icon only while this is true.
        m_canTween = IsFind;
        // The boss isn't drawn at once. RevealBoss calls ShowContent after its first step.
        if (Type == MYSTICAL_GROTTO_GRID_TYPE_LEVEL && before == MYSTICAL_GROTTO_GRID_STATE_CLOSE)
        {
            StartAnimation(RevealBoss());
            return;
        }

        ShowContent();
        if (State != MYSTICAL_GROTTO_GRID_STATE_ITEM_ALREADY_USE || Item is not { } item)
            return;

        // A blast reaches beyond this cell, so the board handles it. Other items play their effect
        // here.
        if (item.SpecialItemType == c_bomb)
            m_board!.StartBoomRange(m_x, m_y, item);
        else
            PlayEffect((uint)item.SpecialItemEff1, m_tfEffRoot);
    }

    private void ShowContent()
    {
        var isBeaten = Grotto.Data.IsSucc != 0;
        var isUnused = State == MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE;
        // The first arm that fits wins, so the beaten boss has to come before the general case.
        // Finds have an icon only until they fly, and other contents only while unused. A booty
        // that has flown gives null, which hides the image.
        var icon = Type switch
        {
            MYSTICAL_GROTTO_GRID_TYPE_LEVEL when isBeaten => Content?.ChangeIcon,
            MYSTICAL_GROTTO_GRID_TYPE_LEVEL or MYSTICAL_GROTTO_GRID_TYPE_ENTRANCE or MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE => Content?.GridIcon,
            _ when IsFind => m_canTween ? GetFindIcon() : null,
            _ => isUnused ? Content?.GridIcon : null,
        };
        m_imgIcon.SceneObject.SetActive(icon is not null);
        UICommonCfg.SetSprite(m_imgIcon, icon);
        var hasBorder = icon is not null && Content?.IconBorder is { Length: > 0 } && !(Type == MYSTICAL_GROTTO_GRID_TYPE_LEVEL && isBeaten);
        m_imgBorder.SceneObject.SetActive(hasBorder);
        if (hasBorder)
            UICommonCfg.SetSprite(m_imgBorder, Content!.IconBorder);

        // An icon implies that Content exists. A buff's row needs at least one Param, the id of
        // its name's text.
        m_textgrid.Text = Type == MYSTICAL_GROTTO_GRID_TYPE_BUFF && icon is not null ? TextConfigMgr.Instance.GetText(Content!.Param[0]) : "";
        if (Type == MYSTICAL_GROTTO_GRID_TYPE_LEVEL)
            m_board!.SetBoss(Content);

        // This method runs again at later refreshes. The flag keeps each of them from adding
        // another effect to the same bomb.
        if (!isUnused || m_isSmouldering || Item is not { SpecialItemType: c_bomb } bomb)
            return;

        PlayEffect((uint)bomb.SpecialItemEff2, m_tfEffRoot);
        m_isSmouldering = true;
    }

    /// <summary>
    /// The content's own icon comes first. If it is empty, ConcreteID is read as a booty id and the
    /// booty's first item lends its icon. An empty booty gives null.
    /// </summary>
    private string? GetFindIcon() => Content is not { } content ? null
        : content.GridIcon.Length > 0 ? content.GridIcon
        : LevelRewards.OfBooty(content.ConcreteID).AwardItem.Select(BootyHelper.GetBaseShowData).FirstOrDefault()?.Icon;

    /// <summary>
    /// The checks go from reach to stone, unused item and open cell. A rock beside an open cell
    /// passes the first check and gets its own tip. An open boss starts the battle, or leads to the
    /// next tier once he is beaten.
    /// </summary>
    private void OnClick()
    {
        var isBoss = Type == MYSTICAL_GROTTO_GRID_TYPE_LEVEL;
        if (!Grotto.CheckGridCanClick(m_x, m_y))
        {
            if (isBoss)
                UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GROTTO_DIG_TO_BOSS);

            return;
        }

        // A cell without a known content is treated like a closed one, so the branches below can
        // rely on content.
        if (State == MYSTICAL_GROTTO_GRID_STATE_CLOSE || Content is not { } content)
            Server.MysticalGrottoSmashGridReq(m_x, m_y);
        else if (State == MYSTICAL_GROTTO_GRID_STATE_ITEM_NOT_USE)
            UseItem();
        else if (State is not (MYSTICAL_GROTTO_GRID_STATE_USE_ITEM_OPEN or MYSTICAL_GROTTO_GRID_STATE_COMMON_OPEN))
            return;
        else if (Type == MYSTICAL_GROTTO_GRID_TYPE_OBSTACLE)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_GROTTO_ROCK);
        else if (isBoss && Grotto.Data.IsSucc != 0)
            Server.MysticalGrottoNextTierReq();
        else if (isBoss)
            LevelNetMsgMgr.Instance.StartLevelReq((int)content.ConcreteID, levelDiffclut: 1);
    }

    private void UseItem()
    {
        // The state stays unused while the fuse burns, so without this check a second click would
        // start another fuse and send the request twice.
        if (IsShowingEff || Item is not { } item)
            return;

        if (item.SpecialItemType == c_bomb)
            StartAnimation(BurnBomb(item));
        else
            Server.MysticalGrottoUseItemReq(m_x, m_y);
    }

    /// <summary>
    /// The coroutine passed in has to finish with EndAnimation. Otherwise IsShowingEff stays set,
    /// which blocks UseItem and plain redraws until Reset.
    /// </summary>
    private void StartAnimation(IEnumerator show)
    {
        ClearEffects();
        IsShowingEff = true;
        m_animation = StartCoroutine(nameof(GrottoGridItem), show);
    }

    /// <summary>Burns the fuse and sets the bomb off, which is when the server is told.</summary>
    private IEnumerator BurnBomb(MysticalGrottoSpecialItemConfig bomb)
    {
        // The fuse burns for the first second. The explosion and the request follow, and the cell
        // is released after two seconds. If Reset stops the coroutine during the fuse, no request
        // is sent.
        PlayEffect((uint)bomb.SpecialItemEff1, m_tfEffRoot);
        PlayEffect((uint)bomb.SpecialItemEff3, m_tfEffRoot);
        yield return Wait.Seconds(c_stepTime);
        ClearEffects();
        PlayEffect((uint)bomb.SpecialItemEff4, m_tfEffRoot);
        Server.MysticalGrottoUseItemReq(m_x, m_y);
        yield return Wait.Seconds(c_stepTime);
        EndAnimation();
    }

    /// <summary>
    /// The light plays alone for one second, then the boss appears and stays lit for three, so
    /// IsShowingEff holds for four seconds.
    /// </summary>
    private IEnumerator RevealBoss()
    {
        PlayEffect(c_revealEffect, m_tfEffRoot);
        yield return Wait.Seconds(c_stepTime);
        PlayEffect(c_lairEffect, m_tfEffBottomRoot);
        ShowContent();
        yield return Wait.Seconds(c_bossLightTime);
        EndAnimation();
    }

    private void EndAnimation()
    {
        m_animation = null;
        IsShowingEff = false;
        ClearEffects();
    }

    private void PlayEffect(uint effectId, Transform root)
    {
        // An id of 0 means no effect, so a table row can leave one out. The root needs a
        // UIEffectSortingLayer.
        if (effectId != 0 && CreateUIEffect(effectId, root, root.SceneObject.Get<UIEffectSortingLayer>()) is { } effect)
            m_effects.Add(effect);
    }

    private void ClearEffects()
    {
        m_effects.ForEach(DestroyUIEffect);
        m_effects.Clear();
        // The smouldering effect was destroyed with the rest, so the flag has to follow.
        m_isSmouldering = false;
    }
}
