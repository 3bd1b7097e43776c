import type { PaymentCardSummary } from '@/api-sdk/fr/payment-card/card'
import { BaseText, Box, Card, HStack, Icon, Tag, type Sx } from '@/design-system'
import { useToday } from '@/foundation/today'
import { Bone } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../typed'
import { describePaymentCard } from './paymentCard'

const dot: Sx = {
  position: 'absolute',
  top: 0,
  right: -2,
  width: 8,
  height: 8,
  borderRadius: 4,
  backgroundColor: 'negative500',
}

/** For a card that only informs: raised and white, it would be taken for a tile. */
const flatCard = { backgroundColor: 'grey50', shadow: 'none' } as const

interface Props {
  info?: PaymentCardSummary
  /** It then holds the place of its usual two lines. */
  isLoading?: boolean
  onPress?(): void
}

/** Without `info` it says that the summary couldn't be loaded. */
export function KivoPaymentCardSummary({ info, isLoading, onPress }: Props) {
  const t = useT()
  const today = useToday()
  const summary = info && describePaymentCard(info, today)
  return (
    <Card {...(onPress ? { onPress } : flatCard)}>
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <Box>
          <Icon visual="Card" />
          {summary?.debit ? <Box sx={dot} /> : null}
        </Box>
        <BaseText weight="medium" align="left" sx={{ flex: 1 }}>
          {t('app:kivoPaymentCardSummary.title')}
        </BaseText>
      </HStack>
      <HStack gap="$px12" sx={{ alignItems: 'center', marginTop: '$px4' }}>
        {isLoading ? (
          <Bone width="64%" marginVertical={13} />
        ) : (
          <BaseText size="size14" color="grey700" align="left" sx={{ flex: 1 }}>
            {summary ? t.rich(summary.key, {}, summary.values) : t('app:kivoPaymentCardSummary.error')}
          </BaseText>
        )}
        {summary?.debit ? <Tag color="grey">{summary.debit}</Tag> : null}
      </HStack>
    </Card>
  )
}
