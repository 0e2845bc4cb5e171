// For samples and tests: the player cooks with one of the guilds that the game brings along.
import type { Call } from "../../server/Feature";
import { settle } from "../../server/features/guild/company";
import { admit } from "../../server/features/guild/members";
import { type Union, unionCards, unions } from "../../server/features/guild/unions";
import { UnionLevel } from "./titles";

const HOME = "The Leftovers";

/** As one of its officers, or with another title. */
export function inGuild(call: Call, title = UnionLevel.FUHUIZHANG): Union {
  settle(call);
  const union = unions(call).get(unionCards(call).named(HOME)[0]!.id)!;
  admit(call, union, call.id, title);
  union.members[call.id]!.enterTime -= 9 * 86_400;
  Object.assign(union, { fund: 6200 });
  return union;
}
