import { useEffect, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { useLatest } from '@/foundation/hooks'
import { parseHash, stepTo, type ModalParams } from './modalParams'
import { ModalQueryParamsContext } from './ModalQueryParamsContext'

interface PagePath {
  pathname: string
  search: string
  hash: string
}

export interface PageLocation extends PagePath {
  state?: unknown
}

type Navigate = (to: PagePath | number, options?: { replace?: boolean; state?: unknown }) => unknown

/** In this order, so that a film lies above a sidebar, and both above a full-width modal. */
const containers = {
  fullscreenModalId: 'fullscreen-modal',
  sidebarId: 'sidebar-modal',
  videoContainerId: 'video-modal',
}

/** A router may refuse a step, and then no change of the address ever comes. */
const LONGEST_STEP = 1000

/** What is asked for while the browser still goes to another entry waits until it is there. */
function createSteps(latest: { readonly current: { location: PageLocation; navigate: Navigate } }) {
  let waiting: (() => void)[] | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  const go: Navigate = (...step) => {
    waiting = []
    timer = setTimeout(settle, LONGEST_STEP)
    latest.current.navigate(...step)
  }

  function settle() {
    clearTimeout(timer)
    const steps = waiting ?? []
    waiting = undefined
    for (const step of steps) step()
  }

  function setParams(changes: ModalParams, isWhole = false) {
    if (waiting) return void waiting.push(() => setParams(changes, isWhole))
    const { location } = latest.current
    const step = stepTo(location, changes, isWhole)
    if (!step) return
    if ('back' in step) {
      go(-step.back)
      return setParams(step.whole, true)
    }
    const { hash, ...options } = step
    go({ pathname: location.pathname, search: location.search, hash }, options)
  }

  function openPath(path: PagePath) {
    if (waiting) return void waiting.push(() => openPath(path))
    const { location } = latest.current
    const { pathname, search, hash } = path
    const isHere = pathname === location.pathname && search === location.search && hash === location.hash
    // As in any browser, a link that is pressed twice isn't gone back through twice.
    go({ pathname, search, hash }, isHere ? { replace: true, state: location.state } : {})
  }

  function goBack() {
    if (!waiting) go(-1)
  }

  return { settle, actions: { setParams, openPath, goBack } }
}

export interface ModalProviderV6Props {
  /** What the page's router gives: the current location, and the function that changes it. */
  location: PageLocation
  navigate: Navigate
  children?: ReactNode
}

/** Stands once in a page, around all that opens overlays. Which are open is kept in the address. */
export function ModalProviderV6({ location, navigate, children }: ModalProviderV6Props) {
  const latest = useLatest({ location, navigate })
  const [{ actions, settle }] = useState(() => createSteps(latest))
  useEffect(settle, [location, settle])
  const state = useMemo(
    () => ({ ...containers, ...actions, params: parseHash(location.hash) }),
    [location, actions],
  )
  return (
    <ModalQueryParamsContext value={state}>
      {children}
      {createPortal(
        Object.values(containers).map((id) => (
          // Below dialogs and toasts, which an overlay may open.
          <div
            key={id}
            id={id}
            style={{ position: 'fixed', inset: 0, zIndex: 9000, pointerEvents: 'none' }}
          />
        )),
        document.body,
      )}
    </ModalQueryParamsContext>
  )
}

/** The history of a router that navigates by one. */
export interface PageHistory {
  readonly location: PageLocation
  push(to: PagePath, state?: unknown): void
  replace(to: PagePath, state?: unknown): void
  go(steps: number): void
  listen(listener: () => void): () => void
}

export interface ModalProviderProps {
  history: PageHistory
  children?: ReactNode
}

export function ModalProvider({ history, children }: ModalProviderProps) {
  const location = useSyncExternalStore(history.listen, () => history.location)
  const navigate: Navigate = (to, { replace, state } = {}) => {
    if (typeof to === 'number') history.go(to)
    else if (replace) history.replace(to, state)
    else history.push(to, state)
  }
  return (
    <ModalProviderV6 location={location} navigate={navigate}>
      {children}
    </ModalProviderV6>
  )
}
