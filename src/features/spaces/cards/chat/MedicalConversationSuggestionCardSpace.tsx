import { useEffect } from 'react'
import { useSpaces } from '@/api-sdk/content/spaces'
import { Box } from '@/design-system'
import { Logger } from '@/foundation/logger'
import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import { UnknownSuggestion } from '@/shared/clinic/messages/UnknownSuggestion'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../typed'
import { SpaceCard } from '../SpaceCard'

interface Props extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  navigateToSpace(space: { spaceSlug: string }): void
}

/** A space that a professional proposes, under their message. */
export function MedicalConversationSuggestionCardSpace({ suggestionMetadata, navigateToSpace }: Props) {
  const t = useT()
  const slug = readLink(suggestionMetadata).space
  const { data: spaces, error, refetch } = useSpaces({})
  const space = spaces?.find((one) => one.slug === slug)

  const isUnknown = spaces && !space
  useEffect(() => {
    // The slug would tell what the conversation is about.
    if (isUnknown) Logger.error('Cannot render suggestion card: Unable to find space')
  }, [isUnknown])

  if (isUnknown) return <UnknownSuggestion />
  if (!space && error) return <IncompleteNotice message={t('spaces:chat.failed')} onRetry={refetch} />
  return (
    <Box sx={{ marginRight: 36 }}>
      {space ? (
        <SpaceCard space={space} onPress={() => navigateToSpace({ spaceSlug: space.slug })} />
      ) : (
        <LoadingRows rows={1} picture={40} />
      )}
    </Box>
  )
}
