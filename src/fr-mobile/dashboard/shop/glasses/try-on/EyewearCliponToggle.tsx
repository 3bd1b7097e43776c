import { baseNumber, colors, PressArea, sizes, type PictureSize } from '@/design-system'
import { Path, Svg } from '@/platform/Svg'
import { useT } from '../../../../typed'

const RATIO = 2
const GLASSES = 'M18 30H46V38Q46 46 38 46H26Q18 46 18 38ZM54 30H82V38Q82 46 74 46H62Q54 46 54 38Z'
/** Its tinted glasses stand up above the frame, or lie on it. */
const LIFTED = 'M20 8H46V18H20ZM54 8H80V18H54Z'
const BRIDGE = 'M46 34Q50 30 54 34M18 32L8 30M82 32L92 30'

interface Props {
  value: boolean
  size?: number | PictureSize
  onChange(value: boolean): void
}

/** Lays the tinted clip-on over the glasses, or lifts it. */
export function EyewearCliponToggle({ value, size = 9 * baseNumber, onChange }: Props) {
  const t = useT()
  const height = typeof size === 'number' ? size : sizes.icon[size]
  const line = {
    stroke: colors.grey900,
    strokeWidth: 3,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const
  return (
    <PressArea
      role="switch"
      aria-checked={value}
      aria-label={t('eyewear:vtoWidget.clipOn')}
      hitSlop={baseNumber}
      onPress={() => onChange(!value)}
    >
      <Svg aria-hidden width={height * RATIO} height={height} viewBox="0 0 100 50">
        <Path d={GLASSES} fill={value ? colors.grey800 : colors.white} {...line} />
        <Path d={BRIDGE} fill="none" {...line} />
        {!value && <Path d={LIFTED} fill={colors.grey800} {...line} />}
      </Svg>
    </PressArea>
  )
}
