import { AniJustificationStatus, type AniJustificationType } from '@/api-sdk/fr/enums/portability'
import type { AniJustification } from '@/api-sdk/fr/insurance/portability'
import { Alert, Box, ListItem } from '@/design-system'
import { formatDateTimeByRecency } from '@/foundation/dates'
import { useFrNavigation, useT } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { useOpenHelpArticle } from '../../../help/useOpenHelpArticle'
import { AniRejectionReasonDetails } from './AniRejectionReasonDetails'

const TAGS = {
  [AniJustificationStatus.Valid]: 'positive',
  [AniJustificationStatus.Invalid]: 'negative',
  [AniJustificationStatus.Unchecked]: 'grey',
} as const

const HELP_ARTICLE = 'quels-justificatifs-pour-ma-portabilite'

interface Props {
  justification: AniJustification
  justificationType: AniJustificationType
  /** 1 for the oldest. */
  index: number
}

/** One proof that was sent, and why it was refused. What comes from the agency has no document to show. */
export function AniJustificationItem({ justification, justificationType, index }: Props) {
  const { id, status, createdAt, justificationSource, rejectionReason } = justification
  const t = useT()
  const navigation = useFrNavigation()
  const contactUs = useContactUs()
  const openHelpArticle = useOpenHelpArticle()
  const title = t('app:aniJustificationItem.listItem.title', { index })

  // The preview downloads it, and says so when it can't.
  const show = () =>
    navigation.navigate('DocumentPreview', {
      fileUri: `/ani_justifications/${id}/view`,
      documentType: 'application/pdf',
      title,
    })
  return (
    <Box>
      <ListItem
        title={title}
        subtitle={t('app:aniJustificationItem.listItem.subtitle', {
          createdAt: formatDateTimeByRecency(createdAt, true),
        })}
        decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size24' }}
        optionProps={
          status in TAGS
            ? {
                type: 'colored_tag',
                color: TAGS[status],
                children: t(`app:aniJustificationItem.tag.${status}`),
              }
            : undefined
        }
        onPress={justificationSource === 'pole_emploi_api' ? undefined : show}
      />
      {status === AniJustificationStatus.Invalid && rejectionReason && (
        <Alert
          variant="negative"
          isAnswer={false}
          icon={null}
          title={t('app:aniJustificationItem.alert.title')}
        >
          <AniRejectionReasonDetails
            rejectionReason={rejectionReason}
            justificationType={justificationType}
            handleClickOnCareContactLink={() => contactUs({ page: 'ani_justification_item' })}
            handleClickOnHelpCenterLink={() => openHelpArticle(HELP_ARTICLE)}
          />
        </Alert>
      )}
    </Box>
  )
}
