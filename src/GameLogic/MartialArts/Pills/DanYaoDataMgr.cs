using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores the pills that the player has taken.</summary>
public sealed class DanYaoDataMgr : BaseLogicSys<DanYaoDataMgr>
{
    private readonly Dictionary<uint, uint> m_taken = [];

    private static DanYaoConfigMgr Config => DanYaoConfigMgr.Instance;

    public override void OnRoleLogout() => m_taken.Clear();

    public void UpdateUseData(CSNotifyDanYaoUseData data)
    {
        if (data.Total != 0)
            m_taken.Clear();

        foreach (var entry in data.DanYaoUseList)
            m_taken[entry.DanYaoItemID] = entry.UseCnt;
    }

    public uint GetDanYaoUseCnt(uint id) => m_taken.GetValueOrDefault(id);

    /// <summary>How many of a pill the player can take at his level.</summary>
    public uint GetLimit(uint id) => Config.GetDanYaoItemLimitCnt(id, (int)PlayerWuXueData.RoleLevel);

    /// <summary>Whether the player has a pill and can take another one of its kind.</summary>
    public bool CheckCanEatingById(uint id) => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_DANYAO)
        && Config.GetDanYaoCfg(id) is not null
        && GetDanYaoUseCnt(id) < GetLimit(id)
        && ActorHelper.GetItemNum(id) > 0;

    public bool CheckCanEating() => Config.GetDanYaoCfgList().Exists(cfg => CheckCanEatingById(cfg.DanYaoItemID));

    /// <summary>The bonuses of all taken pills, by attribute.</summary>
    public Dictionary<int, ResAttrImpactData> GetAttrDict()
    {
        Dictionary<int, ResAttrImpactData> sums = [];
        foreach (var (id, count) in m_taken)
        {
            var rates = Config.GetSameDanYaoAttrAddCfg(id, count)?.AddRate;
            foreach (var (slot, impact) in (Config.GetDanYaoCfg(id)?.AttrList ?? []).Index())
            {
                if (impact.DataType != 0)
                    impact.AddTo(sums, (1 + (rates?[slot] ?? 0)) * (impact.Value * count));
            }
        }

        return sums;
    }
}
