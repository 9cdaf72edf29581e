using ResDef;

namespace Q9Game;

/// <summary>Souls of mounts and wings. Each item that a soul is fed adds its attributes once, up to a limit that depends on the owner's level.</summary>
public sealed class SoulSys : BaseLogicSys<SoulSys>
{
    private readonly SoulDataMgr m_dataMgr = new();

    /// <summary>Maximum number of items for the soul: at the owner's level, or for an awakening soul, at his awakening.</summary>
    public static int GetLimit(SoulBaseConfig soul)
    {
        var horse = HorseSys.Instance;
        var wing = WingDataMgr.Instance;
        return (ResSoulType)soul.SoulType switch
        {
            ResSoulType.SOUL_RES_HORSE => GetItemLimit((int)horse.GetDataMgr().GetHorseLv(), horse.GetCurHorseWakeUpCfg()?.AwakeUseLimitNum),
            ResSoulType.SOUL_RES_WING => GetItemLimit((int)wing.CurWingLevel, wing.GetCurWingWakeUpCfg()?.AwakeUseLimitNum),
            _ => 0,
        };

        int GetItemLimit(int level, uint? awake) =>
            soul.IsAwakeSoul > 0 && awake is { } limit ? (int)limit : SoulCfgMgr.Instance.GetSoulItemLimitCnt(soul.SoulID, level);
    }

    public override bool OnInit()
    {
        m_dataMgr.OnInit();
        return true;
    }

    public override void OnRoleLogout() => m_dataMgr.ClearData();

    public SoulDataMgr GetDataMgr() => m_dataMgr;

    /// <summary>Whether the soul has been fed as many items as it can take.</summary>
    public bool IsCntLimit(int soulId) => SoulCfgMgr.Instance.GetSoulBaseCfg(soulId) is not { } soul || m_dataMgr.GetSoulUsedItemCnt(soulId) >= GetLimit(soul);

    public bool CheckSoulCanUp(SoulBaseConfig baseCfg) => !IsCntLimit(baseCfg.SoulID) && ActorHelper.GetItemNum((uint)baseCfg.ItemID) > 0;

    public bool CheckAnyCanUp(ResSoulType type) => SoulCfgMgr.Instance.GetSoulBaseCfgs((int)type).Exists(CheckSoulCanUp);

    /// <summary>Attribute bonuses of all items that the soul has been fed.</summary>
    public IEnumerable<ResAttrImpactData> GetAttrs(SoulBaseConfig soul) => soul.SoulAttrList.Where(static attr => attr.DataType != 0).Select(attr =>
        new ResAttrImpactData { DataType = attr.DataType, AddType = attr.AddType, Value = attr.Value * m_dataMgr.GetSoulUsedItemCnt(soul.SoulID) });
}
