/** The open overlays, each with the parts of the page that it lies above. */
const held = new Map<Element, readonly Element[]>()

/** An empty part may belong to a dialog that an overlay opens later. */
export const shownParts = () => [...document.body.children].filter((part) => !part.matches(':empty'))

/** The uppermost overlay is the last in the page. What lies below it is out of reach, also for a screen reader. */
function update() {
  const parts = [...document.body.children]
  const top = parts.findLast((part) => held.has(part))
  const below = [...held.keys(), ...((top && held.get(top)) ?? [])]
  for (const part of parts as HTMLElement[]) {
    // A status is read whatever is open.
    part.inert = part !== top && below.includes(part) && !part.matches('[role="status"]')
    // A dialog that was open before would otherwise still lie above.
    part.style.isolation = part.inert ? 'isolate' : ''
  }
}

/**
 * Puts this part of the page above others, until the function that it returns is called. These are what shows before
 * the overlay is drawn: a dialog that it opens, at once or later, lies above it.
 */
export function holdPage(part: Element, below: readonly Element[]) {
  held.set(part, below)
  update()
  return () => {
    held.delete(part)
    update()
  }
}
