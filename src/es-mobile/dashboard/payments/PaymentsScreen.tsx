import { useEffect, useEffectEvent, useState } from 'react'
import { useInvalidateQueryResource } from '@/api-sdk/core'
import { useReimbursementRequestsQuery } from '@/api-sdk/es/claims'
import { CHANGED_BY_PAYMENT } from '@/api-sdk/es/transactions'
import { Screen, TabList } from '@/design-system'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useGetUserBenefits } from '../../member/enrollments'
import { useHasAccessToReimbursements } from '../../member/reimbursementAccess'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT, type EsScreen } from '../../typed'
import { ReimbursementRequestSectionList } from './requests/ReimbursementRequestSectionList'
import { TransactionsTabView } from './transactions/TransactionsTabView'

export default function PaymentsScreen({ navigation, route: { params } }: EsScreen<'Payments'>) {
  const t = useT()
  const { hasPayment } = useGetUserBenefits()
  const hasReimbursements = useHasAccessToReimbursements()
  const [tab, setTab] = useState(0)
  const invalidate = useInvalidateQueryResource()
  const requests = useReimbursementRequestsQuery({ enabled: hasReimbursements })

  const followNotification = useEffectEvent(({ refresh, transactionToOpen }: NonNullable<typeof params>) => {
    if (!refresh && !transactionToOpen) return
    navigation.setParams({ refresh: undefined, transactionToOpen: undefined })
    for (const key of CHANGED_BY_PAYMENT) void invalidate(key)
    if (hasReimbursements) void requests.refetch()
    if (!transactionToOpen) return
    setTab(0)
    navigation.navigate('TransactionDetails', transactionToOpen)
  })
  useEffect(() => {
    // A navigator that is still mounting would undo what is done in the same turn.
    const timer = setTimeout(() => followNotification(params ?? {}))
    return () => clearTimeout(timer)
  }, [params])

  const hasBoth = hasPayment && hasReimbursements
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        isRoot
        title={t(hasPayment ? 'app:tabIconLabelPayments' : 'app:tabIconLabelReimbursement')}
        rightItem={<TopNavigationItems />}
        banner={<CoverageBanner />}
      />
      {hasBoth && (
        <TabList
          items={[
            { title: t('app:payments.tabs.payments') },
            { title: t('app:payments.tabs.reimbursements') },
          ]}
          selectedIndex={tab}
          onPress={setTab}
        />
      )}
      {!hasPayment || (hasBoth && tab === 1) ? <ReimbursementRequestSectionList /> : <TransactionsTabView />}
    </Screen.Container>
  )
}
