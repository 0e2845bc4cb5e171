// Who goes on air for the shop: the window with their sets.

import { face } from "../characters/portraits";
import type { Pictures } from "../pictures";
import { people } from "../streamers/people";
import { sets } from "../streamers/sets";
import { shopWindow } from "../streamers/window";

export default {
  ...sets,
  ...shopWindow,
  ...Object.fromEntries(Object.entries(people).map(([name, c]) => [`tex/streamers/face/${name}`, () => face(c)])),
} satisfies Pictures;
