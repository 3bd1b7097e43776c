import type { PaymentCardSummary } from '@/api-sdk/fr/payment-card/card'
import { Box, Card, HStack, Icon, Tag, Text, type IconProps } from '@/design-system'
import { createDate } from '@/foundation/dates'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useOpen, useT } from '../../../typed'

export function NextRecovery({
  recoveryInfo,
}: {
  recoveryInfo: NonNullable<PaymentCardSummary['nextRecovery']>
}) {
  const t = useT()
  const open = useOpen()
  const { recoverySessionId, recoveryDate, totalPaidAmountInCents, totalAmountToRecoverInCents } =
    recoveryInfo
  // Less than nothing when more has come back than was paid in the period.
  const owed = Math.max(0, totalAmountToRecoverInCents)
  return (
    <Card
      onPress={
        totalPaidAmountInCents > 0 ? open('KivoPaymentCardRecoveryDetails', { recoverySessionId }) : undefined
      }
    >
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <IconWithBadge
          icon={{ visual: 'Bills', size: 'size32' }}
          badge={
            owed
              ? { visual: 'Hourglass', variant: 'primary', size: 'size12' }
              : { visual: 'Check', variant: 'grey100', size: 'size12' }
          }
        />
        <Box sx={{ flex: 1 }}>
          <Text weight="medium">
            {t(`app:kivoCards.kivoPaymentCard.nextRecovery.${owed ? 'title' : 'noRecovery'}`)}
          </Text>
          {owed !== 0 && (
            <Text size="size14" color="grey700">
              {t('app:kivoCards.kivoPaymentCard.nextRecovery.details', {
                nextRecoveryDate: createDate(recoveryDate),
              })}
            </Text>
          )}
        </Box>
        {/* Not `-owed`, which would write zero with a minus. */}
        <Tag color="grey">{formatCentsAmountWithCurrency(0 - owed)}</Tag>
      </HStack>
    </Card>
  )
}

type IconLook = Pick<IconProps, 'visual' | 'variant' | 'size'>

const IconWithBadge = ({ icon, badge }: { icon: IconLook; badge: IconLook }) => (
  <Box>
    <Icon {...icon} />
    <Box
      sx={{
        position: 'absolute',
        bottom: -6,
        left: -4,
        borderRadius: '$px6',
        borderWidth: 2,
        borderColor: 'white',
        backgroundColor: badge.variant === 'primary' ? 'grey100' : 'grey400',
      }}
    >
      <Icon {...badge} />
    </Box>
  </Box>
)
