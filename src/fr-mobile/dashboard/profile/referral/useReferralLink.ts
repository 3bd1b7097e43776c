import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { showToast } from '@/design-system'
import { copyText } from '@/platform/clipboard'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrConfig } from '../../../config'
import { useT } from '../../../typed'

/** The member's own link, or else the insurer's site, and the two ways to pass it on. */
export function useReferralLink() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { KIVO_COM_HOST } = useFrConfig()
  const user = useCurrentUserQuery().data
  const referralLink = user?.referralLink || KIVO_COM_HOST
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
