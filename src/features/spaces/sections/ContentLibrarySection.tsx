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
  /** Nothing for a content that can't be opened. */
  pressOf(item: SpaceContentItem): (() => void) | undefined
}

export function ContentLibrarySection({ space, pressOf }: Props) {
  const t = useT()
  const track = useTrackContent(space)
  const [tag, setTag] = useState<string>()
  const [isWhole, setIsWhole] = useState(false)
  const items = space.contentLibrary
  const filters = filtersOf(items, space.supportedFilterTags)
  const wanted = tag === undefined ? items : items.filter((item) => hasTag(item, tag))
  const shown = isWhole ? wanted : wanted.slice(0, FIRST_SHOWN)

  function pressAndTrack(item: SpaceContentItem) {
    const press = pressOf(item)
    if (!press) return undefined
    return () => {
      track(item.id, CONTENT_TYPE_MAPPING[item.__typename].type)
      press()
    }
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
            <ContentCard key={item.id} item={item} spaceSlug={space.slug} onPress={pressAndTrack(item)} />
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
