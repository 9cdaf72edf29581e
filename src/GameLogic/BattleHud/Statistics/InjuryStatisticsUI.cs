/*
 * Fills three lists once, in OnCreate, from the damage that the controlled hero's actor and entity
 * have recorded. Learned skills show a share of a common total, while ultimate skills and pets
 * show plain amounts. Each section sizes its widget list with AdjustIconNum before filling it, and
 * hides its root when it has no entries. Nothing updates the numbers while the window stays open.
 */
using BattleCore;
using Engine;
using RandomSkillClasifyType = ResDef.RandomSkillClasifyType;

namespace Q9Game;

/// <summary>Damage statistics of the hero's learned skills, ultimate skills and pets, as they were when it opened.</summary>
public sealed class InjuryStatisticsUI : UIWindow
{
    private readonly List<InjuryStatisticsUISkillItem> m_zhuDongList = []; // learned skills
    private readonly List<InjuryStatisticsUIOtherItem> m_jueJiList = [], m_chongWuList = [];
    private RectTransform m_rectZhuDong, m_rectJueJi, m_rectChongWu;
    private SceneObject m_itemSkillItem, m_itemOtherItem;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_itemSkillItem.SetActive(false);
        m_itemOtherItem.SetActive(false);
    }

    protected override void OnCreate()
    {
        // Without a controlled hero the three sections are left unfilled.
        if (ActorManager.Instance.CtrlActor is not { } hero)
            return;

        ShowLearned(hero.GetSkillDamageCaches());
        ShowUltimate(hero.BindEntity as PlayerEntity);
        ShowPets((hero.BindEntity as PlayerEntity)?.GetPetDamages() ?? []);
    }

    /// <summary>
    /// A skill without a record counts as 0, so learned skills that did no damage are still listed.
    /// </summary>
    private static ulong GetDamage(List<SkillDamageCache>? caches, uint skill) =>
        caches?.Find(cache => cache.SkillId == skill) is { } cache ? GetDamage(cache) : 0;

    private static ulong GetDamage(SkillDamageCache cache) => BattleUIHelper.GetDamage(cache.RealTotalDamageCnt, cache.RealTotalDamage);

    /// <summary>Lists only attacks, but their shares are those of the damage of all learned skills.</summary>
    private void ShowLearned(List<SkillDamageCache>? caches)
    {
        // Missing damage records give an empty list, which hides the section.
        var skills = caches is null ? [] : BattleSys.Instance.GetRunData(0)?.m_skillList ?? [];
        // With attacks of 300 and 100 and a defence of 100 the total is 500, so the attacks show
        // 60% and 20% and needn't add up to 100%.
        var total = skills.Aggregate(0ul, (sum, skill) => sum + GetDamage(caches, skill));
        var shown = skills.FindAll(static skill => BattleUIHelper.GetOwnSkill(skill)?.ClasifyType == (int)RandomSkillClasifyType.RandomSkillFuncATKType);
        m_rectZhuDong.SceneObject.SetActive(shown.Count > 0);
        AdjustIconNum(m_zhuDongList, shown.Count, m_rectZhuDong, m_itemSkillItem);
        for (var i = 0; i < shown.Count; i++)
            m_zhuDongList[i].Init(BattleUIHelper.GetOwnSkill(shown[i]), GetDamage(caches, shown[i]), total);
    }

    private void ShowUltimate(PlayerEntity? hero)
    {
        // Drops entries with skill id 0, and yields an empty list when the hero isn't a
        // PlayerEntity.
        var skills = hero?.CreateData.m_playerParam?.m_zhaoShiList.Select(static move => (uint)move.m_skillID).Where(static skill => skill != 0).ToList() ?? [];
        m_rectJueJi.SceneObject.SetActive(skills.Count > 0 && !BattleSys.Instance.IsXianDaoXunDan());
        AdjustIconNum(m_jueJiList, skills.Count, m_rectJueJi, m_itemOtherItem);
        // A null hero leaves the list empty, so the body runs only with a hero.
        for (var i = 0; i < skills.Count; i++)
            m_jueJiList[i].InitJueJi(skills[i], GetDamage(hero!.GetOtherSkillsDamages(), skills[i]));
    }

    private void ShowPets(Dictionary<uint, SkillDamageCache> damages)
    {
        m_rectChongWu.SceneObject.SetActive(damages.Count > 0);
        // Zip stops at the shorter sequence, so there must be one widget per pet before the loop.
        AdjustIconNum(m_chongWuList, damages.Count, m_rectChongWu, m_itemOtherItem);
        foreach (var (item, (pet, damage)) in m_chongWuList.Zip(damages))
            item.InitChongWu(pet, GetDamage(damage));
    }
}
