import type { StandaloneExerciseCategory } from '@/api-sdk/content/exercises'
import { countPreventionArticleVideos } from '@/api-sdk/content/prevention'
import type { ContentFilterTag } from '@/api-sdk/content/values'
import type { IconName } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { exerciseMinutes } from '@/shared/health-content/exercises/exerciseMinutes'
import type { EsT } from '../../typed'

export type Category = Pick<StandaloneExerciseCategory, 'id' | 'exercises'>
export type ContentItem = Category['exercises'][number]

export const ALL_FILTER_ID = '-1'
const PSYCHOLOGY_CATEGORY_ID = '148536068'

/** The editors' tags that Spain offers. The others serve other countries. */
const SPAIN_MIND_FILTERS_ID = [
  '168326768',
  '168326751',
  '168326720',
  'ZM14hubOQIqpU48wU6luXA',
  'bkrpRycxTGWsIXWaDCcODw',
  '168326707',
]

/** "All", then each tag once, in the order in which the exercises name them. */
export function getContentFilterTags(categories: readonly Category[], t: EsT): ContentFilterTag[] {
  const label = t('app:mind.library.allFilterTag')
  const all = { id: ALL_FILTER_ID, label, category: '', slug: '', position: 0 }
  const named = categories.flatMap(({ exercises }) => exercises.flatMap(({ filterTags }) => filterTags))
  const offered = named.filter(
    ({ id }, index) =>
      SPAIN_MIND_FILTERS_ID.includes(id) && named.findIndex((other) => other.id === id) === index,
  )
  return [all, ...offered]
}

/** Psychology's own exercises come first. One that stands in two categories is listed twice. */
export function getContentItems(categories: readonly Category[], filterId: string): ContentItem[] {
  const isFirst = ({ id }: Category) => id === PSYCHOLOGY_CATEGORY_ID
  const items = [...categories.filter(isFirst), ...categories.filter((one) => !isFirst(one))].flatMap(
    ({ exercises }) => exercises,
  )
  if (filterId === ALL_FILTER_ID) return items
  return items.filter(({ filterTags }) => filterTags.some(({ id }) => id === filterId))
}

export function getContentIcon(item: ContentItem): IconName {
  if (item.__typename === 'PreventionArticleRecord') return 'VideoHorizontalOutlined'
  if (isIconNameValid(item.iconName)) return item.iconName
  return item.__typename === 'StandaloneBreathingExerciseRecord' ? 'Wind' : 'Lotus'
}

export function getContentSubtitle(item: ContentItem, t: EsT) {
  if (item.__typename === 'PreventionArticleRecord')
    return t('app:mind.library.content.videoCount', { count: countPreventionArticleVideos(item) })
  const kind = item.__typename === 'StandaloneBreathingExerciseRecord' ? 'breathing' : 'meditation'
  const type = t(`app:mind.library.content.exercise.${kind}`)
  const duration = t('app:mind.library.content.durationInMinutes', { duration: exerciseMinutes(item) })
  return `${type} · ${duration}`
}
