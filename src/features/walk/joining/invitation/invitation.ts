/** What the member earns once a colleague has joined by their invitation. */
export const BERRIES_BY_COLLEAGUE = 100

interface Hosts {
  /** Whose links open the app. */
  linkHost: string
  apiHost: string
}

/** The link that invites a colleague, and the picture of its code. Without a referral code it invites all the same. */
export function getInvitationAddresses(
  referralCode: string | null | undefined,
  { linkHost, apiHost }: Hosts,
) {
  const query = referralCode ? `referral=${encodeURIComponent(referralCode)}` : ''
  return {
    invitationURL: `https://${linkHost}/walking_challenge?${query}`,
    invitationQRCodeURL: `${apiHost}/gamification/walking_challenge/invitation?${query}`,
  }
}
