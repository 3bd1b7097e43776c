import type { ReactNode } from 'react'
import { lookUp } from '../pictures/lookUp'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import type { Color } from '../tokens/resolveColor'
import { BaseText } from '../typography/BaseText'

const textSizes = { xs: 'size12', sm: 'size12', md: 'size14', lg: 'size16' } as const

export interface TextButtonProps extends Omit<PressAreaProps, 'children'> {
  size?: keyof typeof textSizes
  color?: Color
  italic?: boolean
  children?: ReactNode
}

export function TextButton({
  size = 'md',
  color = 'action',
  italic,
  sx,
  children,
  ...rest
}: TextButtonProps) {
  return (
    <PressArea {...rest} sx={{ pressStyle: { opacity: 0.5 }, ...sx }}>
      <BaseText
        size={lookUp(textSizes, size) ?? 'size16'}
        weight="medium"
        color={rest.disabled ? 'grey400' : color}
        italic={italic}
        maxFontSizeMultiplier={2}
      >
        {children}
      </BaseText>
    </PressArea>
  )
}
