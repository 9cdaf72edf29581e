/*
 * Turns the channel values of a skeleton's clips into a pose for each bone of one figure. The
 * constructor ties channels to bones and sets their rest values; after that, Apply rebuilds all
 * poses from the authored bones and lets Move add each channel's value. SkeletonRenderer mixes its
 * clips in here, and compares Version to learn when the bones must be placed again.
 */
namespace Engine;

/// <summary>Applies clips to the bones of one figure.</summary>
internal sealed class SkeletonRig : Rig
{
    private readonly Skeleton m_skeleton;

    /// <summary>Index of each channel's bone; -1 if the skeleton doesn't have it.</summary>
    private readonly int[] m_bones;

    public SkeletonRig(Skeleton skeleton)
        : base(skeleton.Clips)
    {
        m_skeleton = skeleton;
        Bones = new BonePose[skeleton.Bones.Count];
        // Runs parallel to Clips.Channels, and so to the values that Apply gets.
        m_bones = [.. Clips.Channels.Select(c => skeleton.IndexOf(c.Target))];
        for (var i = 0; i < m_bones.Length; i++)
        {
            // These channels replace a bone's value, so their rest must be what it shows without a
            // clip: visible, the skin's sprite (-1) and the authored order.
            Rest[i] = Clips.Channels[i].Property switch
            {
                "active" => 1,
                "sprite" => -1,
                "order" => m_bones[i] < 0 ? 0 : skeleton.Bones[m_bones[i]].Order,
                _ => Rest[i],
            };
        }

        Begin();
        Show();
    }

    /// <summary>The poses; the renderer calculates their world matrices.</summary>
    public BonePose[] Bones { get; }

    /// <summary>Grows with every new pose.</summary>
    public int Version { get; private set; }

    protected override void Apply(ReadOnlySpan<float> pose)
    {
        Version++;
        // Starts afresh each time, because Move adds to positions and rotations and multiplies
        // scales; on the last pose, these would pile up.
        for (var i = 0; i < Bones.Length; i++)
            Bones[i] = new BonePose(m_skeleton.Bones[i]);

        for (var i = 0; i < pose.Length; i++)
        {
            if (m_bones[i] >= 0)
                Move(ref Bones[m_bones[i]], Clips.Channels[i].Property, pose[i]);
        }
    }

    /// <summary>Applies the value of one channel to a bone.</summary>
    private static void Move(ref BonePose bone, string property, float value)
    {
        switch (property)
        {
            case "x":
                bone.Position.X += value / Sprite.PixelsPerUnit;
                break;
            case "y":
                bone.Position.Y += value / Sprite.PixelsPerUnit;
                break;
            case "rot":
                bone.Rotation += value;
                break;
            case "scaleX":
                bone.Scale.X *= value;
                break;
            case "scaleY":
                bone.Scale.Y *= value;
                break;
            case "red":
                bone.Tint.X = value;
                break;
            case "green":
                bone.Tint.Y = value;
                break;
            case "blue":
                bone.Tint.Z = value;
                break;
            case "alpha":
                bone.Tint.W = value;
                break;
            case "active":
                // Blending may give values between 0 and 1: 0.5 still shows the bone, 0.4 hides
                // it.
                bone.IsShown = value >= 0.5f;
                break;
            case "sprite":
                bone.Sprite = (int)value;
                break;
            case "order":
                // The cast cuts off the fraction, so a blended 2.7 gives 2.
                bone.Order = (int)value;
                break;
        }
    }
}
