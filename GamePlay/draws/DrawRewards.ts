import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { itemPicture } from "#uikit/icons/itemLook";
import { shortNumber } from "#uikit/numbers";
import { showDiamondShopDialog } from "#uikit/openPopups";
import type { GetReward } from "#uikit/popups/rewards/GetReward";
import { type ButtonCosts, type RewardButtons, type RewardRecord, showRewardView } from "#uikit/rewards";
import type { Cost } from "./prices";

/** The same once more. */
export interface Again {
  words: string;
  /** Nothing while it is free. */
  cost?: Cost;
  draw: () => void;
}

/** What the player has of what it takes, over the first or the second button. */
const costOver = (button: 1 | 2, { item, count, enough }: Cost): ButtonCosts => ({
  [`item${button}Img`]: itemPicture(item),
  [`btn${button}Cost1`]: shortNumber(getModel("ItemModel").getItemNumById(item)),
  [`btn${button}Cost2`]: `/${count}`,
  [`item${button}Color`]: enough ? "DC2" : "DC4",
});

/** Shows what draws have brought. Further draws from there fill the same pop-up again. */
export class DrawRewards {
  private dialog: GetReward | undefined;

  constructor(
    /** Two of them stand in place of the way back. */
    private readonly again: () => Again | readonly [Again, Again],
    private readonly look: Partial<RewardRecord> = {},
  ) {}

  get isOpen(): boolean {
    return !!this.dialog && !this.dialog._closeFlag;
  }
  show(rewardData: RewardRecord["rewardData"]): void {
    if (this.isOpen) {
      this.dialog!.updateNewReward(rewardData);
      return this.refresh();
    }
    showRewardView({
      ...this.look,
      rewardData,
      showBtn: this.buttons(),
      initCallBack: (dialog) => {
        this.dialog = dialog;
      },
    });
  }
  /** What the player has changed. */
  refresh(): void {
    if (this.isOpen) this.dialog!.updatBottomShow(this.buttons());
  }
  close(): void {
    if (this.isOpen) this.dialog!.close();
  }
  /** Diamonds are missing: on to where they are sold, and the receipt is out of the way. */
  getDiamonds(): void {
    this.close();
    showDiamondShopDialog();
  }

  private buttons(): RewardButtons {
    const again = this.again();
    const [other, next] = "words" in again ? [undefined, again] : again;
    return {
      btnName1: other?.words ?? I18N("确认"),
      btnName2: next.words,
      cllBack1: other?.draw,
      cllBack2: next.draw,
      showTouch: true,
      btnCost: (other?.cost || next.cost) && {
        ...(other?.cost && costOver(1, other.cost)),
        ...(next.cost && costOver(2, next.cost)),
      },
    };
  }
}
