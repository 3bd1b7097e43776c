import type { ButtonSize, ButtonVariant } from '../theme/buttonTheme'
import { useComponentTheme } from '../theme/componentTheme'
import { ButtonBase, type CommonButtonProps } from './ButtonBase'

export interface ButtonProps extends CommonButtonProps {
  variant?: ButtonVariant
  size?: ButtonSize
}

/** Keeps its colour while busy. A label that doesn't fit goes on in a second line. */
export function Button({ variant = 'primary', size = 'md', ...rest }: ButtonProps) {
  const { variants, sizes } = useComponentTheme('Button')
  return <ButtonBase {...rest} look={variants[variant]} measures={sizes[size]} />
}
