import { Screen } from '@/design-system'
import { useT } from '../../../typed'
import { TransactionsTabView } from './TransactionsTabView'

/** The payments by themselves: a card outlasts the benefits, and with them the tab that lists what it has paid. */
export default function CardPaymentsScreen() {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={t('app:tabIconLabelPayments')} alwaysShowTitle leftItem={<Screen.BackButton />} />
      <TransactionsTabView />
    </Screen.Container>
  )
}
