using System.Globalization;

namespace ContentBuilder;

/// <summary>A note, in seconds and hertz. Its pitch slides from one value to the other.</summary>
internal readonly record struct Note(float Start, float Length, float From, float To, float Volume)
{
    public bool Slides => From != To;

    public float PitchAt(float time) => !Slides ? From : From * MathF.Pow(To / From, Math.Clamp(time / Length, 0, 1));
}

/// <summary>One instrument's notes.</summary>
internal sealed class Voice(Instrument instrument)
{
    public Instrument Instrument { get; } = instrument;

    public float Volume { get; set; } = 1;

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; set; }

    /// <summary>Factor on the time that struck or plucked notes ring.</summary>
    public float Ring { get; set; } = 1;

    /// <summary>From 0 (dull) to 1.</summary>
    public float Bright { get; set; } = 0.5f;

    public List<Note> Notes { get; } = [];
}

/// <summary>A sound or piece of music in the notation of docs/content.md.</summary>
internal sealed class Score
{
    private readonly Stack<Phrase> m_openPhrases = [];
    private float m_beat = 1;

    public List<Voice> Voices { get; } = [];

    /// <summary>Seconds until the last note ends.</summary>
    public float Length { get; private set; }

    /// <summary>Whether notes that ring past the end go on at the beginning.</summary>
    public bool Loops { get; private set; }

    /// <summary>Amount of reverb.</summary>
    public float Room { get; private set; } = 0.15f;

    /// <returns>Null when the file has errors, which are reported.</returns>
    public static Score? Read(Build build, string file)
    {
        var score = new Score();
        var isValid = true;
        Voice? voice = null;
        var time = 0f;
        foreach (var (line, text) in File.ReadLines(file).Index())
        {
            try
            {
                var words = new Queue<string>(text.TrimStart().StartsWith('#') ? [] : text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
                if (words.Count > 0 && !char.IsWhiteSpace(text[0]))
                {
                    ReportOpen();
                    (voice, time) = (score.StartLine(words), 0);
                }

                foreach (var word in words)
                    time = score.ReadWord(voice ?? throw new FormatException($"nothing plays {word}"), word, time, line);
            }
            catch (FormatException e)
            {
                build.Report(file, line + 1, e.Message);
                isValid = false;
            }
        }

        ReportOpen();
        return isValid ? score : null;

        void ReportOpen()
        {
            foreach (var phrase in score.m_openPhrases)
            {
                build.Report(file, phrase.Line + 1, "\"[\" lacks its \"]*2\"");
                isValid = false;
            }

            score.m_openPhrases.Clear();
        }
    }

    /// <summary>Reads the beginning of a line: a new voice, or a setting of the whole piece.</summary>
    private Voice? StartLine(Queue<string> words)
    {
        var first = words.Dequeue();
        switch (first)
        {
            case "loop":
                Loops = true;
                return null;
            case "tempo":
                m_beat = 60 / ParseNumber(words.Dequeue());
                return null;
            case "room":
                Room = ParseNumber(words.Dequeue());
                return null;
        }

        var voice = new Voice(Instruments.Find(first) ?? throw new FormatException($"there is no instrument {first}, only {Instruments.Names}"));
        while (words.TryPeek(out var word) && word.Split('=') is [var name, var value])
        {
            words.Dequeue();
            SetOption(voice, name, ParseNumber(value));
        }

        Voices.Add(voice);
        return voice;
    }

    private static void SetOption(Voice voice, string name, float value)
    {
        switch (name)
        {
            case "volume": voice.Volume = value; break;
            case "pan": voice.Pan = value; break;
            case "ring": voice.Ring = value; break;
            case "bright": voice.Bright = value; break;
            default: throw new FormatException($"there is no {name}, only volume, pan, ring and bright");
        }
    }

    /// <summary>Reads a note, a rest or a mark of a repetition.</summary>
    private float ReadWord(Voice voice, string word, float time, int line)
    {
        if (word.StartsWith("]*", StringComparison.Ordinal))
            return EndRepetition(voice, int.Parse(word[2..], CultureInfo.InvariantCulture), time);

        if (word != "[")
            return AddNote(voice, word, time);

        m_openPhrases.Push(new Phrase(voice.Notes.Count, time, line));
        return time;
    }

    private float EndRepetition(Voice voice, int count, float end)
    {
        if (!m_openPhrases.TryPop(out var phrase))
            throw new FormatException("\"]\" lacks its \"[\"");

        var (notes, length) = (voice.Notes[phrase.FirstNote..], end - phrase.Start);
        for (var i = 1; i < count; i++)
            voice.Notes.AddRange(notes.Select(note => note with { Start = note.Start + i * length }));

        end = phrase.Start + count * length;
        Length = Math.Max(Length, end);
        return end;
    }

    private float AddNote(Voice voice, string word, float time)
    {
        var parts = word.TrimEnd('!').Split(':');
        var length = m_beat * (parts.Length > 1 ? ParseNumber(parts[1]) : 1);
        foreach (var pitches in parts[0] == "-" ? [] : parts[0].Split('+'))
        {
            var slide = pitches.Split('>');
            voice.Notes.Add(new Note(time, length, Pitch.Parse(slide[0]), Pitch.Parse(slide[^1]), word.EndsWith('!') ? 1 : 0.7f));
        }

        Length = Math.Max(Length, time + length);
        return time + length;
    }

    private static float ParseNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>An open repetition: it began with "[" and ends with "]*3", maybe several lines later.</summary>
    private readonly record struct Phrase(int FirstNote, float Start, int Line);
}
