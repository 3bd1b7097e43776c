import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import type { AniJustification } from '@/api-sdk/fr/insurance/portability'
import { Button, HeadingNext, ListItem, ListNext, Text, VStack } from '@/design-system'
import { alreadyHasValidJustification } from '../../../../policy/policyRules'
import { useT } from '../../../../typed'
import { SentProofs } from './SentProofs'

interface Props {
  justificationType: AniJustificationType
  monthJustifications: AniJustification[]
  onOpenDocumentUploader(): void
  /** An upload is under way. */
  onUpload: boolean
}

export function ManualUploadFlow(props: Props) {
  const { justificationType, monthJustifications, onOpenDocumentUploader, onUpload } = props
  const t = useT()
  const isPayslip = justificationType === AniJustificationType.LastPayslip

  if (monthJustifications.length === 0) {
    return (
      <VStack gap="$px16">
        <HeadingNext level="h2" size="sm">
          {t('app:manualUploadFlow.header')}
        </HeadingNext>
        {isPayslip ? (
          <Text>{t.rich('app:manualUploadFlow.instructions.lastPayslip')}</Text>
        ) : (
          <UnemploymentInstructions />
        )}
        <Button progress={onUpload} onPress={onOpenDocumentUploader}>
          {t(`app:manualUploadFlow.cta.${isPayslip ? 'uploadPayslip' : 'uploadProof'}`)}
        </Button>
      </VStack>
    )
  }

  return (
    <VStack>
      <SentProofs
        justificationType={justificationType}
        monthJustifications={monthJustifications}
        isUploading={onUpload}
      />
      {!alreadyHasValidJustification(monthJustifications) && !onUpload && (
        <ListItem
          variant="action"
          title={t('app:manualUploadFlow.cta.addAnotherDocument')}
          decorProps={{ type: 'icon', visual: 'RoundedPlus' }}
          hideCaret
          onPress={onOpenDocumentUploader}
        />
      )}
    </VStack>
  )
}

function UnemploymentInstructions() {
  const t = useT()
  const texts = 'app:manualUploadFlow.instructions.unemploymentProof'
  return (
    <>
      <ListNext>
        {(['first', 'second', 'third'] as const).map((rank) => (
          <ListNext.Item key={rank}>{t(`${texts}.list.listItem.${rank}`)}</ListNext.Item>
        ))}
      </ListNext>
      <Text>{t.rich(`${texts}.text`)}</Text>
    </>
  )
}
