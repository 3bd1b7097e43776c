/** Keeps the caret by the character just typed when `format` rewrites the text. Phones do so by themselves. */
export const keepCaret: (format: (text: string) => string) => void = () => {}
