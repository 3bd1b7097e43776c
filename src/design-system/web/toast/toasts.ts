import type { ReactNode } from 'react'
import { observable } from '@/foundation/observable'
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

const shown = observable<readonly ShownToast[]>([])
let lastNumber = 0

export const { get: shownToasts, subscribe: listenToToasts } = shown

function show(next: readonly ShownToast[]) {
  const gone = shownToasts().filter((toast) => !next.includes(toast))
  shown.set(next)
  for (const toast of gone) (toast.onHide ?? toast.onClose)?.()
}

const idOf = (message: ReactNode) => (typeof message === 'string' ? message : `toast-${++lastNumber}`)

/** Gives the toast's id, to hide it by. */
export function showToast(options: ToastOptions) {
  const { id = idOf(options.message), duration = 4000 } = options
  if (shownToasts().some((toast) => toast.id === id)) return id
  const toast = { ...options, id }
  show([...shownToasts(), toast])
  if (duration !== null) setTimeout(() => show(shownToasts().filter((other) => other !== toast)), duration)
  return id
}

/** Without an id it hides all. */
export function hideToast(id?: string) {
  show(id === undefined ? [] : shownToasts().filter((toast) => toast.id !== id))
}
