import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { TRIES } from "./chain";

/** Goes on at once with a try left, or with one that is bought now. */
export function withTry(next: () => void): void {
  const { left, more } = getModel("UnionBossModel").tries;
  if (left > 0) next();
  else if (more <= 0) ShowTips(Lang("GHBOSS_29"));
  else ShowDialog("globalPrefab", "Wd1_21", { title: Lang("GHBOSS_24"), refreshId: TRIES, buyCallback: next });
}
