import { useState } from 'react'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { Pending } from './AddBeneficiaryWrapper'
import { AddBeneficiaryContext, type ProgressByPerson } from './context'
import { firstStep } from './steps'
import { useCoveredFamily } from './useFamily'

export default function AddBeneficiaryNavigator() {
  const flow = useState<ProgressByPerson>({})
  const family = useCoveredFamily()

  if (!family.data) return <Pending queries={[family]} />
  return (
    <AddBeneficiaryContext value={flow}>
      <Stack first={firstStep(family.data)} />
    </AddBeneficiaryContext>
  )
}
