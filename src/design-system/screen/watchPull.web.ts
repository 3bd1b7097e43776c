const SLOP = 8
const RESISTANCE = 2
const LONGEST = 96

const pointOf = (event: TouchEvent | MouseEvent) => ('touches' in event ? event.touches[0]! : event)

/** Follows a finger or the mouse that drags `scroller` down from its top. Returns how to stop. */
export function watchPull(
  scroller: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  let start: { clientX: number; clientY: number } | undefined
  let distance = 0
  let hasPulled = false

  function begin(event: TouchEvent | MouseEvent) {
    const isTyping = (event.target as Element).closest('input, textarea, select')
    const isOtherButton = 'button' in event && event.button !== 0
    start = scroller.scrollTop > 0 || isTyping || isOtherButton ? undefined : pointOf(event)
    hasPulled = false
  }

  function move(event: TouchEvent | MouseEvent) {
    if (!start) return
    const down = pointOf(event).clientY - start.clientY
    const sideways = Math.abs(pointOf(event).clientX - start.clientX)
    if (!hasPulled && Math.max(Math.abs(down), sideways) < SLOP) return
    if (!hasPulled && down < sideways) return void (start = undefined)
    hasPulled = true
    getSelection()?.removeAllRanges()
    distance = Math.min(Math.max(down, 0) / RESISTANCE, LONGEST)
    onPull(distance)
  }

  function end(event: Event) {
    if (distance > 0 && event.type !== 'touchcancel') onRelease(distance)
    start = undefined
    distance = 0
    onPull(0)
    // The click that ends a drag comes right after this event.
    setTimeout(() => (hasPulled = false))
  }

  const controller = new AbortController()
  const options = { signal: controller.signal, passive: true, capture: true }
  // Or the browser would reload the whole page on the same gesture.
  scroller.style.overscrollBehaviorY = 'none'
  scroller.addEventListener('touchstart', begin, options)
  scroller.addEventListener('touchmove', move, options)
  scroller.addEventListener('touchend', end, options)
  scroller.addEventListener('touchcancel', end, options)
  scroller.addEventListener('mousedown', begin, options)
  window.addEventListener('mousemove', move, options)
  window.addEventListener('mouseup', end, options)
  scroller.addEventListener('click', (event) => hasPulled && event.stopPropagation(), options)
  return () => controller.abort()
}
