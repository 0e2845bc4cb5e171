import type { Picture } from "#content/pictures.gen";

/** The pictures of controls that are used as they are. */
export const skin = {
  on: "tex/ui/ctl/on",
  off: "tex/ui/ctl/off",
  knob: "tex/ui/ctl/knob",
  grip: "tex/ui/ctl/grip",
  trough: "tex/ui/bar/troughM",
  fill: "tex/ui/bar/mainM",
  input: "tex/ui/ctl/input",
} satisfies Record<string, Picture>;

/** Words in a switch. */
export const words = { on: "开", off: "关", onStyle: "goodS", offStyle: "offS" };

/** What is typed, by its style, and the colour of what shows before anything is. */
export const typed = { style: "body", hint: "#A08D77" };
