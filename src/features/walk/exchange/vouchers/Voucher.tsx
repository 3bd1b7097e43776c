import type { ReactNode } from 'react'
import type { GamificationVoucher } from '@/api-sdk/content/gamification'
import { BaseText, Card, CardCover, HeadingNext, MotionView, Plimsy, Spacer, VStack } from '@/design-system'
import { formatAmountWithCurrency } from '@/foundation/money'
import { KivoBerriesPill } from '../../rewards/KivoBerriesPill'

interface FrameProps {
  voucher: GamificationVoucher
  /** Over the cover. */
  decoration?: ReactNode
  onPress?(): void
  children: ReactNode
}

/** A coloured cover with what the voucher is worth, and its description. */
const VoucherFrame = ({ voucher, decoration, onPress, children }: FrameProps) => (
  <Card shadow="md" onPress={onPress}>
    <CardCover
      style={{
        overflow: 'hidden',
        paddingHorizontal: 24,
        paddingVertical: 20,
        backgroundColor: voucher.color.hex,
      }}
    >
      <HeadingNext level={onPress ? undefined : 'h3'} size="lg" color="$grey900">
        {formatAmountWithCurrency(voucher.value)}
      </HeadingNext>
      {decoration}
    </CardCover>
    <VStack gap="$px8" sx={{ paddingTop: '$px12' }}>
      <BaseText weight="medium">{voucher.name}</BaseText>
      <BaseText size="$text200" color="$grey700">
        {voucher.description}
      </BaseText>
      {children}
    </VStack>
  </Card>
)

interface VoucherProps {
  voucher: GamificationVoucher
  /** Its price in berries. */
  points: number
  onPress?(): void
}

export const Voucher = ({ voucher, points, onPress }: VoucherProps) => (
  <VoucherFrame voucher={voucher} onPress={onPress}>
    <KivoBerriesPill amount={points} size="medium" shadowSetting="sm" />
  </VoucherFrame>
)

/** A voucher that is the member's. The character comes in with it. */
export const VoucherReveal = ({ voucher }: { voucher: GamificationVoucher }) => (
  <VoucherFrame
    voucher={voucher}
    decoration={
      <MotionView
        style={{
          position: 'absolute',
          right: 16,
          bottom: 0,
          animationName: {
            from: { opacity: 0, transform: [{ translateY: -24 }] },
            to: { opacity: 1, transform: [{ translateY: 0 }] },
          },
          animationDelay: 500,
          animationDuration: 300,
          animationFillMode: 'both',
        }}
      >
        <Plimsy expression="happy" size={80} />
      </MotionView>
    }
  >
    {voucher.usage ? (
      <BaseText size="$text200" weight="medium">
        {voucher.usage}
      </BaseText>
    ) : (
      <Spacer size="$px4" />
    )}
  </VoucherFrame>
)
