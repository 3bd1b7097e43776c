import type { ReactNode } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { Alert, Button, Loader, VStack } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  keyQuery: QueryResult<{ stripePublicApiKey?: string | null }>
  children: ReactNode
}

/** Shows a way to pay by card only once the server has given the card service's key. */
export function CardPaymentGate({ keyQuery, children }: Props) {
  const t = useT()
  if (keyQuery.data?.stripePublicApiKey) return children
  if (!keyQuery.isFetched) return <Loader />
  return (
    <VStack gap="$px8">
      <Alert
        isAnswer
        variant="warning"
        icon={null}
        title={t('app:aniDashboardScreen.error.title')}
        description={t('app:paymentOptions.errors.cardPaymentNotAvailable')}
      />
      <Button variant="secondary" progress={keyQuery.isFetching} onPress={() => keyQuery.refetch()}>
        {t('app:cta.retry')}
      </Button>
    </VStack>
  )
}
