import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useOpen, useT } from '../../../../../typed'
import { isProven } from '../steps'
import { Gate, GateNotice } from './Gate'
import { useOtherHolder } from './useOtherHolder'

/** After a job, the cover goes on as long as the member proves that they look for work. */
export default function AniScreen() {
  const t = useT()
  const open = useOpen()
  const policy = useUserPolicyQuery(useCurrentUserId())
  const otherHolder = useOtherHolder()
  return (
    <WhenLoaded query={policy}>
      {(known) => (
        <Gate title={t('eyewear:checkout.ani.heading')}>
          {isProven(known) ? (
            <GateNotice
              title={t('eyewear:checkout.ani.justificationProvidedTitle')}
              text={t('eyewear:checkout.ani.justificationProvidedParagraph')}
            />
          ) : otherHolder ? (
            <GateNotice
              title={t('eyewear:checkout.ani.coloredMessageTitle')}
              text={t('eyewear:checkout.ani.otherHolder', { firstName: otherHolder.firstName })}
            />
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
      )}
    </WhenLoaded>
  )
}
