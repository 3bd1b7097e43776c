import { memo, useState } from 'react'
import { ListItem, TabList, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { HealthGuaranteeLineV2 } from '../../coverage/HealthGuaranteeLineV2'
import type { Found } from './SearchResult'
import { ShortList } from './ShortList'
import { useOpenResult } from './useOpenResult'

/** Articles in one tab, guarantees in the other. A kind of which nothing was found has none. */
export const RenderedResultView = memo(function RenderedResultView(found: Found) {
  const { articles, hasArticleHits, guarantees } = found
  const t = useT()
  const [position, setPosition] = useState(0)
  const tabs = [
    {
      title: t('helpCenter:search.articles', { number: articles.length }),
      isShown: hasArticleHits,
      content: <HelpArticleHitsV2 key="articles" articles={articles} />,
    },
    {
      title: t('helpCenter:search.guarantees', { number: guarantees.length }),
      isShown: guarantees.length > 0,
      content: <RenderedGuarantee key="guarantees" guarantees={guarantees} />,
    },
  ].filter(({ isShown }) => isShown)
  const selectedIndex = tabs[position] ? position : 0

  return (
    <VStack gap="$px12">
      <TabList items={tabs} {...{ selectedIndex }} onPress={setPosition} style={{ marginHorizontal: -16 }} />
      {tabs[selectedIndex]?.content}
    </VStack>
  )
})

function HelpArticleHitsV2({ articles }: Pick<Found, 'articles'>) {
  const { openArticle } = useOpenResult()
  return (
    <ShortList items={articles}>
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
  )
}

function RenderedGuarantee({ guarantees }: Pick<Found, 'guarantees'>) {
  const { openGuarantee } = useOpenResult()
  return (
    <ShortList items={guarantees} canBeginWhole>
      {(guarantee) => (
        <HealthGuaranteeLineV2
          key={`${guarantee.shortCode} ${guarantee.title}`}
          item={guarantee}
          showSubtitle={false}
          onPress={() => openGuarantee(guarantee)}
        />
      )}
    </ShortList>
  )
}
