/*
 * Builds a Skeleton from an XML file and the files that it names in "from". Read creates a reader
 * whose m_skeleton the whole chain fills in turn, the base first, so that later files override its
 * settings. Within a file, bones, skins and clips are read in the order in which they are written
 * and then checked; problems are reported, and reading goes on. Finish comes last, because it
 * measures the bones that were read.
 */
using System.Numerics;
using System.Xml.Linq;

namespace Engine;

/// <summary>Reads a skeleton file, after the one that it is based on.</summary>
internal sealed class SkeletonReader
{
    /// <summary>
    /// Also ends circular chains: the first file has depth 0, so up to eight bases are read below
    /// it, and a "from" at depth 8 is reported instead of followed.
    /// </summary>
    private const int c_maxDepth = 8;

    private readonly Skeleton m_skeleton = new();

    public static Skeleton Read(AssetFile file)
    {
        var reader = new SkeletonReader();
        reader.ReadFile(file, depth: 0);
        // The root is there from the start, so a count of 1 means that no bone was read.
        return reader.m_skeleton.Bones.Count > 1 ? reader.Finish() : MakeMissing();
    }

    public static Skeleton MakeMissing()
    {
        var reader = new SkeletonReader();
        reader.m_skeleton.Bones[0].Sprite = Sprites.Missing;
        return reader.Finish();
    }

    private void ReadFile(AssetFile asset, int depth)
    {
        var file = new AuthoredFile(asset, Skeleton.Extension);
        if (file.Root is not { } root)
            return;

        if (root.Attribute("from") is { } from)
        {
            if (depth < c_maxDepth && asset.Library.ReadFile(from.Value + Skeleton.Extension) is { } bytes)
                ReadFile(new AssetFile(asset.Library, from.Value, bytes), depth + 1);
            else
                file.Report(from, depth < c_maxDepth ? $"there is no skeleton {from.Value}" : "skeletons build on each other in a circle");
        }

        file.Fill(m_skeleton.Bones[0], root, "from");
        foreach (var element in root.Elements())
        {
            switch (element.Name.LocalName)
            {
                case "Bone":
                    ReadBone(file, element, parent: 0);
                    break;
                // ReadSkin looks up bones at once, so a skin can only name those written above it
                // or in a base. The bones of clips are looked up in Check, so a clip may come
                // before them.
                case "Skin":
                    ReadSkin(file, element);
                    break;
                case "Clip":
                    m_skeleton.Clips.Read(file, element);
                    break;
                default:
                    file.Report(element, $"there is no element {element.Name.LocalName}");
                    break;
            }
        }

        Check(file, root);
    }

    /// <summary>Reads a bone and those below it. A bone that an included file has defined keeps its parent, and gets the new settings.</summary>
    private void ReadBone(AuthoredFile file, XElement element, int parent)
    {
        var name = element.Attribute("name")?.Value ?? "";
        var index = m_skeleton.IndexOf(name);
        if (index < 0)
        {
            // The index that Add is about to give the bone. It is higher than the parent's, which
            // keeps parents before their children.
            index = m_skeleton.Bones.Count;
            m_skeleton.Add(new Bone { Name = name, Parent = parent });
        }
        else if (index == 0)
        {
            // The root is stored under the empty name, so a missing name finds index 0. Returning
            // here skips the bones below as well.
            file.Report(element, "a bone needs a name");
            return;
        }

        file.Fill(m_skeleton.Bones[index], element, "name");
        foreach (var child in element.Elements())
            ReadBone(file, child, index);
    }

    /// <summary>
    /// Reads a skin. An attribute names a colour, which is set for all bones that use it, or a bone, whose sprite is replaced; "none" removes it. One
    /// attribute may do both.
    /// </summary>
    private void ReadSkin(AuthoredFile file, XElement element)
    {
        var skin = m_skeleton.AddSkin(element.Attribute("name")?.Value ?? "");
        foreach (var attribute in element.Attributes().Where(a => a.Name.LocalName != "name"))
        {
            var name = attribute.Name.LocalName;
            foreach (var word in attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (Color.TryParse(word, out var color))
                    skin.Colors[name] = color;
                else if (m_skeleton.IndexOf(name) is > 0 and var bone)
                    skin.Sprites[bone] = word == "none" ? null : Sprites.Find(word) ?? MissingSprite(file, attribute, word);
                else
                    file.Report(attribute, $"there is no bone {name}, and \"{word}\" is no colour");
            }
        }
    }

    private static Sprite MissingSprite(AuthoredFile file, XAttribute attribute, string name)
    {
        file.Report(attribute, $"there is no sprite {name}");
        return Sprites.Missing;
    }

    /// <summary>Reports unknown bones and colours, and sprites that aren't on the skeleton's texture.</summary>
    private void Check(AuthoredFile file, XElement root)
    {
        foreach (var channel in m_skeleton.Clips.Channels.Where(c => m_skeleton.IndexOf(c.Target) < 0))
            file.Report(root, $"a clip moves the bone {channel.Target}, which isn't there");

        // Only the default skin is asked: a colour that just another skin gives would turn white
        // in the rest, where ColorOf finds nothing.
        bool IsKnown(string color) => color.Length == 0 || m_skeleton.Default.Colors.ContainsKey(color) || Color.TryParse(color, out _);
        foreach (var bone in m_skeleton.Bones.Where(b => !IsKnown(b.Color)))
            file.Report(root, $"the colour {bone.Color} of {bone.Name} is given nowhere");

        m_skeleton.AnySprite = FindSprites().FirstOrDefault(s => s != Sprites.Missing) ?? Sprites.Missing;
        foreach (var sprite in FindSprites().Where(s => s != Sprites.Missing && s.Texture != m_skeleton.AnySprite.Texture).Distinct())
            file.Report(root, $"{sprite.Name} isn't on the same picture file as {m_skeleton.AnySprite.Name}");
    }

    /// <summary>
    /// SkinNames leaves out the default skin, so its empty name is appended. OfType drops the nulls
    /// of bones without a sprite and of "none".
    /// </summary>
    private IEnumerable<Sprite> FindSprites() =>
        m_skeleton.Bones.Select(b => b.Sprite)
            .Concat(m_skeleton.SkinNames.Append("").SelectMany(n => m_skeleton.FindSkin(n)!.Sprites.Values))
            .Concat(m_skeleton.Clips.Sprites)
            .OfType<Sprite>();

    /// <summary>Calculates the bounds of the figure, and returns the finished skeleton.</summary>
    private Skeleton Finish()
    {
        var pose = new BonePose[m_skeleton.Bones.Count];
        // Starts inside out, so that any area replaces both corners. If no bone has a sprite,
        // low.X stays above high.X, and Bounds isn't set.
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < pose.Length; i++)
        {
            pose[i] = new BonePose(m_skeleton.Bones[i]);
            pose[i].Place(i == 0 ? Matrix3x2.Identity : pose[m_skeleton.Bones[i].Parent].World);
            if (m_skeleton.SpriteOf(i, m_skeleton.Default) is { } sprite)
                SkeletonPart.Include(SkeletonPart.AreaOf(sprite, m_skeleton.Bones[i]), pose[i].World, ref low, ref high);
        }

        if (low.X <= high.X)
        {
            // Room for animations: clips move parts by less than half of the figure's size.
            var room = new Vector2(Math.Max(high.X - low.X, high.Y - low.Y) / 2);
            // Makes the width symmetrical around the root, for figures that are mirrored. With x
            // from -1 to 3 and y from 0 to 2, room is 2 and side is 3, so the bounds reach from -5
            // to 5 and from -2 to 4.
            var side = Math.Max(Math.Abs(low.X), Math.Abs(high.X));
            low.X = -side;
            high.X = side;
            m_skeleton.Bounds = new Rect(low - room, high - low + (room * 2));
        }

        return m_skeleton;
    }
}
