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
} satisfies Record<string, Picture | string>;
