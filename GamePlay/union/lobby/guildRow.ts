/*
 * Writes a guild's entry into a row. showGuild fills what the lists have in common; showSeat calls
 * it and then adds the power limit and the button, whose colour and word it looks up by the result
 * of joining().
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import type { GuildListEntry } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import type { ButtonColor } from "#uikit/pieces/buttonLooks";
import { nameHere, playerName } from "#uikit/playerName";
import { levelRow } from "../donations";
import { type Joining, joining, roomAt } from "./joining";
import type { guildRow } from "./parts";

export type GuildCell = Ui<ReturnType<typeof guildRow>>;

/**
 * `satisfies` makes the compiler ask for a look for each value of Joining, so a new one can't be
 * forgotten here.
 */
const looks = {
  join: ["good", "加入"],
  ask: ["second", "申请"],
  asked: ["off", "已申请"],
  full: ["off", "坐满"],
  weak: ["off", "战力不够"],
} satisfies Record<Joining, [ButtonColor, string]>;

/** What every list of guilds shows of one. */
export function showGuild(cell: GuildCell, guild: GuildListEntry): void {
  const { name, area = 0, level, presidentName, power, memCount = 0, avatar, flag = 0 } = guild;
  // slice(1) drops the leading sign before the rest is read as hexadecimal: "#FF8800" becomes
  // 0xFF8800. Without a row or a colour the tint is white, which leaves the cloth as painted.
  cell.cloth.tint = Number.parseInt(tab.unionHead[flag]?.color?.slice(1) ?? "FFFFFF", 16);
  cell.badge.show(avatar, flag);
  cell.name.text = `[${I18N(tab.unionArea[area]?.name ?? "")}] ${nameHere(name ?? "")}`;
  cell.level.text = format(I18N("CHEST_LEVEL"), level ?? 1);
  cell.leader.text = presidentName ? playerName(presidentName) : I18N("暂无");
  cell.power.text = setPowerNumberShow(power ?? 0);
  cell.people.text = `${memCount}/${levelRow(level).numA}`;
  // With 30 seats, 29 members leave 1 and count as "gain"; 30 leave 0 and count as "lack".
  cell.people.style = roomAt(guild) > 0 ? "gain" : "lack";
}

/** For whoever looks for a seat; `lit`: the first that is free for them. */
export function showSeat(cell: GuildCell, guild: GuildListEntry, lit: boolean): void {
  showGuild(cell, guild);
  const { powerLimit } = guild;
  cell.card.pic = lit ? "tex/ui/panel/lord" : "tex/ui/panel/card";
  cell.limit.text = powerLimit ? I18N("至少") : I18N("谁来都行");
  // A limit of 0 is treated like a missing one: no bolt and no number.
  cell.bolt.visible = cell.least.visible = !!powerLimit;
  cell.least.text = powerLimit ? setPowerNumberShow(powerLimit) : "";
  const [color, word] = looks[joining(guild, getModel("UserModel").getServerPower())];
  // Being lit changes only the colour; the word still tells whether one joins or has to ask.
  cell.go.color = lit ? "main" : color;
  cell.go.text = I18N(word);
}
