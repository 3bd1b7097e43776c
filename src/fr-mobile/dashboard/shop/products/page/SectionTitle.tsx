import { HeadingNext, VStack, type IconName } from '@/design-system'
import { ColoredIcon } from '@/design-system/icon/ColoredIcon'

export const SectionTitle = ({ title, visual }: { title: string; visual: IconName }) => (
  <VStack gap="$px12">
    <ColoredIcon color="grey50" iconVariant="green-to-blue" visual={visual} />
    <HeadingNext level="h2" size="sm">
      {title}
    </HeadingNext>
  </VStack>
)
