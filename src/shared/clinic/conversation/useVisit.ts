import { useState } from 'react'
import type { ConversationTarget } from '../routes'

/**
 * One screen shows one conversation after another: after a redirection, a link or a notification. Each is a
 * visit with a number of its own. Coming back from a photo or a rating is the same visit, so what was typed stays.
 */
export function useVisit(target: ConversationTarget) {
  const [visit, setVisit] = useState({ number: 0, target, id: target.medicalConversationId })

  if (target !== visit.target) {
    const id = target.medicalConversationId
    // A photo that has created the conversation adds the id to what the screen was opened with.
    const goesOn = visit.id ? id === visit.id : Boolean(id) && isSameSubject(target, visit.target)
    setVisit({ number: visit.number + (goesOn ? 0 : 1), target, id })
  }

  return {
    number: visit.number,
    medicalConversationId: visit.id,
    adopt: (id: string) => setVisit((now) => (now.number === visit.number ? { ...now, id } : now)),
  }
}

const isSameSubject = (one: ConversationTarget, other: ConversationTarget) =>
  Boolean(one.specialty) && one.specialty === other.specialty && one.topic === other.topic
