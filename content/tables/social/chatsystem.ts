import type { Picture } from "#content/pictures.gen";
import type { Flag } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";

/** What the game itself says in the world's chat: the street's news, and purchases. */
export interface ChatSystem {
  content: string;
  /** The same for a line on the street. */
  contentetc: string;
  messbg: Picture;
  /** Where a tap leads: a feature, a row of systemOpen. */
  jump?: number;
  /** The purchase that it tells of, a row of recharge; only while `open`. */
  rechargeId?: number;
  open?: Flag;
}

declare module "#content/tab" {
  interface Tables {
    chatsystem: Table<ChatSystem>;
  }
}

const news = (contentetc: string, content: string, messbg: Picture, jump: number): ChatSystem => ({
  content,
  contentetc,
  messbg,
  jump,
});
export default table<ChatSystem>({
  // Nobody's purchases are told: what stands here waits for players who want it.
  1: { ...news("买了特权卡", "我买了特权卡！", "tex/ui/icon/crown", 188), open: 0 },
  2: news("擂台新赛季", "擂台换了新赛季，座位全空着。先到的先挑！", "tex/ui/icon/rank", 151),
  3: news("巅峰场开门", "巅峰场开门了，奖杯已经擦亮，鸽子没碰过。", "tex/ui/icon/medal", 151),
  4: news("今天卷王争霸", "今天卷王争霸！筹码带好，嗓子留着喊。", "tex/ui/duel/cap/legend", 153),
});
