namespace Tallowen.Client.Tests.Screens;

public sealed class LongWayTests
{
    /// <summary>Ten menus and their panels; ! is only passed through.</summary>
    private const string Menus = """
        Menu: Menu Bar
        Map: Map Bar
        Shop: Shop Coins Bar
        Role: Stage Role Bar
        Weapon: Stage Weapon Bar
        Pet: Stage Pet Bar
        Gate!: Gate
        Mission: Mission Bar
        Rank: Rank
        Bag: Bag Coins
        """;

    /// <summary>
    /// A move (+ opens a menu, = takes the place of the top one, - goes back, * opens a panel over all), the way back, and
    /// what is drawn from back to front.
    /// </summary>
    private const string Way = """
        +Map: Menu Map: Map 0, Bar 10
        +Shop: Menu Map Shop: Shop 0, Coins 10, Bar 20
        +Role: Menu Map Shop Role: Stage 0, Role 10, Bar 20
        +Weapon: Menu Map Shop Role Weapon: Stage 0, Weapon 10, Bar 20
        +Pet: Menu Map Shop Role Weapon Pet: Stage 0, Pet 10, Bar 20
        +Gate: Menu Map Shop Role Weapon Pet Gate: Gate 0
        +Mission: Menu Map Shop Role Weapon Pet Mission: Mission 0, Bar 10
        +Rank: Menu Map Shop Role Weapon Pet Mission Rank: Rank 0
        +Bag: Menu Map Shop Role Weapon Pet Mission Rank Bag: Bag 0, Coins 10
        +Shop: Menu Map Role Weapon Pet Mission Rank Bag Shop: Shop 0, Coins 10, Bar 20
        *Stage: Menu Map Role Weapon Pet Mission Rank Bag Shop: Shop 0, Coins 10, Bar 20, Stage 30
        =Weapon: Menu Map Role Weapon Pet Mission Rank Bag Weapon: Stage 0, Weapon 10, Bar 20
        -: Menu Map Role Weapon Pet Mission Rank Bag: Bag 0, Coins 10
        +Gate: Menu Map Role Weapon Pet Mission Rank Bag Gate: Gate 0
        =Role: Menu Map Role Weapon Pet Mission Rank Bag Role: Stage 0, Role 10, Bar 20
        -: Menu Map Role Weapon Pet Mission Rank Bag: Bag 0, Coins 10
        +Bag: Menu Map Role Weapon Pet Mission Rank Bag: Bag 0, Coins 10
        -: Menu Map Role Weapon Pet Mission Rank: Rank 0
        -: Menu Map Role Weapon Pet Mission: Mission 0, Bar 10
        -: Menu Map Role Weapon Pet: Stage 0, Pet 10, Bar 20
        -: Menu Map Role Weapon: Stage 0, Weapon 10, Bar 20
        -: Menu Map Role: Stage 0, Role 10, Bar 20
        -: Menu Map: Map 0, Bar 10
        """;

    [Fact]
    public void Ten_menus_keep_their_way_back_and_their_order()
    {
        using var game = new HeadlessScene();
        var states = Menus.Split('\n').Select(static line => line.Split(": ")).ToArray();
        var panels = states.SelectMany(static state => state[1].Split(' ')).Distinct().ToDictionary(
            static name => name, static name => new SceneObject(name) { Components = [new SortingGroup()] });
        var screens = new ScreenManagerEx
        {
            startState = "Menu", panels = [.. panels.Values],
            screenStates = [.. states.Select(state => new ScreenManagerEx.ScreenState
            {
                name = state[0].TrimEnd('!'), panels = [.. state[1].Split(' ').Select(name => panels[name])],
                tag = state[0].EndsWith('!') ? ScreenManagerEx.ScreenStateTag.Temporary : ScreenManagerEx.ScreenStateTag.Storable,
            })],
        };
        game.Add(new SceneObject("Screens") { Components = [screens], Children = [.. panels.Values] });
        foreach (var line in Way.Split('\n'))
        {
            var move = line.Split(':')[0];
            if (move[0] == '+') screens.PushState(move[1..]);
            else if (move[0] == '=') screens.ChangeState(move[1..]);
            else if (move[0] == '*') screens.OpenPanel(move[1..]);
            else screens.PopState();
            game.Frames(1);
            var shown = panels.Values
                .Where(static panel => panel.Active)
                .OrderBy(static panel => panel.Index)
                .Select(static panel => $"{panel.Name} {panel.Get<SortingGroup>()!.CurrentSortingOrder}");
            Assert.Equal(line, $"{move}: {string.Join(' ', screens.GetStateMemento().stateList)}: {string.Join(", ", shown)}");
        }
    }
}
