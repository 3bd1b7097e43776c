import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../../typed'
import { CareContactsSummary } from './CareContactsSummary'
import { useNumCareContacts } from './useNumCareContacts'

export default function CareContactsSummaryScreen() {
  const t = useT()
  return (
    <ScreenContainer title={t('app:automatedAnswer.careContactsSummary.title')}>
      <CareContactsSummary {...useNumCareContacts()} />
    </ScreenContainer>
  )
}
