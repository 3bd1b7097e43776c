import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { repayableBalances } from '../../../member/debts'
import { useFamilyBalance } from '../../../member/useFamilyBalance'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import type { BeScreen } from '../../../typed'
import { findLeftForBank } from './bankReturn'

/** The app was ended while the member was at the bank. What is still due may be paid all the same: its page asks the bank. */
export default function RepaymentReturnScreen({ navigation }: BeScreen<'RepaymentReturn'>) {
  const { balance, query } = useFamilyBalance({ refetchOnMount: 'always' })
  const { error, isFetchedAfterMount, isSuccess, isIncomplete, refetch } = query
  const isKnown = isFetchedAfterMount && isSuccess

  useEffect(() => {
    if (!isKnown) return
    void findLeftForBank(repayableBalances(balance)).then((debt) => {
      if (debt) navigation.replace('OverpaymentDetails', { userId: debt.userId })
      // A row that couldn't be read may be the debt.
      else if (isIncomplete) navigation.navigate('Home', { tab: 'careJournal' })
      else navigation.replace('CardOverpaymentSuccessful')
    })
  }, [isKnown, balance, isIncomplete, navigation])

  return error ? (
    <BeErrorScreen error={error} onPress={refetch} showLogoutButton={false} />
  ) : (
    <LoadingScreenContainer />
  )
}
