// What the guide knows of the running game.
import { platform } from "#engine/platform";
import type { AnyView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import type { BattleInstance } from "../battle/flow/BattleInstance";

/** The main screen, as far as it matters here. */
export interface Street extends AnyView {
  readonly battleInstance?: BattleInstance;
  /** The battle's tab is chosen. */
  readonly viewIsShow: boolean;
  restartBattle(): void;
}
export function street(): Street | undefined {
  const [first] = ViewManager.Instance().views;
  return first?.className === "MainView" && first.node ? (first as unknown as Street) : undefined;
}
/** The player looks at the street, and nothing lies over it. Before there is one, that is where they will be. */
export function inStreet(): boolean {
  const main = street();
  return !main || (main.viewIsShow && ViewManager.Instance().top === main);
}
const battle = () => street()?.battleInstance;
/** Of the running battle; 0 until the next one begins. */
export function seconds(): number {
  const now = battle();
  return now?.running ? now.GetLogicTick() / 1000 : 0;
}
export const playsItself = (): boolean => !!battle()?.GetAutoBattle();

/** The player's finger on the street, which aims the main gun. */
const HOLD = 1000;
export const finger = {
  /** When it came down and when it last left, in ms; 0 for never, or not now. */
  down: 0,
  up: 0,
  held: false,
  comes(): void {
    finger.down ||= platform.now();
  },
  leaves(): void {
    finger.hasHeld();
    finger.up = platform.now();
    finger.down = 0;
  },
  /** It casts a skill meanwhile. */
  casts(): void {
    finger.up = platform.now();
  },
  /** It rests there, or once did, for a while: the gun fires on and on. */
  hasHeld: (): boolean => (finger.held ||= !!finger.down && platform.now() - finger.down >= HOLD),
  /** ms without it. */
  away: (): number => (finger.down ? 0 : platform.now() - finger.up),
};

/** What happened since the login. */
export const known = {
  /** Rows of talk that the player has heard. */
  talks: new Set<number>(),
  /** A battle has played itself. */
  auto: false,
  /** The battle to which somebody has come to help. */
  helped: undefined as BattleInstance | undefined,
  forget(): void {
    known.talks.clear();
    known.auto = false;
    known.helped = undefined;
    Object.assign(finger, { down: 0, up: 0, held: false });
  },
};
/** Who helps on the last stage has come; then the button for automatic battles is shown. */
export const HELPER = 21;
