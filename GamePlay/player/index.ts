/*
 * Registers the doors to the phone, to power saving and to the settings. The phone has an entry on
 * the left side with a red dot, the other two describe an app with order, icon and name. Names are
 * functions, so their text is looked up when it is needed and not while the module loads.
 */
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ui_pre_download } from "#main/registry";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { SystemUtils } from "#shared/SystemUtils";
import { POWER_SAVE, showSavepowerView } from "#uikit/overlays/savePower";
import { feature } from "../feature";
import { redDotOf } from "../shell/redDots/notices";
import { phoneApps, watched } from "./panel/apps";
import { askForNews } from "./settings/askForNews";
import "./textStyles";

/**
 * A dynamic import: the screens are loaded when somebody calls this, not together with the doors.
 */
export const views = () => import("./screens");

feature({
  views,
  doors: {
    phone: {
      open: () => ShowDialog("container", "ContainerDialog"),
      entry: { side: "left", icon: () => "tex/ui/icon/phone", disc: "red", name: () => I18N("手机") },
      redDot: {
        changeModels: watched,
        // Any one reason is enough, and the check stops at the first: an app's own dot, then the
        // tasks, then something not yet activated.
        detectFuc: () =>
          phoneApps().some(({ key }) => redDotOf(key)) ||
          getModel("TaskModel").getTaskRed() ||
          getModel("UserModel").getUnActivateRed(),
      },
    },
    savePower: {
      open() {
        // Whoever wakes up wants to see the street, not the phone.
        ViewManager.Instance().getCurDialog()?.close();
        // Comes after the closing, so that the current dialog is gone when the overlay appears.
        showSavepowerView();
      },
      app: {
        order: 40,
        icon: "tex/ui/player/battery",
        tile: "tex/ui/player/purple",
        name: () => I18N("省电模式"),
        // Asked again on each call, so the app follows the switch.
        hidden: () => !SystemUtils.systemSwitch(POWER_SAVE),
      },
    },
    settings: {
      open() {
        askForNews();
        ShowDialog("container", "SettingDialog");
      },
      app: { order: 50, icon: "tex/ui/icon/settings", tile: "tex/ui/player/teal", name: () => I18N("设置") },
    },
  },
});

// Runs while this module loads, before anybody opens the phone.
ui_pre_download("container", "ContainerDialog");
