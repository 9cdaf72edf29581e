using System.Numerics;
using System.Xml.Linq;
using Engine;

namespace ContentBuilder;

/// <summary>Scene of a skill preview: the actor hits an enemy twice, who staggers at the first hit and dies at the second.</summary>
internal sealed class SkillScene(XElement script)
{
    /// <summary>In frames.</summary>
    private const int c_length = 46, c_firstBlow = 2, c_secondBlow = 20, c_windUp = 3, c_flight = 6;

    /// <summary>Distance between the actor's outline and the middle of a new projectile.</summary>
    private const float c_gap = 0.45f;

    private static readonly Vector3 s_actorsPlace = new(-1.6f, 0, 0), s_foesPlace = new(1.6f, 0, 0), s_chest = new(0, 0.8f, 0);

    /// <summary>Turns effects towards the camera. They are made for battles, which are seen from above, and where projectiles fly along z.</summary>
    private static readonly Quaternion s_upright = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2);
    private static readonly Quaternion s_rightwards = Quaternion.Concatenate(s_upright, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI / 2));

    private static readonly string[] s_attributes = ["name", "actor", "scale", "shot", "hit", "upright"];

    private readonly SceneObject m_stage = new("stage");
    private SceneObject? m_shot;
    private Vector3 m_muzzle;

    /// <exception cref="InvalidDataException">The script has an unknown element or attribute, or lacks one.</exception>
    public static void Check(XElement script)
    {
        if (script.Name != "Film")
            throw new InvalidDataException($"there is no element {script.Name}");

        var names = script.Attributes().Select(static attribute => attribute.Name.LocalName).ToArray();
        if (names.Except(s_attributes).FirstOrDefault() is { } unknown)
            throw new InvalidDataException($"Film has no {unknown}");

        if (s_attributes[..2].Except(names).FirstOrDefault() is { } missing)
            throw new InvalidDataException($"a film needs its {missing}");
    }

    /// <summary>Plays the scene and returns the stage once for each frame.</summary>
    public IEnumerable<SceneObject> Play()
    {
        // A film must have the same bytes on every machine, or a player's next update brings it anew.
        GameRandom.Particles = new(1);
        var foe = AddModel("Model/Monster/Bandit", s_foesPlace, 1);
        var actor = AddModel(ReadAttribute("actor")!, s_actorsPlace, (float?)script.Attribute("scale") ?? 1);
        actor.Scale = new(-1, 1);
        for (var picture = 0; picture < c_length; picture++)
        {
            var isLast = picture >= c_secondBlow;
            UpdateFight(actor, foe, picture - (isLast ? c_secondBlow : c_firstBlow), isLast);
            EngineLoop.Step(1f / Film.PicturesPerSecond);
            yield return m_stage;
        }

        EngineLoop.Reset();
    }

    private void UpdateFight(SkeletonRenderer actor, SkeletonRenderer foe, int sinceBlow, bool isLast)
    {
        var flown = (sinceBlow - c_windUp) / (float)c_flight;
        if (sinceBlow == 0 && !actor.Play("attack", track: 1))
            actor.Play("strike", track: 1);

        if (flown == 0 && ReadAttribute("shot") is { } shot)
            m_shot = Make(shot, m_muzzle = FindMuzzle(actor), (bool?)script.Attribute("upright") == true ? s_upright : s_rightwards);

        m_shot.OrNull()?.Transform.LocalPosition = Vector3.Lerp(m_muzzle, s_foesPlace + s_chest, flown);
        if (flown != 1)
            return;

        EngineObject.Destroy(m_shot);
        foreach (var effect in (ReadAttribute("hit") ?? "Effect/Battle/eff_Hit").Split(' '))
            Make(effect, s_foesPlace + s_chest, s_upright);

        foe.Play(isLast ? "die" : "hit", track: 1);
    }

    /// <summary>Start of a projectile: just in front of the actor's outline, at half its height.</summary>
    private static Vector3 FindMuzzle(SkeletonRenderer actor)
    {
        var mesh = new MeshBuilder();
        actor.BuildPart(mesh, actor.Transform.ToWorld);
        var outline = mesh.Vertices.ToArray();
        return new(outline.Max(static corner => corner.Position.X) + c_gap, outline.Max(static corner => corner.Position.Y) / 2, 0);
    }

    private SkeletonRenderer AddModel(string model, Vector3 place, float scale)
    {
        Make("Model/Player/ActorShadowCmpt", place, s_upright).Transform.LocalScale *= scale;
        var figure = Make(model, place, Quaternion.Identity).GetInChildren<SkeletonRenderer>()!;
        figure.Transform.LocalScale *= scale;
        return figure;
    }

    private SceneObject Make(string template, Vector3 place, Quaternion turn)
    {
        var made = (Assets.Load<Template>(template) ?? throw new InvalidDataException($"there is no template {template}")).Make(m_stage.Transform);
        (made.Transform.LocalPosition, made.Transform.LocalRotation) = (place, Quaternion.Concatenate(made.Transform.LocalRotation, turn));
        return made;
    }

    private string? ReadAttribute(string attribute) => script.Attribute(attribute)?.Value;
}
