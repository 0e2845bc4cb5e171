/*
 * Gives each of the two screens the input it can be opened with.
 */
import type { Samples } from "#main/BaseView";

export default { TishenView: undefined, DemoEndDialog: { again: () => {} } } satisfies Samples;
