import { useCurrentUserId } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useUnsignedAccount } from '../../../signing/signed'
import { useMandate } from '../../../signing/useMandate'
import { useT, type FrScreen } from '../../../typed'
import { recentUnsolvedFailedPayments, shouldShowDebitsSuspendedWarning } from '../payments/paymentHistory'
import { endOfIban } from './iban'
import { IbanForm } from './IbanForm'

export default function UpdateBillingIbanScreen({ navigation }: FrScreen<'UpdateBillingIban'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const current = useCurrentBillingIbanQuery(userId)
  const history = useIndividualBillingHistoryQuery(userId).data
  // Suspended debits can't fail anew, however long ago one was refused.
  const wasRefused = recentUnsolvedFailedPayments(history) > 0 || shouldShowDebitsSuspendedWarning(history)
  const unsigned = useUnsignedAccount(current.data)
  const mandate = useMandate()
  if (current.data === undefined) return <PendingPage queries={[current]} />

  async function submit(iban: string) {
    await mandate.prepare({ account: await mandate.saveAccount(iban, true) })
    navigation.navigate('UpdateBillingIbanSignSepa')
  }

  return (
    <IbanForm
      title={t('app:updateBillingIbanNavigator.title.updateIban')}
      paragraph={t(`app:updateBillingIbanScreen.${wasRefused ? 'afterRefusal' : 'paragraph'}`)}
      currentIban={current.data?.iban}
      // Only the phone that began it knows of a missing signature, and only the bank of a mandate that was withdrawn.
      acceptsCurrent
      notice={
        unsigned ? t('app:updateBillingIbanScreen.unsigned', { end: endOfIban(unsigned.iban) }) : undefined
      }
      buttonLabel={t('app:updateBillingIbanScreen.cta')}
      onSubmit={submit}
    />
  )
}
