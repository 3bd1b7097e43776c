import type { EyewearOrder } from '@/api-sdk/fr/glassesOrders'
import { Alert, ServiceButton } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { glassesStandingOf } from '../../../../shopping/optics/statusInfo'
import { useFrNavigation, useOpen, useT } from '../../../../typed'
import { TalkToOpticianCTA } from '../../../service-buttons/TalkToOpticianCTA'
import { isPostalCodeOneOf } from '../../optics/delivery/addressChecks'
import { FullRatingCTA } from '../../optics/FullRatingCTA'
import { OrderStatusBox } from '../../optics/OrderStatusBox'
import { useOrderQuestion } from '../../optics/useOrderQuestion'
import { SLOWER_PLACES } from '../slowerPlaces'
import { shownItems } from './shownItems'

interface Props {
  order: EyewearOrder
}

/** How the order stands and, once it has arrived, what there is to do. */
export function EyewearOrderStatus({ order }: Props) {
  const t = useT()
  const navigation = useFrNavigation()
  const open = useOpen()
  const { isEnabled, getMetadata } = useFeatureFlags()
  const { id: orderId } = order
  const shows = shownItems(order, Number(getMetadata('eyewear_glasses_advice')?.duration))
  return (
    <>
      {shows.testProgram && (
        <Alert variant="positive" icon={null}>
          {t('eyewear:order.testProgram')}
        </Alert>
      )}
      {shows.rating && (
        <FullRatingCTA
          cardsLayout
          label={t('kivoShop:feedback.howDoYouLikeYourNewGlasses')}
          onRate={(rating) => navigation.navigate('EyewearOrderFeedback', { orderId, rating })}
        />
      )}
      {shows.advice && isEnabled('eyewear_glasses_advice') && (
        <Alert
          title={t('eyewear:help.firstTimeWearerTitle')}
          description={t('eyewear:help.firstTimeWearerText')}
        />
      )}
      {/* Elsewhere in the shop, members then say first what their question is about. */}
      {shows.optician && !isEnabled('eyewear_chat_triage') && (
        <TalkToOpticianCTA
          type="serviceButton"
          title={t('eyewear:opticianCTA.titleOrder')}
          subtitle={t('eyewear:opticianCTA.subtitleOrder')}
        />
      )}
      {shows.return && (
        <ServiceButton
          icon="Reply"
          iconGradient="green-to-blue"
          title={t('eyewear:order.returnCTATitle')}
          subtitle={t('eyewear:order.returnCTASubtitle')}
          onPress={open('EyewearReturn', { orderId }, { button: 'eyewear_return' })}
        />
      )}
      {shows.status && <EyewearOrderStatusInfo order={order} />}
    </>
  )
}

function EyewearOrderStatusInfo({ order }: Props) {
  const t = useT()
  const link = useOrderQuestion(order)
  const { emoji, title, subtitle } = glassesStandingOf(order.status)
  const isSlower =
    subtitle === 'processingSubtitle' && isPostalCodeOneOf(order.address?.postalCode ?? '', SLOWER_PLACES)
  return (
    <OrderStatusBox
      order={order}
      emoji={emoji}
      title={t(`eyewear:order.status.${title}`)}
      subtitle={
        subtitle && t.rich(`eyewear:order.status.${isSlower ? 'slowerSubtitle' : subtitle}`, { link })
      }
    />
  )
}
