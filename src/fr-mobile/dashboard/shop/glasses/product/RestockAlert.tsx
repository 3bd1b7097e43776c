import { useEyewearCreateRestockAlertMutation, type EyewearFrame } from '@/api-sdk/fr/glasses'
import { showToast, Text } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../../typed'

/** The member hears when a frame is back in stock. */
export function RestockAlert({ frame }: { frame: EyewearFrame }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { mutateAsync: ask } = useEyewearCreateRestockAlertMutation()
  const { guard } = useSendGuard()

  async function subscribe() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'eyewear_restock_alert', content: frame.code },
    })
    try {
      await ask(frame.id)
      showToast({ variant: 'positive', message: t('eyewear:product.restockAlertSubscriptionSuccess') })
    } catch (error) {
      tellFailure(error, t('eyewear:product.restockAlertSubscriptionFailure'))
    }
  }
  return (
    <Text size="size14" color="grey700" textAlign="center">
      {t.rich('eyewear:product.outOfStockFrameInformation', {
        RestockAlertSubscription: <InlineLink onPress={() => void guard(subscribe)} />,
      })}
    </Text>
  )
}
