import { buttonNextVariants, type ButtonNextVariant } from '../theme/buttonNextVariants'
import { buttonTheme, type ButtonLook, type ButtonSize } from '../theme/buttonTheme'
import { useThemeConfig } from '../theme/OndrelProvider'
import { useHasLargeLetters } from '../typography/useHasLargeLetters'
import { ButtonBase, type CommonButtonProps } from './ButtonBase'

export interface ButtonNextProps extends CommonButtonProps {
  variant?: ButtonNextVariant
  size?: ButtonSize
}

const greyed = (look: ButtonLook): ButtonLook => ({
  ...look,
  backgroundColor: look.disabledBackgroundColor,
  foregroundColor: look.disabledForegroundColor,
})

/** One line of text, unless its letters are large. Greys while busy. */
export function ButtonNext({ variant = 'primary', size, ...rest }: ButtonNextProps) {
  const { density, components } = useThemeConfig()
  const look = components.ButtonNext.overridenVariants[variant] ?? buttonNextVariants[variant]
  return (
    <ButtonBase
      {...rest}
      look={rest.progress || rest.success ? greyed(look) : look}
      measures={buttonTheme.sizes[size ?? (density === 'condensed' ? 'sm' : 'md')]}
      numberOfLines={useHasLargeLetters() ? undefined : 1}
    />
  )
}
