namespace BattleCore;

/// <summary>Manages a player's pets. They are created, die and are revived with the player.</summary>
public sealed class PetMgrCmpt : ActorEntityCmpt
{
    private readonly List<PetEntity> m_petList = [];

    /// <summary>By pet id. Kept when the pets are destroyed.</summary>
    private readonly Dictionary<uint, SkillDamageCache> m_petDamageCaches = [];

    public Dictionary<uint, SkillDamageCache> GetPetDamagesByActor() => m_petDamageCaches;

    /// <summary>Creates the pets. Not for a player who entered dead and in two game modes: there they are created at the first revival.</summary>
    public override void Start()
    {
        var beginsWithout = Context.logic?.m_levelLogicType is LevelLogicType.XianDaoXunDanLevelType or LevelLogicType.MiniGameOneType;
        if (!OwnActor.IsDied && !beginsWithout)
            OnActorPet();
    }

    public override void OnDestroy()
    {
        m_petList.Clear();
        m_petDamageCaches.Clear();
    }

    /// <summary>Creates the owner's pets. They are always on SideAtk, whatever the owner's side.</summary>
    public void OnActorPet()
    {
        var pets = OwnActor.CreateData.m_playerParam!.m_petList;
        for (var i = 0; i < pets.Count; i++)
        {
            var createData = ActorEntityCreateData.CreatePetCreateData(pets[i], ActorEntitySide.SideAtk);
            createData.SetBornPos(OwnActor.Position + SideOffset(i), TSVector.forward);
            if (Context.actorMgr.CreateActorEntity(createData, isStartActor: true) is not PetEntity pet)
                continue;

            pet.SetOwnerEntity(OwnActor as PlayerEntity);
            m_petList.Add(pet);
            SumPetSkillDamage(pet.ActorCfgID, 0);
        }

        RefreshPetSkill();
    }

    public void FreePets()
    {
        foreach (var pet in m_petList)
            ActorEntityEventHelper.SendStateEvent(pet, ActorStateEvent.Actor_Die);

        m_petList.Clear();
    }

    /// <summary>Moves the pets to their owner.</summary>
    public void ResetPetPos()
    {
        for (var i = 0; i < m_petList.Count; i++)
        {
            if (!m_petList[i].IsDestroyed)
                m_petList[i].Position = OwnActor.Position + SideOffset(i);
        }
    }

    public void SumPetSkillDamage(uint petCfgId, int damage)
    {
        if (!m_petDamageCaches.TryGetValue(petCfgId, out var cache))
            m_petDamageCaches.Add(petCfgId, cache = new SkillDamageCache(0)); // counted by pet, not by skill

        cache.RealTotalDamage += damage;
    }

    public void ProcessLearnSkill()
    {
        foreach (var pet in m_petList)
            pet.SkillCaster?.SubSkillMgr?.ApplyAllSubSkill();
    }

    /// <summary>Teaches every pet the next level of the library skill that its quality unlocks.</summary>
    public void RefreshPetSkill()
    {
        foreach (var pet in m_petList)
        {
            var param = pet.CreateData.m_petParam!;
            var skillId = PetCfgMgr.Instance.GetSkillID(param.m_petID, param.m_quality);
            if (skillId != 0 && SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(skillId, 1) is not null)
                pet.RandomSkillCmpt?.ProcessLibrarySkill(skillId, forceCalcByClient: false);
        }

        ProcessLearnSkill();
    }

    /// <summary>The first pet is on the left, all others are on the right.</summary>
    private static TSVector SideOffset(int index) => index == 0 ? TSVector.left : TSVector.right;
}
