import { isSameId, type Id } from '@/api-sdk/core'
import { useRefreshUser } from '../../../member/useRefreshUser'
import { useFamily } from '../useFamily'

/** Reloads the records that hold this person's name and e-mail address. The form doesn't wait for it. */
export function useRefreshUsers(editedUserId: Id) {
  const { query } = useFamily()
  const member = useRefreshUser()
  return () => {
    void query.refetch()
    if (isSameId(member.data?.id, editedUserId)) void member.refresh()
  }
}
