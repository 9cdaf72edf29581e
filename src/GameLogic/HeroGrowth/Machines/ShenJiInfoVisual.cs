/*
 * Draws the marks of one building site with an object that the constructor allocates under the
 * given root. Stars and marks follow the site's entity, but the player's money has to be passed in
 * through ShowLvUpMark. Refresh reads the entity again and reuses the last amount of money. The
 * build mark moves by an endless tween, which is cancelled before the mark is shown again and when
 * the visual is destroyed.
 */
using System.Numerics;
using Engine;
using MapItemBedEntity = BattleCore.MapItemBedEntity;

namespace Q9Game;

/// <summary>Marks around a building site in a battle: attack range, stars, and whether it can be built on or upgraded.</summary>
public sealed class ShenJiInfoVisual : LevelItemInfoShowVisual
{
    private const float c_starGap = 0.32f, c_bobHeight = 0.3f, c_bobTime = 0.8f;

    private readonly MapItemBedEntity m_mapEntity;
    private readonly Transform m_attackRange, m_buildMark, m_lvUpMark;
    private readonly List<SpriteRenderer> m_starList = [];
    private readonly Vector3 m_attackRangeDefSize, m_buildMarkPos;
    /// <summary>
    /// Last amount given to ShowLvUpMark, kept for Refresh; 0 until the first call.
    /// </summary>
    private long m_money;

    public ShenJiInfoVisual(MapItemBedEntity bed, Transform fatherRoot) : base(fatherRoot)
    {
        m_mapEntity = bed;
        var root = DResources.AllocGameObject("Model/ShenJi/ShenJiInfoCmpt", fatherRoot)!.Transform;
        m_attackRange = root.Find("AttackRange")!;
        m_buildMark = root.Find("BuildMark")!;
        m_lvUpMark = root.Find("LvUpMark")!;
        // The object's own star is also the template from which Refresh copies further ones, so
        // the list is never empty there.
        m_starList.Add(root.Find("StarGroup/StarItem")!.SceneObject.GetInChildren<SpriteRenderer>()!);
        // Size and position have to be read before Refresh, which may call ShowBuildMark and so
        // move the mark to the stored position.
        m_attackRangeDefSize = m_attackRange.LocalScale;
        m_buildMarkPos = m_buildMark.LocalPosition;
        Refresh();
    }

    public void ShowAttackRange(bool isShow) => m_attackRange.SceneObject.SetActive(isShow);

    /// <summary>
    /// Multiplies the default size and not the current one, so repeated calls don't add up.
    /// </summary>
    public void SetAttackRangeVal(float val) => m_attackRange.LocalScale = m_attackRangeDefSize * val;

    public void ShowBuildMark(bool isShow)
    {
        // Cancelling the tween and resetting the position keep a repeated call from starting the
        // movement at a height where the last one stopped.
        Tweens.CancelAll(m_buildMark.SceneObject);
        m_buildMark.SceneObject.SetActive(isShow && !m_mapEntity.HaveChild);
        m_buildMark.LocalPosition = m_buildMarkPos;
        if (m_buildMark.SceneObject.ActiveSelf)
            Tweens.MoveLocal(m_buildMark, m_buildMarkPos + new Vector3(0, 0, c_bobHeight), c_bobTime).PingPong().Unscaled();
    }

    /// <param name="moneyNum">Amount of ore that the player has.</param>
    public void ShowLvUpMark(long moneyNum)
    {
        // Without a price for the tower's level, the comparison below is with null and the mark
        // stays off.
        m_money = moneyNum;

        // A teammate may have built here, where everybody could.
        m_lvUpMark.SceneObject.SetActive(BattleSys.Instance.GetMainPlayerEntity() is { } hero && m_mapEntity.CheckCanOperate(hero)
            && m_mapEntity.GodTreeShenJiData is { } tower && tower.StrongLv < tower.MaxStrongLv
            && moneyNum >= BattleCore.GodTreeConfigMgr.Instance.GetBuildDevelopCfg(tower.RefitID, tower.StrongLv)?.BuildCost);
    }

    public override void Refresh()
    {
        var (lit, count) = m_mapEntity.GodTreeShenJiData is { } tower ? (tower.StrongLv, tower.MaxStrongLv) : (0, 0);
        while (m_starList.Count < count)
            m_starList.Add(m_starList[0].SceneObject.Copy(m_starList[0].Transform.Parent).Get<SpriteRenderer>()!);

        // Runs over all stars, also those beyond count, so that stars left from a tower with a
        // higher maximum are hidden.
        for (var i = 0; i < m_starList.Count; i++)
        {
            m_starList[i].SceneObject.SetActive(i < count);
            // Centres the row: 3 stars lie at -0.32, 0 and 0.32, and 2 stars at -0.16 and 0.16.
            m_starList[i].Transform.LocalPosition = new(c_starGap * (i - ((count - 1f) / 2)), 0, 0);
            UISpriteHelper.Instance.SetSprite(m_starList[i], i < lit ? "icon_star" : "icon_star_off");
        }

        // Refresh can only take the build mark away. Showing it on a free site is left to callers
        // of ShowBuildMark.
        if (m_mapEntity.HaveChild)
            ShowBuildMark(false);

        ShowLvUpMark(m_money);
    }

    public override void Destroy()
    {
        base.Destroy();
        Tweens.CancelAll(m_buildMark.SceneObject);
    }
}
