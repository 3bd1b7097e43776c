import { useRoute } from '@react-navigation/native'
import { createContext, use, useMemo, useState, type ReactNode } from 'react'
import { useDependentsQuery } from '@/api-sdk/be/family'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useFormSlot } from '@/shared/common-mobile/papers/sending/queue/useFormSlot'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useBeNavigation } from '../../../typed'
import { stepAfter, withAnswer, type Answers, type Step } from './steps'

interface Flow {
  /** In the queue of what is sent. */
  slot: string
  /** Ties the events of one declaration together. */
  trackingId: string
  answers: Answers
  setAnswers(answers: Answers): void
}

const FlowContext = createContext<Flow | undefined>(undefined)

/** Going back keeps the answers, and leaving the flow drops them. */
export function HospitalFlowProvider({ children }: { children: ReactNode }) {
  const [trackingId] = useState(() => crypto.randomUUID())
  const slot = useFormSlot()
  const [answers, setAnswers] = useState<Answers>({})
  const flow = useMemo(() => ({ slot, trackingId, answers, setAnswers }), [slot, trackingId, answers])
  return <FlowContext value={flow}>{children}</FlowContext>
}

/** Those for whom the member may declare a stay. */
export const usePeople = () => useDependentsQuery({ usePrivacySettings: true })

export function useHospitalStep() {
  const flow = use(FlowContext)
  const step = useRoute().name as Step
  const navigation = useBeNavigation()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const { data: people = [] } = usePeople()
  if (!flow) throw new Error('This step stands outside the declaration of a stay')

  const { slot, trackingId, answers, setAnswers } = flow
  const person = answers.dependent?.user
  return {
    answers,
    slot,
    /** The first name of the person who goes to hospital, unless that is the member. */
    dependentName: person && !isSameId(person.id, userId) ? person.firstName : undefined,
    /** Keeps this step's answer and opens the next step. */
    goOn(answer: Answers = {}) {
      const all = withAnswer(answers, answer)
      setAnswers(all)
      trackEvent({
        name: 'button_clicked',
        properties: { name: 'declare_stay_next', tracking_id: trackingId },
      })
      navigation.navigate(stepAfter(step, all, people.length))
    },
  }
}
