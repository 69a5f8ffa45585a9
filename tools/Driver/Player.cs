namespace Tindra.Driver;

/// <summary>
/// How far somebody has come. A new save gets it through the game's own records, before the world is built from them.
/// <c>new TestGame(Player.WithFullBag).Play()</c>, or <c>Player.WithSixPlaces with { Guests = 16 }</c> for somebody special.
/// </summary>
public sealed record Player
{
    /// <summary>The first chapter is over: three places, a first guest, and the first main quest is to be paid.</summary>
    public static readonly Player AfterFirstChapter = new() { Places = 3, Guests = 2, CampLevel = 1, Quest = 1 };

    /// <summary>The first six places are open.</summary>
    public static readonly Player WithSixPlaces = AfterFirstChapter with { Places = 6, Guests = 6, CampLevel = 4, Gold = "48360000000", Hearts = "1230000" };

    /// <summary>Quest 8 is done, so travelers can be given something; and there is much to give, to wear and to open.</summary>
    public static readonly Player WithFullBag = AfterFirstChapter with { Places = 4, Guests = 3, CampLevel = 2, Quest = 9, Things = 30, Gold = "5000000", Hearts = "5000", Ruby = 200 };

    /// <summary>The camp has reached level 7, at which the island comes.</summary>
    public static readonly Player WithIsland = WithFullBag with { Places = 6, Guests = 6, CampLevel = 7, Quest = 25, Happiness = 2, Recipes = 8, Gold = "48360000000", Hearts = "1230000", Ruby = 500 };

    /// <summary>As far, but knows nothing after the first chapter: every later page of the tutorial is due, one after the other.</summary>
    public static readonly Player WithoutLessons = WithIsland with { Pages = ConstantValue.TUTORIAL_BASECAMP_ID, Guests = 3, Happiness = 0, Things = 0, Recipes = 0, Gold = "0", Hearts = "0", Ruby = 0 };

    /// <summary>Everything that the game has is open, and everybody is here.</summary>
    public static readonly Player WithEverything = WithIsland with
    {
        Places = int.MaxValue, Guests = int.MaxValue, CampLevel = int.MaxValue, Quest = int.MaxValue, Happiness = 5, Recipes = int.MaxValue, Pieces = int.MaxValue, Gold = "1000000000000000000", Hearts = "100000000", Ruby = 5000,
    };

    /// <summary>By the names that tools take.</summary>
    public static IReadOnlyDictionary<string, Player> All { get; } = new Dictionary<string, Player>
    {
        ["new"] = new() { Pages = 0 },
        ["chapter"] = AfterFirstChapter,
        ["six"] = WithSixPlaces,
        ["bag"] = WithFullBag,
        ["island"] = WithIsland,
        ["lessons"] = WithoutLessons,
        ["everything"] = WithEverything,
    };

    /// <summary>The first so many are open, the older the higher.</summary>
    public int Places { get; init; }

    /// <summary>Travelers who live here, in the order of their table.</summary>
    public int Guests { get; init; } = 1;

    /// <summary>Level of happiness of each of them.</summary>
    public int Happiness { get; init; }

    /// <summary>At most as far as the open places let it rise.</summary>
    public int CampLevel { get; init; }

    /// <summary>The main quest in hand; 0 before the first.</summary>
    public int Quest { get; init; }

    /// <summary>The last page of the tutorial that is over. Nobody shows the way unless a test asks for it.</summary>
    public int Pages { get; init; } = ConstantValue.TUTORIAL_DECO_END;

    /// <summary>So many of each material, and some of everything else but recipes.</summary>
    public int Things { get; init; }

    /// <summary>Recipes for the island.</summary>
    public int Recipes { get; init; }

    /// <summary>Pieces that stand on the island. With any of them all of it is open, and full of guests.</summary>
    public int Pieces { get; init; }

    public string Gold { get; init; } = "100";

    public string Hearts { get; init; } = "0";

    public int Ruby { get; init; }

    /// <summary>The server says good morning. Otherwise no present stands before whatever is tested.</summary>
    public bool Mornings { get; init; }

    /// <summary>Days since the first evening. Visits begin on the third; two weeks later both are here.</summary>
    public int Days { get; init; }

    /// <summary>What only one test needs.</summary>
    public Action<LocalUserInfo>? Also { get; init; }

    internal void Write(LocalUserInfo save)
    {
        var tables = CSVDataManager.Instance;
        (save.User.gold, save.User.heart, save.User.freeCash) = (Gold, Hearts, $"{Ruby}");
        var areas = tables.TravelAreaDataList.Where(area => area.id <= Places).ToArray();
        foreach (var area in areas)
        {
            save.SaveLocalTravelData(area.id, 10 + 12 * (areas.Length - area.id + 1));
        }

        foreach (var row in tables.TravelerData.Take(Guests))
        {
            var guest = save.SaveLocalTravelerData(row.id, row);
            save.Traveler.HappyAccumulationLevel += Happiness - guest.hlv;
            guest.hlv = Happiness;
            foreach (var (part, level) in row.WardrobeLevels())
            {
                if (level <= Happiness)
                {
                    guest.OpenAcc(part);
                }
            }
        }

        // This guest is here only for as long as the round runs.
        save.Shop.isSubscribe = save.Traveler.Travelers.Exists(static guest => guest.id == 10004);
        save.SaveBaseCampData(save.BaseCamp.tier, Math.Min(CampLevel, tables.EnvironmentLevelData.TakeWhile(level => level.area_id <= areas.Length).Count()));
        RaiseLandmarks(save, tables.LandmarkDatas.Where(landmark => landmark.unlock_condition_area_id <= areas.Length).ToArray());
        if (Quest > 0)
        {
            save.SaveQuestData(Math.Min(Quest, tables.QuestData[^1].id), 0, false);
        }

        // No lesson clears 9, 10, 17 and 18.
        save.Tutorial.ClearTutorials.AddRange(Enumerable.Range(1, Pages).Except([.. save.Tutorial.ClearTutorials, 9, 10, 17, 18]));
        FillBag(save, tables);
        if (Pieces > 0)
        {
            SampleIsland.Write(save, Pieces);
        }

        save.User.firstLoginTime -= Days * TimeSpan.SecondsPerDay;
        Also?.Invoke(save);
        save.SaveAllData();
        if (Days > 0)
        {
            // The server tells by it who visits.
            WASServerClient.Instance.UpdateUserInfo(null);
        }
    }

    /// <summary>Each level of the camp has brought one, or has let one grow.</summary>
    private static void RaiseLandmarks(LocalUserInfo save, LandmarkData[] landmarks)
    {
        for (var level = 0; level < save.BaseCamp.envLevel; level++)
        {
            var id = landmarks[level % landmarks.Length].id;
            save.OpenLandMark(id, 0);
            save.LevelUpLandMark(id, Math.Min(1 + level / landmarks.Length, CSVDataManager.Instance.GetLandmarkMaxLevel(id)));
        }

        save.Landmark.drawn = save.BaseCamp.envLevel;
    }

    private void FillBag(LocalUserInfo save, CSVDataManager tables)
    {
        if (Things > 0)
        {
            Put(tables.MaterialData.Select(static row => row.id), Things);
            Put(tables.AccessoryShowData.Select(static row => row.id), 2);
            Put(tables.ItemData.Select(static row => row.id), 3);
        }

        Put(tables.DecoRecipeData.Select(static row => row.id).Take(Recipes), 1);

        void Put(IEnumerable<int> ids, int count)
        {
            foreach (var id in ids)
            {
                save.UpdateInventoryData(id, count, false);
            }
        }
    }
}
