// Ways into line-ups that many features share.
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { enter } from "#net/ask";
import { ServerManager, send } from "#net/ServerManager";

type FormationType = Parameters<ReturnType<typeof formations>["checkCanStartBattle"]>[0];
const formations = () => getModel("FormationModel");

interface Formation {
  /** Starts at once when the line-up stands. */
  isCheckFmData?: boolean;
  [more: string]: unknown;
}
/** To a battle, by way of its line-up. */
export function gotoFormation(
  fmType: FormationType,
  extendParam: Formation | null = {},
  onStart?: () => void,
  onClosed?: () => void,
): void {
  const ready = () => formations().checkCanStartBattle(fmType);
  if (extendParam?.isCheckFmData && onStart && formations().getDataByType(fmType) && ready()) return onStart();
  const callback = () => {
    if (ready()) onStart?.();
    else ShowTips(I18N("战斗开始条件不足,请前往布阵重新布阵"));
  };
  const open = () =>
    ShowView("formationView", "FormationDialog", { fmType, extendParam, callback }, undefined, onClosed);
  // It opens without anything on it, and asks for the line-up: nobody waits there for the line.
  if (ServerManager.Instance().isOpen || tab.bzxz[fmType]?.customfm) open();
  else enter("FormationServer", "Get", { fType: fmType }, open);
}
/** Asks the server for a line-up that is known already. */
export function globalGetFormationData(fmType: FormationType, onDone: () => void): void {
  if (formations().getDataByType(fmType)) send("FormationServer", "Get", { fType: fmType }, onDone);
  else onDone();
}

/** A finger that pushes towards something, again and again; `angle` in degrees. */
export function fingerAnim(
  node: Node | undefined,
  angle: number,
  at: { x: number; y: number },
  outTime = 0.3,
  backTime = 0.3,
  reachX = 50,
  reachY = 50,
): void {
  if (!node) return;
  const way = (angle * Math.PI) / 180;
  node.angle = angle + 90;
  node.setPositionXY(at.x, at.y);
  tween(node)
    .repeat(Number.POSITIVE_INFINITY, (t) =>
      t.by(outTime, { x: Math.trunc(reachX * Math.cos(way)), y: Math.trunc(reachY * Math.sin(way)) }).to(backTime, at),
    )
    .start();
}
