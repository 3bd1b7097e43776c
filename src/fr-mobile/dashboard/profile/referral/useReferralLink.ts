import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { showToast } from '@/design-system'
import { copyText } from '@/platform/clipboard'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

/** The member's own link, by which a reward is theirs, and the two ways to pass it on. */
export function useReferralLink() {
  const t = useT()
  const { trackEvent } = useTracking()
  const referralLink = useCurrentUser().referralLink ?? ''
  const track = (name: string) =>
    trackEvent({ name: 'button_clicked', properties: { name, screen: 'referral' } })
  const tellFailure = () => showToast({ variant: 'negative', message: t('app:errorGeneric') })

  return {
    referralLink,
    copy(onCopied: () => void) {
      track('referral_link_copied_mobile')
      copyText(referralLink).then(onCopied, tellFailure)
    },
    async shareByMail() {
      track('share_referral_link_via_mobile')
      const subject = encodeURIComponent(t('app:newReferralScreen.email.subject'))
      const body = encodeURIComponent(t('app:newReferralScreen.email.body', { referralLink }))
      if (!(await links.open(`mailto:?subject=${subject}&body=${body}`))) tellFailure()
    },
  }
}
