import type { ComponentProps } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useT } from '../../../typed'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'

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

type Needed = Pick<QueryResult<unknown>, 'data' | 'error'> & { refetch(): unknown }

/** Stands for a step that still lacks an answer: a loader, or the failure with a retry. */
export function Pending({ queries, title }: { queries: Needed[]; title?: string }) {
  const failed = queries.filter(({ data, error }) => data === undefined && error)
  if (!failed.length) return <LoadingScreenContainer title={title} />
  return <ErrorScreen error={failed[0]?.error} onPress={() => Promise.all(failed.map(({ refetch }) => refetch()))} />
}
