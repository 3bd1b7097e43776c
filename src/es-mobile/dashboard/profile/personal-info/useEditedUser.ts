import { isSameId, type Id } from '@/api-sdk/core'
import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { useFamily } from '../useFamily'

/** The person whom a form is about. `sources` are the answers that it needs. */
export function useEditedUser(userId: Id) {
  const member = useCurrentUserQuery()
  const { query, dependents } = useFamily()
  const isMember = isSameId(member.data?.id, userId)
  return {
    user: isMember ? member.data : dependents.find(({ user }) => isSameId(user.id, userId))?.user,
    sources: [member, query],
  }
}
