import { Box, List, ListItem } from '@/design-system'
import { useT } from '../../../typed'
import { HealthGuaranteeLineV2 } from '../../coverage/HealthGuaranteeLineV2'
import type { Found } from './SearchResult'
import { useOpenResult } from './useOpenResult'

const MOST_GUARANTEES = 10

/** Guarantees above articles, each under a title of its own. */
export function OlderHits({ articles, guarantees }: Found) {
  const t = useT()
  const { openArticle, openGuarantee } = useOpenResult()
  return (
    <>
      {guarantees.length > 0 && (
        <Box>
          <List.Divider title={t('app:guaranteeHits.header')} />
          {guarantees.slice(0, MOST_GUARANTEES).map((guarantee) => (
            <HealthGuaranteeLineV2
              key={`${guarantee.shortCode} ${guarantee.title}`}
              item={guarantee}
              layout="listItem"
              showSubtitle={false}
              onPress={() => openGuarantee(guarantee)}
            />
          ))}
        </Box>
      )}
      {articles.length > 0 && (
        <Box>
          <List.Divider title={t('app:helpArticleHits.header')} />
          {articles.map(({ slug, title }) => (
            <ListItem
              key={slug}
              title={title}
              decorProps={{ type: 'icon', size: 'size32', visual: 'Document' }}
              onPress={() => openArticle(slug)}
            />
          ))}
        </Box>
      )}
    </>
  )
}
