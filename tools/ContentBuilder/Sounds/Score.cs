using System.Globalization;

namespace ContentBuilder;

/// <summary>A note in seconds and hertz. The pitch may slide.</summary>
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

    /// <summary>From -1, left, to 1.</summary>
    public float Pan { get; set; }

    /// <summary>How long a struck or plucked note rings, as a factor.</summary>
    public float Ring { get; set; } = 1;

    /// <summary>From 0, dull, to 1.</summary>
    public float Bright { get; set; } = 0.5f;

    public List<Note> Notes { get; } = [];
}

/// <summary>A recipe for a sound or a piece of music; docs/content.md tells the notation.</summary>
internal sealed class Score
{
    private readonly Stack<Phrase> m_open = [];
    private float m_beat = 1;

    public List<Voice> Voices { get; } = [];

    /// <summary>Seconds until the last note ends.</summary>
    public float Length { get; private set; }

    /// <summary>What rings on at the end is heard at the beginning.</summary>
    public bool Loops { get; private set; }

    /// <summary>How much of the sound comes back from the walls.</summary>
    public float Room { get; private set; } = 0.15f;

    /// <returns>Null when something is wrong, which is reported.</returns>
    public static Score? Read(Build build, string file)
    {
        var score = new Score();
        var isWell = true;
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
                    (voice, time) = (score.Begin(words), 0);
                }

                foreach (var word in words)
                {
                    time = score.Read(voice ?? throw new FormatException($"nothing plays {word}"), word, time, line);
                }
            }
            catch (FormatException e)
            {
                build.Report(file, line + 1, e.Message);
                isWell = false;
            }
        }

        ReportOpen();
        return isWell ? score : null;

        void ReportOpen()
        {
            foreach (var phrase in score.m_open)
            {
                build.Report(file, phrase.Line + 1, "\"[\" lacks its \"]*2\"");
                isWell = false;
            }

            score.m_open.Clear();
        }
    }

    /// <returns>Null for a line that holds for the whole piece.</returns>
    private Voice? Begin(Queue<string> words)
    {
        var first = words.Dequeue();
        switch (first)
        {
            case "loop":
                Loops = true;
                return null;
            case "tempo":
                m_beat = 60 / Number(words.Dequeue());
                return null;
            case "room":
                Room = Number(words.Dequeue());
                return null;
        }

        var voice = new Voice(Instruments.Find(first) ?? throw new FormatException($"there is no instrument {first}, only {Instruments.Names}"));
        while (words.TryPeek(out var word) && word.Split('=') is [var name, var value])
        {
            words.Dequeue();
            Set(voice, name, Number(value));
        }

        Voices.Add(voice);
        return voice;
    }

    private static void Set(Voice voice, string name, float value)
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

    /// <returns>When the next word's turn is.</returns>
    private float Read(Voice voice, string word, float time, int line)
    {
        if (word.StartsWith("]*", StringComparison.Ordinal)) return Repeat(voice, int.Parse(word[2..], CultureInfo.InvariantCulture), time);
        if (word != "[") return Add(voice, word, time);
        m_open.Push(new Phrase(voice.Notes.Count, time, line));
        return time;
    }

    private float Repeat(Voice voice, int count, float end)
    {
        if (!m_open.TryPop(out var phrase)) throw new FormatException("\"]\" lacks its \"[\"");
        var (notes, length) = (voice.Notes[phrase.FirstNote..], end - phrase.Start);
        for (var i = 1; i < count; i++)
        {
            voice.Notes.AddRange(notes.Select(note => note with { Start = note.Start + i * length }));
        }

        end = phrase.Start + count * length;
        Length = Math.Max(Length, end);
        return end;
    }

    private float Add(Voice voice, string word, float time)
    {
        var parts = word.TrimEnd('!').Split(':');
        var length = m_beat * (parts.Length > 1 ? Number(parts[1]) : 1);
        foreach (var pitches in parts[0] == "-" ? [] : parts[0].Split('+'))
        {
            var slide = pitches.Split('>');
            voice.Notes.Add(new Note(time, length, Pitch.Of(slide[0]), Pitch.Of(slide[^1]), word.EndsWith('!') ? 1 : 0.7f));
        }

        Length = Math.Max(Length, time + length);
        return time + length;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>What began with "[" and is played again at its "]*3". It may run over several lines.</summary>
    private readonly record struct Phrase(int FirstNote, float Start, int Line);
}
