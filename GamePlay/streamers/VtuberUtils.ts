// For everybody who has to do with streamers: the gift that waits in a place, and the way to a letter.
import type { Picture } from "#content/pictures.gen";
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { showRewardView } from "#uikit/rewards";

/** Where streamers have something for the player every day. */
export const RelationID = { ZiYuanBen: 1, WaKuang: 2, SheTuan: 3 } as const;

/** Those whose gift in this place waits. Nobody after the first without a breakthrough. */
function waitingIn(relation: number): number[] {
  const model = getModel("VtuberModel");
  const { vtuber, talent } = tab.vtuberTalent[relation]!;
  const waiting = new Set<number>();
  for (const [i, id] of vtuber.entries()) {
    if (!talent[i]) continue;
    const last = model.getVtuberbreakId(id);
    if (!last) break;
    if (talent[i].some((step) => step >= last) && !model.getVtuberDailyPrivilegeRewardStatus(id)) waiting.add(id);
  }
  return [...waiting];
}

export const VtuberUtils = {
  getVtuberIcon: (icon: string) => `tex/streamers/face/${icon}` as Picture,

  /** Takes the gift that waits there, if any. `done` runs once, when the player may go on: also after a refusal. */
  getVtuberPrivilegeReward(relation: number, done: () => void = () => {}): void {
    VtuberUtils.takeDailyGifts(waitingIn(relation), done);
  },
  /** `behind`: the player goes on as soon as there is an answer, below what shows the gifts. */
  takeDailyGifts(ids: readonly number[], done: () => void, behind = false): void {
    if (!ids.length) return done();
    send("VtuberServer", "GetDailyPrivilege", { ids: [...ids] }, ({ code, show }) => {
      const isGiven = code === RET.Success;
      if (behind || !isGiven) done();
      const callBack = behind ? undefined : done;
      if (isGiven) showRewardView({ rewardData: show, type: 3, titleDesc: Lang("VTUBER_UI_36"), callBack });
    });
  },

  /** Opens the first letter that waits for an answer. */
  showVtuberChat(vtuberId: number, onClose?: () => void): void {
    const awardId = getModel("VtuberModel").getVtuberChatAwardId(vtuberId);
    if (awardId) ShowDialog("vtuber", "VtuberChatDialog", { vtuberId, awardId }, undefined, onClose);
  },
};
