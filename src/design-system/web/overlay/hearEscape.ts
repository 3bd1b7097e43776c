/** Asks an overlay to close when Escape is pressed in it, until the function that it returns is called. */
export function hearEscape(container: HTMLElement, onClose: () => void) {
  // A button that is switched off loses the focus to the page, and then whatever lies on top is meant.
  const onTop = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  const isOurs = ({ key, target }: KeyboardEvent) =>
    key === 'Escape' && container.contains(target === document.body ? onTop() : (target as Node))

  // It closes on release, as dialogs do. What lay above may have closed since the key went down.
  let isPressed = false
  function onPress(event: KeyboardEvent) {
    isPressed = isOurs(event)
    // The browser may know the overlay, too, and would close it already now.
    if (isPressed) event.preventDefault()
  }
  function onRelease(event: KeyboardEvent) {
    if (event.key !== 'Escape' || !isPressed) return
    // A dialog below would close as well.
    event.stopPropagation()
    onClose()
  }

  const listening = new AbortController()
  const options = { capture: true, signal: listening.signal }
  document.addEventListener('keydown', onPress, options)
  document.addEventListener('keyup', onRelease, options)
  return () => listening.abort()
}
