import type { Call } from "./Call";

/** Starts the counters of a new day; the client fetches the whole of its data after midnight. */
export function startDay({ player, own, clock }: Call): void {
  const today = clock.day();
  const { day, tasks } = player.day;
  Object.assign(day, { dayAct: 0, dayIds: [] });
  if (clock.week(own.day) !== clock.week(today)) Object.assign(day, { weekAct: 0, weekIds: [] });
  tasks.jobs = [];
  player.user.loginDays++;
  player.user.onlineTime = 0;
  player.buy.items = [];
  player.refresh.items = {};
  Object.assign(player.afk, { quickFree: 0, quickBuy: 0 });
  Object.assign(player.battle.auto, { free: 0, diamond: 0 });
  player.rename.changeTimeDaily = 0;
  player.adRI.adInfos = {};
  player.adRI.times.todayTimes = 0;
  own.day = today;
}
