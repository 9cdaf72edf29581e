using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The directions of one volley.</summary>
public sealed class SkillBulletGroup : DDataPropertyBase
{
    public SkillBulletFireGroupType m_groupType;

    // One entry per direction in each array; the last three may be shorter or null.
    public SkillFixedBulletDir[]? m_fixedDir;
    public FP[]? m_fixDirDamageRatio;
    public FP[]? m_fixDirFiveEleDamageRatio;
    public int[]? m_fixDirParallelBulletNum;

    // A fan of directions with an angle between them, each with a row of bullets and a random deviation.
    public int m_autoDegreeCount = 1;
    public FP m_autoDegreeDelta;
    public int m_autoParallelBulletCount = 1;
    public FP m_degreeRandomDeltaMin;
    public FP m_degreeRandomDeltaMax;

    /// <summary>Fires the directions one after the other instead of all at once.</summary>
    public bool m_needSeqFire;

    // A row of bullets without directions of its own, and their distance.
    public int m_NoneNum;
    public FP m_internalDis;

    /// <summary>Distance between the caster and the bullets' start.</summary>
    public FP m_fireOffset;

    public override void Clone(DDataPropertyBase src)
    {
        var other = (SkillBulletGroup)src;
        m_groupType = other.m_groupType;
        m_autoDegreeCount = other.m_autoDegreeCount;
        m_autoDegreeDelta = other.m_autoDegreeDelta;
        m_autoParallelBulletCount = other.m_autoParallelBulletCount;
        m_degreeRandomDeltaMin = other.m_degreeRandomDeltaMin;
        m_degreeRandomDeltaMax = other.m_degreeRandomDeltaMax;
        m_needSeqFire = other.m_needSeqFire;
        m_NoneNum = other.m_NoneNum;
        m_internalDis = other.m_internalDis;
        m_fireOffset = other.m_fireOffset;

        var count = other.m_fixedDir?.Length ?? 0;
        if (count == 0)
        {
            m_fixedDir = null;
            m_fixDirDamageRatio = null;
            m_fixDirFiveEleDamageRatio = null;
            // m_fixDirParallelBulletNum keeps its value, which means nothing without directions.
            return;
        }

        m_fixedDir = [.. other.m_fixedDir!];
        m_fixDirDamageRatio = Fill(other.m_fixDirDamageRatio, count, FP.One);
        m_fixDirFiveEleDamageRatio = Fill(other.m_fixDirFiveEleDamageRatio, count, FP.One);
        m_fixDirParallelBulletNum = Fill(other.m_fixDirParallelBulletNum, count, 0);
    }

    /// <summary>Returns a copy with exactly this number of entries, filled up with the given value.</summary>
    internal static T[] Fill<T>(T[]? entries, int count, T missing)
    {
        var copy = new T[count];
        for (var i = 0; i < count; i++)
            copy[i] = Entry(entries, i, missing);

        return copy;
    }

    internal static T Entry<T>(T[]? entries, int index, T missing) => entries is not null && index < entries.Length ? entries[index] : missing;
}

public enum SkillBulletFireGroupType
{
    DirAuto, // a fan
    DirFixed, // those in m_fixedDir
    DirNone, // all forward, side by side
}
