import type { ContactLensOrder } from '@/api-sdk/fr/contactLenses'
import { BaseText, Button, Emoji, HeadingNext, HStack, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrNavigation, useT } from '../../../../typed'
import { ColoredBox } from '../../optics/ColoredBox'
import { FullRatingCTA } from '../../optics/FullRatingCTA'
import { standingOf } from '../../../../shopping/optics/statusInfo'
import { deliveryDays } from './deliveryDays'

interface Props {
  order: ContactLensOrder
}

/** How the order stands and, once it has arrived, a question that is asked until it is answered. */
export function ContactLensOrderStatus({ order }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const { id: orderId, status } = order
  return (
    <VStack gap="$px24">
      {status === 'delivered' && !order.rating && (
        <FullRatingCTA
          cardsLayout
          label={t('kivoShop:feedback.howDoYouLikeYourContactLensesExperience')}
          onRate={(rating) => navigation.navigate('ContactLensOrderFeedback', { orderId, rating })}
        />
      )}
      <ContactLensOrderStatusInfo order={order} />
    </VStack>
  )
}

function ContactLensOrderStatusInfo({ order }: Props) {
  const t = useT()
  const { emoji, title, subtitle } = standingOf(order.status)
  return (
    <ColoredBox>
      <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <HStack gap="$px8" sx={{ alignItems: 'center' }}>
          <Emoji visual={emoji} size={24} />
          <HeadingNext level="h2" size="xs" sx={{ flexShrink: 1 }}>
            {t(`contactLens:order.status.${title}`)}
          </HeadingNext>
        </HStack>
        {subtitle && (
          <BaseText color="grey800">
            {t(`contactLens:order.status.${subtitle}`, { count: deliveryDays(order.items) })}
          </BaseText>
        )}
        {order.status === 'shipped' && <TrackOrder url={order.trackingUrl} />}
      </VStack>
    </ColoredBox>
  )
}

function TrackOrder({ url }: { url?: string | null }) {
  const t = useT()
  const { trackEvent } = useTracking()
  return (
    <Button
      size="sm"
      disabled={!url}
      onPress={() => {
        trackEvent({ name: 'button_clicked', properties: { name: 'eyewear_open_tracking' } })
        if (url) void links.open(url)
      }}
    >
      {t('eyewear:order.trackOrder')}
    </Button>
  )
}
