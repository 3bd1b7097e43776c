import { useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { AuthorizationState } from '@/api-sdk/es/authorizations'
import { onSignOut } from '@/foundation/signOut'
import { useToday } from '@/foundation/today'
import { openFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { authorization } from './authorizationSlice'

const { change, sent } = authorization.actions

const form = openFormSlot()
/** How many requests for a person's care act are done with. */
const done = new Map<string, number>()
/** By slot, what the last try was made of. The form may hold other pages by now. */
const tries = new Map<string, AuthorizationState>()
onSignOut(() => tries.clear())

const subjectOf = ({ careAct, dependentId }: AuthorizationState) => `${careAct?.kivoId} ${dependentId}`

/** The request that is being put together. */
export function useAuthorization() {
  const dispatch = useDispatch()
  const today = useToday()
  const held = useSelector((state: { authorization: AuthorizationState }) => state.authorization)
  // It may have waited for days, for a report that was missing.
  const isDayOver = held.hospitalizationDate !== null && held.hospitalizationDate < today
  const request = isDayOver ? { ...held, hospitalizationDate: null } : held
  const actions = useMemo(
    () => ({
      update: (changes: Partial<AuthorizationState>) => void dispatch(change(changes)),
      forgetSent(sentRequest: AuthorizationState) {
        // It may wait in the queue, and the next one for the same person mustn't cost it its papers. One for somebody else
        // keeps its place there, or it would be offered twice.
        const subject = subjectOf(sentRequest)
        done.set(subject, (done.get(subject) ?? 0) + 1)
        dispatch(sent(sentRequest))
      },
    }),
    [dispatch],
  )
  /** In the queue of what is sent. */
  const subject = subjectOf(request)
  const slot = [form, subject, done.get(subject) ?? 0].join(' ')
  return {
    request,
    slot,
    noteTry: () => void tries.set(slot, request),
    /** It was sent from the queue, or deleted there. The form mustn't offer it again, but keeps what has changed since. */
    forgetTry(from: string | undefined) {
      const tried = tries.get(slot)
      if (from === slot && tried) actions.forgetSent(tried)
    },
    ...actions,
  }
}
