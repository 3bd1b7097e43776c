import type { PageHistory, PageLocation } from './ModalProvider'

const read = (): PageLocation => ({
  pathname: location.pathname,
  search: location.search,
  hash: location.hash,
  state: history.state,
})

let current = read()
const listeners = new Set<() => void>()
function update() {
  current = read()
  for (const listener of listeners) listener()
}

addEventListener('popstate', update)

/** The browser's own history, for a page without a router. */
export const browserHistory: PageHistory = {
  get location() {
    return current
  },
  push({ pathname, search, hash }, state) {
    history.pushState(state, '', pathname + search + hash)
    update()
  },
  replace({ pathname, search, hash }, state) {
    history.replaceState(state, '', pathname + search + hash)
    update()
  },
  go: (steps) => history.go(steps),
  listen(listener) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
