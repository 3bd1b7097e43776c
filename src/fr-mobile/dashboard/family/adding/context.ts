import { createContext, use, type Dispatch, type SetStateAction } from 'react'
import type { CreatedBeneficiary } from '@/api-sdk/fr/beneficiary/creation'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { identityOf } from './steps'

/** What has been done for a person, and must not be done again. */
export interface Progress {
  created?: CreatedBeneficiary
  /** Set by a card payment: the ids of those who were covered before it. The server enrols the person later. */
  familyBeforePayment?: number[]
}

export type ProgressByPerson = Record<string, Progress>

interface Flow {
  isOnboarding: boolean
  progress: [ProgressByPerson, Dispatch<SetStateAction<ProgressByPerson>>]
}

export const AddBeneficiaryContext = createContext<Flow | null>(null)

/** The progress of the person who is being added now. */
export function useAddBeneficiaryContext() {
  const flow = use(AddBeneficiaryContext)
  const identity = identityOf(useTmpBeneficiary())
  if (!flow) throw new Error('useAddBeneficiaryContext() should only be used inside <AddBeneficiaryContext>')
  const [all, setAll] = flow.progress
  return {
    isOnboarding: flow.isOnboarding,
    ...all[identity],
    isAdded: identity in all,
    remember: (progress: Progress) => setAll((before) => ({ ...before, [identity]: progress })),
  }
}
