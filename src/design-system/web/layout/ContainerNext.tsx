import { createContext, use, type ReactNode } from 'react'
import { isMediaProps, type MediaProps } from '../../box/media'
import { VStack } from '../../box/stacks'
import type { Sx } from '../../box/sx'

type MaxWidth = Sx['maxWidth']

/** How wide a "fixed" one grows unless told otherwise. Some pages have wider ones. */
export const ContainerWidths = createContext<MediaProps<MaxWidth>>({
  $sm: 576,
  $md: 720,
  $lg: 912,
  $xl: 1056,
})

export interface ContainerNextProps {
  /** "fixed" is centred and grows in steps, "fluid" fills the page but for its wide sides. */
  variant?: 'fixed' | 'fluid'
  /** Of a "fixed" one: the same everywhere, or by the window's width. */
  maxWidth?: MaxWidth | MediaProps<MaxWidth>
  /** For a "fixed" one. */
  sx?: Sx
  children?: ReactNode
}

function limited(maxWidth: MaxWidth | MediaProps<MaxWidth>, sx: Sx): Sx {
  if (!isMediaProps(maxWidth)) return { maxWidth }
  const steps = Object.entries(maxWidth) as [keyof MediaProps<MaxWidth>, MaxWidth][]
  return Object.fromEntries(steps.map(([name, width]) => [name, { ...sx[name], maxWidth: width }]))
}

/** What a page's content stands in. */
export function ContainerNext({ variant = 'fixed', maxWidth, sx = {}, children }: ContainerNextProps) {
  const usual = use(ContainerWidths)
  const fixed: Sx = {
    ...sx,
    width: '100%',
    ...limited(maxWidth ?? usual, sx),
    marginLeft: 'auto',
    marginRight: 'auto',
    paddingLeft: '$px16',
    paddingRight: '$px16',
  }
  return (
    <VStack sx={variant === 'fluid' ? { paddingLeft: '$px40', paddingRight: '$px40' } : fixed}>
      {children}
    </VStack>
  )
}
