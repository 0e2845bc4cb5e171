import type { Call } from "./Call";

/** Starts the counters of a new day; the client fetches the whole of its data after midnight. */
export function startDay({ player, own, clock }: Call): void {
  const today = clock.day();
  const { day, tasks } = player.day;
  player.day = {
    day: {
      ...day,
      dayAct: 0,
      dayIds: [],
      ...(clock.week(own.day) !== clock.week(today) && { weekAct: 0, weekIds: [] }),
    },
    tasks: {
      jobs: tasks.jobs.map((job) => ({ ...job, hasTake: false, progs: job.progs.map((p) => ({ ...p, prog: 0 })) })),
    },
  };
  player.buy.items = [];
  player.refresh.items = {};
  Object.assign(player.afk, { quickFree: 0, quickBuy: 0 });
  Object.assign(player.battle.auto, { free: 0, diamond: 0 });
  player.rename.changeTimeDaily = 0;
  player.adRI.adInfos = {};
  player.adRI.times.todayTimes = 0;
  own.day = today;
}
