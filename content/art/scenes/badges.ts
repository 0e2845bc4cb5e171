// The caps that guilds wear, wherever their names stand.
import { caps, dishes } from "../../badges";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { cap } from "../pieces/caps";
import type { Drawing } from "../svg";
import { emoji } from "../symbols";

/** It has room around it on the cap. */
const DISH = 52;
export default {
  ...Object.fromEntries(
    Object.entries(Object.assign({}, ...dishes) as Record<string, string>).map(([name, symbol]) => [
      `tex/ui/headIcon/${name}`,
      (): Drawing => ({ svg: emoji(symbol, DISH, 3), x: -56, y: -56, w: 112, h: 116 }),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(Object.assign({}, ...caps) as Record<string, string>).map(([name, face]) => [
      `tex/ui/headIcon/${name}`,
      () => cap([face, mix(face, "#5A1646", 0.36), mix(face, "#FFFFFF", 0.5)]),
    ]),
  ),
} satisfies Pictures;
