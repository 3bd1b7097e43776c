import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery, useSetBillingIbanMutation } from '@/api-sdk/fr/individual/paymentMethods'
import { useCreateSepaSignedDocumentMutation } from '@/api-sdk/fr/individual/signedDocuments'
import { useFrConfig } from '../../../config'
import { useSepaDocumentToSignContext } from '../../../signing/SepaDocumentToSign'
import { useTypedDispatch } from '../../../store/hooks'
import { setUnsignedIbanId } from '../../../store/slices'
import { useT, type FrScreen } from '../../../typed'
import { PendingPage } from '../../claims/error-screen/PendingPage'
import { obfuscatedIban } from './iban'
import { IbanForm } from './IbanForm'
import { useUnsignedAccount } from './useUnsignedAccount'

export default function UpdateBillingIbanScreen({ navigation }: FrScreen<'UpdateBillingIban'>) {
  const t = useT()
  const userId = useCurrentUserId()
  const dispatch = useTypedDispatch()
  const { HELLOSIGN_CLIENT_ID: hellosignClient } = useFrConfig()
  const { setSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const current = useCurrentBillingIbanQuery(userId)
  // It may be entered again, to sign.
  const unsigned = useUnsignedAccount(current.data)
  const setIban = useSetBillingIbanMutation()
  const createMandate = useCreateSepaSignedDocumentMutation({ gcTime: 0 })
  if (!userId || current.data === undefined) return <PendingPage queries={[current]} />

  async function submit(signerId: Id, iban: string) {
    const { id: ibanId } =
      iban === unsigned?.iban
        ? unsigned
        : await setIban.mutateAsync({ userId: signerId, iban, forceCurrent: true })
    dispatch(setUnsignedIbanId(String(ibanId)))
    const { signUrl } = await createMandate.mutateAsync({ ibanId, signerId, hellosignClient })
    setSepaDocumentToSignUrl(signUrl)
    if (navigation.isFocused()) navigation.navigate('UpdateBillingIbanSignSepa')
  }

  return (
    <IbanForm
      title={t('app:updateBillingIbanNavigator.title.updateIban')}
      paragraph={t('app:updateBillingIbanScreen.paragraph')}
      currentIban={unsigned ? undefined : current.data?.iban}
      notice={
        unsigned
          ? t('app:updateBillingIbanScreen.unsigned', { iban: obfuscatedIban(unsigned.iban) })
          : undefined
      }
      buttonLabel={t('app:updateBillingIbanScreen.cta')}
      onSubmit={(iban) => submit(userId, iban)}
    />
  )
}
