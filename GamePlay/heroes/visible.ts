import { tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import { getModel } from "#main/ModelManager";
import { DateTool } from "#shared/DateTool";

/** Between two moments of the server's clock, or two of its days; both ends included. */
function inTime([kind, from, to]: NonNullable<HeroBase["showTime"]>): boolean {
  const user = getModel("UserModel");
  if (kind === 2) return from <= user.serverOpenDay && user.serverOpenDay <= to;
  const at = (text: string) => Math.trunc(DateTool.getTimeByStrForServer(text) / 1000);
  const now = user.getServerTime();
  return at(from) <= now && now <= at(to);
}

/** Whether players may already know of a hero or main gun whom they don't own. */
export function isVisible({ showVip, showTime, showStage }: HeroBase): boolean {
  const stage = (id: number) => tab.stage[id]?.ib ?? 0;
  return (
    (!showVip || getModel("UserModel").getViplevel() >= showVip) &&
    (!showTime || inTime(showTime)) &&
    (!showStage || stage(getModel("BattleModel").getStageId()) >= stage(showStage))
  );
}
