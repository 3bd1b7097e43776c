import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserEmployeeContractCurrentPaymentMethodQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Button, Loader, Text } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { isEligibleToBeneficiaryAccount } from '../../../identity/family'
import { formatObfuscatedIban } from '../../../identity/masks'
import { useT, type FrScreen } from '../../../typed'
import { PendingPage } from '@/fr-mobile/dashboard/claims/error-screen/PendingPage'
import { AddBeneficiaryWrapper, useFlowTitle } from './AddBeneficiaryWrapper'
import { useAddBeneficiaryContext } from './context'
import { InviteBeneficiary } from './invite/InviteBeneficiary'
import { findNewcomer } from './steps'
import { useAfterAdding } from './useAfterAdding'

const TEXTS = 'onboarding:AddBeneficiarySuccessfulScreen'

export default function SuccessfulScreen({ navigation }: FrScreen<'AddBeneficiarySuccessful'>) {
  const t = useT()
  const flowTitle = useFlowTitle()
  const cache = useQueryClient()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId, { refetchOnMount: 'always' })
  const paymentMethod = useUserEmployeeContractCurrentPaymentMethodQuery(userId)
  const { isOnboarding, ...progress } = useAddBeneficiaryContext()
  const newcomer = findNewcomer(family.data ?? [], progress)
  const showNext = useAfterAdding()
  const isFound = newcomer !== undefined

  usePolling(family, {
    interval: 5000,
    tries: 100,
    enabled: !isFound,
    onGiveUp: () => navigation.isFocused() && navigation.replace('AddBeneficiaryError'),
  })
  // The server has changed the policy, its billing and its prices without a request of ours.
  useEffect(() => {
    if (isFound) void cache.invalidateQueries()
  }, [isFound, cache])

  if (!paymentMethod.data) return <PendingPage queries={[paymentMethod]} title={flowTitle} />
  if (!newcomer) {
    return (
      <AddBeneficiaryWrapper emoji="⏳" title={t(`${TEXTS}.title.ongoing`)}>
        <Text color="grey800">{t(`${TEXTS}.body.paragraph.third`)}</Text>
        <Loader />
      </AddBeneficiaryWrapper>
    )
  }

  const iban = paymentMethod.data.currentBillingIban?.iban
  const firstName = newcomer.firstName ?? ''
  return (
    <AddBeneficiaryWrapper
      emoji="🎉"
      title={t(`${TEXTS}.title.success`, { firstName })}
      leftItem={null}
      footer={
        <Button variant="secondary" onPress={() => showNext()}>
          {t(isOnboarding ? 'onboarding:addBeneficiary.continue' : `${TEXTS}.body.button`)}
        </Button>
      }
    >
      <Text color="grey800">
        {iban
          ? t(`${TEXTS}.body.paragraph.first.noPayment`, { iban: formatObfuscatedIban(iban) })
          : t(`${TEXTS}.body.paragraph.first.payByCard`)}
      </Text>
      {isEligibleToBeneficiaryAccount(newcomer) && (
        <>
          <Text color="grey800">{t(`${TEXTS}.body.paragraph.second`, { firstName })}</Text>
          <InviteBeneficiary beneficiary={newcomer} redirectToNextStep={showNext} />
        </>
      )}
    </AddBeneficiaryWrapper>
  )
}
