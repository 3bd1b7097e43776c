import { createContext, use } from 'react'
import type { ExemptionToConfirm } from '@/api-sdk/fr/records/company'

/** The exemption that the member is confirming. */
export const ExemptionContext = createContext<ExemptionToConfirm | null>(null)

export function useExemption() {
  const exemption = use(ExemptionContext)
  if (exemption) return exemption
  throw new Error('useExemption() should only be used inside <ExemptionContext>')
}
