using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Makes a hero slide along walls when moved by the joystick.</summary>
public static class InputMoveCtrlAgent
{
    /// <summary>Distance to a wall, in units, at which the hero begins to slide.</summary>
    private const float c_lookAhead = 0.2f;

    /// <summary>Part of the speed along the wall up to which the hero stops instead.</summary>
    private const float c_leastSlide = 0.03f;

    /// <summary>Mask of the walkable area.</summary>
    private const int c_walkable = 1;

    /// <summary>Calculates how much a wall ahead slows the hero down.</summary>
    /// <param name="colliderSpeedScale">Remaining fraction of the speed.</param>
    /// <returns>False if he moves straight against the wall.</returns>
    public static bool CheckColliderWall(Vector3 heroPos, Vector3 prefDir, out float colliderSpeedScale)
    {
        colliderSpeedScale = 1;
        prefDir.Y = 0;
        if (prefDir == Vector3.Zero)
            return true;

        var direction = Vector3.Normalize(prefDir);
        if (!WalkArea.Raycast(heroPos, heroPos + (direction * c_lookAhead), out var wall, c_walkable))
            return true;

        var along = Vector3.Normalize(new Vector3(wall.Normal.Z, 0, -wall.Normal.X));
        var slide = MathF.Abs(Vector3.Dot(direction, along));
        if (slide <= c_leastSlide)
            return false;

        colliderSpeedScale = slide;
        return true;
    }
}
