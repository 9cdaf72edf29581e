using System.Numerics;

namespace Q9Game;

/// <summary>Draws an effect that is a line.</summary>
public interface ILineRenderController
{
    void SetPosition(Vector3 head, Vector3 tail)
    {
        BeginSetPoint();
        AddPoint(head);
        AddPoint(tail);
        EndSetPoint();
    }

    /// <summary>Clears the points.</summary>
    void BeginSetPoint();

    void AddPoint(Vector3 pos);

    void EndSetPoint();
}
