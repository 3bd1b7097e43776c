import { useState } from 'react'
import { Screen, TabList } from '@/design-system'
import { CoverageBanner } from '../../member/CoverageBanner'
import { useHasPaymentsTab } from '../../member/paymentsTab'
import { useHasClaims } from '../../member/reimbursementAccess'
import { Unsent, useIsUnsent } from '../../member/Unsent'
import { TopNavigationItems } from '../../screens/TopNavigationItems'
import { useT } from '../../typed'
import { ReimbursementRequestSectionList } from './requests/ReimbursementRequestSectionList'
import { TransactionsTabView } from './transactions/TransactionsTabView'

export default function PaymentsScreen() {
  const t = useT()
  const hasPayments = useHasPaymentsTab()
  const hasClaims = useHasClaims()
  // Who was cut short while sending a claim would think that it has gone.
  const [tab, setTab] = useState(useIsUnsent('claim') ? 1 : 0)
  const hasBoth = hasPayments && hasClaims
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        isRoot
        title={t(hasPayments ? 'app:tabIconLabelPayments' : 'app:tabIconLabelReimbursement')}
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
      {!hasPayments || (hasBoth && tab === 1) ? (
        // The list that opens above a claim's form has none: it would send what the form still offers.
        <ReimbursementRequestSectionList
          unsent={<Unsent kind="claim" load={() => import('../claims/UnsentClaims')} />}
        />
      ) : (
        <TransactionsTabView />
      )}
    </Screen.Container>
  )
}
