import { useMemo } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { showToast } from '@/design-system'
import { shareText } from '@/platform/shareText'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { SUPPORTED_DEEPLINKS } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { logger } from '../../logger'
import { useT } from '../../typed'
import { getInvitationAddresses } from './invitation'

/** The public site's host. The app opens its links in place of the browser. */
function useLinkHost() {
  const { country } = useCountry()
  const env = useConfig().env === 'prod' ? 'prod' : 'stage'
  const site = SUPPORTED_DEEPLINKS.find(
    (row) => row.type === 'kivo' && row.country === country && row.env === env,
  )
  return site?.link ?? ''
}

/** The member's own invitation, and the way to share it. */
export function useWalkingChallengeInvite() {
  const t = useT()
  const { trackEvent } = useTracking()
  const referralCode = useGetPlayerQuery().data?.referralCode
  const { apiHost } = useRawApi()
  const linkHost = useLinkHost()
  const addresses = useMemo(
    () => getInvitationAddresses(referralCode, { linkHost, apiHost }),
    [referralCode, linkHost, apiHost],
  )

  async function invite() {
    try {
      trackEvent({ name: 'button_clicked', properties: { name: 'share_invitation_to_challenge' } })
      // In the message itself: some phones drop a link that is handed over beside it.
      const message = `${t('walkingChallenge:inviteScreen.sharingMessage')} ${addresses.invitationURL}`
      const { wasCopied } = await shareText({ title: '', message })
      if (wasCopied) showToast({ message: t('walkingChallenge:guidedInvite.copied') })
    } catch (error) {
      logger.error('Failed to share walking challenge', { error })
      tellFailure(error, t('walkingChallenge:guidedInvite.sharingFailed'))
    }
  }

  return { ...addresses, invite }
}
