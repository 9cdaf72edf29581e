using Engine;

namespace Smoke;

/// <summary>
/// Replaces the browser, to record opened pages, the clipboard, which all running games would share, the network, without which the game would ask before
/// each download, and optionally the microphone, to play a tone.
/// </summary>
internal sealed class FakeDesktop
{
    private readonly List<string> m_pages = [];

    public FakeDesktop(int? pitch)
    {
        App.Launch = program => m_pages.Add(program.FileName);
        App.NetworkSource = static () => NetworkKind.Local;
        if (pitch is not { } hertz)
            return;

        // These bytes are a square wave in each sample format that the device may use.
        const int bytesASecond = 44100 * 2, seconds = 40;
        var file = Path.Combine(Directory.CreateDirectory(App.SaveFolder).FullName, "microphone");
        File.WriteAllBytes(file, [.. Enumerable.Range(0, bytesASecond * seconds)
            .Select(i => (byte)((long)i / 4 * 4 * 2 * hertz / bytesASecond % 2 == 0 ? 0x3E : 0xBE))]);
        Microphone.UseTestFile(file);
    }

    /// <summary>Must be called after the game's window is open, which brings the system's clipboard.</summary>
    public static void ReplaceClipboard()
    {
        var copied = "";
        Clipboard.Read = () => copied;
        Clipboard.Write = text =>
        {
            copied = text;
            return true;
        };
    }

    /// <summary>Returns whether a page whose address contains the text was opened since the last call.</summary>
    public bool HasOpened(string words) => m_pages.RemoveAll(page => page.Contains(words, StringComparison.Ordinal)) > 0;
}
