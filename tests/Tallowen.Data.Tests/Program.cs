using Tallowen.Core.Testing;
using Tallowen.Data.Tests.Saves;

// The test of killed games starts this assembly as a program that saves without end. A rehearsal elsewhere makes it quick
// before its turn comes.
if (args is not [var folder]) return;
using (var elsewhere = new TemporaryFolder()) SaveGame.Play(elsewhere.FullName);
if (Console.ReadLine() is null) return;
while (true) Console.WriteLine(SaveGame.Play(folder));
