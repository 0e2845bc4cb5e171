// What a card says of its player beside the team.
import { tab } from "#content/tab";
import { I18N } from "#main/text";
import type { OtherUserGuild } from "#proto/gen/messages";
import { setPowerNumberShow } from "#uikit/numbers";
import { nameHere } from "#uikit/playerName";
import { streetName } from "../../pvp/streets/streetName";

export type Fact = readonly [name: string, value: string | number];

export const powerFact = (name: string, power = 0): Fact => [name, setPowerNumberShow(power)];
/**
 * Without a name the player has no guild, whatever the area says. An area that the table lacks
 * only drops the bracket: the name then stands alone, not as "[area] name".
 */
export function guildFact({ name = "", area = 0 }: Partial<OtherUserGuild> = {}): Fact {
  const home = tab.unionArea[area]?.name;
  const guild = home ? `[${I18N(home)}] ${nameHere(name)}` : nameHere(name);
  return [I18N("商会"), name ? guild : I18N("没加入商会")];
}
/** Those whom the game brings along live nowhere in particular. */
export const streetFact = (server = ""): readonly Fact[] => (server ? [[I18N("街道"), streetName(server)]] : []);

/**
 * Fills one row of the list made by facts in parts.ts; the dialogs hand it to show, which calls it
 * for each fact.
 */
export const writeFact = (cell: { name: { text: string }; value: { text: string | number } }, [name, value]: Fact) => {
  cell.name.text = name;
  cell.value.text = value;
};
