import { label } from "#engine/prefab";
import { button, dialog, says } from "#uikit/pieces";

const way = (text: string) => button(text, { color: "second", w: 420 });

export default dialog(
  "container",
  "切换账号",
  {
    _says: says({ _what: label("换个账号，就是换一位店长。这里的一切都会等您回来。", "body", { w: "fill" }) }),
    google: way("用 Google 登录"),
    guest: way("用这台设备登录"),
  },
  "ask",
);
