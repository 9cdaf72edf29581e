using ResDef;

namespace Q9Game;

/// <summary>Sums up attribute bonuses and computes their fight score, for display only: battles use the server's attributes.</summary>
public sealed class ActorAttrImpactMgr(string name)
{
    /// <summary>Smaller bonuses are ignored.</summary>
    private const float c_minValue = 0.001f;

    private readonly List<ActorAttrImpactData> m_listEffect = [];

    public string m_name { get; } = name;

    /// <summary>The merged bonuses, one for each attribute and way of adding, sorted by priority.</summary>
    public IReadOnlyList<ActorAttrImpactData> listEffect => m_listEffect;

    public void AddAttrImpact(ActorAttrDataType dataType, ActorAttrAddType addType, float val)
    {
        if (dataType == ActorAttrDataType.None)
            return;

        var pool = GameMemPool<ActorAttrImpactData>.Instance;
        var impact = pool.Alloc();
        impact.Init();
        impact.UpdateData(dataType, addType, val);
        MergeAttrImpact(impact);
        pool.Free(impact);
    }

    public void AddAttrImpact(ResAttrImpactData[] resAttrDatas, float ratio)
    {
        foreach (var resData in resAttrDatas)
            AddAttrImpact(resData, ratio);
    }

    public void AddAttrImpact(ResAttrImpactData resData, float ratio = 1)
    {
        if (MathF.Abs(resData.Value) < c_minValue)
            return;

        AddAttrImpact((ActorAttrDataType)resData.DataType, (ActorAttrAddType)resData.AddType, resData.Value * ratio);
    }

    /// <summary>Adds the bonus to the one of its kind. The list keeps a copy, so the caller may free the argument.</summary>
    public void MergeAttrImpact(ActorAttrImpactData impactData)
    {
        var index = 0;
        for (; index < m_listEffect.Count && m_listEffect[index].m_priority <= impactData.m_priority; index++)
        {
            if (!m_listEffect[index].CanMerge(impactData))
                continue;

            m_listEffect[index].Merge(impactData);
            return;
        }

        m_listEffect.Insert(index, impactData.Clone());
    }

    public void Merge(ActorAttrImpactMgr other) => other.m_listEffect.ForEach(MergeAttrImpact);

    /// <summary>Applies percentages to the amounts of the same attribute. Percentages without an amount are kept behind the amounts.</summary>
    public void CalculateAttr()
    {
        var amounts = FindByAddType(ActorAttrAddType.ABSOLUTE_VAL);
        var sums = FindByAddType(ActorAttrAddType.SUM_PERCENT_VAL);
        var products = FindByAddType(ActorAttrAddType.MUL_PERCENT_VAL);
        foreach (var amount in amounts)
        {
            ApplyPercentage(sums, amount);
            ApplyPercentage(products, amount);
        }

        m_listEffect.Clear();
        m_listEffect.AddRange([.. amounts, .. sums, .. products]);
    }

    public void ClearImpact()
    {
        m_listEffect.ForEach(GameMemPool<ActorAttrImpactData>.Instance.Free);
        m_listEffect.Clear();
    }

    /// <summary>The first bonus to the attribute, whether an amount or a percentage.</summary>
    public ActorAttrImpactData? GetOneTypeData(ActorAttrDataType type) => m_listEffect.Find(impact => impact.m_dataType == type);

    /// <summary>Multiplies the sum of the weighted bonuses by a factor, to which some attributes add, and by the factors of others.</summary>
    public uint GetFightScore()
    {
        const int addsToSum = 1, addsToFactor = 2, isFactor = 3;
        double sum = 0, ratio = 1, product = 1;
        foreach (var impact in m_listEffect)
        {
            if (AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(impact.m_dataType) is not { } cfg)
                continue;

            // The server rounds each value to single precision, too.
            var value = impact.m_value * cfg.FightValWeight;
            if (cfg.FightValType == addsToSum)
                sum += value;
            else if (cfg.FightValType == addsToFactor)
                ratio += value;
            else if (cfg.FightValType == isFactor)
                product *= value + 1;
        }

        var score = (product * (ratio * sum)) + 0.5;

        // A negative score wraps around; a direct conversion of it to uint would be undefined.
        return score < 0 ? (uint)(int)score : (uint)score;
    }

    private List<ActorAttrImpactData> FindByAddType(ActorAttrAddType addType) => m_listEffect.FindAll(impact => impact.m_addType == addType);

    private static void ApplyPercentage(List<ActorAttrImpactData> percentages, ActorAttrImpactData amount)
    {
        var index = percentages.FindIndex(percentage => percentage.m_dataType == amount.m_dataType);
        if (index < 0)
            return;

        amount.m_value *= 1 + percentages[index].m_value;
        percentages.RemoveAt(index);
    }
}
