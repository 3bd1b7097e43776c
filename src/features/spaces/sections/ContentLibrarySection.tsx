import { useState } from 'react'
import type { HealthSpace, SpaceContentItem } from '@/api-sdk/content/spaces'
import { Button, PillsSelector, Screen, VStack } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import { ContentCard } from '../cards/ContentCard'
import { CONTENT_TYPE_MAPPING } from '../cards/contentTypes'
import { useTrackContent } from '../trackContent'
import { useT } from '../typed'
import { filtersOf, hasTag } from './filters'

const FIRST_SHOWN = 5

interface Props {
  space: HealthSpace
  onOpen(item: SpaceContentItem): void
}

export function ContentLibrarySection({ space, onOpen }: Props) {
  const t = useT()
  const track = useTrackContent(space)
  const [tag, setTag] = useState<string>()
  const [isWhole, setIsWhole] = useState(false)
  const items = space.contentLibrary
  const filters = filtersOf(items, space.supportedFilterTags)
  const wanted = tag === undefined ? items : items.filter((item) => hasTag(item, tag))
  const shown = isWhole ? wanted : wanted.slice(0, FIRST_SHOWN)

  function open(item: SpaceContentItem) {
    track(item.id, CONTENT_TYPE_MAPPING[item.__typename].type)
    onOpen(item)
  }

  const pills = [{ slug: undefined, name: t('spaces:space.library.all') }, ...filters]
  return (
    <Section title={t('spaces:space.library.title')}>
      <VStack gap="$px16">
        {filters.length > 0 && (
          <Screen.Wrapper unwrap>
            <PillsSelector
              gap={2}
              autoScroll
              pills={pills.map(({ slug, name }) => ({
                label: name,
                selected: slug === tag,
                onPress: () => setTag(slug),
              }))}
            />
          </Screen.Wrapper>
        )}
        <VStack gap="$px8">
          {shown.map((item) => (
            <ContentCard key={item.id} item={item} spaceSlug={space.slug} onPress={() => open(item)} />
          ))}
        </VStack>
        {shown.length < wanted.length && (
          <Button variant="secondary" size="sm" onPress={() => setIsWhole(true)}>
            {t('spaces:space.library.showMore')}
          </Button>
        )}
      </VStack>
    </Section>
  )
}
