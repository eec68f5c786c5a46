System.Console.WriteLine("Velmora!");
