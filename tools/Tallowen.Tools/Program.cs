Console.WriteLine("Tallowen");
