import { Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { HelpContentItem } from './HelpContentItem'
import { useHelpArticles } from './queries'
import { createHelpContentElement } from './rules'

/** A row for each of these articles that exists, in their order. Nothing until one is there. */
export function HelpArticleRows({ slugs }: { slugs: readonly string[] }) {
  const { helpArticles } = useHelpArticles(slugs, useLanguage(), true)
  if (!helpArticles?.length) return null
  return (
    <Box>
      {helpArticles.map((fields) => (
        <HelpContentItem key={fields.slug} item={createHelpContentElement({ fields }, true)} />
      ))}
    </Box>
  )
}
