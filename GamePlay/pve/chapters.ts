import { tab } from "#content/tab";

export const maxChapter = (): number => Object.keys(tab.chapter).length;

/** The chapter that a stage of the main line belongs to; 1 for one that belongs to none. */
export function chapterOf(stageId: number): number {
  const found = Object.entries(tab.chapter).find(([, row]) => row!.stage1 <= stageId && stageId <= row!.stage2);
  return Number(found?.[0] ?? 1);
}
