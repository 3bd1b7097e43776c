import { useStandaloneVideo } from '@/api-sdk/content/exercises'
import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import { useT } from '../../typed'
import { formatExerciseInfo } from './contentInfo'
import { MedicalConversationSuggestionCardVideoBase } from './MedicalConversationSuggestionCardVideoBase'

interface Props extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  navigateToVideoExercise(video: { videoId: string; spaceSlug?: string }): void
}

export function MedicalConversationSuggestionCardVideoExercise({
  suggestionMetadata,
  navigateToVideoExercise,
}: Props) {
  const t = useT()
  const { datoId, video_id: videoId, space } = readLink(suggestionMetadata)
  const query = useStandaloneVideo({ id: datoId ?? videoId })
  const video = query.data
  return (
    <MedicalConversationSuggestionCardVideoBase
      query={query}
      item={
        video && {
          picture: video.coverPicture,
          title: video.title,
          subtitle: formatExerciseInfo(video, t),
        }
      }
      navigateToContent={() => video && navigateToVideoExercise({ videoId: video.id, spaceSlug: space })}
    />
  )
}
