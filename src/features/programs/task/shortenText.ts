const LONGEST = 90

/** Ends after a whole word, without the punctuation that followed it. A word that is too long itself is cut. */
export function shortenText(text: string) {
  if (text.length <= LONGEST) return { shortenedText: text, shortened: false }
  const lastSpace = text.lastIndexOf(' ', LONGEST)
  const start = text.slice(0, lastSpace > 0 ? lastSpace : LONGEST)
  return { shortenedText: `${start.replace(/[\s.,;:!?]+$/, '')}...`, shortened: true }
}
