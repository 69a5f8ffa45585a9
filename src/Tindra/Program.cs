Console.WriteLine("Tindra");
