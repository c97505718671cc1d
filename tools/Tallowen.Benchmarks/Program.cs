// Writes one word to the console and ends.
Console.WriteLine("Tallowen");
