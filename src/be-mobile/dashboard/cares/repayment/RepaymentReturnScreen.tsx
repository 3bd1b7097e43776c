import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { repayableBalances } from '../../../member/debts'
import { useFamilyBalance } from '../../../member/useFamilyBalance'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import type { BeScreen } from '../../../typed'

/** The app was ended while the member was at the bank. Only a fresh balance tells whether they have paid. */
export default function RepaymentReturnScreen({ navigation }: BeScreen<'RepaymentReturn'>) {
  const { balance, query } = useFamilyBalance({ refetchOnMount: 'always' })
  const { error, isFetchedAfterMount, isSuccess, isIncomplete, refetch } = query
  const isKnown = isFetchedAfterMount && isSuccess
  // A row that couldn't be read may be the debt.
  const isPaid = !isIncomplete && repayableBalances(balance).length === 0

  useEffect(() => {
    if (!isKnown) return
    if (isPaid) navigation.replace('CardOverpaymentSuccessful')
    else navigation.navigate('Home', { tab: 'careJournal' })
  }, [isKnown, isPaid, navigation])

  return error ? (
    <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  ) : (
    <LoadingScreenContainer />
  )
}
