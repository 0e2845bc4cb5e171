/*
 * Sample arguments for BattlePictureView, checked against Samples without widening their own type.
 */
import type { Samples } from "#main/BaseView";

export default { BattlePictureView: { stage: 70115 } } satisfies Samples;
