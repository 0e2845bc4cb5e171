// Which features a player may use: what the client locks, the server refuses.
import { tab } from "#content/tab";
import type { SystemOpen } from "#content/tables/shell/systemOpen";
import { RET } from "#proto/RET";
import { opensWith } from "#shared/opensWith";
import { albumState, slotLevel } from "../GamePlay/treasures/rules/albumRules";
import { type Call, Refusal, type Somebody } from "./Feature";

const most = (values: readonly number[]): number => Math.max(0, ...values);

const conditions = {
  OB: ({ player }, stage) => player.battle.stageId >= stage,
  bStage: ({ player }, stage) => player.heroes.laird.stage >= stage,
  hL: ({ player }, level) => most(Object.values(player.heroes.grids).map((seat) => seat.level)) >= level,
  hS: ({ player }, star) => most(Object.values(player.heroes.hero).map((hero) => hero.star)) >= star,
  tS: ({ player }, level) => slotLevel(albumState(player.Treasures.album)) >= level,
  sd: ({ player, clock }, day) => clock.day() - clock.day(player.serverInfo.openTime) + 1 >= day,
  vip: ({ player }, level) => player.vip.level >= level,
} satisfies { [field in keyof SystemOpen]?: (who: Pick<Somebody, "player" | "clock">, value: number) => boolean };
const fields = Object.keys(conditions) as (keyof typeof conditions)[];

/** By the key of its row, or the row's id. */
export function isOpen(who: Pick<Somebody, "player" | "clock">, feature: string | number): boolean {
  const row = Object.values(tab.systemOpen).find((r) => r!.si === feature || r!.id === feature);
  const held = fields.flatMap((field) => (row?.[field] === undefined ? [] : conditions[field](who, row[field])));
  return !!row && opensWith(row, held);
}

export function mustBeOpen(call: Call, feature: string | number): void {
  if (!isOpen(call, feature)) throw new Refusal(RET.Refused);
}
