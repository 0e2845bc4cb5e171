// A boss halfway down the main line, who stands behind the screens in photographs and in the test of all screens.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { decode, encode } from "#proto/codec";
import type { Init, UserData } from "#proto/gen/messages";
import { growthPower } from "./heroes/rules/heroPower";

const GUN = 1000;
const lord = { level: 78, stage: 12 };
/** By seat: hero, star, level and stage of growth. Some can take a level, one the next stage, one waits for the lord. */
const team: [hero: number, star: number, level: number, stage: number][] = [
  [105, 12, 70, 10],
  [101, 5, 64, 9],
  [102, 4, 76, 11],
  [103, 8, 55, 8],
  [104, 3, 78, 12],
  [109, 15, 40, 5],
];
const bench: [hero: number, star: number][] = [
  [106, 2],
  [107, 1],
];

function samplePlayer(now: number): Init<UserData> {
  const power = ([id, star, level, stage]: (typeof team)[number]) =>
    growthPower({ id, star, level, stage }, lord.stage);
  const gunPower = growthPower({ id: GUN, star: 3, ...lord }, lord.stage);
  return {
    user: { id: 1, shortId: 1, name: "百年老字号面馆传人", serverId: 1, serverName: "1号街", power: 123_456_789 },
    serverInfo: { openTime: now - 864_000, timeZone: 8 * 3600, crossServerId: 1 },
    avatarInfo: {},
    bag: {
      items: [
        [1, 123_456_789],
        [2, 99_999],
        [3, 3680],
        [100001, 130],
        [103105, 40],
      ].map(([id, count]) => ({ id, count })),
    },
    battle: { stageId: 70136, morale: 1, nextMorale: 1 },
    heroes: {
      hero: Object.fromEntries([...team, ...bench].map(([id, star]) => [id, { id, star, guidBookCount: star }])),
      laird: { id: 1, ...lord, mainGunId: GUN, star: 1 },
      grids: Object.fromEntries(team.map(([, , level, stage], i) => [i + 1, { level, stage }])),
      gun: { [GUN]: { id: GUN, star: 3, guidBookCount: 3 } },
      gunPower: { [GUN]: gunPower },
    },
    guidBook: { level: 1 },
    // Nothing is news to this boss; a task waits for its reward.
    clDBSave: { systemOpen: Object.fromEntries(Object.keys(tab.systemOpen).map((id) => [id, true])) },
    major: { jobs: [{ id: 3001, progs: [{ type: 17, prog: 3 }] }] },
    achieve: { jobs: [{ id: 2001, progs: [{ type: 1, prog: 36 }] }] },
    day: {
      day: { dayAct: 50, weekAct: 130, dayIds: [1] },
      tasks: { jobs: [{ id: 1001, progs: [{ type: 7, prog: 5 }] }] },
    },
    afk: { takeTime: now - 5 * 3600 },
    forms: {
      forms: [
        {
          team: [
            {
              gunId: GUN,
              grid: Object.fromEntries(
                team.map((place, i) => [
                  i + 1,
                  { heroId: place[0], power: power(place), heroGridId: i + 1, heroEquipId: i + 1 },
                ]),
              ),
            },
          ],
        },
      ],
    },
  };
}

/** As it comes with a login. */
export function enterAsSample(now: number): void {
  getModel("GlobalModel").handLoginServerData(decode("UserData", encode("UserData", samplePlayer(now))));
}
