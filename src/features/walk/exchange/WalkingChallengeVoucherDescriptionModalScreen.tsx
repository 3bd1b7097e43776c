import { useGamificationVouchers } from '@/api-sdk/content/gamification'
import { BaseText, BottomSheet, Button, showToast, Spacer, VStack } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type WalkScreen } from '../typed'
import { PendingItem } from './PendingItem'
import { useStoreItems } from './store'
import { Voucher } from './vouchers/Voucher'

type Props = WalkScreen<'WalkingChallengeVoucherDescriptionModal'>

/** Vouchers can't be had yet: the member may ask to be told, which takes no berries. */
export default function WalkingChallengeVoucherDescriptionModalScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const { trackEvent } = useTracking()
  const { voucherCode } = route.params
  const items = useStoreItems('vouchers')
  const content = useGamificationVouchers({})
  const item = items.data?.find(({ code }) => code === voucherCode)
  const voucher = content.data?.find(({ code }) => code === voucherCode)

  const askToBeTold = (id: string) => {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'walking_challenge_warn_shop_launch', content: id },
      options: { sendToCustomerIo: true },
    })
    close()
    showToast({
      variant: 'positive',
      message: t('walkingChallenge:voucherDescription.toast'),
      duration: 3000,
    })
  }

  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:voucherDescription.title')}
      message={t('walkingChallenge:voucherDescription.subtitle')}
    >
      <Spacer size="$px16" />
      {item && voucher ? (
        <VStack gap="$px12">
          <Voucher voucher={voucher} points={item.points} />
          <Spacer size="$px4" />
          <BaseText align="center" color="$grey700">
            {t('walkingChallenge:voucherDescription.shopTease')}
          </BaseText>
          <Button size="lg" onPress={() => askToBeTold(voucher.id)}>
            {t('walkingChallenge:voucherDescription.confirm')}
          </Button>
          <BaseText size="$text100" color="$grey800" align="center">
            {t('walkingChallenge:voucherDescription.shopEta')}
          </BaseText>
        </VStack>
      ) : (
        <PendingItem queries={[items, content]} />
      )}
    </BottomSheet.View>
  )
}
