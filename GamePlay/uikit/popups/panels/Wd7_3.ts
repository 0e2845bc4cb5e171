import { Setting } from "#content/tab";
import { escapeText } from "#engine/text";
import { BaseLayer, BgType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang, LangWithParam } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import type { EmployRecord } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import type { HintData } from "../../GlobalHintView";
import { setHeadPicByAvatarInfo } from "../../icons/head";
import { playerName } from "../../playerName";
import type prefab from "./Wd7_3.prefab";

/** Of what somebody earns, the employer gets so many thousandths. */
const SHARE = 42_002;

type Told = [employee: string, employer: string, date: string];
/** By what happened: the keys of its title and of its text, and what the text names. */
const kinds: { [kind: number]: [title: string, text: string, names: (told: Told) => unknown[]] } = {
  1: ["HIRE_MAIN_30", "HIRE_MAIN_35", (told) => told],
  2: ["HIRE_MAIN_31", "HIRE_MAIN_36", ([, employer, date]) => [employer, Setting[SHARE] / 10, date]],
  3: ["HIRE_MAIN_32", "HIRE_MAIN_37", ([, employer, date]) => [employer, date]],
  4: ["HIRE_MAIN_33", "HIRE_MAIN_38", ([, employer, date]) => [employer, date]],
  5: ["HIRE_MAIN_34", "HIRE_MAIN_39", ([employee, , date]) => [employee, date]],
};

/** Who hired whom, the newest first. */
export class Wd7_3 extends BaseLayer<typeof prefab, HintData<{ data: { records: readonly EmployRecord[] } }>> {
  override bgType: number = BgType.Black;

  override oninit(): void {
    this.closeLikeADialog();
    const records = this.inData.data.data.records.filter(({ rType }) => kinds[rType]).reverse();
    if (!records.length) return this.ui.none.show(I18N("还没有人打过工"));
    const people = new Set(records.flatMap(({ employeeId, employerId }) => [employeeId, employerId]).filter(Boolean));
    const show = (cards: readonly PlayerCard[] = []) => {
      this.show(records, new Map(cards.map((card) => [card.uid, card])));
    };
    if (people.size) HttpUtils.getPlayerSimpleList([...people], ({ data }) => show(data));
    else show();
  }
  /** By its button, and by a tap beside it. */
  private closeLikeADialog(): void {
    const { node, inData, ui } = this;
    ui.close.onTap(inData.closeCall);
    node.touch = { end: ({ x, y }) => !node.kids.some((part) => part.hits(x, y)) && inData.closeCall() };
  }
  private show(records: readonly EmployRecord[], cards: ReadonlyMap<number, PlayerCard>): void {
    const user = getModel("UserModel");
    const zone = user.getServerTimeZone();
    const nameOf = (id: number) => escapeText(playerName(cards.get(id)?.name ?? ""));
    this.ui.records.show(records, (cell, { rType, employeeId, employerId, timestamp }) => {
      const [title, text, names] = kinds[rType]!;
      const date = DateTool.getTimeFormat(1000 * (timestamp + zone), 3);
      const other = employeeId === user.getUserId() ? employerId : employeeId;
      setHeadPicByAvatarInfo(cell.face, cards.get(other)?.avatarInfo);
      cell.what.text = Lang(title);
      cell.told.text = LangWithParam(text, names([nameOf(employeeId), nameOf(employerId), date]));
    });
  }
}
