// On a page the phone's back button goes one step back in the page's history, and leaves the game with it. The game puts a
// step of its own on top, and stands on it again after each press.
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { goBack } from "./goBack";

/** Marks our own step. `alone`: nothing lies before the game. */
const own = (): { alone: boolean } | undefined => history.state?.game;

export function listenBack(): void {
  let leaves = false;
  const stand = () => {
    leaves = false;
    history.forward();
  };
  const leave = () => {
    leaves = true;
    if (own()?.alone) {
      // Only the browser or the app itself can end.
      history.back();
      ShowTips(I18N("再按一次返回键就退出"), 2);
    } else history.go(-2);
    // Whoever goes on playing has changed their mind.
    addEventListener("pointerdown", stand, { once: true });
  };
  if (!own()) history.pushState({ game: { alone: history.length === 1 } }, "");
  addEventListener("popstate", () => {
    if (leaves || own()) return;
    stand();
    void goBack(leave);
  });
}
