namespace ZorFixLib.Tests;

public class TSVectorTests
{
    [Fact]
    public void Normalising_multiplies_by_the_rounded_inverse()
    {
        var v = new TSVector(3, 0, 4);
        v.Normalize();
        Assert.Equal(new(new FP(2576980377L), 0, new FP(3435973836L)), v);

        v = TSVector.zero;
        v.Normalize();
        Assert.Equal(TSVector.zero, v);
    }

    [Fact]
    public void Reflection_and_extrapolation()
    {
        Assert.Equal(new(1, 1, 0), TSVector.Reflect(new(1, -1, 0), TSVector.up));
        Assert.Equal(new(3, 0, 0), TSVector.Lerp(TSVector.right, new(2, 0, 0), 2));
    }

    [Fact]
    public void Plane_vectors()
    {
        Assert.Equal(0x55555555, (TSVector2.right / 3).x.RawValue);
        Assert.Equal(25, new TSVector2(3, 4).sqrtMagnitude);
        Assert.Equal(5, new TSVector2(3, 4).magnitude);
    }

    [Fact]
    public void The_hash_code_of_a_plane_vector_is_the_whole_part_of_its_sum()
    {
        Assert.Equal(1, new TSVector2(FP.Half, FP.Half).GetHashCode());
        Assert.Equal(-1, new TSVector2(-FP.Half, 0).GetHashCode());
    }
}
