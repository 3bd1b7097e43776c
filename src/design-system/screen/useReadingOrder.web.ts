import { useEffect } from 'react'
import type { useReadingOrder as usePhoneReadingOrder } from './useReadingOrder'

const SETTLED_AFTER = 100

const indexes = new WeakMap<Element, number>()
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>()

function sortCells(list: Element) {
  const present = [...list.children].filter((cell) => indexes.has(cell))
  const sorted = [...present].sort((a, b) => indexes.get(a)! - indexes.get(b)!)
  if (sorted.every((cell, place) => cell === present[place])) return
  // A node that moves loses the focus, so the others move around that one.
  const focused = sorted.findIndex((cell) => cell.contains(document.activeElement))
  const place = Math.max(focused, 0)
  sorted[place]!.before(...sorted.slice(0, place))
  sorted[place]!.after(...sorted.slice(place + 1))
}

/**
 * A recycled cell is drawn elsewhere but keeps its place in the page, which screen readers and the Tab key
 * follow. Once the list rests, its cells are put in the order of the screen.
 */
export const useReadingOrder: typeof usePhoneReadingOrder = (cell, index) => {
  useEffect(() => {
    const node: unknown = cell.current
    if (!(node instanceof Element) || !node.parentElement) return
    const list = node.parentElement
    indexes.set(node, index)
    clearTimeout(timers.get(list))
    timers.set(list, setTimeout(sortCells, SETTLED_AFTER, list))
  })
}
