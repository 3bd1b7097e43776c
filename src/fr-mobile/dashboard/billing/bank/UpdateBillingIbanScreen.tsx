import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useUnsignedAccount } from '../../../signing/signed'
import { useMandate } from '../../../signing/useMandate'
import { useT, type FrScreen } from '../../../typed'
import { obfuscatedIban } from './iban'
import { IbanForm } from './IbanForm'

export default function UpdateBillingIbanScreen({ navigation }: FrScreen<'UpdateBillingIban'>) {
  const t = useT()
  const current = useCurrentBillingIbanQuery(useCurrentUserId())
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
      paragraph={t('app:updateBillingIbanScreen.paragraph')}
      currentIban={current.data?.iban}
      // Only the phone that began it knows of a missing signature, and only the bank of a mandate that was withdrawn.
      acceptsCurrent
      notice={
        unsigned
          ? t('app:updateBillingIbanScreen.unsigned', { iban: obfuscatedIban(unsigned.iban) })
          : undefined
      }
      buttonLabel={t('app:updateBillingIbanScreen.cta')}
      onSubmit={submit}
    />
  )
}
