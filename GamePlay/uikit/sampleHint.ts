const nothing = () => {};
/** What a hint panel is given by its host, in the middle of the screen. */
export const hint = <D>(data: D) => ({
  data,
  targetNode: undefined,
  updateCall: nothing,
  closeCall: nothing,
  parentNode: undefined as never,
});
