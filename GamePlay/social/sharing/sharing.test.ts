import { beforeEach, expect, test, vi } from "vitest";
import { TEA } from "#content/items";
import { getModel, ModelManager } from "#main/ModelManager";
import { ShareManager } from "#main/sdk/share/ShareManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { openScreen, tap, wait } from "#testing";
import { type Play, play } from "../../../server/testing/play";
import type { WechatClubDialog } from "./WechatClubDialog";

let game: Play;
let tips: string[];
const tea = () => game.game.read(game.id).data.bag.items.find(({ id }) => id === TEA)?.count ?? 0;

beforeEach(() => {
  ViewManager.Instance().returnLogin();
  ModelManager.reset();
  game = play();
  tips = [];
  vi.spyOn(ViewManager.Instance(), "ShowTips").mockImplementation((text) => void tips.push(String(text)));
});

test("a share counts once the player was away long enough, and three a day are rewarded", () => {
  const before = tea();
  const away = vi.fn();
  vi.spyOn(ShareManager.getInstance(), "shareEx").mockImplementation((...share) => {
    share[5]!(away());
    // The messaging app takes a short absence for a failure, too.
    if (away() < 3000) share[6]!();
  });
  const share = (type: number, ms: number) => {
    away.mockReturnValue(ms);
    getModel("ShareModel").share(type);
    wait(100);
    return tea() - before;
  };
  // Back too soon, but the time adds up.
  expect([share(1, 2000), share(1, 1500), tips]).toEqual([0, 1, ["回来得太快了，这次不算"]]);
  // The second of a kind takes five seconds, of which there were three and a half.
  expect([share(1, 1000), share(1, 600), share(2, 3000), getModel("ShareModel").getCurrentShareReward(3)]).toEqual([
    1, 2, 3, 0,
  ]);
  expect([share(3, 3000), tips.at(-1)]).toEqual([3, "谢谢分享，今天的奖励已经领完了"]);
  vi.restoreAllMocks();
});

test("what was done in the club is rewarded: joining once, the rest once a day", async () => {
  const model = getModel("WechatHubModel");
  const figures = [1, 5, 4].map((type) => ({ dataType: { type }, value: 3 }));
  const before = tea();
  const { ui } = (await openScreen("WechatClubDialog")) as unknown as WechatClubDialog;
  expect([ui.tasks.cells.length, model.canTake(1)]).toEqual([3, false]);
  model.setWechatHubData(figures);
  wait(100);
  tap(ui.tasks.cells[0]!.take);
  wait(1000);
  expect([tea() - before, model.ifTaken(1), model.getRed()]).toEqual([3, true, true]);
  const ask = (id: number) => {
    send("PlayerServer", "WeChatTakeTaskReward", { ids: [id] });
    return tea() - before;
  };
  // The second one can be had once more tomorrow, the first one never again.
  expect([ask(1), ask(2), ask(2)]).toEqual([3, 4, 4]);
  game.game.clock.shift(86_400_000);
  expect([ask(1), ask(2)]).toEqual([4, 5]);
});
