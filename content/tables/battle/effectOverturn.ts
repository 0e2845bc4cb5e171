import type { Table } from "#content/tab";
import { table } from "#content/table";

declare module "#content/tab" {
  interface Tables {
    /** Effects that look the same from both sides of a duel, by name: `ot` 1. The others are turned over for the other side. */
    effectOverturn: Table<{ ot: 0 | 1 }>;
  }
}

const upright = [
  ...["hit", "hitBlue", "hitGreen", "hitPurple", "ring", "shieldwave", "burst", "sparks", "smoke", "chuxian"],
  ...["heal", "powerUp", "weaken", "levelUp", "coinBurst", "poison", "flame", "fizz", "slash", "slashRed"],
  ...["toolbox", "neonSign", "parasol", "rainCloud", "danceFloor", "speaker", "scooter", "leaflets", "banana", "van"],
  ...["towTruck", "baguette", "popcornRain", "sugarDragon", "pearls", "satellite", "canoe"],
];
export default table<{ ot: 0 | 1 }>(Object.fromEntries(upright.map((name) => [name, { ot: 1 as const }])));
