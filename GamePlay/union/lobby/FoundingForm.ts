/*
 * Gathers what a new guild needs besides its name and badge, and checks it together with a name
 * handed in by the owner. Taps change private fields and then redraw. `begin` resets the notice,
 * the rule for joining and the power limit, but keeps the area. The owner hears of an area through
 * `moved` and of a finished form through `founded`, which runs only if `check` finds nothing
 * wrong.
 */
import { FOUNDING_PRICE, FOUNDING_VIP, GUILD_NAME_LETTERS, GUILD_NOTICE_LETTERS } from "#content/settings";
import { Setting } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { checkInputValid, isName } from "#shared/names";
import { itemPicture } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { showMissing } from "#uikit/popups/items/showMissing";
import { foundersLimits } from "../recruiting";
import { showAreas } from "../settings/showAreas";
import type { foundingFormKids } from "./parts";

/** What a founder has decided. */
export interface Founded {
  announce: string;
  area: number;
  confirm: boolean;
  joinPower: number;
}

/** Notice, place and guests of a guild that is about to open. */
export class FoundingForm extends Piece<Names<typeof foundingFormKids>> {
  /** Everything is in order. */
  founded: ((about: Founded) => void) | undefined;
  moved: ((area: number) => void) | undefined;
  private area = 1;
  /**
   * 0 until advice has come; `draw` then labels no area.
   */
  private near = 0;
  /**
   * Set by the first tap on an area and not cleared by `begin`, so later advice moves the label
   * but not the choice.
   */
  private hasChosen = false;
  private confirm = false;
  /**
   * Starts with one entry, so `draw` finds a limit even before `begin`. An entry of 0 is shown as
   * no limit.
   */
  private limits: readonly number[] = [0];
  private limit = 0;

  override ready(): void {
    const { ui } = this;
    const flip = () => {
      this.confirm = !this.confirm;
      this.draw();
    };
    ui.whoBack.onTap(flip);
    ui.whoOn.onTap(flip);
    ui.leastBack.onTap(() => this.step(-1));
    ui.leastOn.onTap(() => this.step(1));
    ui.notice.onChange(() => this.count());
    this.begin();
  }
  /** From the start: its tab was chosen again. */
  begin(): void {
    // The list depends on the server's age, so it is fetched anew, and the index returns to 0 to
    // fit it.
    this.limits = foundersLimits(getModel("UserModel").serverOpenDay);
    this.limit = 0;
    this.confirm = false;
    this.ui.notice.text = I18N("空着肚子来，笑着回家");
    this.count();
    this.draw();
  }
  get place(): number {
    return this.area;
  }
  /** What is near the player. Whoever has chosen already knows better. */
  advise(area: number): void {
    this.near = area;
    if (this.hasChosen) this.draw();
    else this.settle(area);
  }
  private settle(area: number): void {
    // Set before `moved` is called, because the listener may read `place`.
    this.area = area;
    this.moved?.(area);
    this.draw();
  }
  /** From the last one to the first, and back. */
  private step(by: number): void {
    const { length } = this.limits;
    // Adding `length` keeps the remainder from going negative: with three limits, a step back from
    // 0 gives (0 - 1 + 3) % 3 = 2, and a step on from 2 gives 0.
    this.limit = (this.limit + by + length) % length;
    this.draw();
  }

  /**
   * Counts the text as typed, blanks at its ends included, while `check` measures it trimmed.
   * Exactly the maximum is still fine.
   */
  private count(): void {
    const { notice, letters } = this.ui;
    const most = Setting[GUILD_NOTICE_LETTERS];
    letters.text = `${notice.text.length}/${most}`;
    letters.style = notice.text.length > most ? "lackLight" : "chip";
  }
  /**
   * Also compares the price with what the player owns, so it must run again when the items change.
   */
  draw(): void {
    const { ui } = this;
    const choose = (area: number) => {
      this.hasChosen = true;
      this.settle(area);
    };
    showAreas(ui.areas, this.area, choose, this.near ? { [this.near]: I18N("离您最近") } : {});
    ui.who.text = I18N(this.confirm ? "先问大厨" : "谁来都行");
    const limit = this.limits[this.limit]!;
    ui.least.text = limit ? setPowerNumberShow(limit) : I18N("不限");
    const [item, cost] = Setting[FOUNDING_PRICE];
    const enough = getModel("ItemModel").getItemNumById(item) >= cost;
    ui.found.show({ text: I18N("开张！"), icon: itemPicture(item), cost, enough });
  }

  /** The first thing that is wrong with it is said. */
  check(name: string): void {
    const announce = this.ui.notice.text.trim();
    const [item, cost] = Setting[FOUNDING_PRICE];
    const wrong: [boolean, string][] = [
      [!name, I18N("商会还没有名字")],
      [!isName(name), I18N("商会的名字里请用中文、英文和数字")],
      [name.length > Setting[GUILD_NAME_LETTERS], format(I18N("名字最多{0}个字"), Setting[GUILD_NAME_LETTERS])],
      [/^\d+$/.test(name), I18N("名字不能全是数字")],
      [!announce, I18N("给大家写句话吧")],
      [!checkInputValid(announce), I18N("这句话里有写不出来的字")],
      [
        announce.length > Setting[GUILD_NOTICE_LETTERS],
        format(I18N("这句话最多{0}个字"), Setting[GUILD_NOTICE_LETTERS]),
      ],
      [
        getModel("UserModel").getViplevel() < Setting[FOUNDING_VIP],
        format(I18N("贵宾{0}才能开商会"), Setting[FOUNDING_VIP]),
      ],
    ];
    // The order of the list decides which message is seen: an empty name is reported as missing
    // before the test of its letters can speak.
    const first = wrong.find(([is]) => is);
    if (first) return ShowTips(first[1]);
    // The price is looked at last, and a lack of it opens its own popup instead of a tip.
    if (getModel("ItemModel").getItemNumById(item) < cost) return showMissing(item);
    const { area, confirm } = this;
    // Passes the limit itself, not its index. The name is left out; the owner already has it.
    this.founded?.({ announce, area, confirm, joinPower: this.limits[this.limit]! });
  }
}
