import { useState } from 'react'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { SepaDocumentToSignProvider } from '../../../signing/SepaDocumentToSign'
import { PendingPage } from '@/fr-mobile/dashboard/claims/error-screen/PendingPage'
import { AddBeneficiaryContext, type ProgressByPerson } from './context'
import { firstStep } from './steps'
import { useCoveredFamily } from './useFamily'

export default function AddBeneficiaryNavigator() {
  const flow = useState<ProgressByPerson>({})
  const family = useCoveredFamily()

  if (!family.data) return <PendingPage queries={[family]} />
  return (
    <AddBeneficiaryContext value={flow}>
      <SepaDocumentToSignProvider>
        <Stack first={firstStep(family.data)} />
      </SepaDocumentToSignProvider>
    </AddBeneficiaryContext>
  )
}
