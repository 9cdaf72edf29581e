using System.Globalization;

namespace Engine;

/// <summary>A tree of groups: a file with a path on each line, "Scene/Skill", and perhaps the group's volume after it.</summary>
public sealed class AudioMixer : EngineObject
{
    private readonly Dictionary<string, AudioGroup> m_groups = [];

    /// <summary>The groups whose path is this one or ends with it: "Skill" finds "Scene/Skill".</summary>
    public IEnumerable<AudioGroup> Find(string path) =>
        m_groups.Values.Where(g => g.Path == path || g.Path.EndsWith("/" + path, StringComparison.Ordinal));

    internal static AudioMixer Read(AssetFile file)
    {
        var mixer = new AudioMixer();
        foreach (var line in file.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var words = line.Split(' ', 2);
            var group = mixer.GetOrAdd(words[0]);
            group.Volume = words.Length > 1 ? float.Parse(words[1], CultureInfo.InvariantCulture) : 1;
        }

        return mixer;
    }

    private AudioGroup GetOrAdd(string path)
    {
        if (!m_groups.TryGetValue(path, out var group))
        {
            var slash = path.LastIndexOf('/');
            m_groups[path] = group = new AudioGroup(path, slash < 0 ? null : GetOrAdd(path[..slash]));
        }

        return group;
    }
}
