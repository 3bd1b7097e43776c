import type { BackKey } from './backKey'

// The app stands on one extra entry of the history, which has the page's own address and holds nothing but
// this mark. Back steps off it, and the app steps on it again once it has closed something.
const MARK = 'kivo-open'

// In a frame the entry is made by the page around it: a frame's own entries would outlast it as dead ones.
const page = window.frameElement ? window.parent : window

const takers: { onPress: () => void }[] = []

const last = <Found extends Element>(selector: string) =>
  [...document.querySelectorAll<Found>(selector)].at(-1)

/** Asks the uppermost alert or modal to close, as Escape does. It may refuse. */
function askOverlay() {
  const dialog = last<HTMLDialogElement>('dialog[open]')
  const modal = last('body > :not(#root) [aria-modal="true"]')
  if (!dialog) modal?.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
  else if (dialog.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close()
  return Boolean(dialog ?? modal)
}

function askTaker() {
  const taker = takers.at(-1)
  taker?.onPress()
  return Boolean(taker)
}

function leave() {
  if (window.frameElement) window.frameElement.dispatchEvent(new Event('kivo-leave'))
  else history.back()
}

function addEntry() {
  if (page.history.state !== MARK) page.history.pushState(MARK, '')
}

export const backKey: BackKey = {
  take(onPress) {
    const taker = { onPress }
    takers.push(taker)
    return () => void takers.splice(takers.indexOf(taker), 1)
  },

  connect(goBack) {
    function onStep() {
      if (page.history.state === MARK) return
      // Not a new entry: browsers skip a page that adds one after a Back, so a second Back would leave the app.
      if (askOverlay() || askTaker() || goBack()) page.history.forward()
      else leave()
    }

    const listening = new AbortController()
    const options = { signal: listening.signal, capture: true }
    addEntry()
    page.addEventListener('popstate', onStep, options)
    // With no page to go back to, the app is still here after it was left.
    for (const use of ['pointerup', 'keyup']) addEventListener(use, (e) => e.isTrusted && addEntry(), options)
    addEventListener('pagehide', ({ persisted }) => persisted || listening.abort(), options)
    return () => listening.abort()
  },
}
