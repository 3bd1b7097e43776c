const held = new Set<Element>()

/** The uppermost of the held parts is the last in the page. Nobody reaches any other, by pointer, key or screen reader. */
function update() {
  const parts = [...document.body.children]
  const top = parts.findLast((part) => held.has(part))
  // An empty part may belong to a dialog that the overlay opens later, and a status is read whatever is open.
  for (const part of parts as HTMLElement[]) {
    part.inert = Boolean(top) && part !== top && !part.matches(':empty, [role="status"]')
    // A dialog that was open before would otherwise still lie above.
    part.style.isolation = part.inert ? 'isolate' : ''
  }
}

/** Leaves only this part of the page within reach, until the function that it returns is called. */
export function holdPage(part: Element) {
  held.add(part)
  update()
  return () => {
    held.delete(part)
    update()
  }
}
