import { useGamificationVouchers } from '@/api-sdk/content/gamification'
import type { StoreItem } from '@/api-sdk/fr/gamification'
import { BaseText, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useWalkingChallengeContext } from '../../context'
import { useT, type WalkNavigate } from '../../typed'
import { useStoreItems } from '../store'
import { Voucher } from './Voucher'

/** The country's shop, or the walk's own vouchers. */
export function WalkVoucherExchange({ open }: { open: WalkNavigate }) {
  const { renderShop } = useWalkingChallengeContext()
  const vouchers = <WalkVouchers open={open} />
  return renderShop ? renderShop(vouchers) : vouchers
}

function WalkVouchers({ open }: { open: WalkNavigate }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const items = useStoreItems('vouchers')
  const content = useGamificationVouchers({})
  if (!items.data || !content.data) return <PendingSection queries={[items, content]} />

  function show({ id, code }: StoreItem) {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'walking_challenge_voucher_show', content: id },
    })
    open('WalkingChallengeVoucherDescriptionModal', { voucherCode: code })
  }
  const offers = [...items.data]
    .sort((a, b) => a.points - b.points)
    .flatMap((item) => {
      const voucher = content.data.find(({ code }) => code === item.code)
      return voucher ? [{ item, voucher }] : []
    })
  if (!offers.length)
    return (
      <BaseText align="center" color="$grey700">
        {t('walkingChallenge:exchangeScreen.empty')}
      </BaseText>
    )
  return (
    <VStack gap="$px12">
      {offers.map(({ item, voucher }) => (
        <Voucher key={item.id} voucher={voucher} points={item.points} onPress={() => show(item)} />
      ))}
    </VStack>
  )
}
