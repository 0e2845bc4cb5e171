// Where the fights of each mode take place, by the ground's number in the table mapInfo.
import type { Drawing } from "../../svg";
import { arena } from "./arena";
import { bossStreet } from "./bossStreet";
import { canal } from "./canal";
import { catsHome } from "./catsHome";
import { cellar } from "./cellar";
import { championship } from "./championship";
import { clash } from "./clash";
import { duel } from "./duel";
import { office } from "./office";
import type { Field } from "./parts";
import { vault } from "./vault";

export const fields: Readonly<Record<number, Field>> = {
  11: office,
  12: bossStreet,
  13: arena,
  14: duel,
  15: championship,
  16: clash,
  17: canal,
};
/** One still picture each. */
export const rooms: Readonly<Record<number, { draw: () => Drawing; speaks?: boolean }>> = {
  101: { draw: vault },
  102: { draw: cellar, speaks: true },
  103: { draw: catsHome },
};
