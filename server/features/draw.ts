// The job fair: heroes are hired by the draw. Treasures and vehicles have their own files; the desk is theirs, too.
import { tab } from "#content/tab";
import type { HeroPool } from "#content/tables/draws/cardConfig";
import { TaskCond } from "#content/tables/pve/taskContent";
import type { DrawHero, DrawMainHero } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { oneOf } from "../../GamePlay/draws/chance";
import {
  campPool,
  countedAfter,
  isCamp,
  OPEN_FAIR,
  oddsOf,
  orderOn,
  piecesOf,
  sureIn,
  untilCamps,
} from "../../GamePlay/draws/fair/fairRules";
import type { Batch } from "../../GamePlay/draws/prices";
import { batchOf, draw, type Kind, payDraws } from "../draws";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { employ } from "../welcome";
import { grant, pay } from "./items";
import { did } from "./tasks";

export const data = (): Keeps<"drawHeroes"> => ({ drawHeroes: { heroes: [], mainHeroes: {}, draws: [] } });
/** The first free hire has brought somebody. */
export const own = () => ({ firstHired: false });

const CARD = "card";
const heroes: Kind = { isNew: ({ player }, id) => !player.heroes.hero[id], piecesOf };

/** What is counted of one fair. */
function counters({ player }: Call, drawId: number): Whole<DrawHero> {
  const { heroes } = player.drawHeroes;
  const known = heroes.find((pool) => pool.drawId === drawId);
  if (known) return known;
  const fresh = { drawId, times: 0, free: 0, one: 0, ten: 0 } as Whole<DrawHero>;
  heroes.push(fresh);
  return heroes.at(-1)!;
}
type Shared = Pick<Whole<DrawMainHero>, "redTimes" | "exgTimes">;
/** What fairs of a kind count together. Nothing else may stand in it, or it would replace what each counts alone. */
const shared = ({ player }: Call, { main }: HeroPool): Shared =>
  (player.drawHeroes.mainHeroes[main] ??= { redTimes: 0, exgTimes: 0 } as Whole<DrawMainHero>);

const hires = (call: Call) => (pool: number) => counters(call, pool).times;
const campHires = (call: Call): number =>
  call.player.drawHeroes.heroes.reduce((sum, { drawId, times }) => sum + (isCamp(drawId) ? times : 0), 0);

/** The camp that hires today: the one that the player paid for, or whose day it is. */
const todaysCamp = (call: Call): number => call.player.drawHeroes.draws[0] ?? campPool(orderOn(call.serverDay)).id;

/** A fair where the player may hire today. */
function fair(call: Call, id: number): HeroPool {
  mustBeOpen(call, CARD);
  if (isCamp(id) && (untilCamps(hires(call)) || id !== todaysCamp(call))) throw new Refusal(RET.Refused);
  return tab.cardConfig[id]!;
}

/** `first` brings somebody in place of the first hire. */
function hire(call: Call, pool: HeroPool, count: number, first?: (call: Call) => void): void {
  const counts = counters(call, pool.id);
  const common = shared(call, pool);
  for (let n = 0; n < count; n++) {
    const sure = sureIn(pool, common.redTimes, campHires(call)) === 1;
    if (first && !n) first(call);
    else draw(call, oddsOf(pool.id, counts.times), heroes, sure);
    counts.times++;
    common.redTimes = countedAfter(pool, common.redTimes);
    if (pool.timesRN) common.exgTimes++;
  }
  did(call, TaskCond.Hire, count);
}

/** The second of the team; whoever has that one gets to know another. */
function secondHero(call: Call): void {
  const { hero } = call.player.heroes;
  const second = tab.pace[call.player.battle.stageId]!.heroes[1]!;
  const strangers = oddsOf(OPEN_FAIR, 0)
    .showT.flat()
    .filter((id) => !hero[id]);
  if (!hero[second]) employ(call, second);
  else if (strangers.length) employ(call, oneOf(strangers, Math.random));
  else draw(call, oddsOf(OPEN_FAIR, 0), heroes);
}

function hirePaid(call: Call, id: number, asked: number | undefined, second: boolean): void {
  const pool = fair(call, id);
  const count: Batch = batchOf(asked);
  const counts = counters(call, id);
  const [ones, tens] = pool.cost;
  if (count === 1 ? counts.one >= ones : counts.ten >= tens) throw new Refusal(RET.Refused);
  payDraws(call, pool, count, second);
  counts[count === 1 ? "one" : "ten"]++;
  hire(call, pool, count);
}

/** What videos pay with: a hire at the open fair, or at the one of today's camp. */
export const hireByVideo = (call: Call, atCamp: boolean): void =>
  hire(call, fair(call, atCamp ? todaysCamp(call) : OPEN_FAIR), 1);

export default {
  entries: { drawHeroes: "drawId" },
  newDay({ player: { drawHeroes } }) {
    for (const pool of drawHeroes.heroes) Object.assign(pool, { free: 0, one: 0, ten: 0 });
    drawHeroes.draws = [];
  },

  services: {
    Draw: {
      HeroFree(call, { id }) {
        const pool = fair(call, id);
        const counts = counters(call, id);
        if (!pool.freeON || counts.free) throw new Refusal(RET.Refused);
        counts.free = 1;
        const first = !call.own.firstHired;
        call.own.firstHired = true;
        hire(call, pool, 1, first ? secondHero : undefined);
      },
      Hero: (call, { id, count }) => void hirePaid(call, id, count, false),
      HeroDiamond: (call, { id, count }) => void hirePaid(call, id, count, true),

      /** All that is due at once. */
      HeroExg(call, { id }) {
        const pool = fair(call, id);
        const [every, item, each] = pool.timesRN?.[0] ?? [Infinity, 0, 0];
        const common = shared(call, pool);
        const due = Math.floor(common.exgTimes / every);
        if (!due) throw new Refusal(RET.Refused);
        common.exgTimes -= due * every;
        grant(call, [[item, due * each]]);
      },

      /** Another camp for the rest of the day. */
      HeroReplace(call, { id }) {
        mustBeOpen(call, CARD);
        const { order, priceCg } = tab.cardConfig[id] ?? {};
        if (!order || !priceCg || untilCamps(hires(call))) throw new Refusal(RET.Refused);
        if (id !== todaysCamp(call)) pay(call, ...priceCg);
        call.player.drawHeroes.draws = [id];
      },
    },
  },
} satisfies Feature;
