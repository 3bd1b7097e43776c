import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserEmployeeContractCurrentPaymentMethodQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Button, Loader, Text } from '@/design-system'
import { hasStarted } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { usePolling } from '@/foundation/usePolling'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { isEligibleToBeneficiaryAccount } from '../../../identity/family'
import { formatObfuscatedIban } from '../../../identity/masks'
import { useTmpBeneficiary } from '../../../store/tmpBeneficiary'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { AddBeneficiaryWrapper, useFlowTitle } from './AddBeneficiaryWrapper'
import { useAddBeneficiaryContext } from './context'
import { InviteBeneficiary } from './invite/InviteBeneficiary'
import { useAfterAdding } from './useAfterAdding'
import { useNewcomer } from './useFamily'

const TEXTS = 'onboarding:AddBeneficiarySuccessfulScreen'

export default function SuccessfulScreen() {
  const t = useT()
  const flowTitle = useFlowTitle()
  const cache = useQueryClient()
  const today = useToday()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId, { refetchOnMount: 'always' })
  const paymentMethod = useUserEmployeeContractCurrentPaymentMethodQuery(userId)
  const contactUs = useContactUs()
  const { isOnboarding } = useAddBeneficiaryContext()
  const person = useTmpBeneficiary()
  const newcomer = useNewcomer()
  const showNext = useAfterAdding()
  const isFound = newcomer !== undefined

  const { hasGivenUp } = usePolling(family, { interval: 5000, tries: 100, enabled: !isFound })
  // The server has changed the policy, its billing and its prices without a request of ours.
  useEffect(() => {
    if (isFound) void cache.invalidateQueries()
  }, [isFound, cache])

  if (!paymentMethod.data) return <PendingPage queries={[paymentMethod]} title={flowTitle} />
  const iban = paymentMethod.data.currentBillingIban?.iban
  const firstName = person.firstName ?? ''
  if (!newcomer) {
    const late = t(`${TEXTS}.late.${iban ? 'noPayment' : 'payByCard'}`, { firstName })
    return (
      <AddBeneficiaryWrapper emoji="⏳" title={t(`${TEXTS}.title.ongoing`)}>
        {!iban && !hasGivenUp && <Text color="grey800">{t(`${TEXTS}.body.paragraph.first.payByCard`)}</Text>}
        <Text role="status" color="grey800">
          {hasGivenUp ? late : t(`${TEXTS}.body.paragraph.third`)}
        </Text>
        {hasGivenUp ? (
          <Button variant="secondary" onPress={() => contactUs({ page: 'add_beneficiary' })}>
            {t('onboarding:addBeneficiaryErrorScreen.cta')}
          </Button>
        ) : (
          <Loader />
        )}
      </AddBeneficiaryWrapper>
    )
  }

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
      {!hasStarted(newcomer.startDate, today) && (
        <Text color="grey800">
          {t('app:companyCoverageDescription.coveredLater', { firstName, startDate: newcomer.startDate })}
        </Text>
      )}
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
