namespace Tallowen.Art.Synth.Music;

/// <summary>The one tune of the game in its forms: plain, adorned, and the quieter middle part, each eight bars.</summary>
public static class Theme
{
    public const string Plain =
        "1 2 3 5 6 - 5 3 | 5 - 3 2 3 - - - | 2 3 5 6 1' - 6 5 | 6 - 5 3 5 - - - |" +
        "6 - 1' 6 5 - 3 5 | 6 5 3 2 1 - 2 3 | 1 2 3 5 6 - 1' 6 | 5 3 2 3 1 - - .";

    public const string Adorned =
        "1 23 3 5 6 65 5 3 | 5 56 3 2 ^3 - - 35 | 2 35 5 6 1' 2'1' 6 5 | 6 - 56 53 ^5 - - - |" +
        "61' 2' 1' 6 5 65 3 5 | 6 5 35 32 1 12 2 3 | 1 23 5 6 1' - 2' 1' | 6 5 32 3 1 - - .";

    public const string Chords = "D | D,Bm | Em,Bm | G,A | Bm,D | Em,Bm | G | A,D";

    public const string Middle =
        "6, - 1 2 3 - 2 1 | 2 - 3 5 ^3 - - . | 5 - 6 5 3 - 2 3 | 5 3 2 1 2 - - . |" +
        "3 - 5 6 1' - 6 5 | 6 - 5 3 5 - 6 - | 1' - 2' 1' 6 - 5 3 | 2 3 5 6 5 - - -";

    public const string MiddleChords = "Bm | A,F#m | D | A | Bm | G,D | G,Bm | A";
}
