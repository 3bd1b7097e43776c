import { useEffect, useState } from 'react'
import { generateStringIdentifier } from '@/foundation/identifiers'
import type { Attempt } from './attempts'

const openForms = new Set<string>()

/** Its next press settles what has failed in it. Settled behind its back, that press would make another request. */
export const isFormOpen = ({ slot = '' }: Attempt) =>
  [...openForms].some((form) => slot === form || slot.startsWith(`${form} `))

/** For answers that outlast their screens: the slot of a form that is open until the app ends. */
export function openFormSlot() {
  const slot = generateStringIdentifier()
  openForms.add(slot)
  return slot
}

/**
 * The slot of a form, or of a flow that keeps its answers. A new try takes the place of the last. Where one flow can
 * make several requests, each adds a word of its own after a space, or the next would cost the last its papers.
 */
export function useFormSlot() {
  const [slot] = useState(generateStringIdentifier)
  useEffect(() => {
    openForms.add(slot)
    return () => void openForms.delete(slot)
  }, [slot])
  return slot
}
