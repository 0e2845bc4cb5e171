// The company in the evening: whoever works for a player may want to leave, and somebody looks for new people.
import { FormationType } from "#shared/FormationType";
import { BattleMode } from "../../../GamePlay/battle/sim/enums";
import { Told } from "../../../GamePlay/social/hire/hireRules";
import { type Board, cards } from "../../cards";
import { companion } from "../../company/company";
import { shuffled } from "../../company/steady";
import type { Call, World } from "../../Feature";
import type { Player } from "../../player";
import { fighterOf } from "../battles/fighter";
import { fight } from "../battles/ordered";
import { isLeftAlone } from "./fights";
import { employerOf, free, hire } from "./work";

/** Who would work for whom if the first side wins; 0: for nobody. */
export interface Attempt {
  worker: number;
  employer: number;
}
/** Whoever can be hired. */
export const FOR_HIRE: Board = { score: ({ hire, power }) => (hire ? power : undefined) };

/** Somebody comes for a player every so many days, and is so much stronger. */
const [DAYS, STRONGER] = [3, 1.05];
/** Whoever has been away for longer is left in peace, in seconds. */
const AWAY = 3 * 86_400;

export function evening(call: Call): void {
  const { player, clock, now, id } = call;
  const { user, employ } = player;
  if (now - user.loginTime > AWAY) return;
  const helpers = employ.employees.flatMap((helper) => companion(helper.id) ?? []);
  const [restless] = shuffled(helpers, id, clock.day());
  if (restless) order(call, restless, { worker: restless.user.id, employer: 0 });
  if (employ.employerId || (id + clock.day()) % DAYS) return;
  const [boss] = cards(call).near(STRONGER * user.power, 1, (card) => !!companion(card.id) && card.power > user.power);
  const isHelper = employ.employees.some((helper) => helper.id === boss?.id);
  if (boss && !isHelper) order(call, companion(boss.id)!, { worker: id, employer: boss.id });
}
function order(call: Call, from: Player, attempt: Attempt): void {
  // Nobody watches: it needs no names, which would stay there when somebody has gone.
  const fighters = [from, call.player].map((player) => ({
    ...fighterOf(player, call.now, FormationType.Employ),
    name: "",
    avatarInfo: {},
  }));
  // Nobody fights alone.
  if (fighters.every(({ hero }) => Object.keys(hero ?? {}).length))
    fight(call, "employ", BattleMode.Employ, { fighters }, attempt);
}

/** Whoever has won meanwhile, or fights just now, is not disturbed. */
export function decide(world: World, { worker, employer }: Attempt, isWon: boolean): void {
  if (!isWon || !isLeftAlone(world, worker)) return;
  if (!employer) {
    if (world.for(employerOf(world, worker))) free(world, worker, Told.BrokeFree);
  } else if (world.for(worker) && !employerOf(world, worker)) hire(world, worker, employer);
}
