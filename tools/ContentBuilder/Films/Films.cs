/*
 * Turns each scene of the film lists into a video file, as one build job whose sources include all
 * folders that affect the pictures. RenderFilms plays the scenes one after another with the built
 * assets loaded, and the camera captures each frame. A faulty scene is reported at its line, and
 * the rest are still checked.
 */
using System.Xml.Linq;
using Engine;

namespace ContentBuilder;

/// <summary>Renders the skill preview videos that content/films describes.</summary>
internal static class Films
{
    /// <summary>Folders whose files affect the films. When one changes, the films are rendered again.</summary>
    private static readonly string[] s_sources =
    [
        "tools/ContentBuilder/Films", "content/films", "content/Figures", "content/Map/Bamboo", "content/Model", "content/Effect/Battle",
        "content/Effect/FaBao",
        .. "Actors Beasts Effects FaBao Field Figures Lands Monsters Pets ShenJi".Split(' ').Select(static atlas => "content/art/" + atlas),
    ];

    public static void RenderAll(Build build)
    {
        var lists = build.Find("content/films", "*.films").ToArray();
        if (lists.Length == 0)
            return;

        build.RunJobs("Filming", [new Job("films", [.. s_sources.SelectMany(folder => build.Find(folder, "*"))], () => RenderFilms(build, lists))]);
    }

    private static List<(string, byte[])> RenderFilms(Build build, string[] lists)
    {
        using var built = new BuiltAssets(build);
        using var camera = new FilmCamera();
        var (films, isValid) = (new List<(string, byte[])>(), true);
        foreach (var list in lists)
        {
            foreach (var scene in XDocument.Load(list, LoadOptions.SetLineInfo).Root!.Elements())
            {
                try
                {
                    SkillScene.Check(scene);
                    // Play returns the same stage each time and moves it on between frames. This
                    // works because CaptureFrame records the stage before the next step, and
                    // leaves only painting and encoding to other threads. WhenAll keeps the order
                    // of the frames.
                    var pictures = Task.WhenAll(new SkillScene(scene).Play().Select(camera.CaptureFrame)).Result;
                    films.Add(($"Video/{scene.Attribute("name")?.Value}.bytes", Film.Write(pictures)));
                }
                catch (InvalidDataException e)
                {
                    build.Report(list, ((System.Xml.IXmlLineInfo)scene).LineNumber, e.Message);
                    isValid = false;
                }
            }
        }

        // One faulty scene withholds all films, including those already rendered.
        return isValid ? films : [];
    }
}
