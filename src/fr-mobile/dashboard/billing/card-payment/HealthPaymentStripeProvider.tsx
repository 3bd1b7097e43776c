import type { ReactNode } from 'react'
import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useStripePublicKeyQuery } from '@/api-sdk/fr/individual/contractPayments'
import { Alert, Button, Loader, VStack } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  contractType: ContractType
  /** Without it the children show: their payment will create the contract first. */
  contractId: Id | null | undefined
  children: ReactNode
}

/** Shows a way to pay by card only once the contract is known to take cards. */
export function HealthPaymentStripeProvider({ contractType, contractId, children }: Props) {
  const t = useT()
  const key = useStripePublicKeyQuery(contractType, contractId)

  if (!contractId || key.data?.stripePublicApiKey) return children
  if (!key.isFetched) return <Loader />
  return (
    <VStack gap="$px8">
      <Alert
        variant="warning"
        icon={null}
        title={t('app:aniDashboardScreen.error.title')}
        description={t('app:paymentOptions.errors.cardPaymentNotAvailable')}
      />
      <Button variant="secondary" progress={key.isFetching} onPress={() => key.refetch()}>
        {t('app:cta.retry')}
      </Button>
    </VStack>
  )
}
