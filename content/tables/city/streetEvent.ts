/*
 * Lists what can happen in the five streets and declares the table's type in Tables. Each row is
 * put together in two calls: the first says what the event is and pays, the second where it
 * happens, what opens it and how long it lasts. Conditions take the form that streetMain defines
 * for streets, so both tables number their kinds alike.
 */
import { BOLTS, BRICKS, DIAMONDS, GOLD_DRILL, LUNCH, PRAISE, RIDE_TICKET, TEST_TUBES, WOOD } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { type CityCondition, FANS, STREET } from "#content/tables/city/streetMain";
import type { Price } from "#content/tables/items/itemBuy";

/** What happens in a street each day. */
export interface StreetEvent {
  id: number;
  streetid: number;
  /** 1 a gift, 2 something that takes a while, 3 a game of timing. */
  type: 1 | 2 | 3;
  /**
   * The two halves of a CityCondition, its kind and its numbers; both are undefined if the event
   * sets none.
   */
  unlockType?: 1 | 2 | 3;
  unlock?: number[];
  /** Seconds that it takes. */
  time?: number;
  reward: Price[];
  title: string;
  des: string;
  /** Who is there: tex/city/event/<icon>. */
  icon: string;
}

declare module "#content/tab" {
  interface Tables {
    streetEvent: Table<StreetEvent>;
  }
}

/**
 * Without `as const` these would be plain numbers and not fit the type 1 | 2 | 3.
 */
const [GIFT, WORK, GAME] = [1, 2, 3] as const;
/**
 * The condition is split and its numbers copied into a new array: [STREET, [1, 2]] with 10 minutes
 * gives unlockType 2, unlock [1, 2] and time 600. Without minutes, time stays undefined.
 */
const event =
  (type: StreetEvent["type"], icon: string, title: string, des: string, ...reward: Price[]) =>
  (streetid: number, condition?: CityCondition, minutes?: number): Omit<StreetEvent, "id"> => ({
    streetid,
    type,
    unlockType: condition?.[0],
    unlock: condition && [...condition[1]],
    time: minutes && 60 * minutes,
    reward,
    title,
    des,
    icon,
  });

/**
 * Only WORK rows pass minutes; where such a row has no condition, undefined must hold its place,
 * as in row 9.
 */
export default table<StreetEvent>(
  withId<StreetEvent>({
    1: event(GIFT, "wallet", "谁丢了一袋砖？", "没人来认领，那就是咱们的。", [BRICKS, 150])(1),
    2: event(WORK, "cat", "猫占了工地", "它说睡醒就走。", [BRICKS, 300], [DIAMONDS, 1])(1, [STREET, [1, 2]], 10),
    3: event(GAME, "chest", "箱子不肯开", "它只认准时的人。", [WOOD, 60], [LUNCH, 1])(1, [FANS, [2]]),
    4: event(GIFT, "log", "河里漂来一根木头", "它自己爬上了岸。", [WOOD, 40])(2),
    5: event(WORK, "ants", "蚂蚁搬家", "东西不多，就是走得慢。", [WOOD, 120])(2, [STREET, [2, 2]], 30),
    6: event(GAME, "chest", "野餐篮锁住了", "里面有人在偷吃。", [TEST_TUBES, 6], [BRICKS, 300])(2, [STREET, [2, 3]]),
    7: event(GIFT, "gift", "番茄酱送错了", "箱子底下还压着一点别的。", [BOLTS, 6])(3),
    8: event(
      WORK,
      "queue",
      "队伍排到了街角",
      "第一位说他在等第二位。",
      [BRICKS, 600],
      [DIAMONDS, 2],
    )(3, [STREET, [3, 2]], 60),
    9: event(WORK, "rooster", "公鸡睡过头了", "全街都在等它叫。", [PRAISE, 40])(4, undefined, 120),
    10: event(
      GAME,
      "chest",
      "烤箱叮了一声",
      "早一秒没熟，晚一秒糊了。",
      [GOLD_DRILL, 1],
      [WOOD, 200],
    )(4, [STREET, [4, 2]]),
    11: event(GIFT, "cherry", "天上掉樱桃", "糖霜还没干，接好了。", [DIAMONDS, 3])(5),
    12: event(GAME, "chest", "糖罐在发脾气", "摇得准，它就笑了。", [RIDE_TICKET, 1])(5, [FANS, [9]]),
  }),
);
