import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { PaymentStatus, PaymentType } from '@/api-sdk/fr/enums/payments'
import { useLastPaymentQuery } from '@/api-sdk/fr/individual/contractPayments'
import { Button, Text, VStack } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { SuccessView } from '@/shared/common-mobile/screens/SuccessView'
import { useOpen, useT, type FrScreen } from '../../../typed'

export default function CardHealthPaymentSuccessfulScreen({
  navigation,
  route,
}: FrScreen<'CardHealthPaymentSuccessful' | 'DirectBillingFirstPaymentSuccess'>) {
  const { contractType, contractId } = route.params
  const t = useT()
  const cache = useQueryClient()
  const leaveForInsurance = useOpen()('InsuranceTab')
  const last = useLastPaymentQuery(contractType, contractId, PaymentType.PaymentCard)
  // Only a notification leads to this route, maybe long after the payment: one that has failed can be made again.
  const isNotified = route.name === 'CardHealthPaymentSuccessful'
  const hasFailed = isNotified && last.data?.status === PaymentStatus.Failed
  useEffect(() => {
    if (hasFailed) navigation.replace('BillingRecovery', { contractId, contractType })
  }, [hasFailed, navigation, contractId, contractType])
  if (!last.isFetched || hasFailed) return <LoadingScreenContainer />
  // It can name a contract that isn't the member's. Right after a payment, a failure says nothing of it.
  if (isNotified && last.data === undefined) return <PendingPage queries={[last]} mayBeGone />

  function leave() {
    void cache.invalidateQueries()
    leaveForInsurance()
  }

  // A failure counts as pending too: right after a new try, the last payment on record may still be the old one.
  const state = last.data?.status === PaymentStatus.Succeeded ? 'successful' : 'pending'
  return (
    <ScreenContainer>
      <VStack gap="$px24">
        <SuccessView />
        <Text role="alert">{t(`app:cardHealthPaymentSuccessfulScreen.body.paragraph.first.${state}`)}</Text>
        <Button size="lg" onPress={leave}>
          {t('app:cardHealthPaymentSuccessfulScreen.cta')}
        </Button>
      </VStack>
    </ScreenContainer>
  )
}
