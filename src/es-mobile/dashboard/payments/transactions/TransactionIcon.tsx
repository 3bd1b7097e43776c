import { Box, Icon } from '@/design-system'
import { BenefitIcon } from './BenefitIcon'

const BADGES = {
  refund: { visual: 'Reply', backgroundColor: 'blue500' },
  declined: { visual: 'Close', backgroundColor: 'grey600' },
} as const

const CORNER = {
  position: 'absolute',
  right: -6,
  bottom: -6,
  width: 24,
  height: 24,
  borderRadius: 12,
  borderWidth: 2,
  borderColor: 'white',
  alignItems: 'center',
  justifyContent: 'center',
} as const

interface Props {
  benefitType: string | null | undefined
  badge?: keyof typeof BADGES
}

export function TransactionIcon({ benefitType, badge }: Props) {
  return (
    <Box>
      <BenefitIcon benefitType={benefitType} />
      {badge && (
        <Box sx={{ ...CORNER, backgroundColor: BADGES[badge].backgroundColor }}>
          <Icon visual={BADGES[badge].visual} color="white" size="size16" />
        </Box>
      )}
    </Box>
  )
}
