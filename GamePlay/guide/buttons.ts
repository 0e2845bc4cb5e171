// Buttons that the guide can point at. Their screens name them; the guide asks only for those that a finger can reach.
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import type { Node } from "#engine/Node";
import type { AnyView } from "#main/BaseView";

export type ButtonName =
  // The street and what lies over it.
  | "street"
  | "auto"
  | "skill"
  // The tabs at the foot of the main screen.
  | "fight"
  | "player"
  | "chest"
  // The growth of the lord and of the first heroes.
  | "lord"
  | "hero1"
  | "hero2"
  | "openChest"
  // The tab of the job fair, and who is hired there.
  | "card"
  | "hire"
  // The way on from a screen that lies over all this.
  | "goOn";

/** Whom "hero1" and "hero2" lead to, wherever they sit: they speak there themselves. */
export const speakers = (): readonly number[] => tab.pace[firstStage + 3]!.heroes;

const named = new Map<ButtonName, { screen: AnyView; find: () => Node | undefined }>();

/** Holds until the screen goes. */
export function nameButton(screen: AnyView, name: ButtonName, find: () => Node | undefined): void {
  const own = { screen, find };
  named.set(name, own);
  screen.atEnd(() => void (named.get(name) === own && named.delete(name)), `button ${name}`);
}

/** While it can be tapped. */
export function buttonNamed(name: ButtonName): Node | undefined {
  const { screen, find } = named.get(name) ?? {};
  const node = screen?.getonTopF() ? find!() : undefined;
  return node && isSeen(node) ? node : undefined;
}
const isSeen = (node: Node): boolean => node.shown && (!node.parent || isSeen(node.parent));
