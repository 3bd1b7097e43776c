import { Box, Button, List } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useFrNavigation, useT } from '../../../typed'
import { HelpContentItem } from '../../help/HelpContentItem'
import { useHelpArticles } from '../../help/queries'
import { createHelpContentElement } from '../../help/rules'

const SHORT = 3

/** Nothing, not even the title, until an article is there. */
export function SuggestedArticles({ slugs }: { slugs: readonly string[] }) {
  const t = useT()
  const navigation = useFrNavigation()
  const { helpArticles } = useHelpArticles(slugs, useLanguage())
  if (!helpArticles?.length) return null
  return (
    <Box>
      <List.Divider title={t('helpCenter:suggestedArticles.title')} />
      {helpArticles.slice(0, SHORT).map((fields) => (
        <HelpContentItem key={fields.slug} item={createHelpContentElement({ fields }, true)} />
      ))}
      {slugs.length > SHORT && (
        <Button
          variant="secondary"
          size="sm"
          onPress={() => navigation.navigate('HelpListShowSuggestedArticles', { slugs })}
        >
          {t('helpCenter:helpList.seeMore')}
        </Button>
      )}
    </Box>
  )
}
