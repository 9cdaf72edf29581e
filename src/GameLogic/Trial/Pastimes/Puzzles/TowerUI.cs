/*
 * Plays a tower level on top of a TowerGame, which holds the rules and the state, while the window
 * draws that state and turns drags into moves. InitLevel creates the game and draws both towers. A
 * drag that ends over a floor the game allows starts the EnterFloor coroutine, which enters,
 * waits, resolves and then loads the next level or shows the result. RefreshLayerShow redraws from
 * the game after each step, and so also puts a wrongly dropped hero back. While the coroutine
 * runs, m_isBusy blocks new drags and the close button.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>The tower game: the player drags the hero from floor to floor, and must beat the weaker monsters first.</summary>
public sealed class TowerUI : MiniGameWindow
{
    /// <summary>Most floors of a tower that are shown, from the lowest on.</summary>
    private const int c_floorsShown = 6;
    /// <summary>Distance and duration in seconds of the hero's lunge at a monster.</summary>
    private const float c_lunge = 70, c_lungeTime = 0.3f;

    /// <summary>Seconds from the hero's arrival until his hit takes effect.</summary>
    private const float c_hitDelay = 0.65f;

    /// <summary>Seconds from the hero's arrival until the result of a defeat is shown.</summary>
    private const float c_defeatDelay = 1.05f;

    /// <summary>Seconds from the hero's arrival until the next level or the result of a victory is shown.</summary>
    private const float c_victoryDelay = 2;

    private readonly List<TowerLayerItem> m_towerMy = [], m_towerMonster = [];
    [Child("m_itemPlayerActor/m_goFigure")] private UIActorWidget m_hero;
    [Child] private RectTransform m_itemPlayerActor;
    private Transform m_tfMyTower, m_tfMonsterTower, m_tfHit;
    private ZorText m_textDesc, m_textPower;
    private Button m_btnClose;
    private TowerGame? m_game;
    /// <summary>
    /// Pointer that holds the hero, or null. Events of a second finger carry another id and are
    /// ignored.
    /// </summary>
    private int? m_moveTouchFingerId;
    private bool m_isBusy;

    private IEnumerable<TowerLayerItem> Floors => m_towerMy.Concat(m_towerMonster);

    public void InitLevel(uint levelId)
    {
        // An unknown level leaves the window and the running game as they are.
        if (TowerCfgMgr.Instance.GetTowerLevel(levelId) is not { } level)
            return;

        m_game = new(level, TowerCfgMgr.Instance.GetTowerLayers(levelId));
        m_isBusy = false;
        m_textDesc.Text = level.Desc;
        m_hero.UpdateMainPlayerModel(forbidden: true);
        m_hero.ChangeScale(level.PlayerScale);
        RefreshLayerShow(m_game);
    }

    protected override void BindMemberProperty()
    {
        var drag = m_itemPlayerActor.SceneObject.GetOrAdd<UIDragListener>();
        drag.OnBeginDragAction = OnBeginDrag;
        drag.OnDragAction = OnDrag;
        drag.OnEndDragAction = OnEndDrag;
        m_btnClose.Clicked.Add(() =>
        {
            if (!m_isBusy)
                ShowResult(isWin: false);
        });
    }

    protected override void RaiseGameOver(bool isWin, bool isRepeat) => GameEvent.Get<IJieMiUI>().TowerGameOver(isWin, isRepeat);

    private void RefreshLayerShow(TowerGame game)
    {
        ShowTower(m_towerMy, game.OwnFloors, m_tfMyTower, isOwn: true);
        ShowTower(m_towerMonster, game.EnemyFloors, m_tfMonsterTower, isOwn: false);
        m_textPower.Text = TowerLayerItem.FormatPower(game.Power);
        // The hero stays where he is if his floor is not among those shown.
        if (Floors.FirstOrDefault(item => item.Floor == game.HeroFloor) is { } place)
            m_itemPlayerActor.Position = place.HeroPlace.Position;
    }

    private void ShowTower(List<TowerLayerItem> items, List<TowerLayer> floors, Transform tower, bool isOwn)
    {
        // With 8 floors, six items are shown and paired with indexes 2 to 7, since the lowest
        // floor is the last in the list.
        AdjustIconNum(items, Math.Min(floors.Count, c_floorsShown), tower);
        foreach (var (item, floor) in items.Zip(floors.TakeLast(c_floorsShown)))
            item.InitLayer(floor, isOwn);

        // RefreshLayerShow reads the position of a hero place right afterwards, so the layout
        // cannot wait for the next frame.
        Layout.RebuildNow((RectTransform)tower);
    }

    private void OnBeginDrag(PointerEvent pointer)
    {
        if (!m_isBusy)
            m_moveTouchFingerId ??= pointer.PointerId;
    }

    /// <summary>Moves the hero's middle to the pointer.</summary>
    private void OnDrag(PointerEvent pointer)
    {
        if (pointer.PointerId != m_moveTouchFingerId || pointer.PressCamera is not { } camera)
            return;

        // Subtracting the centre allows for a pivot off the middle: with a centre 50 above it, a
        // pointer at 200 puts the pivot at 150.
        var at = m_itemPlayerActor.Parent!.WorldToLocal(camera.ScreenToWorld(new(pointer.Position, 0)));
        m_itemPlayerActor.LocalPosition = new(at.X, at.Y - m_itemPlayerActor.Rect.Center.Y, 0);
    }

    private void OnEndDrag(PointerEvent pointer)
    {
        if (pointer.PointerId != m_moveTouchFingerId || m_game is not { } game)
            return;

        // Takes over the last position before the hit test. It must precede the clearing of the
        // finger id, which OnDrag compares.
        OnDrag(pointer);
        m_moveTouchFingerId = null;
        var middle = m_itemPlayerActor.LocalToWorld(new(m_itemPlayerActor.Rect.Center, 0));
        var target = Floors.FirstOrDefault(item => item.transform.Rect.Contains(item.transform.WorldToLocal(middle).AsVector2()))?.Floor;
        if (target is not null && game.CanEnter(target))
            StartCoroutine(nameof(EnterFloor), EnterFloor(game, target));
        else
            RefreshLayerShow(game);
    }

    private IEnumerator EnterFloor(TowerGame game, TowerLayer floor)
    {
        m_isBusy = true;
        game.EnterFloor(floor);
        RefreshLayerShow(game);
        if (floor.HasMonster)
        {
            Tweens.MoveAnchored(m_itemPlayerActor, m_itemPlayerActor.AnchoredPosition + new Vector2(c_lunge, 0), c_lungeTime).PingPong(1);
            yield return Wait.Seconds(c_hitDelay);
        }

        // Both final delays count from the arrival, so the time already spent is deducted: a
        // defeat by a monster waits another 1.05 - 0.65 = 0.4 seconds.
        var waited = floor.HasMonster ? c_hitDelay : 0;
        game.ResolveFloor();
        RefreshLayerShow(game);
        // Switching the effect off first makes it start anew if it is still active from an earlier
        // floor.
        m_tfHit.SceneObject.SetActive(false);
        m_tfHit.SceneObject.SetActive(!game.IsLost);
        if (game.IsLost || game.IsWon)
            yield return Wait.Seconds((game.IsWon ? c_victoryDelay : c_defeatDelay) - waited);

        // Must be cleared on every path: if the game is still open, the next drag depends on it.
        m_isBusy = false;
        if (game.IsWon && game.Level.NextLevelID != 0)
            InitLevel(game.Level.NextLevelID);
        else if (game.IsLost || game.IsWon)
            ShowResult(game.IsWon);
    }
}
