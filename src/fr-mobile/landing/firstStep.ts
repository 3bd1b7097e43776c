import type { InviteLink } from './feature'

/** Where an employer's invitation begins. Without a token, that step says so. */
export const firstStep = ({ subscriptionType, inviteType, token }: InviteLink) =>
  ({
    name: subscriptionType === 'exempt' ? 'EmployeeExemptionWelcome' : 'EmployeeSignupEmail',
    params: { token: inviteType === 'invite' ? token : null },
  }) as const
