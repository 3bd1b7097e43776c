let above = 0

/** The page behind doesn't scroll, until the function that it returns is called. Its own style sheet may want to know, too. */
export function stillPage() {
  const { classList, style } = document.body
  above++
  classList.add('modal-open')
  style.overflow = 'hidden'
  return () => {
    if (--above) return
    classList.remove('modal-open')
    style.overflow = ''
  }
}
