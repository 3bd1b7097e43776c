/*
 * Shows what the answers add up to before the stay is sent. Notices about the cover come first,
 * then a sentence that fits the kind of room, the reason and the description. The notices only
 * inform: none of them holds back the button, which sends nothing itself but opens the finishing
 * step.
 */
import { Button, Text, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LabeledValueBox } from '@/shared/common-mobile/screens/LabeledValueBox'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { formatNumericDay } from '../../../formats/formats'
import { useMayBeCovered } from '../../../member/useMayBeCovered'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useT } from '../../../typed'
import { PreCareNotCovered } from '../../coverage/PreCareNotCovered'
import { PersonsNotices } from '../../coverage/search/PersonsNotices'
import { reasonOf } from '../details/rules'
import { StayOutsideCover } from '../StayOutsideCover'
import { useHospitalStep } from './context'
import { descriptionOf } from './steps'

/**
 * The kind of room picks the sentence, and a missing answer falls back to "unknown".
 */
const MESSAGES = {
  single: 'app:hospitalSummary.hospitalSummaryMessageSingleRoom',
  multi: 'app:hospitalSummary.hospitalSummaryMessageSharedRoom',
  home: 'app:hospitalSummary.hospitalSummaryMessageHome',
  unknown: 'app:hospitalSummary.hospitalSummaryMessageDefault',
} as const

export default function HospitalSummaryScreen() {
  const t = useT()
  const { answers, goOn } = useHospitalStep()
  const { dependent, roomType = 'unknown', plannedDate, hospital } = answers
  // False brings the notice that the stay isn't covered, provided the person and the cover are
  // there. Undefined brings the retry notice only after a failure, and nothing otherwise.
  const { cover, mayBeCovered, hasFailed, retry } = useMayBeCovered(dependent?.user.id, 'hospitalization')
  // When this holds for the planned day, StayOutsideCover takes the place of the notices about the
  // person, so the two never stand together.
  const { mayEndBefore } = useCoverEnd()
  // Without an answer, goOn compares the person and the reason with themselves, so the description
  // is kept.
  const send = (
    <Button size="lg" onPress={() => goOn()}>
      {t('app:hospitalSummary.hospitalSummaryMessage')}
    </Button>
  )
  // The description box uses the same function as the declaration, so the member reads the text
  // that will be sent: "day" and "Val" become the word for a day, a full stop and "Val".
  return (
    <StepPage
      title={t('app:hospitalSummary.hospitalSummaryTitle')}
      subtitle={dependent?.user.firstName ?? undefined}
      footer={send}
    >
      <VStack gap="$px16">
        {/* Whoever is alone wasn't asked who goes, and so hasn't been told. */}
        {dependent && cover && mayBeCovered === false && (
          <PreCareNotCovered beneficiary={dependent.user} healthCoverage={cover} />
        )}
        {mayBeCovered === undefined && hasFailed && (
          <IncompleteNotice
            message={t('app:preCare.coverFailed', { firstName: dependent?.user.firstName ?? '' })}
            onRetry={retry}
          />
        )}
        {mayEndBefore(plannedDate) ? (
          <StayOutsideCover plannedAt={plannedDate} />
        ) : (
          dependent && <PersonsNotices person={dependent} />
        )}
        <Text>
          {t(MESSAGES[roomType], {
            plannedDate: formatNumericDay(plannedDate),
            hospitalName: hospital?.siteName ?? '',
          })}
        </Text>
        <LabeledValueBox
          label={t('app:hospitalization.procedureTypeLabel')}
          value={reasonOf(answers.hospitalizationDeclarationType, answers.accidentCircumstance, t)}
        />
        <LabeledValueBox
          label={t('app:hospitalization.procedureTypeDescription')}
          value={descriptionOf(answers, t)}
        />
      </VStack>
    </StepPage>
  )
}
