// Who stands on a post, with the way into a fight for it.
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { enter } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { gotoFormation } from "#uikit/entries";
import { UnionGvgGridStatus } from "../posts";
import type { Grid } from "../UnionGvgModel";
import { isOwn } from "../WarPost";
import { attackPost } from "./attackPost";
import type { DefenderCard } from "./OtherPlayerGvGDialog";

/**
 * Asked for at each use, so that importing this file needs no model yet.
 */
const model = () => getModel("UnionGvgModel");
const fType = FormationType.ClashDefense;

/**
 * What the caller puts into addInfo is spread last and may replace title, stats and userTitle. A
 * post without a holder opens nothing.
 */
type More = Pick<DefenderCard, "guildInfo" | "callBack"> & { addInfo: Partial<DefenderCard["addInfo"]> };
function lookAt({ playerId, title = 0, stats = [] }: Grid, { addInfo, ...more }: More): void {
  if (playerId)
    enter("PlayerServer", "GetOtherUserInfo", { uid: playerId, fType }, ({ userInfo }) =>
      ShowDialog("player", "OtherPlayerGvGDialog", {
        data: userInfo!,
        fType,
        addInfo: { title, stats, userTitle: model().ownPost, ...addInfo },
        ...more,
      }),
    );
}

/**
 * Phase and remaining attacks are not looked at here; UnionGvgFightView asks whyNot before it
 * calls this.
 */
export function lookAtTheirs(grid: Grid): void {
  // Without a post of one's own the card still opens, but carries a note on who may attack.
  const holds = model()
    .gridsToArray(model().getEnterMe())
    .some(({ playerId }) => isOwn(playerId));
  lookAt(grid, {
    guildInfo: model().getEnterEnemy().info,
    addInfo: {
      hide: !grid.status || grid.status === UnionGvgGridStatus.Lock,
      showBtnDownDes: holds ? undefined : I18N("只有守据点的人才能出手"),
    },
    // The attack waits until the formation screen calls back, and goes to the post that was
    // tapped.
    callBack: () => gotoFormation(FormationType.ClashAttack, {}, () => attackPost(grid.id)),
  });
}
export function lookAtOurs(grid: Grid): void {
  if (isOwn(grid.playerId)) return ShowTips(Lang("PLARER_ME"));
  lookAt(grid, { guildInfo: model().getEnterMe().info, addInfo: { hideScro: true, word: I18N("自己人，别打") } });
}
