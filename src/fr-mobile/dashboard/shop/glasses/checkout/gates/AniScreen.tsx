import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { holderOf } from '../../../../../policy/enrollment'
import { isMember } from '../../../../../policy/isMember'
import { nameToAsk } from '../../../../../policy/mayEdit'
import { useOpen, useT } from '../../../../../typed'
import { ContactUsLink } from '../../../../help/support-chat/ContactUsLink'
import { isProven } from '../steps'
import { Gate, GateNotice } from './Gate'

/** After a job, the cover goes on as long as the member proves that they look for work. */
export default function AniScreen() {
  const t = useT()
  const open = useOpen()
  const userId = useCurrentUserId()
  const policy = useUserPolicyQuery(userId)
  const family = useBeneficiariesQuery(userId)
  // Only the holder can send the proof, so nobody is asked for it before it is known who that is.
  if (policy.data === undefined || !family.data) return <PendingPage queries={[policy, family]} />

  const holder = holderOf(family.data)
  const firstName = nameToAsk(holder)
  return (
    <Gate title={t('eyewear:checkout.ani.heading')}>
      {isProven(policy.data) ? (
        <GateNotice
          title={t('eyewear:checkout.ani.justificationProvidedTitle')}
          text={t('eyewear:checkout.ani.justificationProvidedParagraph')}
        />
      ) : holder && !isMember(holder, userId) ? (
        // A relative has no proof that the holder looks for work.
        <>
          <GateNotice
            title={t('eyewear:checkout.ani.coloredMessageTitle')}
            text={
              firstName
                ? t('eyewear:checkout.ani.otherHolder', { firstName })
                : t('app:aniDashboardScreen.relativeAfterwards')
            }
          />
          <ContactUsLink />
        </>
      ) : (
        <GateNotice
          title={t('eyewear:checkout.ani.coloredMessageTitle')}
          text={t('eyewear:checkout.ani.coloredMessageParagraph')}
          button={{
            children: t('eyewear:checkout.ani.coloredMessageButton'),
            onPress: open('AniDashboard'),
          }}
        />
      )}
    </Gate>
  )
}
