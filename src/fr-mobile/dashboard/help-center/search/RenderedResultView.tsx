import { useState } from 'react'
import { ListItem, TabList, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { HealthGuaranteeLineV2 } from '../../coverage/HealthGuaranteeLineV2'
import type { Found } from './SearchResult'
import { ShortList } from './ShortList'
import { useOpenResult } from './useOpenResult'

/** Articles in one tab, guarantees in the other. A kind of which nothing was found has none. */
export function RenderedResultView({ articles, hasArticleHits, guarantees }: Found) {
  const t = useT()
  const { openArticle, openGuarantee } = useOpenResult()
  const [chosen, choose] = useState<'articles' | 'guarantees'>()

  const kinds = [hasArticleHits && ('articles' as const), guarantees.length > 0 && ('guarantees' as const)]
  const tabs = kinds
    .filter((kind) => kind !== false)
    .map((kind) => ({
      kind,
      title: t(`helpCenter:search.${kind}`, { number: { articles, guarantees }[kind].length }),
    }))
  const selectedIndex = Math.max(
    tabs.findIndex(({ kind }) => kind === chosen),
    0,
  )

  return (
    <VStack gap="$px12">
      <TabList
        items={tabs}
        selectedIndex={selectedIndex}
        onPress={(_, { kind }) => choose(kind)}
        style={{ marginHorizontal: -16 }}
      />
      {tabs[selectedIndex]?.kind === 'guarantees' ? (
        <ShortList key="guarantees" items={guarantees} canBeginWhole>
          {(guarantee) => (
            <HealthGuaranteeLineV2
              key={`${guarantee.shortCode} ${guarantee.title}`}
              item={guarantee}
              showSubtitle={false}
              onPress={() => openGuarantee(guarantee)}
            />
          )}
        </ShortList>
      ) : (
        <ShortList key="articles" items={articles}>
          {({ slug, title }) => (
            <ListItem
              key={slug}
              variant="action"
              title={title}
              decorProps={{ type: 'icon', size: 'size32', visual: 'Document' }}
              onPress={() => openArticle(slug)}
            />
          )}
        </ShortList>
      )}
    </VStack>
  )
}
