import type { ReactNode } from 'react'
import { HeadingNext, VStack, type IconName } from '@/design-system'
import { ColoredIcon } from '@/design-system/icon/ColoredIcon'

interface Props {
  visual: IconName
  title: string
  children: ReactNode
}

export const ProductSection = ({ visual, title, children }: Props) => (
  <VStack gap="$px16">
    <VStack gap="$px8">
      <ColoredIcon color="positive100" iconVariant="green-to-blue" visual={visual} />
      <HeadingNext level="h2" size="xs">
        {title}
      </HeadingNext>
    </VStack>
    {children}
  </VStack>
)
