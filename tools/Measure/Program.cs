using Tindra.Measure;

switch (args)
{
    case ["data"]:
        DataSpeed.Print();
        return 0;
    case ["space"]:
        SpaceSpeed.Print();
        return 0;
    case ["interface"]:
        InterfaceSpeed.Print();
        return 0;
    case ["travelers"]:
        return TravelerSpeed.Run();
    case ["sound"]:
        SoundSpeed.Print();
        return 0;
    case ["game"]:
        return GameSpeed.Run();
    case ["world"]:
        return WorldMeasure.Run("gallery/camp");
    case ["world", var template]:
        return WorldMeasure.Run(template);
    default:
        Console.Error.WriteLine("""
            measure data     tables, texts and saves
            measure space    ways, contacts and the game server
            measure travelers  24 travelers at large, without drawing
            measure interface    a full screen: opened, painted, shown
            measure sound    recording, opening and mixing
            measure game     the real game with six open places: its rules, and drawing it from everywhere
            measure world    a frame of the Lamp camp with sixteen travelers, 720 x 1280, medium quality
            measure world "gallery/strolling, all"    the same for any template with a camera
            """);
        return 2;
}
