/*
 * Feeds small, deliberately wrong repositories to the content build and checks the problems it
 * reports. The theory writes a common set of tables, lays one faulty file over it and looks for
 * the expected problem among those of the build. The other test builds twice in one temporary
 * repository, to show that the second run judges the files as they are by then. Both go through
 * Repository, which runs the build steps and shortens the paths in the problems.
 */
namespace ContentBuilder.Tests;

public sealed class RefusedContentTests
{
    [Theory]
    [InlineData("content/tables/GoodsConfig.csv", "ItemID\n7\n8\n7\n", "(4): error CONTENT: an earlier row of GoodsConfig has the same key")]
    [InlineData("content/tables/EquipUpLevelConfig.csv", "Type,Level\n1,1\n1,2\n2,1\n1,2\n",
        "(5): error CONTENT: an earlier row of EquipUpLevelConfig has the same key")]
    [InlineData("content/tables/FuncParamConfig.csv", "FuncID,FuncVal\nGoldItemId,1\n19,2\n",
        "(3): error CONTENT: an earlier row of FuncParamConfig has the same FuncID")]
    [InlineData("content/tables/PetUpgradeConfig.csv", "PetID,Level\n1,1\n1,2\n2,1\n1,2\n",
        "(5): error CONTENT: an earlier row of PetUpgradeConfig has the same PetID, Level")]
    [InlineData("content/tables/GoodsConfig.csv", "ItemID,GetWayList\n7,1;9\n", "(2): error CONTENT: GetWayList 9 names no row of GetGoodsWayConfig.WayId")]
    [InlineData("content/tables/AITaskConfig.csv", "ID,SubAIList\n1,2\n2,3\n3,1\n",
        "(2): error CONTENT: SubAIList leads back to the row itself: 1 → 2 → 3 → 1")]
    [InlineData("content/tables/ChapterConfig.csv", "ChapterID,StageCount\n1,2\n", "(2): error CONTENT: StageCount is 2, and chapter 1 has 0 levels")]
    [InlineData("content/tables/LevelBaseConfig.csv", "LevelID,MapBorderParam\n1,-8;8;0;0\n2,-8;8;14;0\n",
        "(3): error CONTENT: MapBorderParam has one border at 0, which means none")]
    [InlineData("content/tables/LevelWaveConfig.csv", "LevelID,WaveID,TriggerType,TriggerTime,TriggerParams\n1,1,1,0,\n1,2,WAVE_MONSTER_COUNT_PERCENT,5,1;50\n",
        "(3): error CONTENT: TriggerTime is 5, and 0 in wave 1, which it waits for")]
    [InlineData("content/tables/LevelWaveConfig.csv",
        "LevelID,WaveID,EndType,TriggerType,TriggerParams\n1,1,KillAll,1,\n1,2,,WAVE_MONSTER_COUNT_PERCENT,1;50\n",
        "(3): error CONTENT: wave 1 holds this one up")]
    [InlineData("content/tables/TextConfig.csv", "ID,ArgNum,Content\n1,2,{0} of one\n", "(2): error CONTENT: the text takes 1 values, not 2")]
    [InlineData("content/tables/TextConfig.en.csv", "ID,Content\n1,{0} and {1}\n", "(2): error CONTENT: the text takes 2 values, the original 1")]
    [InlineData("content/tables/TextConfig.en.csv", "ID,Content\n5,Five\n", "(2): error CONTENT: there is no row ID 5 to translate")]
    [InlineData("content/tables/TextConfig.en.csv", "ID,Content\n1,{0}\n2,two\n2,too\n", "(4): error CONTENT: there is no further row ID 2 to translate")]
    [InlineData("content/tables/TextConfig.en.csv", "Content\n{0}\ntwo\nthree\n", "(4): error CONTENT: there is no further row to translate")]
    [InlineData("content/tables/TextConfig.en.csv", "ID,Content\n1,{0}\n",
        "content/tables/TextConfig.csv(3): error CONTENT: \"二\" has no text in the language \"en\"")]
    [InlineData("content/tables/ModelConfig.csv", "ModelID,ModelFile\n1,Config/ResBin/TextConfig\n2,Config/ResBin/TextConfig\n3,Model/Nobody\n",
        "(4): error CONTENT: there is no file Model/Nobody")]
    [InlineData("content/tables/GoodsConfig.csv", "ItemID,Nmae\n7,x\n", "(1): error CONTENT: GoodsConfig has no field Nmae")]
    [InlineData("content/tables/GoodsConfig.csv", "7,Sword\n8,Axe\n", "(1): error CONTENT: GoodsConfig has no field 7")]
    [InlineData("content/tables/GodsConfig.csv", "ItemID\n7\n", "(1): error CONTENT: no record class is called GodsConfig")]
    [InlineData("content/tables/GoodsConfig.csv", "ItemID,Quality\n7,COLOR_LILA\n",
        "(2): error CONTENT: Quality \"COLOR_LILA\": \"COLOR_LILA\" is neither a number nor a name in the code")]
    [InlineData("content/tables/GoodsConfig.csv", "ItemID,Func.ArrFuncParam\n7,1;2;3;4\n",
        "(2): error CONTENT: Func.ArrFuncParam \"1;2;3;4\": ArrFuncParam has room for 3, not 4")]
    [InlineData("content/art/Common/ok.svg", "<svg", "(1): error CONTENT: ")]
    [InlineData("content/art/Common/ok.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"4\" height=\"4\" data-also=\"ok\"/>",
        "(1): error CONTENT: Art/Common has a sprite ok, and Art/Common too")]
    [InlineData("content/sounds/click.sound", "string\n  A4 H9\n", "(2): error CONTENT: \"H9\" is no tone")]
    [InlineData("content/sounds/click.sound", "string\n  [ A4\nwood\n  A4\n", "(2): error CONTENT: \"[\" lacks its \"]*2\"")]
    [InlineData("content/art/Common/ok.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\">\n<g filter=\"url(#wsh)\"/></svg>",
        "(2): error CONTENT: there is no url(#wsh)")]
    [InlineData("content/films/x.films", "<Films>\n  <Film name=\"x\" actor=\"y\" shto=\"z\"/>\n</Films>", "(2): error CONTENT: Film has no shto")]
    [InlineData("content/Config/X/x.json", "[\n  {\"asset\": }\n]", "(2): error CONTENT: ")]
    [InlineData("content/Mat/x.material", "shader Sprite\n_Colour 1,1,1,1", "(2): error CONTENT: Sprite has no _Colour")]
    [InlineData("content/Figures/x.animator", "<Animator>\n  <State name=\"a\" then=\"b\"/>\n</Animator>", "(2): error CONTENT: there is no state b")]
    [InlineData("content/UI/X.xml", "<Node>\n  <Buton/>\n</Node>", "(2): error CONTENT: ")]
    [InlineData("content/Figures/x.skeleton", "<Skeleton>\n  <Bone name=\"a\" pos=\"x\"/>\n</Skeleton>", "(2): error CONTENT: there is no Vector2 \"x\"")]
    public void Invalid_content_is_reported_with_file_and_line(string path, string text, string problem)
    {
        using var repository = new Repository();
        // GetWayList has to name a WayId. SubAIList points into its own table, which is what makes
        // the cycle 1 → 2 → 3 → 1 possible.
        repository.Write("content/links.csv", "From,To\nGoodsConfig.GetWayList,GetGoodsWayConfig.WayId\nAITaskConfig.SubAIList,AITaskConfig.ID\n");
        repository.Write("content/keys.csv", "Table,Key\nPetUpgradeConfig,PetID;Level\n");
        // Way 1 is the only one, so of the list "1;9" just the 9 is reported.
        repository.Write("content/tables/GetGoodsWayConfig.csv", "WayId\n1\n");
        repository.Write("content/tables/TextConfig.csv", "ID,Content\n1,{0}\n2,二\n");
        repository.Write("content/tables/TextConfig.en.csv", "ID,Content\n1,{0}\n2,two\n");
        // This has to come last: several cases replace a table written above, and the later text
        // wins.
        repository.Write(path, text);

        // One match among all problems is enough, since a faulty file can cause more than one: a
        // TextConfig.csv with row 1 alone also leaves row 2 of the translation without its
        // original.
        Assert.Contains(repository.Build(), p => p.StartsWith(problem[0] == '(' ? path + problem : problem, StringComparison.Ordinal));
    }

    /// <summary>
    /// Both builds share one output folder, so the second meets whatever the first has left there.
    /// </summary>
    [Fact]
    public void After_deleting_a_broken_file_only_references_to_it_are_reported()
    {
        using var repository = new Repository();
        repository.Write("content/Curves/x.curve", "none");
        repository.Write("content/Figures/x.skeleton", "<Skeleton/>");
        repository.Write("content/UI/X.xml", "<SkeletonRenderer skeleton=\"Figures/x\"/>");
        // The whole list is compared. The reference from X.xml must resolve in this run, or the
        // message expected below would say nothing about the deletion.
        Assert.Equal(["content/Curves/x.curve(1): error CONTENT: it is no curve"], repository.Build());
        repository.Delete("content/Curves/x.curve");
        repository.Delete("content/Figures/x.skeleton");
        // The curve's problem has to vanish with its file, while X.xml, itself unchanged, is now
        // at fault because its skeleton is gone.
        Assert.Equal(["content/UI/X.xml(1): error CONTENT: there is no Skeleton \"Figures/x\""], repository.Build());
    }
}
