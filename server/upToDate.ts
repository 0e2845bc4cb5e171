// Players who were last here before something got another number or place: they keep what they had. What is merely new
// in their records needs nothing here.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { newEquips } from "../GamePlay/gear/equipment/equipRules";
import { albumState, rewardsDue } from "../GamePlay/treasures/rules/albumRules";
import type { Call } from "./Call";
import { takeReward } from "./features/treasure";
import { isOpen } from "./unlocks";

/** Each change of the records, in order. A new one goes to the end. */
const changes: ((call: Call) => void)[] = [
  wearEquipment,
  renumberSkills,
  keepSlots,
  renumberMainTasks,
  tellLatest,
  // Friends, city, mine and more have come at once.
  tellLatest,
];
/** What players who are new today begin with. */
export const TODAY = changes.length;

export function bringUpToDate(call: Call): void {
  const { own } = call;
  while (own.upToDate < TODAY) changes[own.upToDate++]!(call);
}

const teamsOf = ({ player }: Call) => player.forms.forms.flatMap(({ team }) => team);

function wearEquipment({ player: { heroes } }: Call): void {
  for (const seat of Object.values(heroes.grids)) if (!seat.equips.length) seat.equips = newEquips();
}

/** Those that everybody has were once numbered from 4 on. */
function renumberSkills(call: Call): void {
  for (const { skills } of teamsOf(call)) {
    const chosen = Object.values(skills);
    if (chosen.every(({ id }) => id > 3)) for (const skill of chosen) skill.id -= 3;
  }
}

/** All slots for skills once came with stages; now the album's rewards bring the later ones. */
function keepSlots(call: Call): void {
  const last = Math.max(0, ...teamsOf(call).flatMap(({ skills }) => Object.keys(skills).map(Number)));
  const { album } = call.player.Treasures;
  const { info } = album;
  while (last > 1 && !isOpen(call, `skill${last}`) && tab.treasureBook[info.takenId + 2]) {
    if (!rewardsDue(albumState(album))) Object.assign(info, { id: info.id + 1, exp: 0 });
    takeReward(call);
  }
}

/** Others have come between the first 25: where each of those stands now. */
const places = [1, 2, 3, 4, 5, 6, 8, 10, 11, 14, 16, 18, 19, 20, 22, ...Array.from({ length: 10 }, (_, i) => 24 + i)];
const FIRST = 3001;
function renumberMainTasks({ player: { major } }: Call): void {
  const asksForStage = ({ id, progs }: (typeof major.jobs)[number]) =>
    id === FIRST + 6 && progs[0]?.type === TaskCond.Stage;
  if (!major.jobs.some(asksForStage)) return;
  major.jobs = major.jobs.flatMap((job) => {
    const place = places[job.id - FIRST];
    return place ? { ...job, id: FIRST + place - 1 } : [];
  });
}

/** So many new doors are told of; a dozen in a row would keep the player from the game. */
const NEWS = 3;
function tellLatest(call: Call): void {
  const open = Object.values(tab.systemOpen).flatMap((row) => (row!.btn && isOpen(call, row!.id) ? row! : []));
  const latest = open.sort((a, b) => (b.OB ?? 0) - (a.OB ?? 0));
  for (const { id } of latest.slice(NEWS)) call.player.clDBSave.systemOpen[id] = true;
}
