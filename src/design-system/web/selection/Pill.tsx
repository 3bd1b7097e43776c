import { colors } from '../../tokens/colors'
import { Button, type ButtonProps } from '../buttons/Button'

const buttonSizes = { sm: 'xs', md: 'sm', lg: 'lg' } as const

export interface PillProps extends Pick<
  ButtonProps,
  'as' | 'disabled' | 'emoji' | 'icon' | 'onClick' | 'width' | 'style' | 'aria-label'
> {
  label?: string
  size?: keyof typeof buttonSizes
  selected?: boolean
  /** The ground of one that isn't selected. */
  variant?: 'default' | 'white'
}

/** A choice among several. */
export const Pill = ({
  label,
  size = 'sm',
  selected = false,
  variant = 'default',
  style,
  ...button
}: PillProps) => (
  <Button
    aria-pressed={selected}
    {...button}
    size={buttonSizes[size]}
    variant={selected ? 'primary' : 'secondary'}
    style={[style, !selected && { backgroundColor: variant === 'white' ? colors.white : colors.action50 }]}
  >
    {label}
  </Button>
)
