import { Box, Icon, type Color, type IconName } from '@/design-system'

interface Look {
  visual: IconName
  color: Color
  backgroundColor: Color
}

const SIZES = {
  md: { side: 40, icon: 'size24', borderRadius: 16 },
  lg: { side: 48, icon: 'size32', borderRadius: 20 },
} as const

interface Sized {
  size?: keyof typeof SIZES
}

const LOOKS = new Map<unknown, Look>([
  ['food', { visual: 'Carrot', color: '$orange500', backgroundColor: 'warning50' }],
  ['nursery', { visual: 'BabyBottle', color: '$pink500', backgroundColor: 'pink50' }],
  ['transport', { visual: 'TransportationBus', color: '$teal500', backgroundColor: 'teal50' }],
  ['kivo_dravo', { visual: 'DravoFilled', color: '$red500', backgroundColor: 'negative50' }],
  ['kivo_tirvela', { visual: 'TirvelaFilled', color: '$green500', backgroundColor: 'positive50' }],
])
const UNKNOWN: Look = { visual: 'Card', color: '$grey400', backgroundColor: 'grey50' }

function FramedIcon({ visual, color, backgroundColor, size = 'md' }: Look & Sized) {
  const { side, icon, borderRadius } = SIZES[size]
  const frame = { width: side, height: side, borderRadius, backgroundColor }
  return (
    <Box sx={{ ...frame, alignItems: 'center', justifyContent: 'center' }}>
      <Icon visual={visual} color={color} size={icon} />
    </Box>
  )
}

export const BenefitIcon = ({ benefitType, size }: Sized & { benefitType: string | null | undefined }) => (
  <FramedIcon {...(LOOKS.get(benefitType) ?? UNKNOWN)} size={size} />
)

/** For the two health products as one group. */
export const HealthyInsuranceBenefitIcon = () => (
  <FramedIcon visual="HeartCheck" color="$indigo500" backgroundColor="action50" />
)
