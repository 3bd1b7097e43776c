import * as lookup from '@/foundation/texts/lookup'

const PLACE = /\{\{\s*(\w+)\s*(?:,\s*([^{}]*?)\s*)?\}\}/g

/** Finds texts in which a place stayed empty: "We'll write to ." */
export function withEmptyPlaces() {
  /** By the text as it is drawn. */
  const found = new Map<string, string>()
  const { fillText } = lookup
  beforeEach(() => {
    found.clear()
    jest.spyOn(lookup, 'fillText').mockImplementation((text, values = {}) => {
      const filled = fillText(text, values)
      const isEmpty = ([, name = '', format = '']: RegExpMatchArray) =>
        !format.startsWith('mf_') && !String(values[name] ?? '').trim()
      if ([...text.matchAll(PLACE)].some(isEmpty) && filled.trim()) found.set(filled, text)
      return filled
    })
  })
  return (drawn: string) => found.get(drawn)
}
