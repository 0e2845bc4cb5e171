// An odd stop of an adventure: the open card, and who stands on it.
import type { Pictures } from "../pictures";
import { floor, frame, odd, treats, wall } from "../run/odd";

export default {
  ...Object.fromEntries(Object.entries(odd).map(([name, draw]) => [`tex/run/${name}`, draw])),
  "tex/run/treats": treats,
  "tex/run/floor": floor,
  "tex/run/wall": wall,
  "tex/run/frame": frame,
} satisfies Pictures;
