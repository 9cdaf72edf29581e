namespace BattleCore;

/// <summary>Calculates the positions of a spawn pool around a centre. The order of the positions and of the random draws is part of the simulation.</summary>
internal sealed class BornPattern(TSRandom random, BoundaryBoxData border, List<TSVector> points)
{
    private const int c_fullCircle = 360;
    private const int c_halfCircle = 180;

    /// <summary>The map is open along the z axis only.</summary>
    private bool IsTall => border.IsOpenY && !border.IsOpenX;

    /// <summary>The map is open along the x axis only.</summary>
    private bool IsWide => border.IsOpenX && !border.IsOpenY;

    /// <param name="count">Number of positions needed; the pattern may have more or fewer.</param>
    public void CalculatePositions(BornPoolConfig cfg, in TSVector center, FP count)
    {
        // The other values stand for evenly spaced positions.
        var isRandom = cfg.DistributeByte is 1 or 3;
        switch ((BornAreaTyte)cfg.AreaType)
        {
            case BornAreaTyte.BORN_POS_POINT or BornAreaTyte.BORN_POS_FIXED_POINT:
                points.Add(center);
                break;
            case BornAreaTyte.BORN_POS_BOX when isRandom:
                ScatterInBox(cfg, center, count);
                break;
            case BornAreaTyte.BORN_POS_BOX:
                FillBox(cfg, center);
                break;
            case BornAreaTyte.BORN_POS_CIRCLE when isRandom:
                // With negative radii, half a circle of angles covers the whole circle.
                Scatter(center, -cfg.OutsideSize.X, cfg.OutsideSize.X, c_halfCircle, count);
                break;
            case BornAreaTyte.BORN_POS_CIRCLE:
                FillCircle(center, cfg.OutsideSize.X, count);
                break;
            case BornAreaTyte.BORN_POS_RING when isRandom:
                Scatter(center, cfg.InsideSize.X, cfg.OutsideSize.X, c_fullCircle, count);
                break;
            case BornAreaTyte.BORN_POS_RING:
                FillRing(center, cfg.InsideSize.X, cfg.OutsideSize.X, count);
                break;
        }
    }

    private static FP Radians(FP degrees) => degrees * TSMath.Pi * 2 / c_fullCircle;

    private void Add(in TSVector center, FP x, FP z) => points.Add(new TSVector(center.x + x, FP.Zero, center.z + z));

    private void AddPolar(in TSVector center, FP radius, FP angle) => Add(center, radius * TSMath.Cos(angle), radius * TSMath.Sin(angle));

    private void Scatter(in TSVector center, FP minRadius, FP maxRadius, int maxDegrees, FP count)
    {
        for (var i = 0; i < count; i++)
        {
            var radius = random.Next(minRadius, maxRadius);
            AddPolar(center, radius, Radians(random.Next(0, maxDegrees)));
        }
    }

    private void FillCircle(in TSVector center, FP radius, FP count)
    {
        var degrees = FP.Zero;
        for (var i = 0; i < count; i++)
        {
            degrees += c_fullCircle / count;
            AddPolar(center, radius, Radians(degrees));
        }
    }

    /// <summary>Places positions on one circle per unit of radius.</summary>
    private void FillRing(in TSVector center, FP inside, FP outside, FP count)
    {
        if (inside >= outside)
            return;

        var perRing = count / (outside - inside);
        for (var radius = inside.AsInt(); radius < outside.AsInt(); radius++)
        {
            var degrees = 0;
            for (var i = 0; i < perRing; i++)
            {
                degrees += (c_fullCircle / perRing).AsInt();
                AddPolar(center, radius, Radians(degrees));
            }
        }
    }

    /// <summary>
    /// Adds up to four random positions at a time: right, left, above and below the inner box. On a map that is open along one
    /// axis, only those along it.
    /// </summary>
    private void ScatterInBox(BornPoolConfig cfg, in TSVector center, FP count)
    {
        (var insideX, var insideY) = (cfg.InsideSize.X, cfg.InsideSize.Y);
        (var outsideX, var outsideY) = (cfg.OutsideSize.X, cfg.OutsideSize.Y);
        var rounds = count < 4 ? FP.One : count / 4;
        for (var i = 0; i < rounds; i++)
        {
            if (!IsTall)
            {
                var z = random.Next(-outsideY, outsideY);
                Add(center, random.Next(insideX, outsideX), z);
                z = random.Next(-outsideY, outsideY);
                Add(center, random.Next(-outsideX, -insideX), z);
            }

            if (!IsWide)
            {
                var x = random.Next(-insideX, insideX);
                Add(center, x, random.Next(insideY, outsideY));
                x = random.Next(-insideX, insideX);
                Add(center, x, random.Next(-outsideY, -insideY));
            }
        }
    }

    /// <summary>Fills the same area with a grid. Here X of the sizes is along z and Y is along x.</summary>
    private void FillBox(BornPoolConfig cfg, in TSVector center)
    {
        (var insideX, var insideY) = (cfg.InsideSize.X, cfg.InsideSize.Y);
        (var outsideX, var outsideY) = (cfg.OutsideSize.X, cfg.OutsideSize.Y);
        var gap = cfg.Gap > FP.Zero ? cfg.Gap : FP.One;
        if (!IsWide)
        {
            for (var x = outsideY; x >= -outsideY; x -= gap)
            {
                if (!border.CheckXSafe(center.x + x))
                    continue;

                for (var z = -outsideX; z < -insideX; z += gap)
                {
                    Add(center, x, z);
                    Add(center, x, -z);
                }
            }
        }

        if (IsTall)
            return;

        for (FP x = outsideY.AsInt(); x > insideY; x -= gap)
        {
            for (var z = -insideX; z <= insideX; z += gap)
            {
                if (!border.CheckYSafe(center.z + z))
                    continue;

                Add(center, x, z);
                Add(center, -x, z);
            }
        }
    }
}
