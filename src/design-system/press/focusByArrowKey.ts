import type { KeyboardEvent } from 'react'

/**
 * For the `onKeyDown` of a group, which only a browser calls: the arrows, Home and End move the focus
 * among its enabled items of this role, round and round. Gives the item that has just got it.
 */
export function focusByArrowKey(event: KeyboardEvent, role: 'radio' | 'option' | 'menuitem') {
  const enabled = `[role="${role}"]:not([aria-disabled="true"])`
  const items = [...event.currentTarget.querySelectorAll<HTMLElement>(enabled)]
  const at = items.indexOf(event.target as HTMLElement)
  const next = (at + 1) % items.length
  const targets: Partial<Record<string, number>> = {
    ArrowDown: next,
    ArrowRight: next,
    ArrowUp: at - 1,
    ArrowLeft: at - 1,
    Home: 0,
    End: -1,
  }
  const index = targets[event.key]
  if (at < 0 || index === undefined) return undefined
  event.preventDefault()
  items.at(index)?.focus()
  return items.at(index)
}
