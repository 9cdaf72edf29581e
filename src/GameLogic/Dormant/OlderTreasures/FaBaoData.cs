using net;
using ResDef;

namespace Q9Game;

/// <summary>A spirit of the old treasure system.</summary>
public sealed record FaBaoHunLingInfo(CSFaBaoSpiritEntry Entry)
{
    public uint GID => Entry.GID;

    public FaBaoSpiritConfig? GetFaBaoSpiritConfig => FaBaoConfigMgr.Instance.GetFaBaoHunLingConfig((int)Entry.FaBaoSpiritID);
}

/// <summary>The player's spirits, the only part of the old treasure system that is left.</summary>
public sealed class FaBaoData
{
    private readonly Dictionary<uint, FaBaoHunLingInfo> m_faBaoHunLingBagInfos = [];

    public FaBaoHunLingInfo? GetFaBaoHunLingInfo(uint gid) => m_faBaoHunLingBagInfos.GetValueOrDefault(gid);

    public void UpdateFaBaoHunLingBagData(CSNotifyFaBaoSpiritBagData data)
    {
        if (data.IsTotal != 0)
            m_faBaoHunLingBagInfos.Clear();

        foreach (var entry in data.FaBaoSpiritList)
            m_faBaoHunLingBagInfos[entry.GID] = new(ProtoUtil.Copy(entry)!);

        foreach (var gid in data.IsTotal != 0 ? [] : data.DelFaBaoSpiritGidList)
            m_faBaoHunLingBagInfos.Remove(gid);

        GameEvent.Get<IFaBaoUI>().UpdateFaBaoHunLingData();
    }
}
