import { useGamificationVouchers } from '@/api-sdk/content/gamification'
import { BottomSheet, Button, Spacer } from '@/design-system'
import { links } from '@/platform/links'
import { setting } from '@/platform/settings'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useT, type WalkScreen } from '../typed'
import { PendingItem } from './PendingItem'
import { VoucherReveal } from './vouchers/Voucher'

const shopPage = setting('WALK_VOUCHER_SHOP_URL')

type Props = WalkScreen<'WalkingChallengeVoucherCodeRevealModal'>

/** A voucher that the member has, and the way to where it can be spent. */
export default function WalkingChallengeVoucherCodeRevealModalScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const content = useGamificationVouchers({})
  const voucher = content.data?.find(({ code }) => code === route.params.voucherCode)

  function openShop(page: string) {
    close()
    void links.open(page)
  }
  return (
    <BottomSheet.View
      closeButton="close"
      title={t('walkingChallenge:voucherReveal.title')}
      message={t('walkingChallenge:voucherReveal.subtitle')}
    >
      <Spacer size="$px16" />
      {voucher ? <VoucherReveal voucher={voucher} /> : <PendingItem queries={[content]} />}
      {shopPage && (
        <>
          <Spacer size="$px48" />
          <Button size="lg" onPress={() => openShop(shopPage)}>
            {t('walkingChallenge:voucherReveal.shopCta')}
          </Button>
        </>
      )}
    </BottomSheet.View>
  )
}
