import type { PreventionArticleAuthor as Author } from '@/api-sdk/content/prevention'
import { HStack, Text } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { useT } from '../../../typed'

export function PreventionArticleAuthor({ author }: { author: Author }) {
  const t = useT()
  return (
    <HStack gap="$px8" sx={{ alignItems: 'center' }}>
      <DatoImage
        image={author.avatar}
        width={24}
        height={24}
        style={{ borderRadius: 16, overflow: 'hidden' }}
      />
      <Text size="size14" sx={{ flex: 1 }}>
        <Text size="size14" weight="medium">
          {t('app:preventionArticleScreen.author', { authorName: author.name })}
        </Text>
        <Text size="size14" color="grey700">
          {` • ${author.specialty}`}
        </Text>
      </Text>
    </HStack>
  )
}
