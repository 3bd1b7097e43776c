import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import {
  useSimulateUnpaidLeaveContractCostQuery,
  useUnpaidLeaveSettingsFromPolicyQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Text } from '@/design-system'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { policyIsAni } from '../../../policy/policyRules'
import { SepaDocumentToSignProvider } from '../../../signing/SepaDocumentToSign'
import type { DebitedAccount } from '../../../signing/useMandate'
import { useT } from '../../../typed'
import { UnpaidLeaveContext } from './context'
import { useLeaveSignature } from './usePrepareMandate'

export default function UnpaidLeaveNavigator() {
  const [account, setAccount] = useState<DebitedAccount>()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const settings = useUnpaidLeaveSettingsFromPolicyQuery(policy.data?.id)
  const employmentId = settings.data?.employmentId
  const { hasSigned, query: signature } = useLeaveSignature(employmentId)
  const cost = useSimulateUnpaidLeaveContractCostQuery(employmentId ? userId : null)

  // The end of the job ends the leave too, whose cover then goes on free of charge.
  if (policy.data === null || policyIsAni(policy.data) || (settings.data && !employmentId))
    return <NoUnpaidLeave />
  if (!settings.data || !employmentId || !cost.data || !signature.data)
    return <PendingPage queries={[policy, settings, cost, signature]} />

  const { isCovered } = settings.data
  return (
    <UnpaidLeaveContext value={{ ...cost.data, employmentId, isCovered, hasSigned, account, setAccount }}>
      <SepaDocumentToSignProvider>
        <Stack />
      </SepaDocumentToSignProvider>
    </UnpaidLeaveContext>
  )
}

function NoUnpaidLeave() {
  const t = useT()
  return (
    <StepPage title={t('app:unpaidLeave.none.title')}>
      <Text color="grey800">{t('app:unpaidLeave.none.paragraph')}</Text>
    </StepPage>
  )
}
