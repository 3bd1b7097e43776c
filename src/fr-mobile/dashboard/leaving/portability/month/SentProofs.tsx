import type { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import type { AniJustification } from '@/api-sdk/fr/insurance/portability'
import { Box, ListItemPlaceholder } from '@/design-system'
import { newestFirst } from '@/foundation/dates'
import { AniJustificationItem } from './AniJustificationItem'

interface Props {
  justificationType: AniJustificationType
  monthJustifications: AniJustification[]
  /** One more is on its way. */
  isUploading: boolean
}

/** The newest stands first and has the highest number. */
export function SentProofs({ justificationType, monthJustifications, isUploading }: Props) {
  const sent = [...monthJustifications].sort((a, b) => newestFirst(a.createdAt, b.createdAt))
  return (
    <Box>
      {isUploading && <ListItemPlaceholder />}
      {sent.map((justification, index) => (
        <AniJustificationItem
          key={justification.id}
          justification={justification}
          justificationType={justificationType}
          index={sent.length - index}
        />
      ))}
    </Box>
  )
}
