/*
 * Lays out the dialog for paying by phone, with its picture empty at first.
 */
import { label, sprite } from "#engine/prefab";
import { dialog } from "#uikit/pieces";

export default dialog(
  "common",
  "扫码支付",
  {
    code: sprite("", { w: 420, h: 420 }),
    _how: label("用手机微信扫一扫，在手机上付款。", "body", { w: "fill" }),
  },
  "price",
);
