import { Screen } from '@/design-system'
import { useT } from '../../../typed'
import { ReimbursementRequestSectionList } from './ReimbursementRequestSectionList'

/** The requests by themselves, above whatever the member was doing. */
export default function ReimbursementsListScreen() {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:tabIconLabelReimbursement')}
        alwaysShowTitle
        leftItem={<Screen.BackButton />}
      />
      <ReimbursementRequestSectionList />
    </Screen.Container>
  )
}
