import type { ComponentProps } from 'react'
import { VStack } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useT } from '../../../typed'

export function useFlowTitle() {
  const t = useT()
  return t(`onboarding:addBeneficiary.title.${useTmpBeneficiary().type === 'child' ? 'child' : 'partner'}`)
}

/** A step about the person being added. */
export function AddBeneficiaryWrapper({ children, ...page }: ComponentProps<typeof StepPage>) {
  return (
    <StepPage navTitle={useFlowTitle()} {...page}>
      <VStack gap="$px16">{children}</VStack>
    </StepPage>
  )
}
