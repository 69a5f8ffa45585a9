/*
 * Gathers the paths of templates and pictures that the tables and constants name, and asks the
 * assets for each. The test puts a CSVDataManager into a scene of its own host, then runs
 * AskForTemplates and AskForPictures. Both leave what was not found in _missing and go on, so that
 * the closing assertion shows the whole list at once.
 */
using Tindra.Content;

namespace Tindra.Tests;

/// <summary>Every template, picture and sound that the tables and the game's code name is there.</summary>
public sealed class ReferenceTests : IDisposable
{
    /// <summary>Columns of a sheet and of the picture in it.</summary>
    private static readonly (string Sheet, string Name)[] PictureColumns =
    [
        ("icon_path", "icon_name"), ("icon_assets", "icon_name"), ("icon_asset", "icon_name"), ("ui_icon_path", "ui_icon_name"),
        ("atlas", "icon"), ("atlas", "product_icon"), ("atlas", "box_icon"), ("atlas", "front_icon"), ("atlas", "back_icon"), ("guide_img_path", "guide_img"),
    ];

    private readonly Host _host = new(new HostOptions { Clock = new ManualClock(DateTime.UnixEpoch), Content = [typeof(Root).Assembly], Seed = 1 });
    /// <summary>
    /// Many rows name the same path, so a set lists each one once, in order. Paths that differ only
    /// in case count as one.
    /// </summary>
    private readonly SortedSet<string> _missing = new(StringComparer.OrdinalIgnoreCase);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Nothing_that_is_named_is_missing()
    {
        _host.Scenes.Add(new SceneObject("Tables", new CSVDataManager()));
        AskForTemplates(CSVDataManager.Instance);
        AskForPictures();
        Assert.Empty(_missing);
    }

    /// <summary>
    /// Each line builds paths the way its table splits them into columns. A changed folder layout
    /// has to be followed here, or the test asks for the wrong names.
    /// </summary>
    private void AskForTemplates(CSVDataManager tables)
    {
        Templates(UIPath.CreateTable().Where(static screen => screen.Key is not (E_UIType.CommonRewardUI or E_UIType.GraphicTestUI)).Select(static screen => screen.Value.Path)); // Nothing opens these two.
        Templates(tables.EventData.Select(static row => string.Format(null, DefsPath.ui_event, row.event_prefab)));
        // A place needs two templates: bundle "A" with prefab "B" asks for "A/B" and
        // "A/Preview/B_Preview".
        Templates(tables.TravelPlaceDataList.SelectMany(static row => (string[])[$"{row.assets_bundle}/{row.prefab}", $"{row.assets_bundle}/Preview/{row.prefab}_Preview"]));
        Templates(Table.Load<TravelerData>("CSVDataAssets/TravelerData.csv").SelectMany(static row => (string[])[$"{row.assets_bundle}/{row.prefab}", $"{row.view_assets_bundle}/{row.view_prefab}"]));
        Templates(tables.AccessoryAllData.Select(static row => $"{row.parts_asset_bundle}/{row.prefab}"));
        Templates(Table.Load<LandmarkData>("CSVDataAssets/LandmarkData.csv").Select(static row => $"{row.assets_bundle}/{row.landmark_prefab}"));
        Templates(Table.Load<DecoObjectData>("CSVDataAssets/DecoObjectData.csv").Select(static row => $"{row.assets_bundle}/{row.prefab}"));
        Templates(tables.DecoPlaceData.SelectMany(static row => (string[])[$"{row.assets_bundle}/Place/{row.prefab}", $"{row.assets_bundle}/Preview/{row.prefab}"]));
        // Every theme must have every place's island, so 3 themes and 4 places ask for 12
        // templates.
        Templates(tables.DecoPlaceData.SelectMany(place => tables.CustomizeThemeData.Select(theme => $"{theme.path}/{place.island_prefab}")));
        Templates(tables.BGMDatas.Select(static row => $"{row.assets_bundle}/{row.prefab}"));
        Templates(((string[])[DefsPath.whale_big_object, DefsPath.whale_cloud_object, DefsPath.whale_cloud_explode]).Select(static name => $"{DefsPath.environment_object_path}/{name}"));
        Templates([$"{DefsPath.travel_area_effect_path}/{DefsPath.landmark_level_up}"]);
        Templates(((string[])[DefsPath.treasure_material_object, DefsPath.treasure_recipe_object]).Select(static name => $"{DefsPath.treasure_object_path}/{name}"));
    }

    private void AskForPictures()
    {
        foreach (var table in TableTextTests.Records)
        {
            // The record type is known only at run time, so Load is made for it by reflection. The
            // file is found by the type's name, which must therefore match the name of the CSV.
            var rows = (Array)typeof(Table).GetMethod(nameof(Table.Load))!.MakeGenericMethod(table).Invoke(null, [$"CSVDataAssets/{table.Name}.csv"])!;
            foreach (var (sheetColumn, nameColumn) in PictureColumns)
            {
                // GetField gives null for a column that the record lacks. A pair counts only when
                // the record has both of its columns, and one table may match several pairs.
                if (table.GetField(sheetColumn) is { } sheet && table.GetField(nameColumn) is { } name)
                {
                    foreach (var row in rows)
                    {
                        Picture((string)sheet.GetValue(row)!, (string)name.GetValue(row)!);
                    }
                }
            }
        }
    }

    private void Templates(IEnumerable<string> paths) => _missing.UnionWith(paths.Where(static path => !Assets.Exists(path)));

    private void Picture(string sheet, string name)
    {
        // An empty sheet or name means that the row names no picture. The name "b" is passed over
        // as well.
        if (sheet.Length > 0 && name.Length > 0 && name != "b" && Assets.Load<Sprite>($"{sheet}/{name}") is null)
        {
            _missing.Add($"{sheet}/{name}");
        }
    }
}
