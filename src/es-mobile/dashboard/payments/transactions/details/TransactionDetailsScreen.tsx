import { useGetTransaction } from '@/api-sdk/es/transactions'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { InlineError } from '../../../../screens/InlineError'
import { ContactUs } from '../../../../support/ContactUs'
import { useT, type EsScreen } from '../../../../typed'
import { useTransactions } from '../useTransactions'
import { TransactionDetailsView } from './TransactionDetailsView'

export default function TransactionDetailsScreen({ route: { params } }: EsScreen<'TransactionDetails'>) {
  const t = useT()
  // What the list holds needs no request of its own. A notification may name a newer payment, or tell of a change to one.
  const listed = useTransactions().data?.find(({ ref }) => ref === params.ref)
  const { data, isLoading, refetch } = useGetTransaction(params, { enabled: !listed })
  const transaction = listed ?? data
  const standIn = isLoading ? <LoadingScreen /> : <InlineError onPress={refetch} />
  return (
    <ScreenContainer
      navProps={{ title: t('app:payments.transactionDetails.title') }}
      footerElement={<ContactUs title={t('app:payments.transactionDetails.contactUsTitle')} />}
    >
      {transaction ? <TransactionDetailsView transaction={transaction} asked={params} /> : standIn}
    </ScreenContainer>
  )
}
