import { neededContext } from '@/foundation/neededContext'

export const [AddBeneficiaryContext, useAddBeneficiaryContext] = neededContext<{ isOnboarding: boolean }>(
  'useAddBeneficiaryContext() should only be used inside <AddBeneficiaryContext>',
)
