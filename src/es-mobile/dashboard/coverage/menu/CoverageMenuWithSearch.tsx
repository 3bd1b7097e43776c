import { Box, List, ListItem } from '@/design-system'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { DummySearchInput } from '../../../screens/DummySearchInput'
import { useEsNavigation, useT } from '../../../typed'
import type { Category } from '../content/content'
import { ContentNotice } from '../content/ContentNotice'
import { useCoverageContent } from '../content/useCoverageContent'
import { TravelAssistanceRow } from '../travel/TravelAssistanceRow'

export function CoverageMenuWithSearch() {
  const t = useT()
  const navigation = useEsNavigation()
  const { data } = useCoverageContent()
  const isHeldBack = useHoldBack(!data)

  function openCategory({ id, standalone, topicIds }: Category) {
    if (standalone) navigation.navigate('CoverageDetailsScreen', { topicId: topicIds[0] })
    else navigation.navigate('CoverageSummaryScreen', { categoryId: id })
  }

  return (
    <>
      <DummySearchInput
        placeholder={t('app:coverage.search')}
        onPress={() => navigation.navigate('CoverageSearchScreen')}
      />
      <ContentNotice />
      {/* Abroad there may be no line, and the number needs none. */}
      {!data && !isHeldBack && <TravelAssistanceRow />}
      {data && <CoverageMenu categories={[...data.categories.values()]} onCategorySelected={openCategory} />}
    </>
  )
}

interface MenuProps {
  categories: Category[]
  onCategorySelected(category: Category): void
}

function CoverageMenu({ categories, onCategorySelected }: MenuProps) {
  const t = useT()
  const groups = [
    { title: t('app:coverage.categoriesPopular'), rows: categories.filter(({ popular }) => popular) },
    { title: t('app:coverage.categoriesOther'), rows: categories.filter(({ popular }) => !popular) },
  ]
  return groups
    .filter(({ rows }) => rows.length)
    .map(({ title, rows }) => (
      <Box key={title}>
        <List.Header title={title} />
        {rows.map((category) => (
          <ListItem
            key={category.id}
            title={category.title}
            subtitle={category.subtitle}
            decorProps={{ type: 'emoji', visual: category.emoji, size: 'size32' }}
            onPress={() => onCategorySelected(category)}
          />
        ))}
      </Box>
    ))
}
