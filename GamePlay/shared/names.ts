// What players may write of themselves and their unions.
const allowed = /^[\n\x20-\x7e\u00c0-\u00ff\u4e00-\u9fa5—‘’“”„…、。〈〉《》「」『』【】〔〕！（），．：；？]*$/u;

/** Chinese, English, German with its neighbours, the usual signs, and new lines; no emoji and no other scripts, which not every phone can show. */
export const checkInputValid = (text: string): boolean => allowed.test(text);
/** A name is one line, or it would cover those around it. */
export const isName = (text: string): boolean => checkInputValid(text) && !text.includes("\n");
