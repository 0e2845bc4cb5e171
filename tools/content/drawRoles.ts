import { cast, directions, type Figure } from "../../content/art/characters/cast";
import type { Pictures } from "../../content/art/pictures";
import roleFrames from "../../content/tables/battle/role_fc";
import type { Share } from "./bundle";
import { drawSheet } from "./drawSheet";
import { inTurns } from "./inTurns";

/** Half the side of a figure's whole picture; what is empty of it takes no room. */
const half = 250;

/** How many pictures each motion has: as the table says, for the battle's rules count on it. */
const countsOf = (art: string): number[] => (roleFrames.rows[art] ?? roleFrames.rows.missing).fc;

function pictures(art: string, figure: Figure): Pictures {
  const all: Pictures = {};
  for (const [motion, count] of countsOf(art).entries())
    for (const direction of directions) {
      let frames: string[] | undefined;
      for (let i = 0; i < count; i++)
        all[`tex/role/${art}/${motion}_${direction}_${i + 1}`] = () => {
          frames ??= figure.frames(motion, direction);
          if (frames.length !== count)
            throw new Error(`${art} has ${frames.length} pictures for motion ${motion}, role_fc says ${count}`);
          const svg = `<g transform="scale(${figure.scale})">${frames[i]}</g>`;
          return { svg, x: -half, y: -half, w: 2 * half, h: 2 * half, drawn: figure.room };
        };
    }
  return all;
}

export interface RoleRow {
  fc: number[];
  h: number;
  sh: number;
  dir: number[];
}

/** Draws everybody, each on pages of their own; gives the shares of the bundle and the rows of the table role_fc. */
export async function drawRoles(): Promise<{ shares: Share[]; rows: Record<string, RoleRow> }> {
  const rows: Record<string, RoleRow> = {};
  const shares = await inTurns(Object.keys(cast), async (art) => {
    const drawings = pictures(art, cast[art]!);
    const atlases = { [`tex/role/${art}`]: Object.keys(drawings) };
    const share = await drawSheet({ bundle: "res", name: `role_${art}`, pictures: drawings, atlases, scale: 1.25 });
    const height = Math.round(half - share.pictures![`tex/role/${art}/1_1_1`]!.oy!);
    rows[art] = { fc: countsOf(art), h: height, sh: height, dir: directions };
    return share;
  });
  return { shares, rows };
}
