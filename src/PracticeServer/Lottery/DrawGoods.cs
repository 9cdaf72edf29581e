namespace PracticeServer;

/// <summary>Item ids of the prizes in draws.</summary>
public static class DrawGoods
{
    public const uint IronCrate = 1005, Iron = 1006, Pill = 1010, BronzeKey = 33001, GoldenKey = 33002, Ember = 19003, JadeStone = 19013, MoonStone = 19023;
    public const uint StarSand = 19031, StarIron = 19032, CloudSilk = 20601, Robe = 20602;
    public const uint Tiger = 22003, Fox = 22004, Treat = 22022, Hay = 22201, StarStone = 22203;
    public const uint Immortal = 23001, Wolf = 23002, ShapingPill = 23010, Gourd = 23101, Mirror = 23102, SecretPage = 24003, Herb = 24005, GoldenPill = 24014;
    public const uint Rocket = 38001, Cup = 38002;

    /// <summary>Treasures are given as shards, because a complete one would open its own reward window during the draw.</summary>
    public const uint GourdShard = 23201, MirrorShard = 23202;

    public const uint ShardsPerTreasure = 10;
}
