import { isSameId, type Id } from '@/api-sdk/core'
import { useAppSelector } from '../../../store/hooks'

/** An account is on file before its mandate is signed. Gives the account back while that signature is missing. */
export function useUnsignedAccount<Account extends { id: Id }>(account: Account | null | undefined) {
  const unsignedId = useAppSelector((state) => state.unsignedMandate.ibanId)
  return account && unsignedId !== null && isSameId(account.id, unsignedId) ? account : null
}
