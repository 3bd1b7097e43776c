import { BaseText, type ColorToken } from '@/design-system'
import { useCounted } from '../AnimatedNumber'
import { numberWithSpaces } from '../numbers'

const DURATION_MS = 1000
const evenly = (progress: number) => progress

interface Props {
  amount: number
  /** Takes the place of the number once it is reached, as a sum with its currency. */
  amountText?: string
  color: ColorToken
}

/** Counts up from nothing. */
export function AnimatedCounter({ amount, amountText, color }: Props) {
  const counted = useCounted(amount, DURATION_MS, evenly)
  return (
    <BaseText
      size={60}
      weight="bold"
      align="center"
      color={color}
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={1.2}
      sx={{ fontVariant: ['tabular-nums'] }}
    >
      {amountText && counted === amount ? amountText : numberWithSpaces(counted)}
    </BaseText>
  )
}
