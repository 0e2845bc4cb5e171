import { pictureOf } from "#content/itemPicture";
import {
  BOMB,
  DIAMONDS,
  FAIR_TICKET,
  GOLD_DRILL,
  LASER,
  LUNCH,
  MEDALS,
  PRAISE,
  RIDE_TICKET,
  TEA,
  TREASURE_TICKET,
  VAULT_TICKET,
} from "#content/items";
import type { Picture } from "#content/pictures.gen";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** Videos that pay: with a draw, with what stands here, or with time. */
export interface AdvertiseAdd {
  /** So many a day. */
  time: number;
  /** The server's switch for it; -1: never. */
  systemSwitch: number;
  reward?: Price[];
  /** Listed in the cinema, the highest first. */
  rank?: number;
  /** It is seen elsewhere: the cinema leads there, to a row of systemOpen, and shows this. */
  jumpSystem?: number;
  imgResource?: Picture;
}

declare module "#content/tab" {
  interface Tables {
    advertiseAdd: Table<AdvertiseAdd>;
  }
}

/** For a vehicle, a hero of the open fair, one of today's camp, and a treasure. */
export default table<AdvertiseAdd>({
  1: { time: 3, systemSwitch: 7, rank: 20, jumpSystem: 150, imgResource: pictureOf(RIDE_TICKET) },
  2: { time: 3, systemSwitch: 9, rank: 40, jumpSystem: 142, imgResource: pictureOf(FAIR_TICKET) },
  3: { time: 3, systemSwitch: 10 },
  4: { time: 3, systemSwitch: 11, rank: 30, jumpSystem: 147, imgResource: pictureOf(TREASURE_TICKET) },
  // In the cinema itself.
  5: { time: 3, systemSwitch: 12, rank: 90, reward: [[DIAMONDS, 10]] },
  6: { time: 3, systemSwitch: 12, rank: 80, reward: [[MEDALS, 10]] },
  7: { time: 3, systemSwitch: 12, rank: 100, reward: [[TEA, 1]] },
  8: { time: 1, systemSwitch: 12, rank: 70, reward: [[LUNCH, 1]] },
  // Gold that Old Pop pops.
  13: { time: 3, systemSwitch: 4, rank: 60, jumpSystem: 187, imgResource: "tex/ui/icon/gold" },
  // One more sweep of the vault, and of the inspection.
  14: { time: 1, systemSwitch: 1, rank: 55, jumpSystem: 138, imgResource: pictureOf(VAULT_TICKET) },
  15: { time: 1, systemSwitch: 3, rank: 50, jumpSystem: 139, imgResource: pictureOf(PRAISE) },
  // A lunch pack.
  16: { time: 1, systemSwitch: 12 },
  // One more snack for the guild's piggy bank.
  17: { time: 2, systemSwitch: 12 },
  // In the mine: drills, a bomb, a laser; then half an hour less of research, or of an errand.
  18: { time: 3, systemSwitch: 16, reward: [[GOLD_DRILL, 5]] },
  19: { time: 1, systemSwitch: 16, reward: [[BOMB, 1]] },
  20: { time: 1, systemSwitch: 16, reward: [[LASER, 1]] },
  21: { time: 3, systemSwitch: 16 },
  22: { time: 3, systemSwitch: 16 },
});
