namespace Tallowen.Data.Saves;

/// <summary>What can be wrong with a player's saves.</summary>
public enum SaveTrouble
{
    None,

    /// <summary>They were damaged beyond their backups: he begins anew, and they lie aside.</summary>
    Unreadable,

    /// <summary>One was lost or damaged, and its backup serves: the last change may be missing.</summary>
    Restored,

    /// <summary>The disk is full, or the folder can't be written: it is tried again with each change.</summary>
    NotKept,

    /// <summary>The folder can't be used at all: nothing of this game is kept, and what lies there stays as it is.</summary>
    NoFolder,
}
