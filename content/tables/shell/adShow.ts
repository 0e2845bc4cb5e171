import { type Flag, withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { firstStage } from "#content/tables/stages/stage";

/** A board on the street that tells players of something. */
export interface AdShow {
  id: number;
  /** Higher ones come first. */
  priority: number;
  open?: Flag;

  /** From this stage, VIP level, day of the server and day of the account on; the server's first day is 0. */
  stageVis?: number;
  vipVis?: number;
  sVis?: number;
  cVis?: number;
  /** Rows of systemOpen that must be open. */
  systemVis?: number[];
  /** Only on these servers, or not on those. */
  serverID?: number[];
  exceptID?: number[];

  /**
   * 1: from `startTime` to `stopTime`, as texts ("2027-3-5 10:00:00") on the server's clocks. Until so many days after the
   * midnight 2: on which the server opened, 3: on which the account was made.
   */
  openType?: 1 | 2 | 3;
  startTime?: string;
  stopTime?: string | number;
  /** Shows the time left. */
  countDown?: Flag;

  /** 1: at every login, 2: `times` a day. */
  showType: 1 | 2;
  times?: number;

  /** Its texts: a column of adShowText. */
  modeType: 1 | 2 | 3 | 4;
  /** Its picture. */
  imgResource: string;
  /** Leads to a row of systemOpen, or to the first open one of these entries of mainIcon. */
  jumpSystem?: number;
  jumpAct?: [mainIcon: number, activity?: number][];
}

declare module "#content/tab" {
  interface Tables {
    adShow: Table<AdShow>;
  }
}

/** Nobody is told on the first day: there is enough to see. After the third one everybody knows. */
const daily = { open: 1, openType: 3, stopTime: 3, showType: 2, times: 1, cVis: 2 } as const;
const since = (stage: number, system: number) => ({
  stageVis: firstStage + stage - 1,
  systemVis: [system],
  jumpSystem: system,
});

export default table<AdShow>(
  withId<AdShow>({
    1: { ...daily, ...since(6, 107), priority: 3, modeType: 1, imgResource: "tex/poster/chests" },
    2: { ...daily, ...since(6, 105), priority: 2, modeType: 2, imgResource: "tex/poster/cashBox" },
    3: { ...daily, ...since(10, 115), priority: 1, modeType: 3, imgResource: "tex/poster/tasks" },
    // These hang among the events.
    4: { priority: 0, showType: 1, modeType: 4, imgResource: "tex/poster/factory" },
    5: { priority: 0, showType: 1, modeType: 4, imgResource: "tex/poster/jar" },
  }),
);
