/*
 * Gives FB_PictureView one picture to show, embedded as a data URL so that no file has to be
 * loaded.
 */
import type { Samples } from "#main/BaseView";

/** An awning's stripes. */
const stripes =
  "iVBORw0KGgoAAAANSUhEUgAAAUAAAADwAQMAAABL4y8oAAAABlBMVEXwWSr/9NwLVMydAAAAOklEQVR42u3KIQEAMAwEsfNv+mehfEEhqWrbLoqiKIqiKIqiKIqiKIqiKIqiKIqiKIqiKIqiKIrfxgd5H65P1NGTHwAAAABJRU5ErkJggg==";

export default {
  FB_PictureView: { sfs: [{ url: `data:image/png;base64,${stripes}`, w: 320, h: 240 }] },
} satisfies Samples;
