// The scene, the clocks and the game's services are one per process, so tests of one project run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
