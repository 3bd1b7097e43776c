import { createContext, use } from 'react'

interface Flow {
  isOnboarding: boolean
}

export const AddBeneficiaryContext = createContext<Flow | null>(null)

export function useAddBeneficiaryContext() {
  const flow = use(AddBeneficiaryContext)
  if (flow) return flow
  throw new Error('useAddBeneficiaryContext() should only be used inside <AddBeneficiaryContext>')
}
