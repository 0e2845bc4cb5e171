import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { platform } from "#engine/platform";
import { screen } from "#engine/screen";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { finger, inStreet, known, type Street, seconds, street } from "#shared/guideNow";
import { hideLayerTip, showLayerTip } from "#uikit/overlays/layerTip";
import { GameTrackUtils } from "../sdk/GameTrackUtils";
import { type ButtonName, buttonNamed } from "./buttons";
import { StreetVoice } from "./StreetVoice";
import { type Ask, type Step, steps } from "./steps";

/** Held between two fingers, while something is on its way; the only place that takes and gives it back. */
const LOCK = "Guide:Guiding";
/** Looks, ten a second, after which nothing is on its way any more; and until a finger must have shown. */
const [PATIENCE, SETTLED] = [30, 4];
/** ms without a touch until the street's finger shows again. */
const IDLE = 5000;
/** And while the fight waits for one. */
const LATE = 2000;
/** ms in which a word that asks for nothing is read. */
const READ = 6000;
/** While the fight waits for the player, ms for which a lifted finger fires on: a tap a second is enough. */
const LINGERS = 1000;
/** Over a menu the bubble keeps so far from what the finger points at. */
const BESIDE = 270;
/** And so high over the screen's foot it leaves the skills free. */
const OVER_SKILLS = 400;
/** The row of talk for whoever is elsewhere when the street wants them. */
const COME_BACK = 10;
/** Beside these, everything else can be tapped: who has gold to spend, or a chest to open, does that first. */
const OPEN: ReadonlySet<ButtonName> = new Set(["street", "fight", "card", "hero1", "hero2"]);
const free: Step = { fits: () => true, free: true, asks: [] };

/** Looks what is due, holds the battle for it, points at it and speaks. */
export class Guide {
  private readonly voice = new StreetVoice();
  private step = 0;
  private asked: Ask | undefined;
  private askedAt = 0;
  /** Others came after them. */
  private readonly past = new Set<Ask>();
  /** The battle that waits, and for which step. */
  private held: Street["battleInstance"];
  private heldFor = 0;
  /** It waits for a finger on the street, and says so. */
  private waits = false;
  private target: Node | undefined;
  /** Looks since the finger was sent there, or since there was nowhere to send it. */
  private looks = 0;
  private misses = 0;

  /** Somebody comes in. */
  forget(): void {
    this.rest();
    this.step = 0;
    this.asked = undefined;
    this.past.clear();
  }
  /** Ten times a second. */
  lead(step: number): void {
    const main = street();
    if (!main) return this.rest();
    if (step !== this.step) {
      const played = this.step > 0;
      this.step = step;
      steps[step - 1]?.begins?.(played);
    }
    const now = steps[step - 1] ?? free;
    const ask = now.asks.find(({ due }) => !due || due());
    const covered = ViewManager.Instance().top !== main;
    const name = (covered ? (["goOn"] as const) : ask?.at)?.find((at) => buttonNamed(at));
    const comes = covered || !!name || this.misses < PATIENCE;
    this.waits = this.isLeft(main, !!now.patient) && name === "street" && !!ask?.say;
    this.hold(main, !!ask && (name !== "street" || this.waits) && comes);
    if (!ask || now.free) return this.rest();
    this.track(ask);
    if (ask.talk && (inStreet() || (ask.anywhere && !covered))) this.talk(ask.talk);
    else if (name) this.point(name, ask, main);
    else this.rest(!covered);
  }
  private track(ask: Ask): void {
    if (ask === this.asked) return;
    if (ask.tag) GameTrackUtils.TrackGuide("GameGuideNewTrack", [`Game_Guide_${ask.tag}`]);
    if (this.asked) this.past.add(this.asked);
    this.asked = ask;
    this.askedAt = platform.now();
  }

  /** Enemies are in sight, the player does nothing about them, and somebody has patience. */
  private isLeft({ battleInstance: battle }: Street, patient: boolean): boolean {
    if (!battle?.running) return false;
    battle.aim.lingers = patient ? LINGERS : 0;
    return patient && !battle.busy && !!this.voice.enemyIn(battle);
  }
  /** Whoever has grown meanwhile fights from the beginning. */
  private hold(main: Street, on: boolean): void {
    const { battleInstance: battle } = main;
    if (!battle?.running) return;
    const grown = this.held === battle && this.heldFor !== this.step;
    if (on && !(grown && this.waits)) {
      battle.SetPauseBattle(true);
      if (this.held !== battle) this.heldFor = this.step;
      this.held = battle;
    } else if (this.held) {
      if (grown) main.restartBattle();
      else battle.SetPauseBattle(false);
      this.held = undefined;
    }
  }

  private talk(row: number): void {
    this.rest();
    known.talks.add(row);
    ShowDialog("guide", "TalkDialog", { talks: [row] }, undefined, () => getModel("GuideModel").reflashData());
  }

  private point(name: ButtonName, ask: Ask, { battleInstance }: Street): void {
    const views = ViewManager.Instance();
    const button = buttonNamed(name)!;
    this.wait(false);
    // Something runs its course, and its end may lead elsewhere.
    if (button !== this.target && views.lockedBy.length) return this.rest();
    const lost = ++this.looks > SETTLED && !views.getGuideLayerVisible();
    if (button !== this.target || lost) {
      this.target = button;
      this.looks = 0;
      // Over the way on stands what there is to read.
      const type = name === "street" ? 3 : isAtFoot(button) && name !== "goOn" ? 4 : 2;
      views.setGuideRect({ viewName: views.getCurViewName(), curNode: button, type, open: OPEN.has(name) });
    }
    const asks = name === ask.at[0] && this.mayHear(ask) ? ask.say : undefined;
    const says = name === "fight" && name !== ask.at[0] ? COME_BACK : asks;
    this.voice.shown = ask.shows && buttonNamed(ask.shows);
    this.speak(says, name === "street" ? battleInstance : undefined, !ask.whenIdle && !ask.shows, button);
  }
  /** Whoever plays is not spoken to. */
  private mayHear(ask: Ask): boolean {
    const away = finger.away();
    if (ask.brief) {
      const since = platform.now() - this.askedAt;
      return !this.past.has(ask) && since < READ && away >= since;
    }
    return !ask.whenIdle || (this.waits ? away > LATE : Math.min(away, 1000 * seconds()) > IDLE);
  }
  /** Over skills and menus a small bubble is enough. */
  private speak(row: number | undefined, battle: Street["battleInstance"], aloud: boolean, button: Node): void {
    if (row && battle) this.voice.say(row, battle, aloud);
    else this.voice.hush();
    if (!row || (battle && aloud)) return hideLayerTip();
    const { y } = button.toWorld();
    const posY = battle ? OVER_SKILLS - screen.h / 2 : y > 0 ? y - BESIDE : y + BESIDE;
    showLayerTip(tab.talk[row]!, { posY });
  }

  /** Nothing to point at. `onItsWay`: there soon will be. */
  private rest(onItsWay = false): void {
    const views = ViewManager.Instance();
    this.wait(onItsWay);
    this.voice.hush();
    hideLayerTip();
    if (!this.target) return;
    this.target = undefined;
    views.setGuideLayerVisible(false);
  }
  private wait(on: boolean): void {
    const views = ViewManager.Instance();
    this.misses = on ? this.misses + 1 : 0;
    const locks = on && this.misses < PATIENCE;
    if (locks === views.lockedBy.includes(LOCK)) return;
    if (locks) views.lock(LOCK);
    else views.unlock(LOCK);
  }
}
const isAtFoot = (button: Node): boolean => button.toWorld().y < 200 - screen.h / 2;
