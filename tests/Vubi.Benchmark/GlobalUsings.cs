global using Steps = System.Collections.Generic.IEnumerator<Vubi.Runtime.Routines.Wait>;
