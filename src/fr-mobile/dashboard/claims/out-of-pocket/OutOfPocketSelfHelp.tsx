import { Box, ListHeader, ListItem } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../../typed'
import { useHelpSection } from '../../help/queries'
import { fieldsOf } from '../../help/rules'
import { useOpenHelpArticle } from '../../help/useOpenHelpArticle'

export function OutOfPocketSelfHelp({ helpSectionSlugs }: { helpSectionSlugs: readonly string[] }) {
  const t = useT()
  const openArticle = useOpenHelpArticle()
  const { helpSection } = useHelpSection('out_of_pocket', useLanguage())
  const articles = fieldsOf(helpSection?.childSections)
    .filter(({ slug }) => helpSectionSlugs.includes(slug))
    .flatMap((section) => fieldsOf(section.articles))
    // An article can stand under two reasons.
    .filter(({ slug }, index, all) => all.findIndex((other) => other.slug === slug) === index)
  const count = articles.length
  if (!count) return null
  return (
    <Box>
      <ListHeader title={t('app:outOfPocketSelfHelp.title', { numOfArticles: count, count })} />
      {articles.map(({ slug, title }) => (
        <ListItem
          key={slug}
          variant="action"
          title={title}
          decorProps={{ type: 'icon', size: 'size32', visual: 'List' }}
          onPress={() => openArticle(slug)}
        />
      ))}
    </Box>
  )
}
