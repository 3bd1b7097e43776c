import type { ReactNode } from 'react'
import type { ToastProps } from '../../toast/Toast'

export interface ToastOptions extends ToastProps {
  /** In milliseconds. With `null` the toast stays until it is hidden. */
  duration?: number | null
  /** Runs once, however the toast goes. */
  onHide?: () => void
  /** Stands in for `onHide`. */
  onClose?: () => void
  /** A press hides the toast, unless this is false. */
  hideOnInteract?: boolean
  /** While it shows, no other toast of this id comes. Its words, unless given. */
  id?: string
  position?: 'bottom' | 'top'
}

export interface ShownToast extends ToastOptions {
  id: string
}

let shown: readonly ShownToast[] = []
let lastNumber = 0
const listeners = new Set<() => void>()

export const shownToasts = () => shown

export function listenToToasts(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function show(next: typeof shown) {
  const gone = shown.filter((toast) => !next.includes(toast))
  shown = next
  for (const listener of listeners) listener()
  for (const toast of gone) (toast.onHide ?? toast.onClose)?.()
}

const idOf = (message: ReactNode) => (typeof message === 'string' ? message : `toast-${++lastNumber}`)

/** Gives the toast's id, to hide it by. */
export function showToast(options: ToastOptions) {
  const { id = idOf(options.message), duration = 4000 } = options
  if (shown.some((toast) => toast.id === id)) return id
  const toast = { ...options, id }
  show([...shown, toast])
  if (duration !== null) setTimeout(() => show(shown.filter((other) => other !== toast)), duration)
  return id
}

/** Without an id it hides all. */
export function hideToast(id?: string) {
  show(id === undefined ? [] : shown.filter((toast) => toast.id !== id))
}
