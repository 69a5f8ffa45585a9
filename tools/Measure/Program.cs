Console.WriteLine("Measure");
