/*
 * The stages of a press: Began, then Held or Moved, then Ended.
 */
namespace Vubi.Runtime.Input;

public enum TouchPhase { Began, Held, Moved, Ended }
