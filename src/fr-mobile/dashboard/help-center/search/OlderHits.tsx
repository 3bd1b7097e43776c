import { memo } from 'react'
import { Box, List, ListItem } from '@/design-system'
import { useT } from '../../../typed'
import { HealthGuaranteeLineV2 } from '../../coverage/HealthGuaranteeLineV2'
import type { Found } from './SearchResult'
import { useOpenResult } from './useOpenResult'

const MOST_GUARANTEES = 10

export const OlderHits = memo(function OlderHits({ articles, guarantees }: Found) {
  return (
    <>
      {guarantees.length > 0 && <GuaranteeHitsV2 hits={guarantees.slice(0, MOST_GUARANTEES)} />}
      {articles.length > 0 && <HelpArticleHits hits={articles} />}
    </>
  )
})

function GuaranteeHitsV2({ hits }: { hits: Found['guarantees'] }) {
  const t = useT()
  const { openGuarantee } = useOpenResult()
  return (
    <Box>
      <List.Divider title={t('app:guaranteeHits.header')} />
      {hits.map((guarantee) => (
        <HealthGuaranteeLineV2
          key={`${guarantee.shortCode} ${guarantee.title}`}
          item={guarantee}
          layout="listItem"
          showSubtitle={false}
          onPress={() => openGuarantee(guarantee)}
        />
      ))}
    </Box>
  )
}

function HelpArticleHits({ hits }: { hits: Found['articles'] }) {
  const t = useT()
  const { openArticle } = useOpenResult()
  return (
    <Box>
      <List.Divider title={t('app:helpArticleHits.header')} />
      {hits.map(({ slug, title }) => (
        <ListItem
          key={slug}
          title={title}
          decorProps={{ type: 'icon', size: 'size32', visual: 'Document' }}
          onPress={() => openArticle(slug)}
        />
      ))}
    </Box>
  )
}
