/*
 * Describes an actor to be created: its type and side, plus the parameters that suit the type. The
 * constructor is private, so objects come from the static factories, which pair each type with its
 * parameters. ActorEntityMgr.CreateActorEntity picks the actor's class by type and side, then
 * passes the whole object to the actor's Create. ResetPlayerPos reads m_bornPos again later, so
 * the object matters beyond creation.
 */
namespace BattleCore;

/// <summary>Parameters for creating an actor. The actor keeps the object.</summary>
public sealed class ActorEntityCreateData
{
    private ActorEntityCreateData(ActorEntityType actorType, ActorEntitySide side)
    {
        m_actorType = actorType;
        m_side = side;
    }

    public ActorEntitySide m_side { get; }

    public ActorEntityType m_actorType { get; }

    /// <summary>
    /// Null except for players and for actors given a hero's look by SetPlayerBoss, so test
    /// m_actorType, not this, to recognise a player.
    /// </summary>
    public PlayerCreateParam? m_playerParam { get; private set; }

    public uint m_monsterID { get; private init; }

    /// <summary>Whether the view shows the monster as a player's hero.</summary>
    public bool isPlayerBoss { get; private set; }

    /// <summary>
    /// Null for a monster created from an id alone; m_monsterID is filled either way.
    /// </summary>
    public MonsterCreateParam? m_monsterParam { get; private init; }

    public NpcCreateParam? m_npcParam { get; private init; }

    public PetCreateParam? m_petParam { get; private init; }

    /// <summary>
    /// Distinguishes a position set to the origin from one never set, as both read as zero in
    /// m_bornPos.
    /// </summary>
    public bool m_hasBornPos { get; private set; }

    public TSVector m_bornPos { get; private set; }

    public TSVector m_bornForward { get; private set; }

    public static ActorEntityCreateData CreatePlayerCreateData(PlayerCreateParam param, ActorEntitySide side) =>
        new(ActorEntityType.eGamePlayer, side) { m_playerParam = param };

    public static ActorEntityCreateData CreateMonsterCreateData(uint monsterID, ActorEntitySide side) =>
        new(ActorEntityType.eMonster, side) { m_monsterID = monsterID };

    /// <summary>
    /// Copies the id out, so a later change to param.m_monsterID doesn't reach m_monsterID.
    /// </summary>
    public static ActorEntityCreateData CreateMonsterCreateData(MonsterCreateParam param, ActorEntitySide side) =>
        new(ActorEntityType.eMonster, side) { m_monsterParam = param, m_monsterID = param.m_monsterID };

    public static ActorEntityCreateData CreatePetCreateData(PetCreateParam param, ActorEntitySide side) =>
        new(ActorEntityType.ePet, side) { m_petParam = param };

    public static ActorEntityCreateData CreateEscortCarEntityData(ActorEntitySide side) =>
        new(ActorEntityType.EscortCar, side);

    public static ActorEntityCreateData CreateShenJiCreateData(NpcCreateParam param, ActorEntitySide side) =>
        new(ActorEntityType.eShenJi, side) { m_npcParam = param };

    public static ActorEntityCreateData CreateMenKeCreateData(NpcCreateParam param, ActorEntitySide side) =>
        new(ActorEntityType.eMenKe, side) { m_npcParam = param };

    public void SetBornPos(in TSVector bornPos, in TSVector forward)
    {
        m_hasBornPos = true;
        m_bornPos = bornPos;
        m_bornForward = forward;
    }

    /// <summary>Gives a monster the appearance of another player's hero.</summary>
    public void SetPlayerBoss(MiniRoleBaseShowData rival)
    {
        // The type and m_monsterID stay as they were; only the flag and the player parameters
        // change.
        isPlayerBoss = true;
        m_playerParam = new PlayerCreateParam
        {
            roleId = rival.RoleID,
            ModelID = (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.MaleDefaultBodyID), // not read: the view goes by the body type
            bodyType = rival.BodyType,
            clothID = rival.ClothID,
            weaponID = rival.WeaponID,
            playerFightValue = rival.FightVal,
            WorldID = rival.WorldID,
        };
        // Needs horse and wingData to exist once PlayerCreateParam is constructed.
        m_playerParam.horse.HorseID = rival.HorseID;
        m_playerParam.wingData.WingID = rival.WingID;
    }

    public override string ToString() =>
        $"monsterid:{m_monsterID}\n bodytype:{m_playerParam?.bodyType}\n clothid:{m_playerParam?.clothID}\n actortype:{m_actorType}\n";
}
