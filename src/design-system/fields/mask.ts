const SLOTS: Record<string, RegExp | undefined> = { '9': /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /\S/ }

/**
 * Lays a text into a mask, skipping what fits no slot, so that a number can be pasted however it is written.
 * No separator trails: it would come back after every backspace.
 */
export function applyMask(text: string, mask: string) {
  const isSeparator = (character: string) => !SLOTS[character] && mask.includes(character)
  let rest = [...text]
  let masked = ''
  let unmasked = ''
  let separators = ''
  for (const slot of mask) {
    const accepted = SLOTS[slot]
    if (!accepted) {
      separators += slot
      continue
    }
    const at = rest.findIndex((character) => accepted.test(character) && !isSeparator(character))
    if (at < 0) break
    masked += separators + rest[at]
    unmasked += rest[at]
    separators = ''
    rest = rest.slice(at + 1)
  }
  return { masked, unmasked }
}
