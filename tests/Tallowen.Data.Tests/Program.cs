using Tallowen.Data.Tests.Saves;

// The test of killed games starts this assembly as a program that saves without end.
while (args is [var folder]) Console.WriteLine(SaveGame.Play(folder));
