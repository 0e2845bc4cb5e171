// Into the war, and up to date in it.
import { type BaseView, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { lastDoor } from "#main/lastDoor";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { enter } from "#net/ask";
import { ServerManager } from "#net/ServerManager";
import type { SC_ClashEnter } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { closeWithGuild } from "../../union/closeWithGuild";
import { UnionGvgPeriod } from "./phases";

const model = () => getModel("UnionGvgModel");
const showWar = (): void => ShowView("unionGvg", "UnionGvgView", undefined);

/** From the village. Whose guild is not in it learns what that takes. */
export function enterWar(): void {
  const [phase] = model().getPeriod();
  if (phase > UnionGvgPeriod.Matching)
    return ServerManager.Instance().send(
      "ClashServer",
      "Enter",
      {},
      lastDoor((_: number, { result, clash }: SC_ClashEnter) => {
        if (result?.code !== RET.Success) return;
        model().setEnterData(clash);
        showWar();
      }),
      (code, text) => (code === RET.ClashGuildNotExist ? showNeeds() : ShowTips(text)),
    );
  model().clearPlayerTask();
  if (phase === UnionGvgPeriod.None) ShowTips(I18N("休赛中"));
  else showWar();
}
const showNeeds = (): void =>
  enter("GuildServer", "GetMembers", { id: getModel("UnionModel").getOwnUnionId() }, (guild) =>
    ShowDialog("unionGvg", "UGvgUnsignUpDialog", guild),
  );

/** In seconds: the server's clock may be a little behind. */
const LATE = 3;
/** Keeps a screen of the war with its clock: `tick` each second, `changed` once another phase has begun. */
export function followWar(view: BaseView<any, any>, tick: () => void, changed: () => void): void {
  closeWithGuild(view);
  let [, end] = model().getPeriod();
  view.delayCall(1000, () => {
    tick();
    if (getModel("UserModel").getServerTime() <= end + LATE) return;
    const [now, until] = model().getPeriod();
    // After a day's sleep it may be the same phase of another war.
    if (until === end) return;
    end = until;
    if (now > UnionGvgPeriod.Matching) return enterAgain(view, changed);
    if (now === UnionGvgPeriod.None) ShowTips(I18N("休赛中"));
    changed();
  });
}
/** Whatever comes of it, the screen shows what is known. */
function enterAgain(view: BaseView<any, any>, then: () => void): void {
  ServerManager.Instance().send("ClashServer", "Enter", {}, (_, { result, clash }: SC_ClashEnter) => {
    if (result?.code === RET.Success) model().setEnterData(clash);
    if (!view._closeFlag) then();
  });
}
