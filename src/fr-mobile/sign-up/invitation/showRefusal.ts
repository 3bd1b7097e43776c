import type { InviteRefusal } from '@/api-sdk/fr/invitations'
import type { FrNavigation } from '../../typed'

/** Says why the invitation can't be used, in place of the step that found out. */
export function showRefusal(
  navigation: Pick<FrNavigation, 'replace'>,
  refusal: InviteRefusal,
  token: string | null,
) {
  if (refusal === 'expired') navigation.replace('EmployeeInviteExpired', { token })
  else if (refusal === 'knownAccount') navigation.replace('EmployeeInviteKnownAccount')
  else navigation.replace('EmployeeInviteCancelled')
}
