// A line-up to look at: the main gun and six seats.
import { col, label } from "#engine/prefab";
import { heroFace } from "./cells";
import { named, several } from "./lines";

const seat = <N extends string, M extends string>(face: N, name: M) =>
  col(
    { w: 184, gap: 8 },
    { ...named(face, heroFace()), ...named(name, label("", "skillName", { w: 184, fit: "shrink" })) },
  );

/** `showLineUp` fills it. */
export const lineUp = () =>
  col(
    { gap: 18 },
    {
      _gun: seat("gunFace", "gunName"),
      seats: several({ columns: 3, gap: 16 }, seat("face", "name")),
    },
  );
