import { HeadingNext, Text, VStack } from '@/design-system'

interface Props {
  title: string
  content?: string | null
  align?: 'center' | 'left'
}

export const CardTexts = ({ title, content, align = 'center' }: Props) => (
  <VStack gap="$px4">
    <HeadingNext level="h3" size="sm" align={align}>
      {title}
    </HeadingNext>
    {content ? (
      <Text color="grey700" textAlign={align}>
        {content}
      </Text>
    ) : null}
  </VStack>
)
