import { useRoute } from '@react-navigation/native'
import { useMemo, useState, type ReactNode } from 'react'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { neededContext } from '@/foundation/neededContext'
import { useIsCareHidden } from '../../../member/forWhom'
import { useBeNavigation } from '../../../typed'
import { stepAfter, withAnswer, type Answers, type Step } from './steps'

interface Flow {
  /** Those for whom the member may declare a stay. */
  people: BeDependent[]
  /** The stay is then for the only one of them, without asking. */
  isAlone: boolean
  /** In the queue of what is sent. */
  slot: string
  /** Ties the events of one declaration together. */
  trackingId: string
  answers: Answers
  setAnswers(next: Answers | ((all: Answers) => Answers)): void
  /** What the queue holds is safe when the member leaves the flow. */
  setQueued(answers: Answers): void
}

const [FlowContext, useFlow] = neededContext<Flow>('This step stands outside the declaration of a stay')

/** Going back keeps the answers, and leaving the flow drops them. */
export function HospitalFlowProvider({
  people,
  isAlone,
  children,
}: Pick<Flow, 'people' | 'isAlone'> & { children: ReactNode }) {
  const [trackingId] = useState(() => crypto.randomUUID())
  const slot = useFormSlot()
  const [answers, setAnswers] = useState<Answers>({})
  const [queued, setQueued] = useState<Answers>()
  useIsUnfinished(Object.keys(answers).length > 0 && answers !== queued)
  const flow = useMemo(
    () => ({ people, isAlone, slot, trackingId, answers, setAnswers, setQueued }),
    [people, isAlone, slot, trackingId, answers],
  )
  return <FlowContext value={flow}>{children}</FlowContext>
}

export function useHospitalStep() {
  const { people, isAlone, slot, trackingId, answers, setAnswers, setQueued } = useFlow()
  const step = useRoute().name as Step
  const navigation = useBeNavigation()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const person = answers.dependent?.user
  const isHidden = useIsCareHidden(person?.id)
  return {
    people,
    isAlone,
    answers,
    slot,
    setQueued,
    /** The member won't find the stay in their lists. */
    isHidden,
    /** The first name of the person who goes to hospital, unless that is the member. */
    dependentName: person && !isSameId(person.id, userId) ? person.firstName : undefined,
    /** For what is written in a step that the member may leave by going back. */
    keep: (answer: Answers) => setAnswers((all) => withAnswer(all, answer)),
    /** Keeps this step's answer and opens the next step. */
    goOn(answer: Answers = {}) {
      const all = withAnswer(answers, answer)
      setAnswers(all)
      trackEvent({
        name: 'button_clicked',
        properties: { name: 'declare_stay_next', tracking_id: trackingId },
      })
      navigation.navigate(stepAfter(step, all, isAlone))
    },
  }
}
