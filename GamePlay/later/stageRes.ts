/** The dungeons open with the main line. */
export const stageRes = {
  updateMainStageData: (_stageId: number): void => {},
};
