import { useT } from '../texts/useT'
import { Icon, type IconProps } from './Icon'

interface Props extends Pick<IconProps, 'color'> {
  onPress(): void
}

/** Closes the message in whose corner it stands. */
export function ClosingCross({ color, onPress }: Props) {
  const t = useT()
  return (
    <Icon
      visual="Close"
      color={color}
      aria-label={t('ondrel:BackButton.close')}
      hitSlop={12}
      onPress={() => onPress()}
    />
  )
}
