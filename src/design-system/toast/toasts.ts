import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'
import { appState } from '@/platform/appState'
import { lockGate } from '@/platform/lockGate'
import { onSignOut } from '@/foundation/signOut'
import { plainText } from '../typography/plainText'
import type { ToastProps } from './Toast'

export interface ToastRequest extends ToastProps {
  position?: 'bottom' | 'top'
  /** In milliseconds. With `null` the toast stays until it is hidden. */
  duration?: number | null
  bottomOffset?: number
  /** Runs once, however the toast goes: by time, by a tap, or replaced by the next. */
  onHide?: () => void
  /** Stands in for `onHide`. */
  onClose?: () => void
  /** A tap hides the toast, unless this is false. */
  hideOnInteract?: boolean
  /** What it is about, for `dropToasts`. */
  about?: string
}

let shown: (ToastRequest & { id: number }) | undefined
/** The only way to try something again mustn't go because another toast comes: it returns after that one. */
let aside: (typeof shown)[] = []
let lastId = 0
let timer: ReturnType<typeof setTimeout> | undefined
/** The containers' ids, in the order of their mounting. */
let containers: string[] = []

const listeners = new Set<() => void>()
const notify = () => listeners.forEach((listener) => listener())

/** Its time begins when the member can read it: it may be the only word of a paper that wasn't sent. */
function present() {
  clearTimeout(timer)
  const canBeRead = () => !lockGate.isClosed() && appState.current() !== 'background'
  if (shown && shown.duration !== null && canBeRead()) timer = setTimeout(hideToast, shown.duration ?? 4000)
  notify()
}

lockGate.onChange(present)
appState.onChange(present)

function replaceToast(next: typeof shown) {
  const gone = shown
  const onHide = gone?.onHide ?? gone?.onClose
  shown = next
  present()
  onHide?.()
}

/** It offers an action and has no end. */
export const holdsTheWay = (toast: Pick<ToastRequest, 'duration' | 'action'> | undefined) =>
  toast?.duration === null && toast.action !== undefined

/** Takes the place of the toast that is showing. One that offers an action and has no end comes back afterwards. */
export function showToast({ variant = 'positive', ...request }: ToastRequest) {
  // This is for phones. A browser reads the container's status region.
  if (!lockGate.isClosed()) AccessibilityInfo.announceForAccessibility(plainText(request.message))
  const next = { ...request, variant, id: ++lastId }
  if (!holdsTheWay(shown)) return replaceToast(next)
  aside.push(shown)
  shown = next
  present()
}

export function hideToast() {
  replaceToast(aside.pop())
}

/** The member has pressed it. Gives false for the second tap of a double one. */
export function takeToast(id: number) {
  const isShown = shown?.id === id
  if (isShown) hideToast()
  return isShown
}

/** Makes room for what a page is about to say. The only way to try something again stays. */
export function clearToast() {
  if (!holdsTheWay(shown)) hideToast()
}

/** What they tell shows elsewhere now, or isn't so any more. */
export function dropToasts(about: string) {
  aside = aside.filter((toast) => toast?.about !== about)
  if (shown?.about === about) hideToast()
}

onSignOut(() => {
  aside = []
  hideToast()
})

/** The container mounted last draws the toast, so that one in a modal takes over while it is open. */
export function addContainer(id: string) {
  containers = [...containers, id]
  notify()
  return () => {
    containers = containers.filter((other) => other !== id)
    notify()
  }
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const useToastOf = (container: string) =>
  useSyncExternalStore(subscribe, () =>
    containers.at(-1) === container && !lockGate.isClosed() ? shown : undefined,
  )
