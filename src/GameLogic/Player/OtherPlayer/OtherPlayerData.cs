/*
 * Turns the server's public record of another player into fields and data objects that can be read
 * at any time. ProcessRoleData is the entry for a full answer: it copies the record, then fills
 * the base fields, equipment, levels, fashion, martial data and attributes from that copy. PetData
 * and FaBaoShowData aren't filled there but read Record on access. Before the first answer Record
 * is an empty one and the fields have their defaults. Nothing here raises an event, so whoever
 * applies an answer has to refresh what is shown.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Snapshot of another player, taken when his details were requested.</summary>
public sealed class OtherPlayerData
{
    /// <summary>The attributes that are shown to other players.</summary>
    private static readonly HashSet<ActorAttrDataType> s_knownAttrs =
    [
        ActorAttrDataType.MaxHp, ActorAttrDataType.Damage,
        ActorAttrDataType.JianDamage, ActorAttrDataType.NuDamage, ActorAttrDataType.ShanDamage, ActorAttrDataType.FeiBiaoDamage,
        ActorAttrDataType.CollisionDamageReduce, ActorAttrDataType.BulletDamageReduce, ActorAttrDataType.RecoveryHpVal, ActorAttrDataType.CritAtkRatio,
        ActorAttrDataType.DodgeRatio, ActorAttrDataType.HitRatio, ActorAttrDataType.CritAtkMulti, ActorAttrDataType.HeadShotRatio,
        ActorAttrDataType.CollisionDamageReduceRatio, ActorAttrDataType.BulletDamageReduceRatio, ActorAttrDataType.RecoveryHpPercent,
        ActorAttrDataType.EquipAttrRatio, ActorAttrDataType.GuaJiRewardRatio, ActorAttrDataType.AddExpRatio, ActorAttrDataType.AddGetMoneyRatio,
        ActorAttrDataType.MoveSpeed, ActorAttrDataType.InitSkillCount,
    ];

    /// <summary>
    /// Filled from the whole attribute data; what other players may see is decided on reading, in
    /// GetAttrVal.
    /// </summary>
    private readonly GameActorAttrData m_attrData = new();

    public uint roleNO, worldID, MenPaiID;
    public ulong roleid;

    /// <summary>Server seconds.</summary>
    public uint CreateTime;

    public string roleName = "";
    public uint Level, FightVal;
    public RoleBodyType BodyType;
    public string Sign = "";

    /// <summary>0: none is worn.</summary>
    public uint TitleId, WingFashionID;

    public bool IsRide;

    /// <summary>Whether he has bought the hero pass.</summary>
    public bool HaveXiaKeLing;

    public int PvpDivisionID;

    /// <summary>The whole record that the server sent, for features that show more of it.</summary>
    public CSPublicRoleData Record { get; private set; } = new();

    public PlayerLevelData LevelData { get; } = new();

    public PlayerEquipData EquipData { get; } = new();

    public PlayerFashionData FashionData { get; } = new();

    public PlayerWuXueData WuXueData { get; } = new();

    /// <summary>
    /// Created anew from the present Record at each read, so keep the result if it is needed more
    /// than once.
    /// </summary>
    public PlayerPetData PetData => new(Record.PetData);

    public PlayerHeadInfo HeadInfo { get; } = new();

    /// <summary>
    /// Entries with id 0 are skipped. The filter runs again each time the result is enumerated.
    /// </summary>
    public IEnumerable<CSFaBaoShowData> FaBaoShowData => Record.FaBaoData.FaBaoData.Where(static faBao => faBao.FaBaoID != 0);

    /// <summary>
    /// The copy has to come first, as each later step reads Record and not the parameter.
    /// </summary>
    public void ProcessRoleData(CSPublicRoleData roleData)
    {
        // The received record is reused for the next answer.
        Record = ProtoUtil.Copy(roleData)!;
        UpdateRoleBaseData(Record.BaseData);
        MenPaiID = Record.MenPaieData.MenPaiID;
        WingFashionID = Record.WingData.WingID;
        PvpDivisionID = Record.PvpData.DivisionID;
        IsRide = Record.HorseData.IsRiding == 1;
        EquipData.UpdateEquipData(Record.EquipData);
        LevelData.InitData(Record.LevelData);
        FashionData.UpdateFashionData(Record.FashionData);
        WuXueData.UpdateWuXueData(Record.WuXueData);
        m_attrData.Set(Record.AttrData);
    }

    /// <summary>
    /// Can also run alone with just base data. It then leaves Record and the other data objects as
    /// they were, so Record.BaseData may be older than these fields.
    /// </summary>
    public void UpdateRoleBaseData(CSRoleBaseData role)
    {
        roleNO = role.RoleNO;
        worldID = role.WorldID;
        roleid = role.RoleID;
        roleName = role.RoleName;
        CreateTime = role.CreateTime;
        Level = role.Level;
        FightVal = role.FightVal;
        Sign = role.Sign;
        TitleId = role.TitleID;
        BodyType = (RoleBodyType)role.BodyType;
        HaveXiaKeLing = role.IsBuyXaiKeLing == 1;
        // The result, which tells whether the head has changed, is ignored here; PlayerData uses
        // it to raise an event.
        HeadInfo.Update(role);
    }

    /// <summary>The value of an attribute; 0 for those that other players don't see.</summary>
    public double GetAttrVal(int attrID) => s_knownAttrs.Contains((ActorAttrDataType)attrID) ? m_attrData.GetAttr((ActorAttrDataType)attrID) : 0;
}
