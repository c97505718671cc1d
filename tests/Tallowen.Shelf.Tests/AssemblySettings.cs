// Services belong to the one game that runs in this process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
