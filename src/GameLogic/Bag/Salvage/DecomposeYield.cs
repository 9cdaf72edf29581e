using ResDef;

namespace Q9Game;

/// <summary>Computes what the player gets for salvaged items, and requests the salvage.</summary>
public sealed class DecomposeYield
{
    private const CurrencyType c_qiHun = CurrencyType.CURRENCY_EQUIP_CURRENCY;

    private readonly OrderedDictionary<CurrencyType, long> m_decomposeDic = [];
    private readonly uint[] m_gids = [];

    /// <summary>Computes the yield of pieces of equipment.</summary>
    public DecomposeYield(IEnumerable<GoodsInfo> pieces)
    {
        foreach (var piece in pieces)
        {
            if (piece.GetEquipUpLevelConfig is { } level)
                AddAmount(level.MoneyType, level.DecomposeMoneyNum);

            Refund += piece.ReforgeReturnQiHun;
            if (piece.GetInitEquipReforgeConfig is not { } made)
                continue;

            AddAmount(made.MoneyType, made.DecomposeMoneyNum);
            AddAmount((int)CurrencyType.CURRENCY_GOLD, made.DecomposeGoldNum);
        }

        m_gids = [.. pieces.Select(static piece => piece.ItemGID)];
    }

    /// <summary>Computes the yield of goods, only to show it: <see cref="AskAndSend"/> is for equipment.</summary>
    public DecomposeYield(GoodsInfo goods, uint count)
    {
        if (goods.ConfigData?.GoodsConfig is { } config)
            AddAmount((int)config.DecomposeMoneyType, (long)config.DecomposeMoneyCnt * count);
    }

    /// <summary>Refund for earlier reforging. It doesn't count towards the daily limit.</summary>
    public int Refund { get; }

    /// <summary>What the player gets, with forge essence up to the daily limit.</summary>
    public IEnumerable<(CurrencyType Currency, long Amount)> Amounts =>
        m_decomposeDic.Select(static entry => (entry.Key, entry.Key == c_qiHun ? Math.Min(entry.Value, Allowance) : entry.Value));

    /// <summary>How much forge essence salvaging can still bring today.</summary>
    private static long Allowance => DataCenterSys.Instance.m_curPlayerData?.EquipData is { } equips
        ? Math.Max(0, (long)equips.GetDailyDecomposeQiHun() - equips.m_dailyQiHunNum)
        : 0;

    /// <summary>Salvages the pieces. Asks first if part of the yield would be lost to the daily limit.</summary>
    public void AskAndSend(string showOnceTag)
    {
        var lost = m_decomposeDic.GetValueOrDefault(c_qiHun) - Allowance;
        if (lost <= 0)
        {
            SendRequest();
            return;
        }

        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
        Question.Ask(TextDefine.ID_LABEL_COMM_TIP, G.R(TextDefine.ID_LABEL_EQUIP_DAILY_MAX_QIHUN_COUNT, Allowance, lost), SendRequest, showOnceTag);
    }

    private void SendRequest()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundDecompose);
        GameEvent.Get<IEquipUI>().SetDecomposeEffectFlag(true);
        EquipNetMgr.Instance.EquipDecomposeReq(m_gids);
    }

    private void AddAmount(int currency, long amount)
    {
        if (currency != 0)
            m_decomposeDic[(CurrencyType)currency] = m_decomposeDic.GetValueOrDefault((CurrencyType)currency) + amount;
    }
}
