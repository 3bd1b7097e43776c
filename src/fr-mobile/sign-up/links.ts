import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import type { InviteLink } from '../landing/feature'

interface Targets {
  Landing: { inviteLink: InviteLink }
  BeneficiaryEmail: { token: string | null }
  EmployeeInviteLoggedIn: { token: string; isFromRelative?: boolean }
}
type Link = DeeplinkHandlerEntry<Targets>

/** An employer's invitation. Whoever is signed in reads how to use it, as with a relative's. */
const employerLink = (
  name: string,
  path: Link['path'],
  read: (link: { path: string; query: URLSearchParams }) => InviteLink,
): Link => ({
  name,
  path,
  open(link) {
    const inviteLink = read(link)
    if (!link.loggedIn) link.navigate('Landing', { inviteLink })
    else if (inviteLink.token) link.navigate('EmployeeInviteLoggedIn', { token: inviteLink.token })
  },
})

const startsWith = (segment: string) => (path: string) => path.split('/')[1] === segment
const invite = (subscriptionType: string, path: string) => ({
  subscriptionType,
  inviteType: 'invite',
  token: path.split('/')[2] ?? null,
})

/** The links of the invitations that the insurer sends by e-mail. */
export const invitationLinks: Link[] = [
  {
    name: 'beneficiarySignupLink',
    path: '/beneficiary-signup',
    open({ loggedIn, query, navigate }) {
      const token = query.get('token')
      if (!loggedIn) navigate('BeneficiaryEmail', { token })
      else if (token) navigate('EmployeeInviteLoggedIn', { token, isFromRelative: true })
    },
  },
  employerLink('employeeOnboardingLink', '/employee-onboarding', ({ query }) => ({
    subscriptionType: query.get('subscription_type'),
    inviteType: query.get('invite_type'),
    token: query.get('token'),
  })),
  employerLink('employeeSignupLink', startsWith('employee-signup'), ({ path }) => invite('signup', path)),
  employerLink('exemptionSignupLink', startsWith('exemption-signup'), ({ path }) => invite('exempt', path)),
]
