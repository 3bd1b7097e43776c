/** French sets a space before these marks, and no line should begin with one. */
export const keepMarksAttached = (text: string) => text.replace(/ (?=[?!:;»])/g, '\u00a0')
