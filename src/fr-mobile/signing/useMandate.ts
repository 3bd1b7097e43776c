import { useApiSdk, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery, useSetBillingIbanMutation } from '@/api-sdk/fr/individual/paymentMethods'
import { useCreateSepaSignedDocumentMutation } from '@/api-sdk/fr/individual/signedDocuments'
import { useFrConfig } from '../config'
import { useSepaDocumentToSignContext } from './SepaDocumentToSign'
import { noteAccountChange } from './signed'

export interface DebitedAccount {
  id?: Id
  iban: string
}

interface Mandate {
  account: DebitedAccount
  /** What begins with the signature, for `useHasSigned`. */
  purpose?: string
  /** The contract whose debits the mandate allows, if it is for one. */
  policyOptionContractId?: Id
  policyDirectBillingContractId?: Id
  policyUnpaidLeaveContractId?: Id
}

/**
 * The one way to a mandate: save the account to debit, make the mandate, then show `SepaDocumentSigner`, in a stack
 * inside `SepaDocumentToSignProvider`. `useHasSigned` and `useUnsignedAccount` tell how it stands.
 */
export function useMandate() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const { HELLOSIGN_CLIENT_ID: hellosignClient } = useFrConfig()
  const { setSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const setIban = useSetBillingIbanMutation({ gcTime: 0 })
  const createMandate = useCreateSepaSignedDocumentMutation({ gcTime: 0 })

  function getSigner() {
    if (!userId) throw new Error('A mandate needs its member')
    return userId
  }

  return {
    /** Unless `isForced`, a further account is debited only once its mandate is signed. */
    async saveAccount(iban: string, isForced = false): Promise<DebitedAccount> {
      const signer = getSigner()
      // The account that is debited is on file.
      const current = await useCurrentBillingIbanQuery.fetch(sdk, signer)
      if (current?.iban === iban) return current
      noteAccountChange(iban, current?.iban)
      const { id } = await setIban.mutateAsync({ userId: signer, iban, forceCurrent: isForced || undefined })
      return { id, iban }
    },

    /** Makes the mandate and hands its address to the signing page. An address serves once. */
    async prepare({ account: { id, iban }, purpose, ...contract }: Mandate) {
      const signerId = getSigner()
      // An account on file may come without its id, which is told to whoever saves it again.
      const ibanId = id ?? (await setIban.mutateAsync({ userId: signerId, iban })).id
      const { signUrl } = await createMandate.mutateAsync({ ...contract, ibanId, signerId, hellosignClient })
      setSepaDocumentToSignUrl(signUrl, { purpose, iban })
    },
  }
}
