import type { ReactNode } from 'react'
import { Frame } from './Frame'

interface Props {
  children?: ReactNode
  className?: string
}

/** As wide as the page, with its side space. */
export const ScreenWrapper = ({ children, className }: Props) => (
  <Frame width="fill" padding={{ horizontal: 3 }} className={className}>
    {children}
  </Frame>
)
