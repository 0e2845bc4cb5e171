/*
 * Edits who may join the guild and sends a recruiting text to the chat. The two rules are copied
 * from the guild's record when the dialog opens, and the arrows change only these copies. They
 * reach the server in one of two ways: keep sends them when the close button is tapped, if they
 * differ from the record, and post sends them along with the recruitment. Guild and item data both
 * cause a redraw, since the price and what the player owns can change meanwhile.
 */
import { Setting } from "#content/tab";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { checkInputValid } from "#shared/names";
import { itemLook } from "#uikit/icons/itemLook";
import { setPowerNumberShow } from "#uikit/numbers";
import { showMissing } from "#uikit/popups/items/showMissing";
import { postPrice, powerLimits } from "../recruiting";
import { cardOf } from "./recruitCard";
import type prefab from "./UnionSettingDialog.prefab";

const LETTERS = 26009;

/** Who may join, and a word to the whole street. What was changed is kept as it closes. */
export class UnionSettingDialog extends BaseDialog<typeof prefab> {
  private readonly model = getModel("UnionModel");
  private readonly limits = powerLimits(getModel("UserModel").serverOpenDay);
  private confirm = false;
  /** As it was, until the player chooses another one. */
  private power = 0;

  override oninit(): void {
    const { ui } = this;
    const { confirm = false, powerLimit = 0 } = this.model.guild.limit ?? {};
    // A guild without limits counts as open to everyone, with no least power.
    Object.assign(this, { confirm, power: powerLimit });
    const flip = () => {
      this.confirm = !this.confirm;
      this.draw();
    };
    ui.whoBack.onTap(flip);
    ui.whoOn.onTap(flip);
    ui.leastBack.onTap(() => this.step(-1));
    ui.leastOn.onTap(() => this.step(1));
    ui.words.text = I18N("我们这儿有位子，碗也是干净的");
    ui.words.onChange(() => this.count());
    ui.post.onTap(() => this.post());
    ui.close.onTap(() => this.keep());
    this.count();
    this.keepDrawn(() => this.draw(), "UnionModel", "ItemModel");
  }
  /** From the last choice that is not above it. */
  private step(by: number): void {
    // With limits 0, 100, 200 and a power of 150, two are not above it, so at is 1: a step on
    // gives 200, a step back gives 0. From 200 a step on wraps to 0; adding length keeps a step
    // back from 0 from going negative, and it lands on 200. This needs the limits in rising order
    // and at least one of them.
    const { length } = this.limits;
    // A power below every limit gives -1, which the next line treats as the first.
    const at = this.limits.filter((limit) => limit <= this.power).length - 1;
    this.power = this.limits[(Math.max(at, 0) + by + length) % length]!;
    this.draw();
  }
  private count(): void {
    const { words, letters } = this.ui;
    letters.text = `${words.text.length}/${Setting[LETTERS]}`;
    letters.style = words.text.length > Setting[LETTERS] ? "lack" : "sideValue";
  }
  private draw(): void {
    const { ui } = this;
    ui.who.text = I18N(this.confirm ? "先问大厨" : "谁来都行");
    ui.least.text = this.power ? setPowerNumberShow(this.power) : I18N("不限");
    const price = postPrice(this.model.player.recruitNum ?? 0);
    // No price means that today's recruitments are used up; a cost of 0 is a free one and passes.
    if (!price) return ui.post.show({ text: I18N("喊出去"), why: I18N("今天喊够了"), color: "off" });
    const [item, cost] = price;
    const enough = getModel("ItemModel").getItemNumById(item) >= cost;
    const { icon } = itemLook({ itemId: item });
    ui.post.show({ text: I18N("喊出去"), ...(cost ? { icon, cost } : { cost: I18N("免费") }), enough });
  }

  private post(): void {
    const price = postPrice(this.model.player.recruitNum ?? 0);
    const wait = this.model.isCanSendPoster();
    const content = this.ui.words.text.trim();
    if (!price) return ShowTips(I18N("今天喊够了，嗓子要歇歇"));
    if (wait !== 1) return ShowTips(format(I18N("再过{0}才行"), wait));
    if (!content || !checkInputValid(content)) return ShowTips(I18N("这句话里有写不出来的字"));
    if (getModel("ItemModel").getItemNumById(price[0]) < price[1]) return showMissing(price[0]);
    const { confirm, power } = this;
    // Only the rules go with the request; the words are sent to the chat in its callback.
    ask("GuildServer", "PubRecruit", { confirm, power }, () => {
      ShowTips(I18N("整条街都听见了"));
      getModel("ChatModel").sendUnionRecruitment(cardOf(content));
      this.close();
    });
  }
  private keep(): void {
    const { confirm = false, powerLimit = 0 } = this.model.guild.limit ?? {};
    const { power } = this;
    // Compared with the record as it is on closing, so choices turned back to it send nothing.
    if (this.confirm !== confirm || power !== powerLimit)
      ask("GuildServer", "SetRecruit", { confirm: this.confirm, power }, () => ShowTips(I18N("记下来了")));
    this.close();
  }
}
