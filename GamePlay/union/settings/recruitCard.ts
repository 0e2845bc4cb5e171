import { getModel } from "#main/ModelManager";
import type { RecruitCard } from "../../chat/posts";

/** What the player's guild says of itself in the world's chat, with a button to join. */
export function cardOf(content: string): RecruitCard {
  const { guildId = 0, name = "", level = 1, area = 1, avatar = 0, flag = 0, limit } = getModel("UnionModel").guild;
  const { confirm = false, powerLimit = 0 } = limit ?? {};
  return { content, guildId, name, level, areaCode: area, avart: avatar, flag, typeIndex: confirm, power: powerLimit };
}
