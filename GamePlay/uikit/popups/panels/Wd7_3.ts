import { EMPLOYER_SHARE } from "#content/settings";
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

type Told = [employee: string, employer: string];
interface Kind {
  /** Keys of what happened, and of the sentence about it. */
  title: string;
  text: string;
  names: (told: Told) => unknown[];
  /** Good news are green, and bad ones red. */
  sign: string;
  style: "gainWords" | "lackWords";
}
const good = { sign: "tex/ui/mark/tick", style: "gainWords" } as const;
const lost = { sign: "tex/ui/mark/down", style: "lackWords" } as const;
const kinds: { [kind: number]: Kind } = {
  1: { title: "HIRE_MAIN_30", text: "HIRE_MAIN_35", names: (told) => told, ...lost },
  2: {
    title: "HIRE_MAIN_31",
    text: "HIRE_MAIN_36",
    names: ([, employer]) => [employer, Setting[EMPLOYER_SHARE] / 10],
    sign: "tex/ui/mark/lock",
    style: "lackWords",
  },
  3: { title: "HIRE_MAIN_32", text: "HIRE_MAIN_37", names: ([, employer]) => [employer], ...good },
  4: { title: "HIRE_MAIN_33", text: "HIRE_MAIN_38", names: ([, employer]) => [employer], ...good },
  5: { title: "HIRE_MAIN_34", text: "HIRE_MAIN_39", names: ([employee]) => [employee], ...lost },
};

/** Who hired whom, the newest first. */
export class Wd7_3 extends BaseLayer<typeof prefab, HintData<{ data: { records: readonly EmployRecord[] } }>> {
  override bgType: number = BgType.Black;

  override oninit(): void {
    this.closeLikeADialog();
    const records = this.inData.data.data.records.filter(({ rType }) => kinds[rType]).reverse();
    if (!records.length)
      return this.ui.none.show(I18N("还没有人打过工，咖啡倒喝完了。"), I18N("招工"), this.inData.closeCall);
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
      const { title, text, names, sign, style } = kinds[rType]!;
      cell.date.text = DateTool.getTimeFormat(1000 * (timestamp + zone), 3);
      cell.sign.pic = sign;
      cell.what.style = style;
      const other = employeeId === user.getUserId() ? employerId : employeeId;
      setHeadPicByAvatarInfo(cell.face, cards.get(other)?.avatarInfo);
      cell.what.text = Lang(title);
      cell.told.text = LangWithParam(text, names([nameOf(employeeId), nameOf(employerId)]));
    });
  }
}
