using Engine;

namespace Smoke;

/// <summary>What lies around the game: a browser that only notes its pages, and maybe a microphone that hears a tone.</summary>
internal sealed class Outside
{
    private readonly List<string> m_pages = [];

    public Outside(int? pitch)
    {
        App.Launch = program => m_pages.Add(program.FileName);
        if (pitch is not { } hertz) return;

        // These bytes are a square wave whichever kind of samples the device takes them for.
        const int bytesASecond = 44100 * 2, seconds = 40;
        var file = Path.Combine(Directory.CreateDirectory(App.SaveFolder).FullName, "microphone");
        File.WriteAllBytes(file, [.. Enumerable.Range(0, bytesASecond * seconds)
            .Select(i => (byte)((long)i / 4 * 4 * 2 * hertz / bytesASecond % 2 == 0 ? 0x3E : 0xBE))]);
        Microphone.UseTestFile(file);
    }

    /// <summary>Such a page was opened since this was last asked.</summary>
    public bool HasOpened(string words) => m_pages.RemoveAll(page => page.Contains(words, StringComparison.Ordinal)) > 0;
}
