import { RequestType } from '@/api-sdk/be/records/reimbursementRequest'
import { SelectOptionItem } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useToday } from '@/foundation/today'
import { isTooLongAgo } from '../../member/stays'
import { useCoverEnd } from '../../member/useCoverEnd'
import { useOpen, useT } from '../../typed'
import { CoverNote } from '../coverage/delays/CoverNote'

export default function PreCareTypeChoiceScreen() {
  const t = useT()
  const open = useOpen()
  const today = useToday()
  const { lastDay } = useCoverEnd()
  return (
    <StepPage title={t('app:preCare.typeChoice.title')} subtitle={t('app:preCare.typeChoice.subtitle')}>
      <CoverNote />
      <SelectOptionItem
        title={t('app:preCare.typeChoice.dental.title')}
        subtitle={t('app:preCare.typeChoice.dental.subtitle')}
        decorProps={{ type: 'emoji', visual: '🦷' }}
        onPress={open('GetReimbursedFlow', { requestType: RequestType.Quote })}
      />
      <SelectOptionItem
        title={t('app:careCaseJournal.careType.severe_illness')}
        subtitle={t('app:preCare.typeChoice.severeIllness.subtitle')}
        decorProps={{ type: 'emoji', visual: '🤕' }}
        onPress={open('PreCareDocuments', { documentType: 'severe_illness_declaration' })}
      />
      {!(lastDay && isTooLongAgo(lastDay, today)) && (
        <SelectOptionItem
          title={t('app:careCaseJournal.careType.hospitalization')}
          subtitle={t('app:careCaseJournal.pointToHospitalization.link')}
          decorProps={{ type: 'emoji', visual: '🏥' }}
          onPress={open('Hospitalization')}
        />
      )}
    </StepPage>
  )
}
