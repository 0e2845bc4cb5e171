/*
 * Paints one house from its number and area: the table row gives title and plate, the rules in
 * houses.ts give lock, dot and speech.
 */
import type { Names } from "#engine/prefab";
import { stopTweens } from "#engine/tween";
import { I18N } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import { entrance, houseAt, lockOf, redAt } from "./houses";
import type { villageHouseKids } from "./parts";

/** The area whose roofs bear snow. */
const WINTER = 4;

/** One of the village's nine. */
export class VillageHouse extends Pressable<Names<typeof villageHouseKids>> {
  /**
   * In area 4, house 3 shows `tex/union/cold/3`. A locked house is never asked for its words, so
   * its bubble hides and an old text is emptied.
   */
  show(number: number, area: number): void {
    const { picture, plate, name, lock, red, says, said } = this.ui;
    const { open, name: title } = entrance(number, area);
    const closed = lockOf(number) !== undefined;
    picture.pic = `tex/union/${area === WINTER ? "cold" : "house"}/${number}`;
    plate.visible = !open;
    plate.pic = closed ? "tex/union/plateOff" : "tex/union/plate";
    name.text = I18N(title);
    lock.visible = closed;
    red.show(redAt(number));
    const word = closed ? undefined : houseAt(number)?.says?.();
    stopTweens(says.node);
    says.visible = !!word;
    said.text = word ?? "";
  }
}
