/** Members write in paragraphs; the catalogue has room for one. */
export const onOneLine = (feedback: string) => feedback.replace(/[\r\n]+/g, ' ')

/** "ABC-DEF g." becomes "Abc-Def G.". */
export const tidyName = (name: string) =>
  name.replace(/[A-Za-zÀ-ÖØ-öø-ÿ]+/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
