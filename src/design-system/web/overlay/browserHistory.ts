/*
 * Keeps a copy of the browser's address and history state in an observable, which tells its
 * listeners of changes. Moves such as Back arrive by `popstate`, but pushState and replaceState
 * fire no such event, so `push` and `replace` renew the copy themselves.
 */
import { observable } from '@/foundation/observable'
import type { PageHistory, PageLocation } from './ModalProvider'

const read = (): PageLocation => ({
  pathname: location.pathname,
  search: location.search,
  hash: location.hash,
  state: history.state,
})

const current = observable(read())
const update = () => current.set(read())

addEventListener('popstate', update)

/** The browser's own history, for a page without a router. */
export const browserHistory: PageHistory = {
  get location() {
    return current.get()
  },
  push({ pathname, search, hash }, state) {
    history.pushState(state, '', pathname + search + hash)
    update()
  },
  replace({ pathname, search, hash }, state) {
    history.replaceState(state, '', pathname + search + hash)
    update()
  },
  // Returns before the move has happened; the copy follows with `popstate`.
  go: (steps) => history.go(steps),
  listen: current.subscribe,
}
