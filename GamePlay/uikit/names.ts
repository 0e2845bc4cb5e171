// What players may call themselves and their unions.
const allowed = /^[\p{ASCII}\u4e00-\u9fa5—‘’“”…、。〈〉《》「」『』【】〔〕！（），．：；？]*$/u;

/** Chinese, English and the usual signs; no emoji and no other scripts, which not every phone can show. */
export const checkInputValid = (text: string): boolean => allowed.test(text);
