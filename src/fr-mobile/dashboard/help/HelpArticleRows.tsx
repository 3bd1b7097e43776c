import { Box, List } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { HelpContentItem } from './HelpContentItem'
import { useHelpArticles } from './queries'
import { createHelpContentElement } from './rules'

/** A row for each of these articles that exists, in their order. Nothing, not even the title, until one is there. */
export function HelpArticleRows({ slugs, title }: { slugs: readonly string[]; title?: string }) {
  const { helpArticles } = useHelpArticles(slugs, useLanguage(), true)
  if (!helpArticles?.length) return null
  return (
    <Box>
      {title ? <List.Header title={title} /> : null}
      {helpArticles.map((fields) => (
        <HelpContentItem key={fields.slug} item={createHelpContentElement({ fields }, true)} />
      ))}
    </Box>
  )
}
