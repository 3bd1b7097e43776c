import { isSameId, type Id } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { useFamily } from '../useFamily'

/** The person whom a form is about. `refreshUsers` reloads the records that hold them, and the form doesn't wait for it. */
export function useEditedUser(userId: Id) {
  const member = useCurrentUserQuery()
  const { query, dependents } = useFamily()
  const isMember = isSameId(member.data?.id, userId)
  return {
    user: isMember ? member.data : dependents.find(({ user }) => isSameId(user.id, userId))?.user,
    sources: [member, query],
    refreshUsers() {
      void query.refetch()
      if (isMember) void member.refetch()
    },
  }
}
