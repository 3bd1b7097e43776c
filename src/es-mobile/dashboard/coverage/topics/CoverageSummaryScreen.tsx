import { ListItem } from '@/design-system'
import { useOpen, type EsScreen } from '../../../typed'
import { RichText } from '../content/RichText'
import { useCoverageContent } from '../content/useCoverageContent'
import { MissingPage, TopicPage } from './TopicPage'

export default function CoverageSummaryScreen({ route }: EsScreen<'CoverageSummaryScreen'>) {
  const open = useOpen()
  const content = useCoverageContent()
  const category = content.data?.categories.get(route.params.categoryId)
  if (!content.data || !category) return <MissingPage content={content} />

  const { topics: known } = content.data
  const topics = category.topicIds.flatMap((id) => known.get(id) ?? [])
  return (
    <TopicPage key={category.id} title={category.title} emoji={category.emoji}>
      <RichText nodes={category.description} color="grey700" />
      {topics.map(({ id, title, emoji }) => (
        <ListItem
          key={id}
          title={title}
          decorProps={{ type: 'emoji', visual: emoji, size: 'size32' }}
          onPress={open('CoverageDetailsScreen', { topicId: id })}
        />
      ))}
    </TopicPage>
  )
}
