using Vubi.Tests.Desktop;
using Vubi.Tests.Host;
using Vubi.Tests.Showcase;
using Vubi.Tests.Storage;

// The tests run in their runner. This is for what needs a process of its own: to be looked at, to be compared, or to end it rudely.
return args switch
{
    ["write-preferences", var folder] => PreferencesTests.WriteForever(folder),
    ["window", .. var switches] => WindowTests.Show(switches),
    ["transcript", var folder, .. var names] => Transcript.Write(folder, names),
    ["showcase", .. var switches] => Showcase.Run(switches),
    _ => 2,
};
