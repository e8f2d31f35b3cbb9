using Vubi.Tests.Desktop;
using Vubi.Tests.Storage;

// The tests run in their runner. This is for those that need a process of its own, to end it rudely, say.
return args switch
{
    ["write-preferences", var folder] => PreferencesTests.WriteForever(folder),
    ["window", .. var switches] => WindowTests.Show(switches),
    _ => 2,
};
